/*
 * Answers what a family looks up or sends for one child: homework, attendance, leave, events,
 * holidays, meals and the diary. Each handler reads the school's shared data, narrows it to the
 * child or to a period, and renames the fields to the keys the client expects. What a family
 * submits goes back into the same data, so a later list or detail shows it. Periods come from
 * `between`, and times are compared as numbers of seconds.
 */
import { type Ask, done, type FamilyAsk, found, nextId, type Rows, refuse, required } from '../ask'
import type { Absence } from '../school/absences'
import type { Holiday } from '../school/calendar'
import { isSetFor } from '../school/homework'
import { mealsAt } from '../school/meals'
import { saveFile } from '../school/profiles'
import { day, daysIn, dayText, isDayOfRest, now } from '../school/time'
import { idsIn } from './pickers'

/** The period that is asked for, else a month before and after today. */
export const between = ({ params }: Pick<Ask, 'params'>) => [
  Number(params.start_date) || day(-31),
  Number(params.end_date) || day(31),
]

/**
 * `holidaysIn` builds its weekly rows with these same keys, so a key changed here must change
 * there too.
 */
export const holidayRow = ({ id, title, startDate, endDate, type }: Holiday) => ({
  id,
  title,
  start_date: startDate,
  end_date: endDate,
  holiday_type: type,
})

/** The holidays of a period, with the Sundays in it. */
export function holidaysIn(holidays: Holiday[], period: number[]) {
  // Both ends count as part of the period when holidays are matched.
  const [from, to] = period
  // `getTime` gives milliseconds, while the rest of the dates here are seconds, hence the division
  // by 1000.
  const sundays = daysIn(period).filter(date => isDayOfRest(date.getTime() / 1000))
  // A holiday belongs to the period as soon as the two overlap. With a period from 100 to 200, a
  // holiday from 90 to 110 is kept and one from 201 to 210 is not. The weekly rows follow the
  // holidays without sorting by date, and they share the id 0, so the id cannot tell them apart.
  return [
    ...holidays.filter(({ startDate, endDate }) => endDate >= from && startDate <= to).map(holidayRow),
    ...sundays.map(date => ({
      id: 0,
      title: 'Weekly holiday',
      start_date: date.getTime() / 1000,
      end_date: date.getTime() / 1000,
      holiday_type: '0',
    })),
  ]
}

/**
 * Until somebody has replied, both reply fields go out as empty text rather than being left out.
 */
export const absenceRow = (absence: Absence) => ({
  id: absence.id,
  name: absence.name,
  start_date: absence.startDate,
  end_date: absence.endDate,
  reason: absence.reason,
  attachment: absence.attachment,
  reply_on: absence.repliedAt ?? '',
  reply_msg: absence.reply ?? '',
})

/**
 * Splits a time into three texts: '10:30 AM' becomes '10', '30' and 'AM'. Empty text gives three
 * empty texts. Other text that does not fit the pattern, such as '14:30', matches nothing, so the
 * defaults make it 9:00 AM.
 */
export const clockOf = (time: string) => {
  if (!time) return { time_hour: '', time_minute: '', time_zone: '' }
  const [, hour = '9', minute = '00', half = 'AM'] = /^(\d+):(\d+) (AM|PM)$/.exec(time) ?? []
  return { time_hour: hour, time_minute: minute, time_zone: half }
}

/**
 * Searches only the homework set for this child, so the id of another class's homework is not
 * among the candidates. Both the detail and the submission go through here.
 */
const ownHomework = ({ school, child, params }: FamilyAsk) =>
  found(school.homework.filter(isSetFor(child)), params.homework_id)

/** What a family follows from day to day. */
export const schoolDay: Rows<FamilyAsk> = {
  'get student/homework/list': ({ school, params, account, child, page }) => {
    // Only '1' asks for the archive; a missing status or another value lists what is still open.
    const isArchive = params.status === '1'
    // The comparison with `now()` is made first and its result is then matched with `isArchive`.
    // Homework that ended at 500 is past when it is 600, so it shows in the archive alone; one
    // ending exactly now is still open. In the archive `status` is 'past' even for work handed in,
    // and `homework_status` still tells the two apart.
    return page(
      school.homework
        .filter(isSetFor(child))
        .filter(
          ({ type, endDate }) => type === (params.homework_type || '1') && endDate < now() === isArchive,
        )
        .map(({ id, name, subject, startDate, endDate, submissions }) => ({
          homework_id: id,
          name,
          subject_name: subject,
          schedule_date: startDate,
          end_date: endDate,
          status: isArchive ? 'past' : submissions.has(child.id) ? 'completed' : 'active',
          record_status: startDate > now() ? 'Scheduled' : 'Published',
          view_status: !account.unseen['32']?.has(id),
          homework_status: submissions.has(child.id) ? 'Submitted' : 'Pending',
        })),
    )
  },
  'get student/homework/detail': ask => {
    const homework = ownHomework(ask)
    // The file saved by the submit handler, or undefined if this child has handed in nothing.
    const submission = homework.submissions.get(ask.child.id)
    return [
      {
        homework_id: homework.id,
        name: homework.name,
        subject_name: homework.subject,
        notes: homework.notes,
        description: homework.notes,
        schedule_date: homework.startDate,
        end_date: homework.endDate,
        homework_file: homework.file,
        homework_status: submission ? 'Submitted' : 'Pending',
        submitted_file: submission ?? '',
        remark: homework.verifications.get(ask.child.id)?.remark ?? '',
      },
    ]
  },
  'post student/homework/submit': ask => {
    const [file] = ask.files
    if (!file) refuse('Please choose a file.')
    const homework = ownHomework(ask)
    // Checked before `saveFile`, so a late file is not stored. Homework may still be handed in at
    // the very second it ends.
    if (homework.endDate < now()) refuse('This homework is closed.')
    // Kept under the child's id, so handing in again replaces the earlier file.
    homework.submissions.set(ask.child.id, saveFile(file))
    return done('Homework submitted.')
  },

  'get attendance/homeScreen': ask => {
    const { school, child } = ask
    const [from, to] = between(ask)
    // The calendar and the summary cover the chosen period, but `absentData` lists the child's
    // absences whatever their dates.
    return {
      calenderData: Object.fromEntries(
        school.register.days(child.id, from, to).map(({ at, value }) => [dayText(at), value]),
      ),
      chatData: school.register.summary(child.id, from, to),
      absentData: school.absences.filter(({ student }) => student.id === child.id).map(absenceRow),
    }
  },
  'post student/absent/submit-leave': ({ school, child, params, files }) => {
    const { name, start_date, end_date, reason } = required(
      params,
      'name',
      'start_date',
      'end_date',
      'reason',
    )
    // Equal dates pass, which is how a leave of one day is sent.
    if (Number(end_date) < Number(start_date)) refuse('The end date must not be before the start date.')
    // Put at the front, so the newest absence comes first in the attendance answer. It has no
    // reply yet.
    school.absences.unshift({
      id: nextId(school.absences),
      student: child,
      name,
      startDate: Number(start_date),
      endDate: Number(end_date),
      reason,
      attachment: files[0] ? saveFile(files[0]) : '',
    })
    return done('The class teacher has been told.')
  },

  'get student/event': ask => {
    const [from, to] = between(ask)
    // Events that overlap the period are kept, as with holidays. `filter` has already made a new
    // array, so `sort` leaves the order of `school.events` alone.
    return {
      eventCalander: ask.school.events
        .filter(({ startDate, endDate }) => endDate >= from && startDate <= to)
        .sort((one, other) => one.startDate - other.startDate)
        .map(({ id, title, startDate, endDate, time }) => ({
          id,
          event_id: id,
          title,
          start_date: startDate,
          end_date: endDate,
          ...clockOf(time),
        })),
    }
  },
  'get student/event-details': ({ school, params }) => {
    const event = found(school.events, params.id)
    // An event may have a category that is no longer in the list; its name is then sent as empty
    // text.
    const category = school.lists['event-category'].rows.find(({ id }) => id === event.categoryId)
    // The pictures are those of the first students in the school's list. Twelve are taken when the
    // event gives no number, but a number of 0 is respected and gives none.
    return [
      {
        id: event.id,
        title: event.title,
        category_name: category?.name ?? '',
        start_date: event.startDate,
        end_date: event.endDate,
        ...clockOf(event.time),
        description: event.description,
        participants: school.students
          .slice(0, event.participants ?? 12)
          .map(({ image }) => ({ student_image: image })),
      },
    ]
  },
  'get student/holiday-calendar/list': ask => holidaysIn(ask.school.holidays, between(ask)),
  'get student/meal-calendar': ({ params, school }) => {
    const at = Number(params.date) || now()
    // Asks the register about id 0 instead of the child, so the answer does not depend on the
    // child's own attendance. The one result is put on each meal of the day.
    const isHoliday = ['Holiday', 'Weekly holiday'].includes(school.register.of(0, at))
    return mealsAt(at).map(meal => ({ ...meal, isHoliday }))
  },

  'get school-diary/list': ({ school, child, params, account, page }) => {
    // The filter says 'Nap' where diary entries are compared as 'Naps', so it is translated before
    // matching. An empty list of kinds lets every kind through.
    const kinds = idsIn(params.activity_type).map(kind => (kind === 'Nap' ? 'Naps' : kind))
    return page(
      school.diary
        .filter(
          ({ kind, activityFor, studentIds }) =>
            studentIds.includes(child.id) &&
            (!kinds.length || kinds.includes(kind)) &&
            (!params.activity_for || params.activity_for === activityFor),
        )
        .map(entry => ({
          dairy_activity_id: entry.id,
          activity_name: entry.kind,
          added_by: entry.staff.name,
          created_at: entry.createdAt,
          view_status: !account.unseen['18']?.has(entry.id),
          activity_option: entry.option,
          sleep_time: entry.sleepTime,
          wakeup_time: entry.wakeupTime,
          food_percentage: entry.foodPercentage,
          time_of_update: entry.time,
          message: entry.message,
          document_name: entry.file,
        })),
    )
  },
}
