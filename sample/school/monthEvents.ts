/*
 * Fills the current month around the events that are already known. Four awkward ones always go
 * in, and small occasions make up the rest as far as the table reaches.
 */
import type { SchoolEvent } from './calendar'
import { dateOf } from './time'

/** Title, category and time of the small occasions that fill a month. */
const occasions: [string, number, string][] = [
  ['Show and Tell', 4, '9:15 AM'],
  ['Yoga Morning', 2, '8:00 AM'],
  ['Puppet Theatre', 1, '11:00 AM'],
  ['Nature Walk', 4, '8:30 AM'],
  ['Coffee with the Principal', 3, '9:00 AM'],
  ['Clay Workshop', 4, '1:30 PM'],
  ['Skating Trials', 2, '3:00 PM'],
  ['Spelling Bee', 4, '10:00 AM'],
]

/** Brings the current month to twelve events, among them those that a calendar finds hard. */
export function monthEventsBeside(others: SchoolEvent[]): SchoolEvent[] {
  const today = new Date()
  const [year, month] = [today.getFullYear(), today.getMonth() + 1]
  // `month` counts from 1 but `Date` counts from 0, so this is day 0 of the next month, the last
  // day of this one: 30 in April.
  const last = new Date(year, month, 0).getDate()
  const on = (from: number, to = from, hour = 0) => ({
    startDate: dateOf(year, month, from) + hour * 3600,
    endDate: dateOf(year, month, to) + hour * 3600,
  })
  const hard = [
    { title: 'Art Week', categoryId: 4, time: '10:00 AM', participants: 7, ...on(8, 11) },
    { title: 'Sunrise Run', categoryId: 2, time: '6:07 AM', participants: 6, ...on(15) },
    { title: 'Scout Camp', categoryId: 2, time: '7:30 AM', ...on(last - 1, last + 2) },
    { title: 'Star Gazing', categoryId: 4, time: '9:00 PM', ...on(last, last, 21) },
  ]
  // Counts whatever overlaps the month, including events that began before it or end after it.
  const known = others.filter(
    ({ startDate, endDate }) =>
      endDate >= dateOf(year, month, 1) && startDate < dateOf(year, month, last + 1),
  )
  // With five known events, 12 - 4 - 5 leaves three, on days 4, 7 and 10. Without the floor at 0 a
  // negative count would make `slice` cut from the end and keep most of them. The eighth falls on
  // day 25, which every month has.
  const small = occasions
    .slice(0, Math.max(0, 12 - hard.length - known.length))
    .map(([title, categoryId, time], index) => ({ title, categoryId, time, ...on(4 + 3 * index) }))
  return [...hard, ...small].map((event, index) => ({
    id: 321 + index,
    description: '',
    place: '',
    ...event,
  }))
}
