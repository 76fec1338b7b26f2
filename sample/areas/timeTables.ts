/*
 * Keeps day templates and the routines that put them to use for a section, and works out from both
 * the lessons of each asked day. A template holds the periods; a routine adds the dates, the
 * weekdays and the subject of each period. Lessons are computed at every call and not stored, so a
 * changed routine shows at once. New routines go to the front of the list, and the search for the
 * newest one that holds relies on that order.
 */
import { type Ask, done, type FamilyAsk, found, nextId, type Rows, required } from '../ask'
import type { School } from '../school'
import type { Option } from '../school/people'
import { daysIn, dayText, isDayOfRest, now } from '../school/time'
import type { Period, Routine } from '../school/timeTables'
import { nameOf, sectionIn } from './exams'
import { between } from './schoolDay'

/**
 * Routines keep seconds while `getTime` gives milliseconds, hence the factor. Both ends count as
 * within the routine.
 */
const holdsOn = (date: Date) => (routine: Routine) =>
  routine.from * 1000 <= date.getTime() && date.getTime() <= routine.to * 1000

function lessonsOn({ lists }: School, routine: Routine | undefined, date: Date) {
  // A Sunday on which the school is open goes by Monday's lessons.
  const isOpenSunday = date.getDay() === 0 && !isDayOfRest(date.getTime() / 1000)
  // Weekdays run from 1 for Sunday to 7 for Saturday, so Monday is 2. A routine that lists Sunday
  // itself keeps its own Sunday lessons even when the school is open.
  const weekday = isOpenSunday && !routine?.weekdays.includes(1) ? 2 : date.getDay() + 1
  // The dates are tested here too, because the calendar of a single routine comes without a search
  // by date.
  if (!routine || !holdsOn(date)(routine) || !routine.weekdays.includes(weekday)) return []
  const at = dayText(date.getTime() / 1000)
  // Times are cut to hours and minutes, "08:30:00" to "08:30". Periods of type "0" have no
  // subject. Others are looked up by the weekday chosen above, so an open Sunday also gets
  // Monday's subjects.
  return routine.template.periods.map(period => ({
    start_date: at,
    end_date: at,
    period_name: period.name,
    time_start: period.time_start.slice(0, 5),
    time_end: period.time_end.slice(0, 5),
    routine_type: period.routine_type,
    subject_name:
      period.routine_type === '0' ? '' : nameOf(lists.subject.rows, routine.subjectAt(period, weekday)),
  }))
}

/** On each day a section follows the newest routine that holds then. */
function lessonsOf(ask: Ask, section: Option | undefined) {
  // Without a section nothing matches, and the answer is an empty list.
  const routines = ask.school.timeTables.routines.filter(routine => routine.section.id === section?.id)
  // `find` takes the first match, which is the newest only because routines are added at the
  // front.
  return daysIn(between(ask)).flatMap(date => lessonsOn(ask.school, routines.find(holdsOn(date)), date))
}

const routineRow = (routine: Routine) => ({
  id: routine.id,
  class_id: routine.class.id,
  class_name: routine.class.name,
  section_id: routine.section.id,
  section_name: routine.section.name,
  start_date: routine.from,
  end_date: routine.to,
})

/**
 * Reads the form into everything but the id, so the same fields serve a new routine and an update.
 * The weekdays and the subject grid arrive as JSON texts.
 */
function routineFields(ask: Ask): Omit<Routine, 'id'> {
  const sent = required(ask.params, 'start_date', 'end_date', 'template_id', 'time_data', 'day_data')
  const days: { day: string; status: number }[] = JSON.parse(sent.day_data)
  const grid: { template_data_id: unknown; subjects: Record<string, unknown> }[] = JSON.parse(sent.time_data)
  return {
    ...sectionIn(ask),
    from: Number(sent.start_date),
    to: Number(sent.end_date),
    template: found(ask.school.timeTables.templates, sent.template_id),
    weekdays: days.filter(({ status }) => status).map(({ day }) => Number(day)),
    // Searches the sent grid at each call. With an entry for period 301 whose subjects are {"2":
    // "5"}, weekday 2 gives 5 and weekday 3 gives 0, the value for no subject.
    subjectAt: ({ id }, weekday) =>
      Number(grid.find(entry => Number(entry.template_data_id) === id)?.subjects[weekday]) || 0,
  }
}

/** The plans of a day, and the classes' weeks that are built on them. */
export const timeTables: Rows = {
  'get time-table-table-data': ({ school, page }) => page(school.timeTables.routines.map(routineRow)),
  'get time-table-edit': ({ school, params }) => [routineRow(found(school.timeTables.routines, params.id))],
  'post time-table-store': ask => {
    const { routines } = ask.school.timeTables
    // The fields are read before `unshift` runs, so a refused form adds nothing.
    routines.unshift({ id: nextId(routines), ...routineFields(ask) })
    return done('The routine has been added.')
  },
  'post time-table-update': ask => {
    // Overwrites the stored object, which keeps its id and its place in the list; an updated
    // routine doesn't become the newest.
    Object.assign(found(ask.school.timeTables.routines, ask.params.id), routineFields(ask))
    return done('The routine has been updated.')
  },
  'get time-table-calendar-data': ask => {
    const routine = found(ask.school.timeTables.routines, ask.params.id)
    // Gives one entry per day, with empty `time_data` on days without lessons, whereas `lessonsOf`
    // joins all days into one flat list.
    return daysIn(between(ask)).map(date => ({ time_data: lessonsOn(ask.school, routine, date) }))
  },
  // A class teacher spends the day with her class.
  'get staff/time-table-calendar-data': ask => lessonsOf(ask, ask.account.staff?.leads?.section),

  'get time-table-template-table-data': ({ school, page }) =>
    page(
      school.timeTables.templates.map(({ id, name, createdAt }) => ({ id, name, created_date: createdAt })),
    ),
  'get time-table-template-drop-down': ({ school }) =>
    school.timeTables.templates.map(({ id, name }) => ({ id, name })),
  'get time-table-template-edit': ({ school, params }) => {
    const { id, name, periods } = found(school.timeTables.templates, params.id)
    return [{ id, name, time_data: periods.map(period => ({ ...period, template_id: id })) }]
  },
  'post time-table-template-store': ({ school, params }) => {
    const { templates } = school.timeTables
    const { name, time_data } = required(params, 'name', 'time_data')
    const id = nextId(templates)
    // Period ids come from the template's: the first two of template 3 are 300 and 301. They stay
    // distinct between templates as long as each has at most 100 periods. Only the named fields
    // are taken over from the form.
    const periods = (JSON.parse(time_data) as Period[]).map(
      ({ name, time_start, time_end, routine_type }, place) => ({
        id: id * 100 + place,
        name,
        time_start,
        time_end,
        routine_type,
      }),
    )
    templates.unshift({ id, name, createdAt: now(), periods })
    return done('The template has been added.')
  },
}

/**
 * The section comes from the child of the request, so the parameters can't choose another one.
 */
export const familyTimeTable: Rows<FamilyAsk> = {
  'get student/time-table-data-mobile': ask => lessonsOf(ask, ask.child.section),
}
