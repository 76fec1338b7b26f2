/*
 * Draws one week as a strip of days and lists the periods of the selected day. The selected date
 * is the only state; the week, the month's name and the day's periods are worked out from it and
 * `events` at every drawing. Pressing a day only moves the selection, while an arrow moves it by
 * seven days and also tells the host which week is now shown, so that it can fetch more.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { dateToUnix, getTransaltedMonthName, twoDigits, UnixToDateX } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { inkFor } from '@/shared/textKinds'
import { dayRecord } from './MonthGrid'
import { createEventMap, createWeekdays, momentOf, type WeekEvent } from './week'

interface Props {
  /**
   * May cover more days than the week on show. Within a day the periods appear in the order given
   * here, not sorted by time.
   */
  events: WeekEvent[]
  /** Receives the first and the last day of a newly shown week, as seconds since 1970. */
  getSelectedData?: (start: number, end: number) => void
  themeColor?: string
  style?: StyleProp<ViewStyle>
  dayLabelStyle?: StyleProp<TextStyle>
  /** The number of the day on show. */
  ActiveLableColor?: string
  /**
   * Handed to `createWeekdays`; left out, the strip begins on Sunday.
   */
  startWeekday?: number
  /** Stands in place of the periods while they are not known: a loader, or why they have not come. */
  missing?: ReactNode
}

/**
 * Indexed by `getDay()`, so Sunday must stay first whatever day the strip begins with.
 */
const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

/** A week of a time table: its days in a strip, and the periods of the day on show. */
export function WeeklyCalendar({ events, themeColor = Colors.themeColor, ...props }: Props) {
  // Carries the time of day at first and midnight after a turn, so it is compared by its
  // `dateString` only.
  const [selected, select] = useState(() => new Date())
  const week = createWeekdays(selected, props.startWeekday)
  const days = createEventMap(events)
  const periods = days[dayRecord(selected).dateString] ?? []
  // Follows the selected day, not the start of the strip: in a week from 29 March to 4 April the
  // heading changes with the day pressed. The lookup gets "03" for March.
  const month = getTransaltedMonthName(twoDigits(selected.getMonth() + 1))

  const turn = (weeks: number) => {
    // Counting in calendar days keeps the weekday and local midnight even when the clocks change.
    // Overflow rolls on: 28 March plus 7 is day 35 of March, which is 4 April.
    const next = new Date(selected.getFullYear(), selected.getMonth(), selected.getDate() + weeks * 7)
    // Worked out from `next`, because `week` still holds the old days until the next drawing.
    const shown = createWeekdays(next, props.startWeekday)
    select(next)
    props.getSelectedData?.(dateToUnix(shown[0]), dateToUnix(shown[6]))
  }

  // Known periods go before `missing`, so a loader doesn't hide a day that already has some. A
  // falsy `missing` gives way to the sentence about no periods.
  return (
    <View style={[styles.view, props.style]}>
      <View style={styles.header}>
        <Press name="Previous week" style={styles.arrow} onPress={() => turn(-1)}>
          <Glyph name="back" size={22} />
        </Press>
        <Text kind="heading">
          {month} {selected.getFullYear()}
        </Text>
        <Press name="Next week" style={styles.arrow} onPress={() => turn(1)}>
          <Glyph name="forward" size={22} />
        </Press>
      </View>
      <View style={styles.week}>
        {week.map(date => {
          const day = dayRecord(date)
          // Two Date objects for the same day are never equal by `===`, but their texts are.
          const isSelected = day.dateString === dayRecord(selected).dateString
          // The dot is drawn for every day and coloured only where the map has periods, so the
          // columns keep the same height.
          return (
            <Press
              key={day.dateString}
              name={`${weekdays[date.getDay()]} ${day.day}`}
              accessibilityState={{ selected: isSelected }}
              style={styles.day}
              onPress={() => select(date)}
            >
              <Text kind="caption" style={[styles.weekday, props.dayLabelStyle]}>
                {weekdays[date.getDay()]}
              </Text>
              <View style={[styles.circle, isSelected && { backgroundColor: themeColor }]}>
                <Text
                  kind="label"
                  style={isSelected && { color: props.ActiveLableColor ?? inkOn(themeColor) }}
                >
                  {day.day}
                </Text>
              </View>
              <View style={[styles.dot, days[day.dateString] && { backgroundColor: inkOf(themeColor) }]} />
            </Press>
          )
        })}
      </View>
      {periods.length === 0 &&
        (props.missing || (
          <Text kind="body" tone="quiet" align="center" style={styles.none}>
            No periods on this day
          </Text>
        ))}
      {periods.map((period, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two groups of a class may share a period
        <Period key={position} period={period} isFirst={position === 0} />
      ))}
    </View>
  )
}

function Period({ period, isFirst }: { period: WeekEvent; isFirst: boolean }) {
  // The type may come as 0 or "0", and both count as a break. A missing type becomes "undefined"
  // and is an ordinary period.
  const isBreak = String(period.routine_type) === '0'
  // `duration` is the moment of the end, not a length. A break shows its name alone, even if it
  // has a note. The note's colour depends on the exact text "Free Period", which `eventOf` also
  // writes when a lesson has no subject; changing one means changing both.
  return (
    <View style={[styles.period, !isFirst && styles.ruled]}>
      <View style={styles.line}>
        <View style={styles.end} />
        <View style={styles.stroke} />
        <View style={styles.end} />
      </View>
      <View style={styles.times}>
        <Text kind="caption">{UnixToDateX(momentOf(period.start), 'time')}</Text>
        <Text kind="caption">{UnixToDateX(momentOf(period.duration), 'time')}</Text>
      </View>
      <View style={styles.names}>
        <Text kind="body" align="center" style={isBreak && styles.break}>
          {period.period_name}
        </Text>
        {!isBreak && period.note ? (
          <Text
            kind="body"
            align="center"
            style={{ color: period.note === 'Free Period' ? inkFor('good') : inkOf() }}
          >
            {period.note}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

/**
 * The least width of `times` lets the names begin at the same place in each row while the times
 * fit into it.
 */
const styles = StyleSheet.create({
  view: { backgroundColor: Colors.white, paddingBottom: Space.large },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: Space.small,
  },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row', paddingHorizontal: Space.tiny, marginBottom: Space.large },
  day: { flex: 1, alignItems: 'center', gap: Space.small },
  weekday: { fontFamily: Fonts.Bold },
  circle: {
    width: 32,
    height: 32,
    borderRadius: Radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 4, height: 4, borderRadius: 2 },
  none: { padding: h(4) },
  period: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    paddingVertical: Space.medium,
    paddingHorizontal: Space.large,
  },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'lightgrey' },
  line: { alignItems: 'center' },
  end: { width: 5, height: 5, borderRadius: 3, backgroundColor: Colors.borderColorFifth },
  stroke: { width: 1, height: 20, backgroundColor: Colors.borderColorFifth },
  times: { minWidth: 68, gap: Space.small },
  names: { flex: 1, gap: Space.small, alignItems: 'center' },
  break: { color: StatusColors.bad.ink, fontFamily: Fonts.Bold },
})
