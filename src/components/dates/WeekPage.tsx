/*
 * Loads time table periods for a span of days and shows them in a `WeeklyCalendar`. The first span
 * comes from `firstDays`; turning a week replaces it with that week, which leads to a request for
 * the new span. The rows pass through `eventOf` before the calendar gets them.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { useInsets } from '@/components/base/useInsets'
import { Page } from '@/components/blocks/Page'
import { Retry } from '@/components/blocks/Retry'
import { useOptions } from '@/components/blocks/useOptions'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { BottomLoader } from '@/components/lists/BottomLoader'
import type { Reply } from '@/services'
import { Colors } from '@/shared/colors'
import { dateToUnix } from '@/shared/dates'
import { strings } from '@/shared/strings'
import { WeeklyCalendar } from './WeeklyCalendar'
import { createWeekdays, eventOf, type TimetablePeriod } from './week'

type Days = { start_date: number; end_date: number }

/** This month, and the days of this week that lie beyond it. */
function monthAround(today: Date) {
  const [year, month] = [today.getFullYear(), today.getMonth()]
  // Day 0 of the next month is the last of this one. On Wednesday, 1 April 2026, the week adds 29
  // to 31 March, so the span runs from 29 March to 30 April.
  return [new Date(year, month, 1), new Date(year, month + 1, 0), ...createWeekdays(today)]
}

/**
 * The days may come in any order, but there must be at least one: the minimum of nothing is
 * Infinity.
 */
function spanOf(days: Date[]): Days {
  const stamps = days.map(day => dateToUnix(day))
  return { start_date: Math.min(...stamps), end_date: Math.max(...stamps) }
}

interface Props {
  load(days: Days): Promise<Reply<TimetablePeriod[]>>
  /** The days that the first request covers; the whole month without it. */
  firstDays?(today: Date): Date[]
  onBack(): void
}

/** A time table, week by week. */
export function WeekPage({ load, firstDays = monthAround, onBack }: Props) {
  // `firstDays` is asked once, on mounting; passing another one later changes nothing.
  const [days, setDays] = useState(() => spanOf(firstDays(new Date())))
  const periods = useOptions(
    () => load(days),
    days,
    (rows: TimetablePeriod[]) => rows.map(eventOf),
  )
  const { bottom } = useInsets()
  // A failure that can be retried goes before the loader. With neither, `missing` is falsy and the
  // calendar says that the day has no periods.
  return (
    <Page style={styles.page}>
      <HeaderWithCart isBack title={strings.time_table} onBack={onBack} />
      <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
        <WeeklyCalendar
          events={periods}
          missing={
            periods.retry ? (
              <Retry reason={periods.failure} onPress={periods.retry} />
            ) : (
              periods.loading && <BottomLoader />
            )
          }
          getSelectedData={(start_date, end_date) => setDays({ start_date, end_date })}
        />
      </ScrollView>
    </Page>
  )
}

const styles = StyleSheet.create({ page: { backgroundColor: Colors.white } })
