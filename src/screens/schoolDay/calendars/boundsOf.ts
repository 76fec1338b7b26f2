import type { DayRecord } from '@/components/dates/MonthGrid'
import { dateToUnix } from '@/shared/dates'

/** The first and the last second of a day's month. */
export const boundsOf = ({ year, month }: DayRecord) => ({
  start_date: dateToUnix(new Date(year, month - 1, 1)),
  end_date: dateToUnix(new Date(year, month, 0, 23, 59, 59)),
})
