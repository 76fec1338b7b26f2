import { getFormattedDate, UnixToDate } from '@/shared/dates'

/** The heading of a day's rows: "Today", "Yesterday", else the date. Days are the phone's own. */
export const dayHeading = (seconds: number | string) => getFormattedDate(Number(seconds) * 1000)

/** Rows by their day, newest day first; inside a day they keep their order. */
export function groupByDay<Row>(rows: Row[], secondsOf: (row: Row) => number | string) {
  const days = new Map<string, Row[]>()
  for (const row of rows) {
    const day = `${UnixToDate(secondsOf(row), 'passable')}`
    // One bad stamp loses its own row, not the list.
    if (day === '--') continue
    if (!days.has(day)) days.set(day, [])
    days.get(day)?.push(row)
  }
  return [...days].sort(([a], [b]) => (a < b ? 1 : -1)).map(([day, each]) => ({ day, rows: each }))
}
