/*
 * Draws a card with a picture, a name and a badge, and below it a second card with one row for
 * each of the `entries`. The list request goes out through `useRecord`, and the markup reads
 * nothing from it: the texts and amounts stand in this module. The header's back button is the one
 * action wired up here.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { useRecord } from '@/components/blocks/useRecord'
import { Header } from '@/components/headers/Header'
import { AppImage } from '@/components/lists/AppImage'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { MyImages } from '@/shared/images'
import { Radius, Space } from '@/shared/space'

/**
 * `month` is also the React key of its row, so no month may occur twice. Amounts are drawn as they
 * stand, without currency or grouping: 12500 reads "12500". Date and time are finished texts that
 * nothing parses.
 */
const entries = [
  { month: 'April', amount: 12500, date: '05/04/2025', time: '10:15 AM' },
  { month: 'July', amount: 12500, date: '07/07/2025', time: '09:40 AM' },
  { month: 'October', amount: 13000, date: '06/10/2025', time: '11:05 AM' },
  { month: 'January', amount: 13000, date: '05/01/2026', time: '12:30 PM' },
]

/** The layout of one student's fee entries, with examples: the service's rows have no month, amount or date. */
export function DeleteStudent({ navigation }: StaffScreen<'DeleteStudent'>) {
  // The same call that feeds the list of `DeleteFee`, here with its paging written out as text and
  // its three filters left null.
  useRecord(() =>
    Services.deleteStudentFeeListAdmin({
      perPage: '10',
      page: '0',
      student_name: null,
      class_id: null,
      section_id: null,
    }),
  )
  return (
    <Page>
      <Header isBack title="Delete Student" onBack={navigation.goBack} />
      <Column>
        <AppShadowView style={styles.student}>
          <AppImage source={MyImages.fav} style={styles.picture} />
          <Text kind="title">Riya Kapoor</Text>
          <View style={[styles.badge, { backgroundColor: Colors.themeColor }]}>
            <Text kind="caption" tone="onSchool">
              Student
            </Text>
          </View>
        </AppShadowView>
        <AppShadowView paddingHorizontal={Space.large}>
          {entries.map(({ month, amount, date, time }, place) => (
            <View key={month} style={[styles.entry, place > 0 && styles.ruled]}>
              <View style={styles.side}>
                <Text kind="name">Collected Fee</Text>
                <Text kind="detail">{month}</Text>
                <Text kind="detail">Pending</Text>
              </View>
              <View style={styles.side}>
                <Text kind="amount" tone="school" align="right">
                  {amount}
                </Text>
                <Text kind="detail" align="right">
                  {date}
                </Text>
                <Text kind="detail" align="right">
                  {time}
                </Text>
              </View>
            </View>
          ))}
        </AppShadowView>
      </Column>
    </Page>
  )
}

/**
 * `ruled` is added from the second row on, so four entries have three lines between them and none
 * above the first. Two `side` columns of `flex: 1` share a row in equal halves. What stands here
 * is read once, when the module loads; the badge takes its `themeColor` in the markup instead, and
 * so reads it at each render.
 */
const styles = StyleSheet.create({
  student: { alignItems: 'center', gap: Space.small, padding: Space.large },
  picture: { width: 96, height: 96, borderRadius: Radius.round },
  badge: { paddingHorizontal: Space.medium, paddingVertical: Space.tiny, borderRadius: Radius.round },
  entry: { flexDirection: 'row', paddingVertical: Space.medium },
  ruled: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  side: { flex: 1, gap: Space.tiny },
})
