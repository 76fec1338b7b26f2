/*
 * Puts the alerts' filter, data and list together. The filter object is shared: AlertFilter edits
 * it and useAlerts queries by it. The alerts that come back go to PagedList, which groups them by
 * day, and toggle goes to each row.
 */
import { useMemo } from 'react'
import { View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { byDay } from '@/components/blocks/groups'
import { notificationOf } from '@/components/blocks/notificationOf'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useFilter } from '@/components/blocks/useFilter'
import { useNewDay } from '@/components/blocks/useToday'
import { Header } from '@/components/headers/Header'
import { UnixToDate } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { AlertFilter } from './AlertFilter'
import { AlertRow } from './AlertRow'
import { type AlertChoice, type InstantAlert, useAlerts } from './useAlerts'

/**
 * Built once for the module, since it depends on nothing in the screen. The first function finds
 * an alert's time, the second words it as a date.
 */
const days = byDay<InstantAlert>(
  alert => alert.created_at,
  seconds => UnixToDate(seconds, 'dat'),
)

/** The short notices of the school, each opened in its place. */
export function InstaAlertX({ navigation, route }: ParentScreen<'InstaAlertX'>) {
  // Starts without an activity, so the first query carries no condition and asks for all alerts.
  const filter = useFilter<AlertChoice>({})
  const { record_id: id } = notificationOf(route)
  // Memoised so that goTo gets a new object only when the id changes, not at each render.
  const noted = useMemo(() => ({ id }), [id])
  const { alerts, hasDaycare, toggle } = useAlerts(filter, id)
  useNewDay(alerts.refresh)
  return (
    <Page>
      <Header isBack title={strings.insta_alert} onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={alerts}
        groups={days}
        goTo={noted}
        header={<AlertFilter filter={filter} />}
        // The list stays blank when the school has sent nothing.
        empty={<View />}
        renderRow={alert => <AlertRow alert={alert} hasDaycare={hasDaycare} onPress={toggle} />}
      />
    </Page>
  )
}
