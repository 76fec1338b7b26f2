/*
 * Draws a month grid in which holidays, weekly days off and today are filled with colour. The
 * marks are worked out per day from the month's entries, then each cell looks up its own by date
 * string. Turning the grid's page changes the month that the caller holds.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { dayRecord, MonthGrid } from '@/components/dates/MonthGrid'
import { Text } from '@/components/Text'
import { Colors, inkOn, pSBC } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { type Month, marksOf, nameOfMonth, type Place } from '../month'
import { type HolidayRecord, isWeekly } from './holiday'

/**
 * `pSBC` can return null, and then the plain theme colour is used.
 */
const lightened = (share: number) => pSBC(share, Colors.themeColor) ?? Colors.themeColor

/**
 * A holiday from the 3rd to the 5th gets the light tone on all three days, as none of them is both
 * first and last. One that lasts a single day gets the full colour.
 */
function markOf({ isFirst, isLast }: Place, holiday: HolidayRecord) {
  if (!isFirst || !isLast) return { color: lightened(0.2) }
  // Red is therefore only for weekly days off of a single day.
  return { color: isWeekly(holiday) ? Colors.red : Colors.themeColor }
}

/** A month with its holidays and its weekly days off. */
export function HolidayMonth({ month, holidays }: { month: Month; holidays?: HolidayRecord[] }) {
  // `month.first` stays the same Date object until the month is turned, so other renders reuse the
  // marks.
  const marks = useMemo(() => marksOf(month.first, holidays, markOf), [month.first, holidays])
  const today = dayRecord(new Date()).dateString
  return (
    <AppShadowView style={styles.card}>
      <MonthGrid
        month={month.first}
        onMonth={month.turnTo}
        title={first => `${nameOfMonth(first).slice(0, 3)} ${first.getFullYear()}`}
        renderDay={({ dateString, day }) => {
          const isToday = dateString === today
          // A mark wins over today's own tone. On a marked day the ink is chosen for the full
          // theme colour, even where the fill is red or light.
          const fill = marks[dateString]?.color ?? (isToday ? lightened(0.4) : undefined)
          return (
            <View style={[styles.day, isToday && styles.today, { backgroundColor: fill }]}>
              <Text
                kind={fill ? 'label' : 'body'}
                style={!!fill && { color: inkOn(marks[dateString] ? Colors.themeColor : fill) }}
              >
                {day}
              </Text>
            </View>
          )
        }}
      />
    </AppShadowView>
  )
}

/**
 * `today` comes after `day` in the style array, so its round corners replace the small ones.
 */
const styles = StyleSheet.create({
  card: { padding: Space.small, borderRadius: Radius.card },
  day: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: Radius.small },
  today: { borderRadius: Radius.round },
})
