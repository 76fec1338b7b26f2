/*
 * Lists the school's alerts by day, each day as one card of rows. The applied activity and the
 * record id of the notification go into useAlerts, which gives back the days to page through, the
 * daycare flag and the toggle that the rows call when pressed.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { notificationOf } from '@/components/blocks/notificationOf'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { Header } from '@/components/headers/Header'
import { UnixToDate } from '@/shared/dates'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'
import { AlertFilter } from './AlertFilter'
import { AlertRow } from './AlertRow'
import { useAlerts } from './useAlerts'

/** The short notices of the school, each opened in its place. */
export function InstaAlertX({ navigation, route }: ParentScreen<'InstaAlertX'>) {
  // Undefined until a filter is applied. Setting the same choice again would change no state and
  // so bring no new list, which is why the filter's handler calls days.reload() in that case.
  const [activity, setActivity] = useState<Id>()
  const { days, hasDaycare, toggle } = useAlerts(activity, notificationOf(route).record_id)
  // A day's heading comes from its first row, so a day must hold at least one alert. With three
  // rows, position 2 is the one that gets isLast.
  return (
    <Page>
      <Header isBack title={strings.insta_alert} onBack={navigation.goBack} />
      <PagedList
        pull
        list={days}
        header={
          <AlertFilter onApply={choice => (choice === activity ? days.reload() : setActivity(choice))} />
        }
        // The list stays blank when the school has sent nothing.
        empty={<View />}
        headingOf={({ rows }) => UnixToDate(rows[0].created_at, 'dat')}
        renderRow={({ rows }) => (
          <AppShadowView style={styles.day}>
            {rows.map((alert, position) => (
              <AlertRow
                key={alert.id}
                alert={alert}
                isLast={position === rows.length - 1}
                hasDaycare={hasDaycare}
                onPress={toggle}
              />
            ))}
          </AppShadowView>
        )}
      />
    </Page>
  )
}

const styles = StyleSheet.create({
  day: { marginHorizontal: h(2), marginTop: h(1), borderRadius: 20, overflow: 'hidden' },
})
