import { isDevelopmentBuild } from '@/sdk/config'
import { domains } from '@/sdk/domains'
import { type Params, unknownFailure } from '@/sdk/http'
import { failureText, type Operation, operation, operations, type Variant, warning } from './operation'

export type { Params } from '@/sdk/http'
export {
  explainFailures,
  failureText,
  getToken,
  isUnanswered,
  type Operation,
  onTokenRefused,
  type Reply,
  setToken,
  warning,
} from './operation'

const withoutParameters: Variant = { params: () => ({}) }
const rejectingWithFailure: Variant = {
  reason: ({ failure, reply }) => (reply ? reply.message : failure),
}
const onSecondServer: Variant = {
  params: given => (isDevelopmentBuild ? { ...given, serverType: 'node' } : { ...given }),
}

/** Operations that bear another name than their endpoint, or do more than call it. */
const special = {
  Login: operation('Authentication', 'userLogin'),
  Logout: operation('Authentication', 'userLogout', rejectingWithFailure),
  admissionEnquiry: operation('Authentication', 'admissionEnquiryParent'),
  getUserdata: operation('Authentication', 'getUserdata', {
    reason: ({ failure, reply, status }) => ({
      message: reply ? reply.message : failure,
      http_status: status,
    }),
  }),
  getDashBoard: operation('Dashboard', 'getDashboardData'),

  examTypeDropdownAdmin: operation('Dropdown', 'getExamTypeDropdown'),
  ...operations(
    'Dropdown',
    [
      'getAllClassAndSectionDropdown',
      'getEventCategoryDropdown',
      'getFeeTypeDropdown',
      'getFeeViewStatusDropdown',
      'getInstaCategoryDropdown',
      'getMealMenuDropdown',
      'getMeetingTypeList',
    ],
    withoutParameters,
  ),
  getInstaCat: operation('Dropdown', 'getInstaCategoryDropdown'),
  getInstaCategoryDropdownParent: operation('Dropdown', 'getInstaCategoryDropdown'),
  // The upload that follows uses the phone's own token, whatever the service thinks of it.
  googleDriveTokenUpdate: operation('Dropdown', 'googleDriveTokenUpdate', { succeeded: () => true }),

  daycareSettingsUpdateAdmin: operation('Daycare', 'daycareSettingsUpdateAdmin', rejectingWithFailure),
  daycareTableData: operation('Daycare', 'getDaycareTableDataParent'),
  getDaycarePackageAdmin: operation('Daycare', 'getDaycarePackageParent'),
  showMealCalendarAdmin: operation('MealCalendar', 'showMealCalendarAdmin', rejectingWithFailure),

  getEditAttendanceSettingsAdmin: operation('Attendance', 'editAttendanceSettingsAdmin'),
  getEditHourSettingsAdmin: operation('Attendance', 'editHourSettingsAdmin'),
  updateEditAttendanceSettingsAdmin: operation('Attendance', 'updateAttendanceSettingsAdmin'),
  updateEditHourSettingsAdmin: operation('Attendance', 'updateHourSettingsAdmin'),

  getStudentModuleListAdmin: operation('Student', 'getStudentListAdmin'),
  viewStudentModuleAdmin: operation('Student', 'viewStudentAdmin'),
  editStudentModuleListAdmin: operation('Student', 'editStudentAdmin'),
  getStudentEditAdmin: operation('Student', 'editStudentAdmin'),
  updateStudentModuleListAdmin: operation('Student', 'updateStudentAdmin'),
  updateStudentStatusAdmin: operation('Student', 'studentChangeStatusAdmin'),
  DeleteStudentModuleAdmin: operation('Student', 'deleteStudentAdmin'),
  restoreStudentListAdmin: operation('Student', 'restoreStudentAdmin'),
  getStudentHistoryAdmin: operation('Student', 'getStudentDeleteHistoryAdmin'),
  addExStudentListAdmin: operation('Student', 'addExStudentAdmin'),
  ProfileUpdateStatus: operation('ProfileChangeRequest', 'profileChangeRequestStatus'),

  AssessmentEndParent: operation('Elearning', 'getAssessmentEndParent'),
  // Only a save without a reply goes again, so a refusal must have words even where the service gives none.
  AssessmentSubmitParent: operation('Elearning', 'assessmentSubmitParent', {
    reason: ({ reply }) => reply && (reply.message || unknownFailure),
  }),
  getDigital: operation('Elearning', 'eLearningDigitalContentParent'),
  testList: operation('TestReport', 'testsTableDataAdmin'),
  viewTest: operation('TestReport', 'testsShowAdmin'),
  /** Calls back with the failure's text, or with nothing once the test is stored. */
  addTest(done: (failure?: string) => void, params?: Params) {
    Services.testsStoreAdmin(params).then(
      () => done(),
      reason => done(failureText(warning(reason))),
    )
  },

  // The service knows no editing of a comment: this posts a new one.
  editTeacherCommentAdmin: operation('TeacherComment', 'addTeacherCommentAdmin'),
  ...operations(
    'Feedback',
    [
      'addFeedbackParent',
      'deleteFeedbackAdmin',
      'getFeedbackCategoryDropdown',
      'getFeedbackCategorySettingsDetails',
      'getFeedbackDetailAdmin',
      'getFeedbackDetailParent',
      'getFeedbackListAdmin',
      'getFeedbackListParent',
      'replyFeedbackAdmin',
    ],
    onSecondServer,
  ),
}

type Domains = typeof domains
type Endpoint = { [Domain in keyof Domains]: keyof ReturnType<Domains[Domain]> }[keyof Domains]

function operationOf(name: string) {
  const domain = (Object.keys(domains) as (keyof Domains)[]).find(each =>
    Object.hasOwn(domains[each](), name),
  )
  return domain && operation(domain, name as never)
}

/**
 * The one way from the screens to the school service: every endpoint as an operation of its name, made when first used.
 * `Services.getStaffListAdmin<Staff[]>({ page: 0 })` resolves with the reply; `failureText` puts a rejection into words.
 */
export const Services = new Proxy(special as Record<string, unknown>, {
  get: (operations, name: string) => (operations[name] ??= operationOf(name)),
}) as typeof special & Record<Endpoint, Operation>
