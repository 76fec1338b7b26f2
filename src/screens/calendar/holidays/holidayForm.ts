/*
 * Holds the rules of the holiday form: its blank values, the way from a stored record to those
 * values, and the tests before saving. The holiday type is a single code in the values but a list
 * of parts in the field, and two functions translate between them. The conditional fields and the
 * tests share the same `needs` functions, so a field is demanded exactly when it is shown.
 */
import { isNone } from '@/components/base/options'
import type { Test } from '@/components/blocks/useForm'
import type { Id } from '@/store/records'
import { groupsOf, type HolidayRecord } from './holiday'

/**
 * The cast widens the type, so that a date may be a number or text.
 */
const noDate = '' as number | string

export const emptyHoliday = {
  holiday_title: '',
  start_date: noDate,
  end_date: noDate,
  holiday_for: '',
  holiday_type: '',
  class_id: '',
  daycare_category_id: '',
}
type Values = typeof emptyHoliday

/**
 * The record and the form name some fields differently: `title` becomes `holiday_title` and
 * `class` becomes `class_id`.
 */
export const valuesOf = (holiday: HolidayRecord) => ({
  holiday_title: holiday.title,
  start_date: holiday.start_date,
  end_date: holiday.end_date,
  holiday_for: holiday.holiday_for,
  holiday_type: holiday.holiday_type,
  class_id: holiday.class,
  daycare_category_id: holiday.daycare_category_id,
})

export const groups = ['Staff', 'Student'].map(name => ({ id: name, name }))

// The type "0" is a holiday of both parts.
export const partsOf = (type: string) => (type === '0' ? ['1', '2'] : [type].filter(Boolean))
/**
 * Both parts chosen give "0", the single part "2" gives "2", and no choice gives an empty string,
 * which the first test rejects.
 */
export const typeOf = (chosen: Id[]) => (chosen.length > 1 ? '0' : `${chosen[0] ?? ''}`)

/**
 * True for the types "2" and "0", as "0" unfolds to both parts.
 */
export const needsCategories = ({ holiday_type }: Values) => partsOf(holiday_type).includes('2')
/**
 * Students are needed among the groups. The type "0" still asks for classes, because only the pure
 * "2" is excluded.
 */
export const needsClasses = ({ holiday_for, holiday_type }: Values) =>
  groupsOf(holiday_for).includes('Student') && holiday_type !== '2'

/**
 * Each condition is true when the form is faulty. `Number('')` is 0, so a blank date counts as
 * missing.
 */
export const tests: Test<Values>[] = [
  [
    'Please fill mandatory details!',
    ({ holiday_title, start_date, end_date, holiday_type, holiday_for }) =>
      !holiday_title || !Number(start_date) || !Number(end_date) || !holiday_type || isNone(holiday_for),
  ],
  [
    'Please select daycare categories',
    holiday => needsCategories(holiday) && isNone(holiday.daycare_category_id),
  ],
  ['Please select students!', holiday => needsClasses(holiday) && isNone(holiday.class_id)],
]
