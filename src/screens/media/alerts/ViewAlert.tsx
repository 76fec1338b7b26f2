/*
 * Shows one alert with its message, time and sender, and below it the classes it went to. The
 * texts come from the row that the list has handed over, so they stand at once; the recipients and
 * the sender's picture are loaded by the alert's id. A slow or failed load therefore leaves the
 * message readable.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { PersonRow } from '@/components/blocks/PersonRow'
import { Retry } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { Header } from '@/components/headers/Header'
import { AppText } from '@/components/html/AppText'
import { Accordion, type RecipientClass } from '@/components/lists/Accordion'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { useClassTree } from '@/components/lists/useClassTree'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'

interface Details {
  /** The sender's picture. */
  addedBy?: string
  classData?: RecipientClass[]
}

/** An alert that was sent, and whose families have seen it. */
export function ViewAlert({ navigation, route }: StaffScreen<'ViewAlert'>) {
  // Nothing here loads these fields again, so they are as old as the list's row.
  const { id, category_name, alert_comment, date, added_by } = route.params.item
  const details = useRecord(() => Services.viewInstaAlertAdmin<Details>({ id }), { key: id })
  // Called even while there is no data, since a hook has to run on each render.
  const tree = useClassTree(details.data?.classData)
  const { bottom } = useInsets()
  // The parts follow the load: a loader at first, then either a retry with its reason or the
  // recipients, which are left out while the tree is empty. The sender waits for the data so that
  // name and picture appear together. A message that is null or undefined gets no label either.
  return (
    <Page>
      <Header isBack title={category_name} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.huge }]}>
        <AppShadowView style={styles.card}>
          {alert_comment != null && (
            <AppText withLable title="Message">
              {alert_comment}
            </AppText>
          )}
          <View style={styles.time}>
            <Glyph name="clock" size={20} />
            <Text kind="detail">{UnixToDate(date)}</Text>
          </View>
          {details.data && <PersonRow size="small" name={added_by} picture={details.data.addedBy} />}
        </AppShadowView>
        {details.state === 'loading' && <BottomLoader />}
        {details.failure && <Retry reason={details.failure} onPress={details.reload} />}
        {tree.List.length > 0 && (
          <AppShadowView style={styles.round}>
            <View style={[styles.round, styles.recipients]}>
              <Accordion withStudents {...tree} />
            </View>
          </AppShadowView>
        )}
      </ScrollView>
    </Page>
  )
}

/**
 * `round` is used on two nested views: the outer one has the shadow, the inner one cuts the list
 * to the same corners. With overflow hidden on the outer view, iOS would cut off the shadow too.
 */
const styles = StyleSheet.create({
  content: { gap: Space.large, padding: Space.large },
  card: { gap: Space.medium, padding: Space.large, borderRadius: Radius.card },
  time: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  round: { borderRadius: Radius.card },
  recipients: { overflow: 'hidden' },
})
