/*
 * Chooses one of three month views from two properties and draws each through `MonthGrid`, which
 * lays out the days and calls back for the look of each one. Periods and attendance share
 * `MarkedMonth` and differ only in the component that draws a day, with marks looked up by the
 * day's `dateString`. Events take another path: the list is first turned into days, and each day
 * then asks for its mark.
 */
import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn, pSBC } from '@/shared/colors'
import { monthTitle } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { Radius, Space } from '@/shared/space'
import { attendanceLook, type DayMark, type DayMarks } from './attendanceLook'
import { eventDays, eventMark, type SchoolEvent } from './eventMark'
import { type DayRecord, dayRecord, MonthGrid } from './MonthGrid'

interface Props {
  /** "period" draws the marks as bands from a starting to an ending day. */
  markingType?: string
  /**
   * Keyed by `dateString`, the same text that `MonthGrid` gives for a day; a day without an entry
   * is drawn unmarked.
   */
  markedDates?: DayMarks
  /** The month shown first. */
  currentDate?: Date
  onDayPress?: (day: DayRecord) => void
  onMonthChange?: (month: DayRecord) => void
  /** "student" draws the events of `data`. */
  loginType?: string
  data?: SchoolEvent[]
}

/** A month of events, of periods marked by the screen, or of attendance. */
export function AppCalender({ markingType, loginType, ...rest }: Props) {
  // Tested first, so "period" wins even where `loginType` is "student".
  if (markingType === 'period') return <MarkedMonth {...rest} Day={PeriodDay} />
  if (loginType === 'student') return <EventMonth {...rest} />
  return <MarkedMonth {...rest} Day={AttendanceDay} />
}

interface DayProps {
  day: DayRecord
  mark?: DayMark
}

/**
 * `Day` has to be a component with a lasting identity, like the two handed in above. One created
 * during a render would be a new type each time, and React would mount every day afresh.
 */
function MarkedMonth({
  markedDates,
  currentDate,
  onDayPress,
  onMonthChange,
  Day,
}: Props & { Day: (props: DayProps) => React.ReactNode }) {
  return (
    <View style={styles.box}>
      <MonthGrid
        month={currentDate}
        onMonth={onMonthChange}
        onDay={onDayPress}
        title={monthTitle}
        wordOf={day => markedDates?.[day.dateString]?.val}
        renderDay={day => <Day day={day} mark={markedDates?.[day.dateString]} />}
      />
    </View>
  )
}

/**
 * A band is made of neighbouring cells. For a period from the 10th to the 12th, the 10th is
 * rounded at its start, the 11th is square and the 12th is rounded at its end. A day that both
 * starts and ends a period shrinks to a centred shape 34 wide, which needs `alone` to come after
 * `band` to override its stretching. The ink is the mark's own, else one that suits the band;
 * today's ink comes last, because today's square covers the band behind the number.
 */
export function PeriodDay({ day, mark }: DayProps) {
  const isToday = day.dateString === dayRecord(new Date()).dateString
  return (
    <View
      style={[
        styles.band,
        mark?.startingDay && styles.bandStart,
        mark?.endingDay && styles.bandEnd,
        mark?.startingDay && mark.endingDay && styles.alone,
        { backgroundColor: mark?.color },
      ]}
    >
      <View style={[styles.today, isToday && { backgroundColor: Colors.themeColor }]}>
        <Text
          kind="detail"
          tone="plain"
          style={[
            mark?.textColor
              ? { color: mark.textColor }
              : mark?.color
                ? { color: inkOn(mark.color) }
                : undefined,
            isToday && { color: inkOn(Colors.themeColor), fontFamily: Fonts.Medium },
          ]}
        >
          {day.day}
        </Text>
      </View>
    </View>
  )
}

/**
 * Two halves, each 18 wide, fill the circle of 36, and its hidden overflow cuts them round. The
 * number comes last so that it lies above both.
 */
function AttendanceDay({ day, mark }: DayProps) {
  const { left, right, ink } = attendanceLook(mark)
  return (
    <View style={styles.circle}>
      <View style={[styles.half, { backgroundColor: left }]} />
      <View style={[styles.half, styles.rightHalf, { backgroundColor: right }]} />
      <Text kind="label" style={[styles.attendance, { color: ink }]}>
        {day.day}
      </Text>
    </View>
  )
}

function EventMonth({ data = [], onMonthChange }: Props) {
  // Worked out again only when `data` is another array; events pushed into the same array would
  // not show.
  const events = useMemo(() => eventDays(data), [data])
  const today = dayRecord(new Date()).dateString
  // The keys are the marks that `eventMark` gives. `pSBC` may yield nothing, and then the edge
  // falls back to the full theme colour.
  const looks = {
    edge: pSBC(0.4, Colors.themeColor) ?? Colors.themeColor,
    middle: Colors.BackGroundColorFirst,
    today: Colors.themeColor,
  }
  return (
    <View style={[styles.box, styles.events]}>
      <MonthGrid
        otherDays
        onMonth={onMonthChange}
        title={monthTitle}
        renderDay={(day, isOtherMonth) => {
          const mark = eventMark(day.dateString, events, today)
          const fill = mark && looks[mark]
          // The order matters: a marked day of a neighbouring month keeps the ink of its mark, and
          // only an unmarked one is faded.
          const ink =
            mark === 'middle'
              ? inkOf()
              : fill
                ? inkOn(fill)
                : isOtherMonth
                  ? Colors.lightLable
                  : Colors.blackColor
          return (
            <View style={[styles.circle, styles.event, { backgroundColor: fill }]}>
              <Text kind="body" style={[mark && { fontFamily: Fonts.Medium }, { color: ink }]}>
                {day.day}
              </Text>
            </View>
          )
        }}
      />
    </View>
  )
}

/**
 * Some sizes hang together: `half` and the offset of `rightHalf` are half the width of `circle`,
 * and `event` enlarges the circle to 38 only because it is listed after it.
 */
const styles = StyleSheet.create({
  box: { borderRadius: Radius.card, overflow: 'hidden' },
  events: { backgroundColor: Colors.white, borderRadius: Radius.card, padding: Space.small },
  band: { alignSelf: 'stretch', height: 34, alignItems: 'center', justifyContent: 'center' },
  bandStart: { borderTopStartRadius: Radius.round, borderBottomStartRadius: Radius.round },
  bandEnd: { borderTopEndRadius: Radius.round, borderBottomEndRadius: Radius.round },
  alone: { alignSelf: 'center', width: 34 },
  today: {
    width: 34,
    height: 34,
    borderRadius: Radius.medium,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: {
    width: 36,
    height: 36,
    borderRadius: Radius.round,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 18 },
  rightHalf: { left: 18 },
  attendance: { fontFamily: Fonts.Bold },
  event: { width: 38, height: 38, borderRadius: Radius.round },
})
