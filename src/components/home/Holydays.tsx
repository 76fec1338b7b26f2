/*
 * Draws holidays as rows of one card, each with a coloured date block and, on demand, a label for
 * its type. `Holydays` doesn't call `useHasDaycare` itself but takes such an answer as a prop, so
 * the caller decides which list it is drawn from. Rows keep the order they come in, and nothing
 * here sorts them or drops past ones: the caller must pass the coming holidays first.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { TypeLable } from '@/components/buttons/TypeLable'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

export interface Holiday {
  title?: string
  /** In seconds. */
  start_date?: number | string
  /**
   * May be missing or empty for a holiday of a single day; the date block then uses the start.
   */
  end_date?: number | string
  /** "1" the school's, "2" the daycare's, "0" both. */
  holiday_type?: string | number
}

/** A school that once had a holiday of its daycare keeps telling whose holiday each is. */
export function useHasDaycare(holidays: Holiday[]) {
  // Goes from false to true and not back while the component is mounted, so the labels don't
  // vanish when a later list has no holiday of the daycare.
  const [isKnown, setKnown] = useState(false)
  // `String` makes the number 2 and the text "2" count alike. A missing type becomes "undefined"
  // and matches neither.
  const isTold = holidays.some(({ holiday_type }) => ['0', '2'].includes(String(holiday_type)))
  // React allows a component to set its own state while rendering and renders it again at once.
  // Without the check of `isKnown` this would repeat without end.
  if (isTold && !isKnown) setKnown(true)
  return isKnown || isTold
}

interface Props {
  data: Holiday[]
  hasDaycare?: boolean
}

/** The next four holidays. */
export const Holydays = ({ data, hasDaycare }: Props) => (
  <AppShadowView style={styles.card}>
    {data.slice(0, 4).map(({ title, start_date, end_date, holiday_type }, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the school and its daycare may share a holiday
      <View key={position} style={[styles.row, position > 0 && styles.divided]}>
        <DateBlock from={start_date} to={end_date} />
        <View style={styles.names}>
          <Text numberOfLines={2} kind="name">
            {title}
          </Text>
          {hasDaycare && <TypeLable horizontal lable={holiday_type} />}
        </View>
      </View>
    ))}
  </AppShadowView>
)

/** The day of a holiday, or its first and its last. */
export function DateBlock({ from, to }: { from?: number | string; to?: number | string }) {
  const ink = { color: inkOn(Colors.themeColor) }
  // `||` rather than `??`, so that an empty text or a 0 as the last day falls back to the first as
  // well.
  const [first, last] = [from, to || from].map(date => ({
    day: UnixToDate(date, 'dateonly'),
    month: UnixToDate(date, 'monthonly'),
  }))
  // Compares the written day and month, not the seconds, so a start and an end at different hours
  // of one day make a single date. This also keeps the keys below distinct, as they are built from
  // the same two texts.
  const days = first.day === last.day && first.month === last.month ? [first] : [first, last]
  return (
    <View style={[styles.dates, { backgroundColor: Colors.themeColor }]}>
      {days.map(({ day, month }, position) => (
        <View key={`${day} ${month}`} style={styles.date}>
          {position > 0 && <View style={[styles.line, { backgroundColor: ink.color }]} />}
          <View style={styles.word}>
            <Text kind="title" style={ink}>
              {day}
            </Text>
            <Text kind="caption" tone="plain" style={[styles.month, ink]}>
              {month}
            </Text>
          </View>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { marginHorizontal: Space.large, paddingHorizontal: Space.large, borderRadius: Radius.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.large, paddingVertical: Space.medium },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLineColor },
  names: { flex: 1, gap: Space.small },
  dates: {
    flexDirection: 'row',
    minWidth: textH(6.5),
    minHeight: textH(6.5),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.small,
    borderRadius: Radius.card,
  },
  date: { flexDirection: 'row', alignItems: 'center' },
  // At the height of the numbers, as between two dates.
  line: {
    alignSelf: 'flex-start',
    width: 8,
    height: 1,
    marginTop: Space.medium,
    marginHorizontal: Space.small,
    opacity: 0.7,
  },
  word: { alignItems: 'center' },
  month: { fontFamily: Fonts.Medium },
})
