import { type ReactNode, useMemo, useRef, useState } from 'react'
import { PanResponder, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { twoDigits } from '@/shared/dates'
import { Space } from '@/shared/space'

export interface DayRecord {
  /** The local calendar day as "YYYY-MM-DD". */
  dateString: string
  day: number
  month: number
  year: number
  /** The day's first moment. */
  timestamp: number
}

interface Props {
  /** The month shown first; another month given later is shown too. */
  month?: Date
  onMonth?: (month: DayRecord) => void
  onDay?: (day: DayRecord) => void
  /** What stands in a day's cell. */
  renderDay: (day: DayRecord, isOtherMonth: boolean) => ReactNode
  /** What a day's colour says, for those who don't see it. */
  wordOf?: (day: DayRecord) => string | undefined
  title: (month: Date) => string
  weekStart?: 0 | 1
  /** Days outside these bounds can't be pressed. */
  min?: string
  max?: string
  /** Shows the days of the neighbouring months that share a week with this one. */
  otherDays?: boolean
}

const weekdays = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat']

export function dayRecord(date: Date): DayRecord {
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()]
  return {
    dateString: `${year}-${twoDigits(month)}-${twoDigits(day)}`,
    day,
    month,
    year,
    timestamp: new Date(year, month - 1, day).getTime(),
  }
}

/** The days of a month in whole weeks. Always six of them: what stands below must not jump from month to month. */
export function weeksOf(month: Date, weekStart = 0) {
  const first = new Date(month.getFullYear(), month.getMonth(), 1)
  const lead = (first.getDay() - weekStart + 7) % 7
  return Array.from({ length: 6 }, (_, week) =>
    Array.from({ length: 7 }, (_, day) =>
      dayRecord(new Date(first.getFullYear(), first.getMonth(), 1 - lead + week * 7 + day)),
    ),
  )
}

/** A month of days under its name and two arrows; a swipe to the side turns the page as well. */
export function MonthGrid({
  month: given,
  weekStart = 0,
  min = '',
  max = '9999',
  otherDays,
  ...props
}: Props) {
  const [month, setMonth] = useState(() => given ?? new Date())
  // Hosts make the same date anew for every drawing.
  const givenMonth = given && `${given.getFullYear()} ${given.getMonth()}`
  const [seen, setSeen] = useState(givenMonth)
  if (givenMonth !== seen) {
    setSeen(givenMonth)
    if (given) setMonth(given)
  }

  const turn = (by: number) => {
    const next = new Date(month.getFullYear(), month.getMonth() + by, 1)
    setMonth(next)
    props.onMonth?.(dayRecord(next))
  }
  const newestTurn = useRef(turn)
  newestTurn.current = turn
  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
          Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_event, { dx }) => {
          if (Math.abs(dx) > 40) newestTurn.current(dx < 0 ? 1 : -1)
        },
      }),
    [],
  )

  return (
    <View {...swipe.panHandlers}>
      {/* A modal window offers a touch only at its start: the swipe takes it over from here. */}
      <View onStartShouldSetResponder={() => true}>
        <View style={styles.header}>
          <Press name="Previous month" style={styles.arrow} onPress={() => turn(-1)}>
            <Glyph name="back" size={22} />
          </Press>
          <Text kind="name" tone="school" align="center" style={styles.title}>
            {props.title(month)}
          </Text>
          <Press name="Next month" style={styles.arrow} onPress={() => turn(1)}>
            <Glyph name="forward" size={22} />
          </Press>
        </View>
        <View style={styles.week}>
          {weekdays.map((_, position) => {
            const name = weekdays[(position + weekStart) % 7]
            return (
              <Text key={name} kind="caption" align="center" style={styles.weekday}>
                {name}
              </Text>
            )
          })}
        </View>
        {weeksOf(month, weekStart).map(week => (
          <View key={week[0].dateString} style={styles.week}>
            {week.map(day => {
              const isOtherMonth = day.month !== month.getMonth() + 1
              if (isOtherMonth && !otherDays) return <View key={day.dateString} style={styles.cell} />
              const word = props.wordOf?.(day)
              return (
                <Press
                  key={day.dateString}
                  name={word ? `${day.dateString}, ${word}` : day.dateString}
                  accessibilityRole={word && !props.onDay ? 'text' : undefined}
                  style={styles.cell}
                  disabled={day.dateString < min || day.dateString > max}
                  onPress={props.onDay && (() => props.onDay?.(day))}
                >
                  {props.renderDay(day, isOtherMonth)}
                </Press>
              )
            })}
          </View>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', marginBottom: Space.small },
  title: { flex: 1 },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  week: { flexDirection: 'row' },
  weekday: {
    flex: 1,
    marginBottom: Space.tiny,
  },
  cell: { flex: 1, height: 42, alignItems: 'center', justifyContent: 'center' },
})
