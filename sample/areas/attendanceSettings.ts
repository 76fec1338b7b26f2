/*
 * Answers whether a weekly holiday falls on a day for the staff or for a class, and holds the
 * handlers that edit those holidays and the half-day hour rules. Both lists live in
 * `school.attendanceSettings` and are changed in place, so the next call of `isWeeklyHoliday` sees
 * an edit at once. Input passes through `holidayIn` or `ruleIn` before it reaches a list, and new
 * entries go to the front.
 */
import { done, found, nextId, type Params, type Rows, refuse, remove, required } from '../ask'
import type { School } from '../school'
import type { HourRule } from '../school/attendanceSettings'
import { now, sameDay } from '../school/time'
import { idsIn } from './pickers'

/** Whether a weekly holiday frees the staff on a day, or the students of a class. */
export function isWeeklyHoliday(
  { attendanceSettings, openedAt }: School,
  at: number,
  who: 'staff' | { classId?: string },
) {
  // `at` is in seconds and `Date` takes milliseconds. The long English name, such as 'Monday',
  // must equal the stored day letter for letter, and it follows the server's time zone.
  const weekday = new Date(at * 1000).toLocaleDateString('en', { weekday: 'long' })
  // One fitting entry is enough. Staff need the exact word 'Staff', while any audience that begins
  // with 'Student' will do for a class, which must also be in the entry's own list.
  return attendanceSettings.weeklyHolidays.some(
    ({ days, audiences, classIds, createdAt }) =>
      days.includes(weekday) &&
      // Those that the school begins with leave today open.
      (createdAt >= openedAt || !sameDay(at, now())) &&
      (who === 'staff'
        ? audiences.includes('Staff')
        : audiences.some(word => word.startsWith('Student')) && classIds.includes(who.classId ?? '')),
  )
}

/**
 * Shared by adding and changing, so both keep the same rule: days and audiences may not be empty,
 * but the list of classes may.
 */
function holidayIn(params: Params) {
  const [days, audiences, classIds] = [params.holiday_days, params.holiday_for, params.class_id].map(idsIn)
  if (!days.length || !audiences.length) refuse('Please choose the days, and whom they are for.')
  return { days, audiences, classIds }
}

/**
 * One list serves both the check for required fields and the copying, so a new field of a rule has
 * to be added here to be stored.
 */
const ruleFields = ['day_type', 'operator_1', 'value_1', 'join_cod', 'operator_2', 'value_2'] as const
/**
 * Only the six named fields are taken, and one that is left out becomes ''. An update therefore
 * replaces all six together.
 */
const ruleIn = (params: Params) =>
  Object.fromEntries(ruleFields.map(name => [name, params[name] ?? ''])) as Omit<HourRule, 'id' | 'createdAt'>

/**
 * With the labels '>= at least' and '< below', the values 2 and 4 and the join 'AND', this gives
 * 'Hours >= 2 and hours < 4'.
 */
function textOf({ operator_1, value_1, join_cod, operator_2, value_2 }: HourRule) {
  const sign = (label: string) => label.split(' ')[0]
  // Only a capital 'OR' gives 'or'; every other text, the empty one too, reads as 'and'.
  const join = join_cod.includes('OR') ? 'or' : 'and'
  return `Hours ${sign(operator_1)} ${value_1} ${join} hours ${sign(operator_2)} ${value_2}`
}

/** The weekly holidays, and the rules that make half a day. */
export const attendanceSettings: Rows = {
  'get weekly-holidays-table-data': ({ school, page }) =>
    page(
      school.attendanceSettings.weeklyHolidays.map(({ id, days, audiences, createdAt }) => ({
        id,
        days: days.join(', '),
        holiday_for: audiences.join(', '),
        created_at: createdAt,
      })),
    ),
  'post weekly-holidays-store': ({ school, params }) => {
    const { weeklyHolidays } = school.attendanceSettings
    // `createdAt` is more than a date to show: `isWeeklyHoliday` compares it with `openedAt` to
    // decide whether the entry counts today.
    weeklyHolidays.unshift({ id: nextId(weeklyHolidays), ...holidayIn(params), createdAt: now() })
    return done('The holiday has been added.')
  },
  'get weekly-holidays-edit': ({ school, params }) => {
    const { id, days, audiences, classIds } = found(school.attendanceSettings.weeklyHolidays, params.id)
    return [
      {
        id,
        days: JSON.stringify(days),
        holiday_for: JSON.stringify(audiences),
        class: JSON.stringify(classIds),
      },
    ]
  },
  'post weekly-holidays-update': ({ school, params }) => {
    // `holidayIn` returns neither `id` nor `createdAt`, so both survive the change.
    Object.assign(found(school.attendanceSettings.weeklyHolidays, params.id), holidayIn(params))
    return done('The holiday has been changed.')
  },
  'post weekly-holidays-destroy': ({ school, params }) => {
    remove(school.attendanceSettings.weeklyHolidays, params.id)
    return done('The holiday has been deleted.')
  },

  'get hour-setting-table-data': ({ school, page }) =>
    page(
      school.attendanceSettings.hourRules.map(rule => ({
        id: rule.id,
        days_type: rule.day_type,
        rule: textOf(rule),
        created_at: rule.createdAt,
      })),
    ),
  'post hour-setting-store': ({ school, params }) => {
    const { hourRules } = school.attendanceSettings
    hourRules.unshift({ id: nextId(hourRules), ...ruleIn(required(params, ...ruleFields)), createdAt: now() })
    return done('The rule has been added.')
  },
  'get hour-setting-edit': ({ school, params }) => {
    const { createdAt, ...rule } = found(school.attendanceSettings.hourRules, params.id)
    return [{ ...rule, created_at: createdAt }]
  },
  'post hour-setting-update': ({ school, params }) => {
    Object.assign(found(school.attendanceSettings.hourRules, params.id), ruleIn(params))
    return done('The rule has been changed.')
  },
  'post hour-setting-destroy': ({ school, params }) => {
    remove(school.attendanceSettings.hourRules, params.id)
    return done('The rule has been deleted.')
  },
}
