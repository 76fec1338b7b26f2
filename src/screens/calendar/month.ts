import { useState } from 'react'
import type { DayMark, DayMarks } from '@/components/dates/attendanceLook'
import { eventDays, type SchoolEvent } from '@/components/dates/eventMark'
import { type DayRecord, dayRecord, weeksOf } from '@/components/dates/MonthGrid'
import { boundsOf } from '@/shared/dates'
import { listOf } from '@/shared/replies'

// biome-ignore format: read as two half years
const monthNames = [
  'January', 'February', 'March', 'April', 'May', 'June',
  'July', 'August', 'September', 'October', 'November', 'December',
]

export const nameOfMonth = (date: Date) => monthNames[date.getMonth()]

/** The month of a day, written "YYYY-MM-DD"; without one the current month. */
export function monthOf(day = dayRecord(new Date()).dateString) {
  const [year, month] = day.split('-').map(Number)
  const first = new Date(year, month - 1)
  return { day, first, bounds: boundsOf({ year, month }), name: nameOfMonth(first) }
}

export type Month = ReturnType<typeof useMonth>

/** The month that a calendar shows. */
export function useMonth() {
  const [month, setMonth] = useState(() => monthOf())
  return { ...month, turnTo: ({ dateString }: DayRecord) => setMonth(monthOf(dateString)) }
}

/** Where a day stands in its entry, and whether any entry runs on into the day before it or the day after it. */
export type Place = Record<'isFirst' | 'isLast' | 'joinsBefore' | 'joinsAfter', boolean>

/**
 * The marks of one month's days, so that a period without end costs nothing. Of several entries on a day the last one
 * decides.
 */
export function marksOf<Entry extends SchoolEvent>(
  month: Date,
  entries: Entry[] | undefined,
  markOf: (place: Place, entry: Entry) => DayMark,
): DayMarks {
  const periods = listOf(entries).flatMap(entry => eventDays([entry]).map(days => ({ ...days, entry })))
  const marks: DayMarks = {}
  for (const { dateString: day } of weeksOf(month).flat()) {
    const running = periods.filter(({ first, last }) => first <= day && day <= last)
    const period = running.at(-1)
    if (!period) continue
    const place = {
      isFirst: day === period.first,
      isLast: day === period.last,
      joinsBefore: running.some(({ first }) => first < day),
      joinsAfter: running.some(({ last }) => last > day),
    }
    marks[day] = markOf(place, period.entry)
  }
  return marks
}
