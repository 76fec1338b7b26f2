/*
 * Gathers what a family sees of its child's days: the dashboard, the reminders for the phone, the
 * feed and the alerts. The handlers here only read the school's data and shape it into rows; fees,
 * attendance and the feed are worked out by their own modules. Times are in seconds, and day gives
 * moments relative to today, so the answers move along with the date.
 */
import type { FamilyAsk, Rows } from '../ask'
import type { School } from '../school'
import { feedOf } from '../school/feed'
import { balanceOf, type Due, isDue, totalsOf } from '../school/fees'
import { amountText } from '../school/money'
import { day, daysUntil, now } from '../school/time'

/**
 * Takes the kind of record first, so that the result can be handed to map. The distance is sent
 * without its sign: three days late gives days 3 with overdue true, while a fee due today is not
 * overdue.
 */
const dueEntry = (record_type: string) => (due: Due) => {
  const days = daysUntil(due.dueDate)
  return {
    id: due.id,
    record_type,
    name: due.name,
    amount: amountText(balanceOf(due)),
    days: { days: Math.abs(days), overdue: days < 0 },
    due_date: due.dueDate,
  }
}

/**
 * The filter makes a new array, so the sort leaves the school's own list alone.
 */
export const comingEvents = ({ events }: School) =>
  events
    .filter(({ startDate }) => startDate >= day(0))
    .sort((one, other) => one.startDate - other.startDate)
    .map(({ id, title, startDate, description }) => ({
      event_id: id,
      title,
      start_date: startDate,
      description,
    }))

/**
 * Goes by the end date, so a holiday that is under way still shows, unlike an event that began on
 * an earlier day. The first eight are taken in stored order, so the list has to be kept by date.
 */
export const comingHolidays = ({ holidays }: School) =>
  holidays
    .filter(({ endDate }) => endDate >= day(0))
    .slice(0, 8)
    .map(({ title, startDate, endDate, type }) => ({
      title,
      start_date: startDate,
      end_date: endDate,
      holiday_type: type,
    }))

/**
 * Gives the first day of the current month: on the 15th the offset is 1 - 15 = -14.
 */
export const monthAgo = () => day(1 - new Date().getDate())
/**
 * Reaches back 180 days.
 */
export const yearAgo = () => day(-180)

function dashboard({ school, child, account }: FamilyAsk) {
  const { fees, register } = school
  // The year chosen in the account comes first; if it is missing or zero, the school's current
  // year is used.
  const year = Number(account.user.year) || school.currentYear
  const instalments = fees.instalmentsOf(child.id, year)
  const additional = fees.additional.filter(due => due.studentId === child.id && isDue(due))
  // The slider mixes both kinds of unpaid fees, earliest first. feeData is summed over all
  // instalments of the year, paid ones included, and leaves out the additional fees.
  return {
    silder_fee_data: [
      ...instalments.filter(isDue).map(dueEntry('fee')),
      ...additional.map(dueEntry('additional_fee')),
    ].sort((one, other) => one.due_date - other.due_date),
    additional_fee: [],
    feeData: totalsOf(instalments),
    studentAttendance: {
      month: register.summary(child.id, monthAgo(), now()),
      year: register.summary(child.id, yearAgo(), now()),
    },
    staffAttendance: {},
    eventData: comingEvents(school),
    holidayData: comingHolidays(school),
  }
}

/** What the phone reminds of: each with the moment of the reminder. */
function reminders({ school, child }: FamilyAsk) {
  const homework = { id: 912, module_id: '32', name: 'Science: press five leaves', schedule_date: day(2, 9) }
  const lesson = {
    id: 903,
    module_id: '30',
    name: 'English: a visit to the library',
    schedule_date: day(4, 10),
  }
  // Reminders go by the school's current year, even if the account has another year chosen for the
  // dashboard.
  const instalments = school.fees.instalmentsOf(child.id, school.currentYear)
  // An event's reminder lies 86,400 - 64,800 = 21,600 seconds before its start, so an event that
  // starts at midnight is announced at 18:00 the day before. Instalments are reminded of at the
  // due date itself, and only while something is still to be paid.
  return {
    elearning_assessment: [],
    homework: [{ ...homework, description: '' }],
    homework_assessment: [],
    meeting: [{ ...lesson, description: 'Join in the app.' }],
    event: school.events
      .filter(({ startDate }) => startDate > now())
      .map(({ id, title, startDate, time }) => ({
        id,
        module_id: '21',
        name: title,
        schedule_date: startDate - 86_400 + 18 * 3600,
        start_date: startDate,
        time,
      })),
    student_installment: instalments
      .filter(due => balanceOf(due) && due.dueDate > now())
      .map(({ id, name, dueDate }) => ({ id, module_id: '6', name, schedule_date: dueDate })),
  }
}

/** A child's days at school. */
export const familyDay: Rows<FamilyAsk> = {
  'get parent/dashboard': dashboard,
  'get calendar-event-list': reminders,
  'get get-student-feed': ({ school, child }) => feedOf(school, child),
  'get student/insta-alert/list': ({ account, params, school, page }) => {
    const type = params.insta_alert_type
    const categories = school.lists['insta-category'].rows
    // An alert of type '0' shows under whichever type is asked for. The set under '7' holds the
    // alerts not yet seen and must exist on the account; listing them does not mark them as seen.
    return page(
      school.alerts
        .filter(alert => !type || alert.type === type || alert.type === '0')
        .map(({ id, createdAt, categoryId, addedBy, comment, type }) => ({
          id,
          created_at: createdAt,
          category_name: categories.find(category => category.id === categoryId)?.name ?? 'General',
          added_by: addedBy,
          comment,
          insta_alert_type: type,
          view_status: account.unseen['7'].has(id) ? 0 : 1,
        })),
    )
  },
}
