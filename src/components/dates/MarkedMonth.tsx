import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { type DayRecord, MonthGrid } from '@/components/dates/MonthGrid'
import { Text } from '@/components/Text'
import { inkOn } from '@/shared/colors'
import { monthTitle, UnixToDateX } from '@/shared/dates'
import { Radius, Space } from '@/shared/space'

interface Props extends Pick<ComponentProps<typeof MonthGrid>, 'month' | 'min' | 'max'> {
  /** The colour of a day's disc; a day without one has none. Asked only for the days on show. */
  colorOf(day: DayRecord): string | undefined
  /** Gets the first day of the month that an arrow has turned to. */
  onMonth?(first: DayRecord): void
  onDay?(day: DayRecord): void
  /** The month's whole name and the year, unless said. */
  title?(month: Date): string
}

/** "Feb 2021" */
export const shortTitleOf = (month: Date) => `${UnixToDateX(month, 'monthonly')} ${month.getFullYear()}`

/** A month on a card, with some of its days on coloured discs. It opens at the current month unless told. */
export const MarkedMonth = ({ colorOf, ...grid }: Props) => (
  <AppShadowView style={styles.card}>
    <MonthGrid
      title={monthTitle}
      {...grid}
      renderDay={day => <Day number={day.day} color={colorOf(day)} />}
    />
  </AppShadowView>
)

const Day = ({ number, color }: { number: number; color?: string }) => (
  <View style={[styles.disc, { backgroundColor: color }]}>
    <Text kind="label" style={color ? { color: inkOn(color) } : undefined}>
      {number}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  card: { padding: Space.small, borderRadius: Radius.card },
  disc: { width: 34, height: 34, alignItems: 'center', justifyContent: 'center', borderRadius: Radius.round },
})
