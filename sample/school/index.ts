/*
 * Puts the whole sample school together and finds the account behind a request. `openSchool` opens
 * the classes first, then the people in them, then the records that refer to those people, and
 * returns one object that holds it all. Once that object is complete, `leaveUnseen` goes through
 * its accounts and marks recent entries as unseen. For a request, `tokenOf` reads the token from
 * the headers and `accountOf` looks it up among the same accounts; a token that starts with
 * `guest-` leads to the shared guest account instead.
 */
import type { IncomingHttpHeaders } from 'node:http'
import { openAbsences } from './absences'
import { type Account, familyAccount, guest, lateApplicant, staffAccount } from './accounts'
import { openAdditionalFees } from './additionalFees'
import { openConfirmations } from './admissions'
import { openAlbums, openVideos } from './albums'
import { Register } from './attendance'
import { openAttendanceSettings } from './attendanceSettings'
import { openBuses } from './buses'
import { openEvents, openHolidays, openYears } from './calendar'
import { openCameras } from './cameras'
import { appDataOf, apps } from './centres'
import { openChangeRequests } from './changeRequests'
import { openTeaching } from './curriculum'
import { openDaycare } from './daycare'
import { openDiary } from './diary'
import { newEnquiry, openEnquiries } from './enquiries'
import { openExams } from './exams'
import { feedOf } from './feed'
import { openFeedback } from './feedback'
import { openFeeSettings } from './feeSettings'
import { Fees } from './fees'
import { openHallTickets } from './hallTickets'
import { openHomework } from './homework'
import { openAssessments, openAttempts, openBands } from './learning'
import { openLeaves } from './leaves'
import { openLessons, openMeetings } from './lessons'
import { openLists } from './lists'
import { openMealCalendars } from './meals'
import { openMeetingRooms } from './meetingRooms'
import { openAlerts } from './notices'
import { Orders } from './orders'
import { openPasses } from './passes'
import {
  openApplicant,
  openClasses,
  openFormerStudents,
  openStaff,
  openStudents,
  type Student,
} from './people'
import { fillRecords, openDeletedStudents } from './personRecords'
import { openPlanners, plannerModuleOf } from './planners'
import { accountantRights, staffRights } from './rights'
import { Shop } from './shop'
import { openThreads } from './threads'
import { now } from './time'
import { openTimeTables } from './timeTables'
import { openWhatsapp } from './whatsapp'

export type { Account } from './accounts'
export { PASSWORD } from './accounts'
export type { Staff, Student } from './people'

/** Everything the sample school knows; it lives in memory and starts afresh with the server. */
export type School = ReturnType<typeof openSchool>

export function openSchool() {
  // The same class objects are passed to students, staff and most of the openers below, so this
  // has to come first.
  const classes = openClasses()
  const students = openStudents(classes)
  const applicant = openApplicant(classes)
  const staff = openStaff(classes)
  // Its result is not used: it works on the two lists themselves, and so runs before the accounts
  // and records below are made from them.
  fillRecords(students, staff)
  const years = openYears()
  const holidays = openHolidays()
  // Taken by position: `openYears` has to list last year first and the current year second.
  const [lastYear, thisYear] = years
  // The cast hides a missing name. The names used below must exist among the students, or reading
  // the `id` of the child that was not found throws while the school is opened.
  const childCalled = (name: string) => students.find(student => student.name === name) as Student
  const family = (username: string, child: Student, type: 'lv_parent' | 'lv_student' = 'lv_parent') =>
    familyAccount(username, type, child, thisYear.id)
  // These four go by their place in the staff list, so reordering it gives the accounts to other
  // people. The two below are found by designation, with the teacher standing in if there is none.
  const [principal, teacher, newTeacher, owner] = staff
  const attendant = staff.find(({ designation }) => designation === 'Bus Attendant') ?? teacher
  const accountant = staff.find(({ designation }) => designation === 'Accountant') ?? teacher
  // Assessments, attempts, absences, passes, lessons and meetings are opened for these children.
  // Diya Sharma has a family account too but is not among them.
  const knownChildren = ['Aarav Sharma', 'Ishaan Nair', 'Ananya Mehta'].map(childCalled)
  // Kept in a variable because `enquire` below adds to this very array. Change it in place: if
  // `school.enquiries` were given a new array, `enquire` would go on filling the old one.
  const enquiries = openEnquiries()
  // Opened ahead of the object because the attempts are made from the same assessments and must
  // refer to their ids.
  const assessments = openAssessments(classes, knownChildren)
  const fees = new Fees(students, { last: lastYear.id, current: thisYear.id })
  // The constructor charges only `students`, and the applicant is not one of them, so the seat's
  // instalment and kit are added separately.
  fees.offerSeat(applicant, thisYear.id)
  const daycare = openDaycare(students, childCalled('Aarav Sharma'))
  // The type `School` is derived from this object, so a field added here is known wherever a
  // `School` is taken. Empty lists and maps need their type written out, as nothing in them shows
  // it.
  const school = {
    openedAt: now(),
    appData: appDataOf(apps[0]) as Record<string, unknown>,
    accounts: [
      family('parent', childCalled('Aarav Sharma')),
      family('parent.diya', childCalled('Diya Sharma')),
      family('parent2', childCalled('Ishaan Nair')),
      family('student', childCalled('Ananya Mehta'), 'lv_student'),
      staffAccount(
        'teacher',
        'lv_staff',
        teacher,
        staffRights('17 18 19 21 22 32 14 20 24 29 30 31 12 118'.split(' '), ['12', '14']),
      ),
      staffAccount('admin', 'lv_schooladmin', principal),
      staffAccount('franchise', 'lv_franchisee', owner),
      family('applicant', applicant),
      staffAccount('newteacher', 'lv_staff', newTeacher),
      lateApplicant('applicant.late', applicant, thisYear.id),
      staffAccount('accountant', 'lv_staff', accountant, accountantRights),
      staffAccount('attendant', 'lv_staff', attendant, staffRights(['23'])),
    ],
    classes,
    students,
    formerStudents: openFormerStudents(),
    deletedStudents: openDeletedStudents(students),
    staff,
    years,
    currentYear: thisYear.id,
    events: openEvents(),
    holidays,
    alerts: openAlerts(classes),
    albums: openAlbums(classes),
    videos: openVideos(classes),
    /** What the stand-in for Google Drive holds. */
    drive: { folders: [] as { id: string; name: string }[], uploads: 0 },
    threads: openThreads(students, staff),
    meetingRooms: openMeetingRooms(staff),
    feedback: openFeedback(childCalled('Aarav Sharma'), students, staff),
    planners: openPlanners(),
    whatsapp: openWhatsapp(),
    confirmations: openConfirmations(childCalled('Aarav Sharma').id, applicant.id),
    register: new Register(holidays),
    attendanceSettings: openAttendanceSettings(classes),
    fees,
    additionalFees: openAdditionalFees(fees, childCalled('Ananya Mehta'), thisYear.id),
    feeSettings: openFeeSettings(),
    orders: new Orders(),
    shop: new Shop(),
    /** Students whose receipts have been joined into one file. */
    consolidated: new Set<number>(),
    lists: openLists(),
    leaves: openLeaves(staff),
    absences: openAbsences(knownChildren),
    passes: openPasses(knownChildren, students),
    cctv: openCameras(students, childCalled('Diya Sharma')),
    buses: openBuses(students, attendant.phone),
    assessments,
    attempts: openAttempts(assessments, knownChildren),
    bands: openBands(),
    teaching: openTeaching(teacher.id, newTeacher.id),
    lessons: openLessons(classes, students, knownChildren),
    meetings: openMeetings(classes, students, knownChildren),
    homework: openHomework(classes, students),
    exams: openExams(classes, students),
    timeTables: openTimeTables(classes),
    daycare,
    mealCalendars: openMealCalendars(classes, daycare.categories),
    hallTickets: openHallTickets(),
    diary: openDiary(staff, students),
    /** Door cards, by the ids of their owners. */
    cards: new Map<number, string>(students.slice(0, 40).map(({ id }) => [id, String(4_000_000 + id * 7)])),
    /** What the staff side is asked to decide or to answer. */
    enquiries,
    // New enquiries go to the front. The id is one above the highest present, not the length of
    // the list, so it differs from all those in it: with 3, 9 and 5 the next is 10.
    enquire(fields: Record<string, string>) {
      enquiries.unshift(newEnquiry(Math.max(...enquiries.map(({ id }) => id)) + 1, fields))
    },
    profileRequests: openChangeRequests(students, staff),
    /** Codes sent for a forgotten password, by user name. */
    recoveries: new Map<string, { verifiedAt?: number }>(),
  }
  // Has to wait until the object is finished, since it reads the alerts, the planners and each
  // child's feed from it.
  for (const account of school.accounts) leaveUnseen(school, account)
  return school
}

/** The newest of each module wait to be seen. */
function leaveUnseen(school: School, account: Account) {
  // `unseen` is the account's own record, from module id to the ids of its unseen entries; the
  // lines below change it in place.
  const { child, unseen } = account
  unseen['7'] = new Set(school.alerts.slice(0, 3).map(({ id }) => id))
  // The module id under which planners are kept depends on the account, so it is asked for rather
  // than written out as for the alerts.
  unseen[plannerModuleOf(account)] = new Set(school.planners.slice(0, 15).map(({ id }) => id))
  // Accounts without a child have no feed to go through and keep just the two sets above.
  if (!child) return
  // The twelve are counted before the modules are filtered. If only five of them belong to the
  // four modules named below, five ids are added, and no older entries make up for the rest.
  for (const { info } of feedOf(school, child).slice(0, 12)) {
    if (['18', '26', '30', '32'].includes(info.module_id)) {
      // Several entries can share a module, so the set is created once and then added to;
      // assigning a new one each time would leave only the last id.
      unseen[info.module_id] ??= new Set()
      unseen[info.module_id].add(info.record_id)
    }
  }
}

/**
 * The bearer token wins over the `authentication_key` header. With neither the result is an empty
 * string, not undefined, so callers can use it as a string at once.
 */
export const tokenOf = (headers: IncomingHttpHeaders) =>
  /^Bearer (.+)$/.exec(headers.authorization ?? '')?.[1] ?? String(headers.authentication_key ?? '')

/** The account that a token belongs to, as long as the token is alive. */
export const accountOf = (school: School, token: string) =>
  token.startsWith('guest-') ? guest : school.accounts.find(({ tokens }) => tokens.alive(token))
