import { isDevelopmentBuild } from '@/sdk/config'
import { domains } from '@/sdk/domains'
import type { Params } from '@/sdk/http'
import { failureText, type Operation, operation, type Variant } from './operation'

export type { Params } from '@/sdk/http'
export { failureText, getToken, type Operation, type Reply, setToken } from './operation'

type Domains = typeof domains
type Joined<Union> = (Union extends unknown ? (each: Union) => void : never) extends (all: infer All) => void
  ? All
  : never
type Endpoint = Joined<Domains[keyof Domains]>

/** Every endpoint of the school service as an operation of its own name. */
function everyEndpoint() {
  const operations: Record<string, Operation> = {}
  for (const domain of Object.keys(domains) as (keyof Domains)[])
    for (const name of Object.keys(domains[domain])) operations[name] = operation(domain, name as never)
  return operations as { [Name in keyof Endpoint]: Operation }
}

const withoutParameters: Variant = { params: () => ({}) }
const rejectingWithFailure: Variant = {
  reason: ({ failure, reply }) => (reply ? reply.message : failure),
}
const onSecondServer: Variant = {
  params: given => (isDevelopmentBuild ? { ...given, serverType: 'node' } : { ...given }),
}

/**
 * The one way from the screens to the school service.
 * `Services.getStaffListAdmin<Staff[]>({ page: 0 })` resolves with the reply; `failureText` puts a rejection into words.
 */
export const Services = {
  ...everyEndpoint(),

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
  getAllClassAndSectionDropdown: operation('Dropdown', 'getAllClassAndSectionDropdown', withoutParameters),
  getEventCategoryDropdown: operation('Dropdown', 'getEventCategoryDropdown', withoutParameters),
  getFeeTypeDropdown: operation('Dropdown', 'getFeeTypeDropdown', withoutParameters),
  getFeeViewStatusDropdown: operation('Dropdown', 'getFeeViewStatusDropdown', withoutParameters),
  getInstaCategoryDropdown: operation('Dropdown', 'getInstaCategoryDropdown', withoutParameters),
  getMealMenuDropdown: operation('Dropdown', 'getMealMenuDropdown', withoutParameters),
  getMeetingTypeList: operation('Dropdown', 'getMeetingTypeList', withoutParameters),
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
  AssessmentSubmitParent: operation('Elearning', 'assessmentSubmitParent'),
  getDigital: operation('Elearning', 'eLearningDigitalContentParent'),
  testList: operation('TestReport', 'testsTableDataAdmin'),
  viewTest: operation('TestReport', 'testsShowAdmin'),
  /** Calls back with the failure's text, or with nothing once the test is stored. */
  addTest(done: (failure?: string) => void, params?: Params) {
    Services.testsStoreAdmin(params).then(
      () => done(),
      reason => done(failureText(reason)),
    )
  },

  // The service knows no editing of a comment: this posts a new one.
  editTeacherCommentAdmin: operation('TeacherComment', 'addTeacherCommentAdmin'),
  addFeedbackParent: operation('Feedback', 'addFeedbackParent', onSecondServer),
  deleteFeedbackAdmin: operation('Feedback', 'deleteFeedbackAdmin', onSecondServer),
  getFeedbackCategoryDropdown: operation('Feedback', 'getFeedbackCategoryDropdown', onSecondServer),
  getFeedbackCategorySettingsDetails: operation(
    'Feedback',
    'getFeedbackCategorySettingsDetails',
    onSecondServer,
  ),
  getFeedbackDetailAdmin: operation('Feedback', 'getFeedbackDetailAdmin', onSecondServer),
  getFeedbackDetailParent: operation('Feedback', 'getFeedbackDetailParent', onSecondServer),
  getFeedbackListAdmin: operation('Feedback', 'getFeedbackListAdmin', onSecondServer),
  getFeedbackListParent: operation('Feedback', 'getFeedbackListParent', onSecondServer),
  replyFeedbackAdmin: operation('Feedback', 'replyFeedbackAdmin', onSecondServer),
}
