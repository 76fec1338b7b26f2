import type { Endpoints } from '../endpoint'

export const Student = {
  getStudentListAdmin: 'get student-table-data API_URN_GET_STUDENT_LIST_ADMIN',
  getStudentFormSettingsAdmin: 'get school/student-form-detail API_URN_GET_STUDENT_FORM_SETTINGS_ADMIN',
  addStudentAdmin: 'post student-store API_URN_ADD_STUDENT_ADMIN',
  addDynamicStudentAdmin: 'post dynamic-form/student-store API_URN_ADD_DYNAMIC_STUDENT_ADMIN',
  dynamicStudentUpdateAdmin: 'post dynamic-form/student-update API_URN_UPDATE_DYNAMIC_STUDENT_ADMIN',
  getExStudentListAdmin: 'get ex-student-table-data API_URN_GET_EX_STUDENT_ADMIN',
  addExStudentAdmin: 'post student-leave-form API_URN_ADD_EX_STUDENT_ADMIN',
  editStudentAdmin: 'get student-edit API_URN_EDIT_STUDENT_ADMIN',
  viewStudentAdmin: 'get student-show API_URN_VIEW_STUDENT_ADMIN',
  updateStudentAdmin: 'post student-update API_URN_UPDATE_STUDENT_ADMIN',
  getStudentDeleteHistoryAdmin: 'get student-delete-history API_URN_GET_STUDENT_DELETE_HISTORY_ADMIN',
  restoreStudentAdmin: 'post student-restore API_URN_RESTORE_STUDENT_ADMIN',
  deleteStudentAdmin: 'post student-destroy API_URN_DELETE_STUDENT_ADMIN',
  studentDocumentDestroyAdmin: 'post student-document-destroy API_URN_STUDENT_DOCUMENT_DESTROY_ADMIN',
  studentChangeStatusAdmin: 'post student-change-status API_URN_STUDENT_CHANGE_STATUS_ADMIN',
  studentSendDetailAdmin: 'post student-send-detail API_URN_STUDENT_SEND_DETAIL_ADMIN',
  studentImportCsvAdmin: 'post student-import-csv API_URN_STUDENT_IMPORT_CSV_ADMIN',
  studentAdmissionDelete: 'post admission-destroy API_URN_STUDENT_AMISSION_DESTORY',
  studentAdmissionParentUpdateReminderDate:
    'post parent/admission-update-reminder-date API_URN_STUDENT_AMISSION_PARENT_ADMISSION_UPDATE_REMINDER_DATE',
  studentGetParentAdmissionDetail:
    'get parent/get-admission-detail API_URN_STUDENT_AMISSION_PARENT_GET_ADMISSION_DETAIL',
  studentConfirmRequest: 'post parent/admission-accept API_URN_STUDENT_AMISSION_PARENT_ACCEPT_ADMISSION',
  studentConfirmRejectRequest:
    'post parent/admission-reject API_URN_STUDENT_AMISSION_PARENT_REJECT_ADMISSION',
} satisfies Endpoints
