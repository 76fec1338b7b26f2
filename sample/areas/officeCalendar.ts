/*
 * Serves the school's events and holidays to the office and saves its changes to them. Reads take
 * a period from the request, pick the entries that touch it and turn them into rows; a single
 * entry is looked up by id instead. Store and update share one function for the fields of an event
 * and one for those of a holiday, and both of these take their dates from daysOf. What the office
 * saves carries its own audience or choice, while entries without one are shown as meant for the
 * whole school.
 */
import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import { audienceOf, idTexts } from '../school/audience'
import type { Holiday, SchoolEvent } from '../school/calendar'
import { day, dayText, midnightOf } from '../school/time'
import { audienceIn } from './media'
import { studentsIn } from './pickers'
import { clockOf, holidayRow, holidaysIn } from './schoolDay'

/**
 * A bound that is missing, zero or not a number falls back to 365 days before or after today.
 */
const period = ({ params }: Ask) => [
  Number(params.start_date) || day(-365),
  Number(params.end_date) || day(365),
]

/** The list of all events shows the time that a date carries. Dates that the office has saved stay as they came. */
function atItsTime(date: number, { time, audience }: SchoolEvent) {
  if (audience) return date
  // An event without a time counts as starting at 9:00 AM.
  const { time_hour, time_minute, time_zone } = clockOf(time || '9:00 AM')
  // The remainder by 12 turns the hour 12 into 0 before the afternoon is added: 12 AM gives 0, 12
  // PM gives 12 and 3 PM gives 15.
  const hour = (Number(time_hour) % 12) + (time_zone === 'PM' ? 12 : 0)
  // Dates are kept in seconds but Date counts in milliseconds, hence the factor on the way in and
  // out. setHours works in the time zone that the program runs in.
  return new Date(date * 1000).setHours(hour, Number(time_minute), 0, 0) / 1000
}

/**
 * Fills the gaps of an event for the screen: no audience means all classes, an unknown category
 * gets an empty name, and a missing reminder falls one day, 86,400 seconds, before the start.
 */
function eventRow({ school }: Ask, event: SchoolEvent) {
  const category = school.lists['event-category'].rows.find(({ id }) => id === event.categoryId)
  return {
    id: event.id,
    event_id: event.id,
    title: event.title,
    description: event.description,
    category_id: event.categoryId,
    category_name: category?.name ?? '',
    icn: `/files/scene/${event.id}.png`,
    ...idTexts(event.audience ?? audienceOf(school.classes)),
    start_date: atItsTime(event.startDate, event),
    end_date: atItsTime(event.endDate, event),
    reminder_date: event.reminder ?? event.startDate - 86_400,
    ...clockOf(event.time),
  }
}

const eventsIn = (ask: Ask) => {
  const [from, to] = period(ask)
  // An event counts when it overlaps the period, not just when it starts in it: one from day 3 to
  // day 8 shows up for days 5 to 6. The filter makes a new array, so sorting leaves the school's
  // own order alone.
  return ask.school.events
    .filter(({ startDate, endDate }) => endDate >= from && startDate <= to)
    .sort((one, other) => one.startDate - other.startDate)
    .map(event => eventRow(ask, event))
}

/**
 * The number of participants is cut from the whole audience before the asked class and section
 * narrow it. With 20 participants, of whom 4 are in the asked section, the answer is those 4, not
 * the first 20 of that section. An event without a number keeps its whole audience.
 */
function participantsOf(ask: Ask, { audience, participants, categoryId }: SchoolEvent) {
  const { category_id } = ask.params
  // Asking for another category than the event's own gives an empty list rather than a refusal.
  if (category_id && Number(category_id) !== categoryId) return []
  // The set compares the student objects themselves, which works because studentsIn filters the
  // same school.students that is filtered below.
  const asked = new Set(studentsIn(ask, ask.params))
  return ask.school.students
    .filter(({ section }) => audience?.sectionIds.includes(section.id) ?? true)
    .slice(0, participants)
    .filter(student => asked.has(student))
}

/**
 * Reads the days of an event or a holiday; without an end date it lasts one day.
 */
function daysOf({ params }: Ask) {
  const startDate = Number(required(params, 'start_date').start_date)
  const endDate = Number(params.end_date) || startDate
  // Comparing the texts of the days leaves the time out, so an end at 8:00 on the day of a 9:00
  // start is accepted. This relies on dayText giving texts that sort by date.
  if (dayText(endDate) < dayText(startDate)) refuse('The end date must not be before the start date.')
  return { startDate, endDate }
}

/**
 * Gives every field that the form decides, for a new event and for a change alike. An update
 * copies them over the old event, so a reminder left empty clears the earlier one, while the
 * number of participants isn't among them and stays. The hour passes through Number to lose a
 * leading zero: '09', '30' and 'PM' become '9:30 PM'.
 */
function eventFields(ask: Ask): Omit<SchoolEvent, 'id'> {
  const { params } = ask
  const { title, category_id } = required(params, 'title', 'category_id')
  return {
    title,
    ...daysOf(ask),
    audience: audienceIn(params),
    reminder: Number(params.reminder_date) || undefined,
    categoryId: Number(category_id),
    description: params.description ?? '',
    time: `${Number(params.time_hour || 9)}:${params.time_minute || '00'} ${params.time_zone || 'AM'}`,
    place: '',
  }
}

/** The list tells no years, so of the holidays that come back every year it holds each once. */
const isListed = ({ startDate, chosen }: Holiday) => chosen || (startDate > day(-60) && startDate < day(300))

/**
 * Filling in chosen also keeps the holiday in the table whatever its date, since isListed lets
 * such holidays through. A type other than '1' or '2' is saved as '0'.
 */
function holidayFields(ask: Ask): Omit<Holiday, 'id'> {
  const { holiday_title, holiday_for } = required(ask.params, 'holiday_title', 'holiday_for')
  const { holiday_type, class_id = '', daycare_category_id = '' } = ask.params
  const { startDate, endDate } = daysOf(ask)
  return {
    title: holiday_title,
    description: '',
    startDate: midnightOf(startDate),
    endDate: midnightOf(endDate),
    type: holiday_type === '1' || holiday_type === '2' ? holiday_type : '0',
    chosen: { holiday_for, class: class_id, daycare_category_id },
  }
}

const idsText = (rows: { id: number }[]) => JSON.stringify(rows.map(({ id }) => id))

/**
 * A holiday without a choice of its own is shown as being for students and staff and for all
 * classes. It names all daycare categories too, unless its type is '1'. The holiday may be
 * undefined because one caller passes on the result of a find.
 */
const chosenOf = ({ school }: Ask, holiday?: Holiday) =>
  holiday?.chosen ?? {
    holiday_for: '["Student","Staff"]',
    class: idsText(school.classes),
    daycare_category_id: holiday?.type === '1' ? '' : idsText(school.daycare.categories),
  }

/** The calendars as the office keeps them. */
export const officeCalendar: Rows = {
  'get event-calendar': eventsIn,
  'get event-table-data': ask => ask.page(eventsIn(ask)),
  'get event-edit': ask => [eventRow(ask, found(ask.school.events, ask.params.id))],
  'get event-show': ask => {
    const event = found(ask.school.events, ask.params.id)
    const rows = participantsOf(ask, event).map(({ id, name, image }) => ({
      id,
      student_name: name,
      student_image: image,
    }))
    // The participants go through page like a table, but the screen gets just the rows of it,
    // without the rest of the page.
    return [{ ...eventRow(ask, event), student_data: ask.page(rows).data }]
  },
  'post event-store': ask => {
    ask.school.events.push({ id: nextId(ask.school.events), ...eventFields(ask) })
    return done('The event has been added.')
  },
  'post event-update': ask => {
    // The new fields hold no id, so the event keeps the one it has.
    Object.assign(found(ask.school.events, ask.params.id), eventFields(ask))
    return done('The event has been updated.')
  },
  'post event-destroy': ({ school, params }) => {
    remove(school.events, params.id)
    return done('The event has been deleted.')
  },

  'get holiday-calendar-data': ask =>
    holidaysIn(ask.school.holidays, period(ask)).map(row => ({
      ...row,
      holiday_for: chosenOf(
        ask,
        ask.school.holidays.find(({ id }) => id === row.id),
      ).holiday_for,
    })),
  'get holiday-calendar-table-data': ({ school, page }) =>
    page(
      school.holidays
        .filter(isListed)
        .sort((one, other) => one.startDate - other.startDate)
        .map(holidayRow),
    ),
  'get holiday-calendar-edit': ask => {
    const holiday = found(ask.school.holidays, ask.params.id)
    // The choice is spread last, so its fields win over any of the same name in the row.
    return [{ ...holidayRow(holiday), ...chosenOf(ask, holiday) }]
  },
  'post holiday-calendar-store': ask => {
    ask.school.holidays.push({ id: nextId(ask.school.holidays), ...holidayFields(ask) })
    return done('The holiday has been added.')
  },
  'post holiday-calendar-update': ask => {
    Object.assign(found(ask.school.holidays, ask.params.id), holidayFields(ask))
    return done('The holiday has been updated.')
  },
  'post holiday-calendar-destroy': ({ school, params }) => {
    remove(school.holidays, params.id)
    return done('The holiday has been deleted.')
  },
}
