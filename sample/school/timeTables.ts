import { subjects } from './lists'
import type { Option, SchoolClass } from './people'
import { dateOf, day, schoolYear } from './time'

/** A period ("1") or a break ("0") of a day's plan; its times are "HH:mm:ss". */
export interface Period {
  id: number
  name: string
  time_start: string
  time_end: string
  routine_type: string
}

interface Template extends Option {
  createdAt: number
  periods: Period[]
}

export interface Routine {
  id: number
  class: Option
  section: Option
  from: number
  to: number
  template: Template
  /** The days with classes, Sunday being 1. */
  weekdays: number[]
  /** The id of the subject that a period has on a weekday; 0 for a free one. */
  subjectAt(period: Period, weekday: number): number
}

const plans: Record<string, string[][]> = {
  'School day': [
    ['Assembly', '08:00', '08:20'],
    ['Period 1', '08:20', '09:00'],
    ['Period 2', '09:00', '09:40'],
    ['Period 3', '09:40', '10:20'],
    ['Short Break', '10:20', '10:40'],
    ['Period 4', '10:40', '11:20'],
    ['Period 5', '11:20', '12:00'],
    ['Lunch', '12:00', '12:40'],
    ['Period 6', '12:40', '13:20'],
    ['Period 7', '13:20', '14:00'],
  ],
  'Preschool morning': [
    ['Period 1', '09:00', '09:45'],
    ['Snack', '09:45', '10:15'],
    ['Period 2', '10:15', '11:00'],
  ],
}

const PRESCHOOL_CLASSES = 3
const SATURDAY = 7

export function openTimeTables(classes: SchoolClass[]) {
  const templates = Object.entries(plans).map(
    ([name, periods], index): Template => ({
      id: index + 1,
      name,
      createdAt: day(-90 + index, 11),
      periods: periods.map(([name, from, to], place) => ({
        id: (index + 1) * 100 + place,
        name,
        time_start: `${from}:00`,
        time_end: `${to}:00`,
        routine_type: name.startsWith('Period') ? '1' : '0',
      })),
    }),
  )
  const routines = classes.flatMap(({ id, name, sections }) =>
    sections.map(
      (section): Routine => ({
        id: section.id,
        class: { id, name },
        section,
        // A little beyond the school year, so that the weeks around its turn have lessons too.
        from: dateOf(schoolYear(), 3, 15),
        to: dateOf(schoolYear() + 1, 4, 15),
        template: templates[id > PRESCHOOL_CLASSES ? 0 : 1],
        weekdays: [2, 3, 4, 5, 6, SATURDAY],
        subjectAt: (period, weekday) =>
          weekday === SATURDAY && period.time_start > '12:30'
            ? 0
            : 1 + ((section.id + (weekday - 1) * 3 + (period.id % 100)) % subjects.length),
      }),
    ),
  )
  return { templates, routines }
}
