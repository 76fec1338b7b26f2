/*
 * Builds the one table that leads from the name of a call to the function that answers it. The
 * first three groups are spread in as they are, so their functions receive the bare visit; the
 * others go through behind, which runs a guard and hands its result to the row. signedIn demands
 * an account, and family and staffOnly start from it and then narrow by the kind of account. As
 * the groups are merged by spreading, a name that occurs twice is answered by the later group,
 * with that group's guard.
 */
import { type Ask, type FamilyAsk, type Rows, refuse, SignedOut, type Visit } from '../ask'
import { account } from './account'
import { additionalFees } from './additionalFees'
import { assessments } from './assessments'
import { attendance, studentMarks } from './attendance'
import { attendanceSettings } from './attendanceSettings'
import { birthdayLists } from './birthdays'
import { bus, familyBus } from './bus'
import { cameras } from './cameras'
import { changeRequests } from './changeRequests'
import { classes } from './classes'
import { conversations, familyConversations, staffConversations } from './conversations'
import { curriculum } from './curriculum'
import { daycare, familyDaycare } from './daycare'
import { daycareDesk } from './daycareDesk'
import { diary } from './diary'
import { enquiries } from './enquiries'
import { exams, familyExams, progressReports } from './exams'
import { familyCameras } from './familyCameras'
import { familyDay } from './familyDay'
import { familyDaycareBills } from './familyDaycareBills'
import { familyFees } from './familyFees'
import { feeCounter } from './feeCounter'
import { familyFeedback, staffFeedback } from './feedback'
import { familyGate, gate, passes } from './gate'
import { hallTickets } from './hallTickets'
import { homework } from './homework'
import { learning } from './learning'
import { lessons } from './lessons'
import { lists } from './lists'
import { mealCalendars } from './meals'
import { drive, familyMedia, media } from './media'
import { meetingRooms } from './meetingRooms'
import { officeCalendar } from './officeCalendar'
import { payments } from './payments'
import { pickers } from './pickers'
import { planners, staffPlanners } from './planners'
import { records, studentFields } from './records'
import { recovery } from './recovery'
import { schoolDay } from './schoolDay'
import { familyShop, schoolShop, shopGateways } from './shop'
import { staffHome } from './staffHome'
import { staffRecords } from './staffRecords'
import { consolidatedReceipts, studentFees } from './studentFees'
import { familyTimeTable, timeTables } from './timeTables'
import { visitors } from './visitors'
import { whatsapp } from './whatsapp'

/**
 * The result is unknown because rows answer in several shapes: plain lists, objects or whole
 * replies. Any guard is already inside the function, so its caller passes just the visit.
 */
type Answer = (visit: Visit) => unknown

/**
 * The guard runs at the time of the call, not when the table is built, and before the row: if it
 * throws, the row never starts. Given ties the two together, so rows that need a child cannot be
 * put behind a guard that yields none.
 */
const behind = <Given>(enter: (visit: Visit) => Given, rows: Rows<Given>): Record<string, Answer> =>
  Object.fromEntries(Object.entries(rows).map(([name, row]) => [name, visit => row(enter(visit))]))

/**
 * The account is put back into a copy because the check narrows the local variable, not the type
 * of the visit. SignedOut differs from a refusal, so a caller can tell a lost sign-in from a call
 * that is not allowed.
 */
function signedIn(visit: Visit): Ask {
  const { account } = visit
  if (!account) throw new SignedOut()
  return { ...visit, account }
}

/**
 * Without an account this ends in SignedOut, before the child is looked at. The child is lifted to
 * the top of the ask, where the family rows read it.
 */
function family(visit: Visit): FamilyAsk {
  const ask = signedIn(visit)
  return { ...ask, child: ask.account.child ?? refuse('Only parents and students can do this.') }
}

function staffOnly(visit: Visit): Ask {
  const ask = signedIn(visit)
  return ask.account.staff ? ask : refuse('Only the school’s staff can do this.')
}

/** Every call that the school answers; a dead token does no harm where visitors may ask. */
export const answers: Record<string, Answer | undefined> = {
  ...visitors,
  ...recovery,
  ...drive,
  ...behind(signedIn, {
    ...account,
    ...pickers,
    ...shopGateways,
    ...progressReports,
    ...studentFields,
    ...conversations,
    ...planners,
    ...studentMarks,
    ...passes,
    ...consolidatedReceipts,
  }),
  ...behind(family, {
    ...familyDay,
    ...schoolDay,
    ...familyConversations,
    ...familyFeedback,
    ...learning,
    ...familyMedia,
    ...familyExams,
    ...familyTimeTable,
    ...familyDaycare,
    ...familyGate,
    ...familyCameras,
    ...hallTickets,
    ...familyBus,
    ...familyFees,
    ...familyShop,
    ...familyDaycareBills,
    ...payments,
  }),
  ...behind(staffOnly, {
    ...staffHome,
    ...attendance,
    ...attendanceSettings,
    ...staffConversations,
    ...meetingRooms,
    ...staffFeedback,
    ...staffPlanners,
    ...whatsapp,
    ...diary,
    ...records,
    ...classes,
    ...changeRequests,
    ...enquiries,
    ...officeCalendar,
    ...birthdayLists,
    ...media,
    ...gate,
    ...cameras,
    ...bus,
    ...studentFees,
    ...feeCounter,
    ...additionalFees,
    ...lists,
    ...exams,
    ...homework,
    ...lessons,
    ...assessments,
    ...curriculum,
    ...timeTables,
    ...daycare,
    ...daycareDesk,
    ...mealCalendars,
    ...staffRecords,
    ...schoolShop,
  }),
}
