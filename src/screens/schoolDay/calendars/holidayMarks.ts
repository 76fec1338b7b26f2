import type { Holiday } from '@/components/home/Holydays'
import { UnixToDate } from '@/shared/dates'

/** Whether a day ("YYYY-MM-DD") is a holiday by itself or one of several. Of two that cover it the later counts. */
export function holidayOn(day: string, holidays: Holiday[]): 'single' | 'several' | undefined {
  const spans = holidays.map(({ start_date, end_date }) => {
    const [first, last] = [start_date, end_date].map(stamp => UnixToDate(stamp, 'passable'))
    // Without a last day that makes sense it is a holiday of one day.
    return { first, last: last === '--' || last < first ? first : last }
  })
  const span = spans.reverse().find(({ first, last }) => first !== '--' && first <= day && day <= last)
  return span && (span.first === span.last ? 'single' : 'several')
}
