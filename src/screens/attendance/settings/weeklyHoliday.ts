import { parseIds } from '@/components/base/options'
import type { Test } from '@/components/blocks/useForm'
import { weekdays } from '@/shared/dates'
import type { Choice } from '@/store/records'

/** Each field is the JSON text of a list. */
export interface StoredHoliday {
  days?: string | null
  holiday_for?: string | null
  class?: string | null
}

/** What is ticked, by the keys of `keyOf`. */
export interface WeeklyHoliday {
  days: string[]
  audiences: string[]
  classes: string[]
  /** The service keeps the students under the word that it was sent: "Students" or "Student". */
  studentsAs: string
}

export const keyOf = (value: unknown) => String(value).toLowerCase()

export const [STUDENTS, STAFF] = ['students', 'staff']
const meansStudents = (word: unknown) => /^students?$/i.test(String(word))

export function holidayFrom(stored: StoredHoliday) {
  const audiences = parseIds(stored.holiday_for)
  return {
    days: parseIds(stored.days).map(keyOf),
    audiences: audiences.map(word => (meansStudents(word) ? STUDENTS : keyOf(word))),
    classes: parseIds(stored.class).map(keyOf),
    studentsAs: audiences.find(meansStudents),
  }
}

/** What is on offer and ticked, in the order of the offer. */
function listsOf({ days, audiences, classes, studentsAs }: WeeklyHoliday, offered: Choice[]) {
  const words = { [STUDENTS]: studentsAs, [STAFF]: 'Staff' }
  return {
    holiday_days: weekdays.filter(day => days.includes(keyOf(day))),
    holiday_for: [STUDENTS, STAFF].filter(key => audiences.includes(key)).map(key => words[key]),
    class_id: offered.map(({ id }) => id).filter(id => classes.includes(keyOf(id))),
  }
}

/** The fields of a request. A class that isn't on offer can't be seen, so nobody has taken it away. */
export function fieldsOf(holiday: WeeklyHoliday, offered: Choice[]) {
  const { holiday_days, holiday_for, class_id } = listsOf(holiday, offered)
  const unseen = holiday.classes.filter(key => !offered.some(({ id }) => keyOf(id) === key))
  return {
    holiday_days: JSON.stringify(holiday_days),
    holiday_for: JSON.stringify(holiday_for),
    class_id: JSON.stringify([...class_id, ...unseen]),
  }
}

export function testsOf(offered: Choice[]): Test<WeeklyHoliday>[] {
  const lacks = (holiday: WeeklyHoliday, name: keyof ReturnType<typeof listsOf>) =>
    listsOf(holiday, offered)[name].length === 0
  return [
    [
      'Please select any class',
      holiday => holiday.audiences.includes(STUDENTS) && lacks(holiday, 'class_id'),
    ],
    ['All fields are requied !', holiday => lacks(holiday, 'holiday_days') || lacks(holiday, 'holiday_for')],
  ]
}
