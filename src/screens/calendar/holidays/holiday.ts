import { parseIds } from '@/components/base/options'
import type { Holiday } from '@/components/home/Holydays'
import type { Id } from '@/store/records'

export interface HolidayRecord extends Holiday {
  id: Id
  /** JSON text of the groups that have it: "Staff", "Student". */
  holiday_for?: string
  /** JSON texts of ids. */
  class?: string
  daycare_category_id?: string
}

/** The service lists the school's weekly days off among a month's holidays. */
export const isWeekly = ({ title }: HolidayRecord) => title === 'Weekly holiday'

export const groupsOf = (holidayFor?: string) => parseIds(holidayFor).filter(name => typeof name === 'string')
