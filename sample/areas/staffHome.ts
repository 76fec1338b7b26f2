/*
 * Serves the dashboard and the staff's own attendance and leave requests. Attendance is read from
 * and written to the school's register, the same one that holds the children, with people told
 * apart by id. A leave request starts with status '0' in `school.leaves`, is answered once, and
 * then shows its new status in both the office's list and the staff member's own. Handlers about
 * the asker go through `ownStaff`, which refuses accounts without a staff record.
 */
import { type Ask, done, found, nextId, type Rows, refuse, required } from '../ask'
import { totalsOf } from '../school/fees'
import type { Leave } from '../school/leaves'
import { saveFile } from '../school/profiles'
import { day, dayText, now } from '../school/time'
import { comingEvents, comingHolidays, monthAgo, yearAgo } from './familyDay'

/** The school's attendance as one day, and as an average child's month and year. */
function attendanceOf({ school: { register } }: Ask, people: { id: number }[]) {
  // The day's counts are for the last day with marks, which need not be today.
  const at = dayOnBoard(register, people)
  // 'Half day' counts as present. Marks that fit neither pattern, such as 'Not Taken', are in
  // neither count, so the two need not add up to the number of people.
  const count = (wanted: RegExp) => people.filter(({ id }) => wanted.test(register.of(id, at))).length
  // The month and year are read for `people[0]`, so the list must hold at least one person.
  return {
    day: { presentDays: count(/Present|Half day/), absentDays: count(/Absent/) },
    month: register.summary(people[0].id, monthAgo(), now()),
    year: register.summary(people[0].id, yearAgo(), now()),
  }
}

/** Today, once somebody has marked it; until then the last day that the school was open. */
export function dayOnBoard(register: Ask['school']['register'], people: { id: number }[]) {
  // One marked person is enough to make the day count as open.
  const isOpen = (at: number) =>
    people.some(({ id }) => !['Not Taken', 'Holiday', 'Weekly holiday'].includes(register.of(id, at)))
  let offset = 0
  // If today is unmarked and yesterday was a holiday, the offset goes to -1 and then -2, where it
  // stops if somebody is marked. The search ends at -30 and returns that day even if nobody was
  // marked on it, so the loop cannot run on.
  while (offset > -30 && !isOpen(day(offset))) offset -= 1
  return day(offset)
}

/**
 * Takes seconds, while `Date` wants milliseconds. A missing time gives '--', and the hour shown is
 * that of the time zone the process runs in.
 */
const clock = (at?: number) =>
  at
    ? new Date(at * 1000).toLocaleTimeString('en-IN', { hour: 'numeric', minute: '2-digit' }).toUpperCase()
    : '--'

const statusText = { 0: 'Pending', 1: 'Accepted', 2: 'Rejected' }
/**
 * The office's view, with dates as texts and the status in words. `ownLeaveRow` starts from it and
 * puts the raw dates and status back.
 */
const leaveRow = (leave: Leave) => ({
  id: leave.id,
  name: leave.name,
  designation: leave.staff.designation,
  image: leave.staff.image,
  start_date: String(leave.startDate),
  end_date: String(leave.endDate),
  reason: leave.reason,
  attachment: leave.attachment,
  status: statusText[leave.status],
})

/** A leave as the one who asked for it sees it. */
export const ownLeaveRow = (leave: Leave) => ({
  ...leaveRow(leave),
  start_date: leave.startDate,
  end_date: leave.endDate,
  status: leave.status,
  reply_on: leave.repliedAt ?? '',
  reply_msg: leave.reply ?? '',
})

const ownStaff = ({ account }: Ask) => account.staff ?? refuse('Only the school’s staff can do this.')

/** The staff's and the administrators' own pages. */
export const staffHome: Rows = {
  'get dashboard': ask => {
    const { school } = ask
    const inDaycare = school.students.filter(({ daycare }) => daycare)
    // Daycare's `total` counts the students enrolled in it, while `active` counts visits that have
    // no `leftAt` yet.
    return {
      feeData: totalsOf(school.fees.ofYear(school.currentYear, school.students)),
      studentAttendance: attendanceOf(ask, school.students),
      staffAttendance: attendanceOf(ask, school.staff),
      totalStaff: school.staff.length,
      totalStudent: school.students.length,
      dayCare: {
        total: String(inDaycare.length),
        active: String(school.daycare.visits.filter(({ leftAt }) => !leftAt).length),
      },
      eventData: comingEvents(school),
      holidayData: comingHolidays(school),
    }
  },

  'get my-staff-attendance': ask => {
    const { school, params } = ask
    const staff = ownStaff(ask)
    const [from, to] = [Number(params.start_date), Number(params.end_date)]
    const days = school.register.days(staff.id, from, to)
    // The calendar and summary follow the dates asked for; the leaves are all of this person's,
    // whatever their dates.
    return {
      calenderData: Object.fromEntries(days.map(({ at, value }) => [dayText(at), value])),
      chatData: school.register.summary(staff.id, from, to),
      absentData: school.leaves.filter(leave => leave.staff === staff).map(ownLeaveRow),
    }
  },
  'get my-staff-attendance-detail': ask => {
    const times = ask.school.register.timesOf(ownStaff(ask).id, Number(ask.params.date) || now())
    // Nothing is sent until the person has marked in. After that a missing `out` shows as '--'.
    return times.in ? [{ in_time: clock(times.in), out_time: clock(times.out) }] : []
  },
  'post staff-attendance-update-in-out': ask => {
    const { school, params } = ask
    const { mark_status, school_id } = required(params, 'mark_status', 'school_id')
    const staff = found(school.staff, params.staff_id)
    // `ownStaff` runs even when a colleague is being marked, so the one who asks must be staff in
    // either case.
    const isOwn = staff === ownStaff(ask)
    // While this switch is 'yes', staff can mark only themselves; with another value they may mark
    // a colleague too.
    if (!isOwn && school.attendanceSettings.switches.staff_mark_attendance === 'yes')
      refuse('You can only mark yourself.')
    // The parameter is text, so the school's own id is turned into text before comparing.
    if (school_id !== String(school.appData.school_id)) refuse('This code belongs to another school.')
    const times = school.register.timesOf(staff.id, now())
    // The day goes in one direction: 'out' needs an earlier 'in', and neither can be marked twice.
    // With `in` set and `out` empty, another 'in' is refused and 'out' goes through.
    if (mark_status === 'out' && !times.in) refuse('Please mark in first.')
    if (mark_status === 'in' ? times.in : times.out)
      refuse(`${isOwn ? 'You have' : `${staff.name} has`} already marked ${mark_status} today.`)
    school.register.mark(staff.id, mark_status === 'out' ? 'out' : 'in', now())
    return done(`Marked ${mark_status} at ${clock(now())}.`)
  },

  'post staff-absentee-form': ask => {
    const { school, params, files } = ask
    const { name, start_date, end_date, reason } = required(
      params,
      'name',
      'start_date',
      'end_date',
      'reason',
    )
    if (Number(end_date) < Number(start_date)) refuse('The end date must not be before the start date.')
    // The new leave is built before it is added, and `ownStaff` comes ahead of `saveFile`, so an
    // account that is not staff is refused with nothing stored. Status '0' marks it as waiting for
    // an answer.
    school.leaves.unshift({
      id: nextId(school.leaves),
      staff: ownStaff(ask),
      name,
      startDate: Number(start_date),
      endDate: Number(end_date),
      reason,
      attachment: files[0] ? saveFile(files[0]) : '',
      status: '0',
    })
    return done('Your leave request has been sent.')
  },
  'get staff-absentee-table-data': ({ school, page }) => page(school.leaves.map(leaveRow)),
  'get staff-absentee-view': ({ school, params }) => [leaveRow(found(school.leaves, params.id))],
  'post staff-absentee-update': ({ school, params }) => {
    const leave = found(school.leaves, params.id)
    // Only a waiting request can be answered, so a decision stays as it was first made.
    if (leave.status !== '0') refuse('This request has been answered already.')
    // '1' accepts; anything else, a missing status included, rejects.
    leave.status = params.status === '1' ? '1' : '2'
    leave.repliedAt = now()
    return done('The request has been answered.')
  },
}
