/*
 * Describes the calls for tests, the exam types they are sorted by, and the settings of test
 * report results. An entry reads as method, path and upper-case name, split by single spaces. The
 * three groups follow the same pattern: store, edit, update and destroy, plus table data for
 * lists. Beside them stand switches for the status of a test report, an exam type and a
 * leaderboard, which are posts of their own and not part of an update.
 */
import type { Endpoints } from '../endpoint'

/**
 * A path under student/ doesn't tell who calls it: one such key ends in Admin, the other in
 * Parent. Deleting is a post here, as Method in http.ts knows only get and post.
 */
export const TestReport = {
  testsStoreAdmin: 'post tests-store API_URN_TESTS_STORE_ADMIN',
  testsShowAdmin: 'get tests-show API_URN_TESTS_SHOW_ADMIN',
  testsEditAdmin: 'get tests-edit API_URN_TESTS_EDIT_ADMIN',
  testsUpdateAdmin: 'post tests-update API_URN_TESTS_UPDATE_ADMIN',
  testsDestroyAdmin: 'post tests-destroy API_URN_TESTS_DESTROY_ADMIN',
  testsTableDataAdmin: 'get tests-table-data API_URN_TESTS_TABLE_DATA_ADMIN',
  testsReportDataUpdateAdmin: 'post test-report-data-update API_URN_TESTS_REPORT_DATA_UPDATE_ADMIN',
  studentTestsTableDataAdmin: 'get student/test-table-data API_URN_STUDENT_TESTS_TABLE_DATA',
  examTypeStoreAdmin: 'post exam-type-store API_URN_EXAM_TYPE_STORE_ADMIN',
  examTypeEditAdmin: 'get exam-type-edit API_URN_EXAM_TYPE_EDIT_ADMIN',
  updateExamTypeAdmin: 'post exam-type-update API_URN_EXAM_TYPE_UPDATE_ADMIN',
  deleteExamTypeAdmin: 'post exam-type-destroy API_URN_EXAM_TYPE_DESTROY_ADMIN',
  examTypeTableDataAdmin: 'get exam-type-table-data API_URN_EXAM_TYPE_TABLE_DATA_ADMIN',
  studentTestLeaderboardParent: 'get student/test-leaderboard API_URN_STUDENT_TEST_LEADERBOARD_PARENT',
  testReportChangeStatusAdmin: 'post test-report-change-status API_URN_TEST_REPORT_CHANGE_STATUS_ADMIN',
  testReportExamTypeChangeStatusAdmin:
    'post exam-type-change-status API_URN_TEST_REPORT_EXAM_TYPE_CHANGE_STATUS_ADMIN',
  testReportChangeLeaderboardStatusAdmin:
    'post test-report-change-leaderboard-status API_URN_TEST_REPORT_CHANGE_LEADERBOARD_STATUS_ADMIN',
  testReportResultSettingStoreAdmin:
    'post test-report-result-setting-store API_URN_TEST_REPORT_RESULT_SETTING_STORE_ADMIN',
  testReportResultSettingEditAdmin:
    'get test-report-result-setting-edit API_URN_TEST_REPORT_RESULT_SETTING_EDIT_ADMIN',
  testReportResultSettingUpdateAdmin:
    'post test-report-result-setting-update API_URN_TEST_REPORT_RESULT_SETTING_UPDATE_ADMIN',
  testReportResultSettingDestroyAdmin:
    'post test-report-result-setting-destroy API_URN_TEST_REPORT_RESULT_SETTING_DESTROY_ADMIN',
  testReportResultSettingTableDataAdmin:
    'get test-report-result-setting-table-data API_URN_TEST_REPORT_RESULT_SETTING_TABLE_DATA_ADMIN',
  testReportDropdownAdmin: 'get test-report-dropdown API_URN_TEST_REPORT_DROPDOWN_ADMIN',
} satisfies Endpoints
