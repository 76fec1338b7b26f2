/*
 * Supplies the opening state of the attendance settings: switches, weekly holidays and rules for
 * half days. Each call builds new objects, so changes to one result don't reach another. Both
 * lists put the newest entry, with the highest id, first.
 */
import type { SchoolClass } from './people'
import { day } from './time'

interface WeeklyHoliday {
  id: number
  days: string[]
  /** "Students" or "Student", and "Staff". */
  audiences: string[]
  /**
   * Ids as text, unlike the numbers in `SchoolClass`; empty in the entry for staff.
   */
  classIds: string[]
  createdAt: number
}

/**
 * Two comparisons joined by `join_cod`, all kept as label texts. Rule 2 reads "at least 3 and less
 * than 5", so 4.5 fits and 5 doesn't.
 */
export interface HourRule {
  id: number
  day_type: string
  operator_1: string
  value_1: string
  join_cod: string
  operator_2: string
  value_2: string
  createdAt: number
}

export const openAttendanceSettings = (classes: SchoolClass[]) => ({
  /** A journey turns them with the control "attendance". */
  switches: {
    staff_mark_attendance: 'yes',
    student_mark_attendance: 'yes',
    in_out_status: 'yes',
    sort_by: 'name',
  },
  weeklyHolidays: [
    { id: 3, days: ['Saturday'], audiences: ['Students'], classIds: ['1', '2'], createdAt: day(-40, 11, 20) },
    { id: 2, days: ['Sunday'], audiences: ['Staff'], classIds: [], createdAt: day(-200, 9, 45) },
    {
      id: 1,
      days: ['Sunday'],
      audiences: ['Students'],
      classIds: classes.map(({ id }) => String(id)),
      createdAt: day(-200, 9, 40),
    },
  ] as WeeklyHoliday[],
  hourRules: [
    {
      id: 2,
      day_type: 'Half Day',
      operator_1: '>= ( Greater Than Or Equal To )',
      value_1: '3',
      join_cod: '&& ( AND )',
      operator_2: '< ( Less Than )',
      value_2: '5',
      createdAt: day(-90, 14, 5),
    },
    {
      id: 1,
      day_type: 'Half Day',
      operator_1: '= ( Equal To )',
      value_1: '2',
      join_cod: '|| ( OR )',
      operator_2: '= ( Equal To )',
      value_2: '2.5',
      createdAt: day(-200, 10, 0),
    },
  ] as HourRule[],
})
