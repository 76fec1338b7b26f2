import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn, pSBC } from '@/shared/colors'
import { getTransaltedMonthName } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { attendanceLook, type DayMark, type DayMarks } from './attendanceLook'
import { eventDays, eventMark, type SchoolEvent } from './eventMark'
import { type DayRecord, dayRecord, MonthGrid } from './MonthGrid'

interface Props {
  /** "period" draws the marks as bands from a starting to an ending day. */
  markingType?: string
  markedDates?: DayMarks
  /** The month shown first. */
  currentDate?: Date
  onDayPress?: (day: DayRecord) => void
  onMonthChange?: (month: DayRecord) => void
  /** "student" draws the events of `data`. */
  loginType?: string
  data?: SchoolEvent[]
}

const monthName = (month: Date) =>
  `${getTransaltedMonthName(String(month.getMonth() + 1).padStart(2, '0')) ?? ''} ${month.getFullYear()}`

/** A month of events, of periods marked by the screen, or of attendance. */
export function AppCalender({ markingType, loginType, ...rest }: Props) {
  if (markingType === 'period') return <MarkedMonth {...rest} Day={PeriodDay} />
  if (loginType === 'student') return <EventMonth {...rest} />
  return <MarkedMonth {...rest} Day={AttendanceDay} />
}

interface DayProps {
  day: DayRecord
  mark?: DayMark
}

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
        title={monthName}
        renderDay={day => <Day day={day} mark={markedDates?.[day.dateString]} />}
      />
    </View>
  )
}

export function PeriodDay({ day, mark }: DayProps) {
  const isToday = day.dateString === dayRecord(new Date()).dateString
  return (
    <View
      style={[
        styles.band,
        mark?.startingDay && styles.bandStart,
        mark?.endingDay && styles.bandEnd,
        { backgroundColor: mark?.color },
      ]}
    >
      <View style={[styles.today, isToday && { backgroundColor: Colors.themeColor }]}>
        <Text
          style={[
            styles.number,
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

function AttendanceDay({ day, mark }: DayProps) {
  const { left, right, ink } = attendanceLook(mark)
  return (
    <View style={styles.circle}>
      <View style={[styles.half, { backgroundColor: left }]} />
      <View style={[styles.half, styles.rightHalf, { backgroundColor: right }]} />
      <Text style={[styles.attendance, { color: ink }]}>{day.day}</Text>
    </View>
  )
}

function EventMonth({ data = [], onMonthChange }: Props) {
  const events = useMemo(() => eventDays(data), [data])
  const today = dayRecord(new Date()).dateString
  const looks = {
    edge: pSBC(0.4, Colors.themeColor) ?? Colors.themeColor,
    middle: '#f2f3f7',
    today: Colors.themeColor,
  }
  return (
    <View style={[styles.box, styles.events]}>
      <MonthGrid
        otherDays
        onMonth={onMonthChange}
        title={monthName}
        renderDay={(day, isOtherMonth) => {
          const mark = eventMark(day.dateString, events, today)
          const fill = mark && looks[mark]
          const ink = mark === 'middle' ? inkOf() : fill ? inkOn(fill) : isOtherMonth ? '#BDBDBD' : '#333333'
          return (
            <View style={[styles.circle, styles.event, { backgroundColor: fill }]}>
              <Text style={[styles.eventNumber, mark && { fontFamily: Fonts.Medium }, { color: ink }]}>
                {day.day}
              </Text>
            </View>
          )
        }}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { borderRadius: h(2), overflow: 'hidden' },
  events: { backgroundColor: '#FFFFFF', borderRadius: 16, padding: 8 },
  band: { alignSelf: 'stretch', height: 34, alignItems: 'center', justifyContent: 'center' },
  bandStart: { borderTopStartRadius: 17, borderBottomStartRadius: 17 },
  bandEnd: { borderTopEndRadius: 17, borderBottomEndRadius: 17 },
  today: { width: 34, height: 34, borderRadius: 10, alignItems: 'center', justifyContent: 'center' },
  number: { fontFamily: Fonts.Regular, fontSize: textH(1.6) },
  circle: {
    width: 36,
    height: 36,
    borderRadius: 18,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  half: { position: 'absolute', top: 0, bottom: 0, left: 0, width: 18 },
  rightHalf: { left: 18 },
  attendance: { fontFamily: Fonts.Bold, fontSize: textH(1.8) },
  event: { width: 38, height: 38, borderRadius: 19 },
  eventNumber: { fontSize: 16, fontFamily: Fonts.Regular },
})
