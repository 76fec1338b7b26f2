import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { dateToUnix, getTransaltedMonthName, UnixToDateX } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { dayRecord } from './MonthGrid'
import { createEventMap, createWeekdays, momentOf, type WeekEvent } from './week'

interface Props {
  events: WeekEvent[]
  /** Receives the first and the last day of a newly shown week, as seconds since 1970. */
  getSelectedData?: (start: number, end: number) => void
  themeColor?: string
  style?: StyleProp<ViewStyle>
  dayLabelStyle?: StyleProp<TextStyle>
  /** The number of the day on show. */
  ActiveLableColor?: string
  startWeekday?: number
  /** Stands in place of the periods while they are not known: a loader, or why they have not come. */
  missing?: ReactNode
}

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

/** A week of a time table: its days in a strip, and the periods of the day on show. */
export function WeeklyCalendar({ events, themeColor = Colors.themeColor, ...props }: Props) {
  const [selected, select] = useState(() => new Date())
  const week = createWeekdays(selected, props.startWeekday)
  const days = createEventMap(events)
  const periods = days[dayRecord(selected).dateString] ?? []
  const month = getTransaltedMonthName(String(selected.getMonth() + 1).padStart(2, '0'))

  const turn = (weeks: number) => {
    const next = new Date(selected.getFullYear(), selected.getMonth(), selected.getDate() + weeks * 7)
    const shown = createWeekdays(next, props.startWeekday)
    select(next)
    props.getSelectedData?.(dateToUnix(shown[0]), dateToUnix(shown[6]))
  }

  return (
    <View style={[styles.view, props.style]}>
      <View style={styles.header}>
        <Press name="Previous week" style={styles.arrow} onPress={() => turn(-1)}>
          <Glyph name="back" size={22} />
        </Press>
        <Text style={styles.title}>
          {month} {selected.getFullYear()}
        </Text>
        <Press name="Next week" style={styles.arrow} onPress={() => turn(1)}>
          <Glyph name="forward" size={22} />
        </Press>
      </View>
      <View style={styles.week}>
        {week.map(date => {
          const day = dayRecord(date)
          const isSelected = day.dateString === dayRecord(selected).dateString
          return (
            <Press
              key={day.dateString}
              name={`${weekdays[date.getDay()]} ${day.day}`}
              accessibilityState={{ selected: isSelected }}
              style={styles.day}
              onPress={() => select(date)}
            >
              <Text style={[styles.weekday, props.dayLabelStyle]}>{weekdays[date.getDay()]}</Text>
              <View style={[styles.circle, isSelected && { backgroundColor: themeColor }]}>
                <Text
                  style={[
                    styles.number,
                    isSelected && { color: props.ActiveLableColor ?? inkOn(themeColor) },
                  ]}
                >
                  {day.day}
                </Text>
              </View>
              <View style={[styles.dot, days[day.dateString] && { backgroundColor: themeColor }]} />
            </Press>
          )
        })}
      </View>
      {periods.length === 0 && (props.missing || <Text style={styles.none}>No periods on this day</Text>)}
      {periods.map((period, position) => (
        <Period key={`${period.start} ${period.period_name}`} period={period} isFirst={position === 0} />
      ))}
    </View>
  )
}

function Period({ period, isFirst }: { period: WeekEvent; isFirst: boolean }) {
  const isBreak = String(period.routine_type) === '0'
  return (
    <View style={[styles.period, !isFirst && styles.ruled]}>
      <View style={styles.line}>
        <View style={styles.end} />
        <View style={styles.stroke} />
        <View style={styles.end} />
      </View>
      <View style={styles.times}>
        <Text style={styles.time}>{UnixToDateX(momentOf(period.start), 'time')}</Text>
        <Text style={styles.time}>{UnixToDateX(momentOf(period.duration), 'time')}</Text>
      </View>
      <View style={styles.names}>
        <Text style={[styles.name, isBreak && styles.break]}>{period.period_name}</Text>
        {!isBreak && period.note ? (
          <Text style={[styles.name, { color: period.note === 'Free Period' ? '#228B22' : inkOf() }]}>
            {period.note}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  view: { backgroundColor: 'white', paddingBottom: h(2) },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 10 },
  arrow: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  title: { fontFamily: Fonts.Bold, fontSize: textH(2.2) },
  week: { flexDirection: 'row', paddingHorizontal: 4, marginBottom: h(2) },
  day: { flex: 1, alignItems: 'center', gap: 6 },
  weekday: { color: 'gray', fontFamily: Fonts.Bold, fontSize: textH(1.6) },
  circle: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: Fonts.Medium, fontSize: textH(1.7) },
  dot: { width: 4, height: 4, borderRadius: 2 },
  none: { padding: h(4), textAlign: 'center', color: Colors.TextColorFirst, fontSize: textH(1.8) },
  period: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 14, paddingHorizontal: 16 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'lightgrey' },
  line: { alignItems: 'center' },
  end: { width: 5, height: 5, borderRadius: 3, backgroundColor: 'grey' },
  stroke: { width: 1, height: 20, backgroundColor: 'grey' },
  times: { minWidth: 68, gap: 8 },
  time: { color: Colors.TextColorFirst, fontSize: textH(1.5) },
  names: { flex: 1, gap: 8, alignItems: 'center' },
  name: { fontFamily: Fonts.Regular, fontSize: textH(1.8), textAlign: 'center' },
  break: { color: '#D32F2F', fontFamily: Fonts.Bold },
})
