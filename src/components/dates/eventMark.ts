import { UnixToDate } from '@/shared/dates'

/** An event's first and last day as Unix times in seconds. */
export interface SchoolEvent {
  start_date?: number | string
  end_date?: number | string
}

const dayOf = (seconds?: number | string) => {
  const day = seconds ? UnixToDate(Number(seconds), 'passable') : ''
  return /^\d/.test(day) ? day : undefined
}

/** The events' first and last days, read once; an event that lacks one of them marks nothing. */
export const eventDays = (events: SchoolEvent[]) =>
  events.flatMap(event => {
    const [first, last] = [dayOf(event.start_date), dayOf(event.end_date)]
    return first && last ? [{ first, last }] : []
  })

/** How a day is marked. Asked for the days on show only, so that an event without end costs nothing. */
export function eventMark(day: string, events: ReturnType<typeof eventDays>, today: string) {
  if (day === today) return 'today'
  const event = events.findLast(({ first, last }) => first <= day && day <= last)
  return event && (day === event.first || day === event.last ? 'edge' : 'middle')
}
