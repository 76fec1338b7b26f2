/*
 * Colours a month's holidays in a calendar and lists them below it. Turning the calendar sets the
 * month, whose bounds are the query for the holidays, and the answer feeds both the colours and
 * the list. The two use it differently: the calendar looks at every entry, the list leaves out the
 * weekly ones. While loading or after a failure the calendar stays usable, with a loader or a
 * retry beneath it.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { AppShadowView } from '@/components/base/AppShadowView'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { TypeLable } from '@/components/buttons/TypeLable'
import { MarkedMonth } from '@/components/dates/MarkedMonth'
import { type DayRecord, dayRecord } from '@/components/dates/MonthGrid'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { DateBlock, type Holiday } from '@/components/home/Holydays'
import { BottomLoader } from '@/components/lists/BottomLoader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors, pSBC } from '@/shared/colors'
import { boundsOf } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { strings } from '@/shared/strings'
import { holidayOn } from './holidayMarks'

/** A month's holidays. The weekly ones are marked in the calendar, and not listed. */
export function HolydayCalender({ navigation }: ParentScreen<'HolydayCalender'>) {
  const today = dayRecord(new Date())
  // Starts as today's record and is later replaced by the one the calendar hands over; only the
  // bounds of its month are used.
  const [month, setMonth] = useState(today)
  // The result is an array that also carries loading, failure and retry. Filtering it gives a
  // plain array without these, so the state has to be read from this one and not from the filtered
  // list.
  const holidays = useOptions<Holiday>(Services.getHolidayCalendarParent, boundsOf(month))
  // Compares the exact title, so a weekly holiday under another wording would appear in the list.
  const listed = holidays.filter(({ title }) => title !== 'Weekly holiday')
  const { bottom } = useInsets()

  // The keys match the kinds that holidayOn gives back, which pick the colour directly. Days with
  // several holidays get a shade derived from the theme colour.
  const colors = { single: Colors.themeColor, several: pSBC(0.2, Colors.themeColor) }
  const colorOf = ({ dateString }: DayRecord) => {
    // No day is coloured until the holidays are known, not even today, so that the calendar does
    // not show half an answer.
    if (holidays.loading || holidays.failure) return undefined
    // Comes before the lookup, so today keeps its own colour even when it is a holiday.
    if (dateString === today.dateString) return StatusColors.bad.ink
    // Gets the full list and not the filtered one; otherwise the weekly holidays would lose their
    // marks.
    const kind = holidayOn(dateString, holidays)
    return kind && colors[kind]
  }
  // The position is enough as a key because titles and dates can repeat. A line is drawn above
  // each row but the first, so three holidays have two lines between them.
  return (
    <Page>
      <HeaderWithCart isBack title={strings.holy_cal} onBack={navigation.goBack} />
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + Space.huge }]}>
        <MarkedMonth colorOf={colorOf} onMonth={setMonth} />
        {holidays.loading && <BottomLoader />}
        {!!holidays.failure && <Retry reason={holidays.failure} onPress={() => holidays.retry?.()} />}
        {listed.length > 0 && (
          <AppShadowView style={styles.card}>
            {listed.map(({ title, start_date, end_date, holiday_type }, position) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: school and daycare may each list the same holiday
              <View key={position} style={[styles.row, position > 0 && styles.divided]}>
                <DateBlock from={start_date} to={end_date} />
                <Text kind="name" style={styles.title}>
                  {title}
                </Text>
                <TypeLable lable={holiday_type} />
              </View>
            ))}
          </AppShadowView>
        )}
      </ScrollView>
    </Page>
  )
}

/**
 * The title takes the width that is left, which keeps the date block and the label at the row's
 * two ends.
 */
const styles = StyleSheet.create({
  content: { gap: Space.large, padding: Space.large },
  card: { paddingHorizontal: Space.large, borderRadius: Radius.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  title: { flex: 1 },
})
