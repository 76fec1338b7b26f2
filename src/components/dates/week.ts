import { dayRecord } from './MonthGrid'

/** One period of a time table. */
export interface WeekEvent {
  /** "YYYY-MM-DD HH:MM:SS", the phone's own time. */
  start: string
  /** When it ends, in the same form. */
  duration: string
  /** The subject, or "Free Period". */
  note?: string
  period_name?: string
  /** "0" is a break. */
  routine_type?: string | number
}

/** Reads the service's local time; the blank between day and time isn't understood everywhere. */
export const momentOf = (text: string) => new Date(text.replace(' ', 'T'))

/** The periods of each day, in their own order. One without a date is on no day. */
export function createEventMap(events: WeekEvent[]) {
  const days: Record<string, WeekEvent[]> = {}
  for (const event of events) {
    const start = momentOf(event.start)
    if (Number.isNaN(start.getTime())) continue
    const day = dayRecord(start).dateString
    days[day] = [...(days[day] ?? []), event]
  }
  return days
}

/** The seven days around a date, from Sunday on; with `startWeekday` 1 from the Monday before that Sunday. */
export const createWeekdays = (date: Date, startWeekday = 7) =>
  Array.from(
    { length: 7 },
    (_, position) =>
      new Date(
        date.getFullYear(),
        date.getMonth(),
        date.getDate() - date.getDay() + startWeekday - 7 + position,
      ),
  )

/** A period as the service's time tables carry it. Hours and minutes may have one digit. */
export interface TimetablePeriod {
  start_date?: string
  end_date?: string
  time_start?: string | null
  time_end?: string | null
  subject_name?: string | null
  period_name?: string
  routine_type?: string | number
}

export function eventOf(period: TimetablePeriod): WeekEvent {
  const { time_start, time_end, subject_name, period_name, routine_type } = period
  // Without both times and its last day it has no moment, and so is on no day.
  const isUsable = period.end_date && [time_start, time_end].every(time => String(time).includes(':'))
  const clock = (time?: string | null) => {
    const [hours = '', minutes = ''] = String(time).split(':')
    return isUsable ? `${hours.padStart(2, '0')}:${minutes.padStart(2, '0')}:00` : '::00'
  }
  return {
    start: `${period.start_date} ${clock(time_start)}`,
    duration: `${period.end_date} ${clock(time_end)}`,
    note: subject_name || (String(routine_type) === '0' ? undefined : 'Free Period'),
    period_name,
    routine_type,
  }
}
