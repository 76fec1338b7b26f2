import type { Endpoints } from '../endpoint'

export const Birthday = {
  getTeacherBirthday: 'get get-teacher-birthday API_URN_GET_TEACHER_BIRTHDAY',
  getStudentBirthday: 'get get-student-birthday API_URN_GET_STUDENT_BIRTHDAY',
  getEnquiryBirthday: 'get get-enquiry-birthday API_URN_GET_ENQUIRY_BIRTHDAY',
  getStudentMotherBirthday: 'get get-student-mother-birthday API_URN_GET_STUDENT_MOTHER_BIRTHDAY',
  getStudentFatherBirthday: 'get get-student-father-birthday API_URN_GET_STUDENT_FATHER_BIRTHDAY',
  sendSmsStudentBirthdayAdmin: 'post send-sms-student-birthday API_URN_SEND_SMS_STUDENT_BIRTHDAY_ADMIN',
  sendSmsStudentMotherBirthdayAdmin:
    'post send-sms-student-mother-birthday API_URN_SEND_SMS_STUDENT_MOTHER_BIRTHDAY_ADMIN',
  sendSmsStudentFatherBirthdayAdmin:
    'post send-sms-student-father-birthday API_URN_SEND_SMS_STUDENT_FATHER_BIRTHDAY_ADMIN',
  sendSmsStaffBirthdayAdmin: 'post send-sms-staff-birthday API_URN_SEND_SMS_STAFF_BIRTHDAY_ADMIN',
  sendSmsEnquiryBirthdayAdmin: 'post send-sms-enquiry-birthday API_URN_SEND_SMS_ENQUIRY_BIRTHDAY_ADMIN',
  storeBirthdaySetting: 'post birthday-setting-store API_URN_STORE_SETTING_ADMIN',
  showBirthdaySetting: 'get birthday-setting-show API_URN_SHOW_SETTING_ADMIN',
  deleteLogoSettingsAdmIn: 'post birthday-setting-delete-logo API_URN_BIRTHDAY_DELETE_LOGO_ADMIN',
} satisfies Endpoints
