import type { Endpoints } from '../endpoint'

export const Attendance = {
  getStudentAttendanceDataAdmin: 'get student-attendance-show API_URN_GET_STUDENT_ATTENDANCE_DATA_ADMIN',
  updateStudentAttendanceDataAdmin:
    'post student-attendance-store API_URN_UPDATE_STUDENT_ATTENDANCE_DATA_ADMIN',
  getStaffAttendanceDataAdmin: 'get staff-attendance-show API_URN_GET_STAFF_ATTENDANCE_DATA_ADMIN',
  updateStaffAttendanceDataAdmin: 'post staff-attendance-store API_URN_UPDATE_STAFF_ATTENDANCE_DATA_ADMIN',
  getStaffAttendanceHistoryAdmin:
    'get history-staff-attendance-table-data API_URN_STAFF_ATTENDANCE_HISTORY_LIST_ADMIN',
  staffAbsenteeFormAdmin: 'post staff-absentee-form API_URN_STAFF_ABSENTEE_FORM_ADMIN',
  getStudentAttendanceReportAdmin:
    'get student-attendance-report API_URN_GET_STUDENT_ATTENDANCE_REPORT_ADMIN',
  getStaffAttendanceReportAdmin: 'get staff-attendance-report API_URN_GET_STAFF_ATTENDANCE_REPORT_ADMIN',
  updateStaffAttendanceMarkInOutAdmin:
    'post staff-attendance-update-in-out API_URN_STAFF_ATTENDANCE_MARK_IN_OUT',
  addHourSettingsAdmin: 'post hour-setting-store API_URN_ADD_HOUR_SETTINGS_ADMIN',
  editHourSettingsAdmin: 'get hour-setting-edit API_URN_EDIT_HOUR_SETTINGS_ADMIN',
  updateHourSettingsAdmin: 'post hour-setting-update API_URN_UPDATE_HOUR_SETTINGS_ADMIN',
  deleteHourSettingsAdmin: 'post hour-setting-destroy API_URN_DELETE_HOUR_SETTINGS_ADMIN',
  getHourSettingsListAdmin: 'get hour-setting-table-data API_URN_GET_HOUR_SETTINGS_LIST_ADMIN',
  addAttendanceSettingsAdmin: 'post weekly-holidays-store API_URN_ADD_ATTENDANCE_SETTINGS_ADMIN',
  editAttendanceSettingsAdmin: 'get weekly-holidays-edit API_URN_EDIT_ATTENDANCE_SETTINGS_ADMIN',
  updateAttendanceSettingsAdmin: 'post weekly-holidays-update API_URN_UPDATE_ATTENDANCE_SETTINGS_ADMIN',
  deleteAttendanceSettingsAdmin: 'post weekly-holidays-destroy API_URN_DELETE_ATTENDANCE_SETTINGS_ADMIN',
  getAttendanceSettingsListAdmin: 'get weekly-holidays-table-data API_URN_GET_ATTENDANCE_SETTINGS_LIST_ADMIN',
  getAbsenteeFormListAdmin: 'get absentee-form-table-data API_URN_GET_ABSENTEE_FORM_LIST_ADMIN',
  viewAbsenteeFormAdmin: 'get absentee-form-show API_URN_VIEW_ABSENTEE_FORM_ADMIN',
  absenteeFormReplyAdmin: 'post absentee-form-reply API_URN_ABSENTEE_FORM_REPLY_ADMIN',
  getStudentOverallAttendanceStatsAdmin:
    'get student-overall-attendance API_URN_GET_OVERALL_ATTENDANCE_ADMIN',
  getAbsentListParent: 'get student/absent/list API_URN_GET_ABSENT_LIST_PARENT',
  postAbsentFormParent: 'post student/absent/submit-leave API_URN_ABSENT_FORM_PARENT',
  getAttendanceHomescreentParent: 'get attendance/homeScreen API_URN_GET_ATTENDANCE_HOMESCREEEN_PARENT',
  rfidStudentTableData: 'get rfid-student-table-data API_URN_RFID_STUDENT_TABLE_DATA',
  rfidStudentStore: 'post rfid-student-store API_URN_RFID_STUDENT_STORE',
  rfidStaffTableData: 'get rfid-staff-table-data API_URN_RFID_STAFF_TABLE_DATA',
  rfidStaffStore: 'post rfid-staff-store API_URN_RFID_STAFF_STORE',
  rfidDeviceDropdown: 'get rfid-device-dropdown API_URN_RFID_DEVICE_DROPDOWN',
  attendanceUpdateInOutAdmin: 'post student-attendance-update-in-out API_URN_ATTENDANCE_UPDATE_IN_OUT_ADMIN',
  attendanceStaffSettingShowAdmin:
    'get staff-attendance-setting-show API_URN_ATTENDANCE_STAFF_SETTING_SHOW_ADMIN',
  myStaffAttendance: 'get my-staff-attendance API_URN_MY_ATTENDANCE_STAFF__ADMIN',
  myStaffAttendanceDetail: 'get my-staff-attendance-detail API_URN_MY_ATTENDANCE_STAFF_DETAIL__ADMIN',
} satisfies Endpoints
