import { type Ask, done, found, nextId, type Rows, refuse, remove, required } from '../ask'
import type { Holiday, SchoolEvent } from '../school/calendar'
import type { Person } from '../school/people'
import { dateOf, day, dayText, now } from '../school/time'
import { studentsIn } from './pickers'
import { clockOf, holidayRow, holidaysIn } from './schoolDay'

const period = ({ params }: Ask) => [
  Number(params.start_date) || day(-365),
  Number(params.end_date) || day(365),
]

function eventRow({ school }: Ask, event: SchoolEvent) {
  const category = school.lists['event-category'].rows.find(({ id }) => id === event.categoryId)
  return {
    id: event.id,
    event_id: event.id,
    title: event.title,
    description: event.description,
    category_id: event.categoryId,
    category_name: category?.name ?? '',
    icn: '',
    class_id: '[]',
    section_id: '[]',
    start_date: event.startDate,
    end_date: event.endDate,
    reminder_date: event.startDate - 86_400,
    ...clockOf(event.time),
  }
}

const eventsIn = (ask: Ask) => {
  const [from, to] = period(ask)
  return ask.school.events
    .filter(({ startDate, endDate }) => endDate >= from && startDate <= to)
    .map(event => eventRow(ask, event))
}

function eventFields({ params }: Ask): Omit<SchoolEvent, 'id'> {
  const { title, start_date, category_id } = required(params, 'title', 'category_id', 'start_date')
  const [startDate, endDate] = [Number(start_date), Number(params.end_date) || Number(start_date)]
  if (endDate < startDate) refuse('The end date must not be before the start date.')
  return {
    title,
    startDate,
    endDate,
    categoryId: Number(category_id),
    description: params.description ?? '',
    time: `${params.time_hour || '9'}:${params.time_minute || '00'} ${params.time_zone || 'AM'}`,
    place: '',
  }
}

function holidayFields({ params }: Ask): Omit<Holiday, 'id'> {
  const { holiday_title, start_date } = required(params, 'holiday_title', 'start_date')
  const [startDate, endDate] = [Number(start_date), Number(params.end_date) || Number(start_date)]
  if (endDate < startDate) refuse('The end date must not be before the start date.')
  const type = params.holiday_type === '1' || params.holiday_type === '2' ? params.holiday_type : '0'
  return { title: holiday_title, description: '', startDate, endDate, type }
}

/** Birthdays of the asked day or days; without any, those of the coming month. */
function birthdays(ask: Ask, people: (Person & { class?: { name: string }; section?: { name: string } })[]) {
  const { date, start_date, end_date } = ask.params
  const from = Number(date || start_date) || now()
  const to = Number(date || end_date) || (date ? from : day(30))
  const nextOf = (birthday: number) => {
    const born = new Date(birthday * 1000)
    const inYear = (year: number) => dateOf(year, born.getMonth() + 1, born.getDate())
    const year = new Date(from * 1000).getFullYear()
    return dayText(inYear(year)) < dayText(from) ? inYear(year + 1) : inYear(year)
  }
  return ask.page(
    people
      .filter(({ birthday }) => dayText(nextOf(birthday)) <= dayText(to))
      .sort((one, other) => nextOf(one.birthday) - nextOf(other.birthday))
      .map(person => ({
        id: person.id,
        image: person.image,
        name: person.name,
        class_name: person.class?.name ?? '',
        section_name: person.section?.name ?? '',
        birthday: person.birthday,
      })),
  )
}

/** The calendars as the office keeps them. */
export const officeCalendar: Rows = {
  'get event-calendar': eventsIn,
  'get event-table-data': ask => ask.page(eventsIn(ask)),
  'get event-edit': ask => [eventRow(ask, found(ask.school.events, ask.params.id))],
  'get event-show': ask => [
    {
      ...eventRow(ask, found(ask.school.events, ask.params.id)),
      student_data: studentsIn(ask, ask.params)
        .slice(0, 60)
        .map(({ id, name, image }) => ({ id, student_name: name, student_image: image })),
    },
  ],
  'post event-store': ask => {
    ask.school.events.push({ id: nextId(ask.school.events), ...eventFields(ask) })
    return done('The event has been added.')
  },
  'post event-update': ask => {
    Object.assign(found(ask.school.events, ask.params.id), eventFields(ask))
    return done('The event has been updated.')
  },
  'post event-destroy': ({ school, params }) => {
    remove(school.events, params.id)
    return done('The event has been deleted.')
  },

  'get holiday-calendar-data': ask =>
    holidaysIn(ask.school.holidays, period(ask)).map(holiday => ({
      ...holiday,
      holiday_for: '["Students","Staff"]',
    })),
  'get holiday-calendar-table-data': ({ school, page }) => page(school.holidays.map(holidayRow)),
  'get holiday-calendar-edit': ({ school, params }) => [
    {
      ...holidayRow(found(school.holidays, params.id)),
      holiday_for: '["Students","Staff"]',
      class: JSON.stringify(school.classes.map(({ id }) => String(id))),
      daycare_category_id: '',
    },
  ],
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

  'get get-student-birthday': ask => birthdays(ask, ask.school.students),
  'get get-teacher-birthday': ask => birthdays(ask, ask.school.staff),
  'get get-student-father-birthday': ask => ask.page([]),
  'get get-student-mother-birthday': ask => ask.page([]),
  'get get-enquiry-birthday': ask => ask.page([]),
}
