/*
 * Lists, shows and deletes the office's meal calendars, and answers which meals a day has.
 * Calendars are stored entries, while a day's meals come from mealsAt, after the register has been
 * asked about holidays.
 */
import { done, found, type Rows, remove, required } from '../ask'
import { type MealCalendar, mealsAt } from '../school/meals'

/**
 * One name serves two columns: type '1' fills the class, type '2' the daycare category, and the
 * other column is null.
 */
const rowOf = ({ id, type, name, from, to }: MealCalendar) => ({
  meal_calendar_id: id,
  class_name: type === '1' ? name : null,
  daycare_category_name: type === '2' ? name : null,
  start_date: from,
  end_date: to,
})

/** The office's meal calendars. The names of the menus are one of the plain lists. */
export const mealCalendars: Rows = {
  'get meal-calendar-table-data': ({ school, params, page }) =>
    page(school.mealCalendars.filter(({ type }) => type === params.meal_calendar_type).map(rowOf)),
  'get meal-calendar-show': ({ school, params }) => {
    const { date, meal_calendar_type } = required(params, 'date', 'meal_calendar_type')
    // A holiday gives a single row with flags in place of meals.
    if (['Holiday', 'Weekly holiday'].includes(school.register.of(0, Number(date))))
      return [{ isHoliday: true, holiday: true }]
    return mealsAt(Number(date)).filter(meal => meal.meal_calendar_type === meal_calendar_type)
  },
  'get meal-calendar-edit': ({ school, params }) => [rowOf(found(school.mealCalendars, params.id))],
  'post meal-calendar-destroy': ({ school, params }) => {
    remove(school.mealCalendars, params.id)
    return done('The meal calendar has been deleted.')
  },
}
