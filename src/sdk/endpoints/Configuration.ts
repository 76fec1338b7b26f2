import type { Endpoints } from '../endpoint'

export const Configuration = {
  getClassListAdmin: 'get class-table-data API_URN_GET_CLASS_LIST_ADMIN',
  deleteClassAdmin: 'post class-destroy API_URN_DELETE_CLASS_ADMIN',
  editClassAdmin: 'get class-edit API_URN_EDIT_CLASS_ADMIN',
  updateClassAdmin: 'post class-update API_URN_UPDATE_CLASS_ADMIN',
  addClassAdmin: 'post class-store API_URN_ADD_CLASS_ADMIN',
  classChangeStatusAdmin: 'post class-change-status API_URN_CLASS_CHANGE_STATUS_ADMIN',
  getSectionListAdmin: 'get section-table-data API_URN_GET_SECTION_LIST_ADMIN',
  deleteSectionAdmin: 'post section-destroy API_URN_DELETE_SECTION_ADMIN',
  editSectionAdmin: 'get section-edit API_URN_EDIT_SECTION_ADMIN',
  updateSectionAdmin: 'post section-update API_URN_UPDATE_SECTION_ADMIN',
  addSectionAdmin: 'post section-store API_URN_ADD_SECTION_ADMIN',
  getSubjectListAdmin: 'get subject-table-data API_URN_GET_SUBJECT_LIST_ADMIN',
  deleteSubjectAdmin: 'post subject-destroy API_URN_DELETE_SUBJECT_ADMIN',
  editSubjectAdmin: 'get subject-edit API_URN_EDIT_SUBJECT_ADMIN',
  updateSubjectAdmin: 'post subject-update API_URN_UPDATE_SUBJECT_ADMIN',
  addSubjectAdmin: 'post subject-store API_URN_ADD_SUBJECT_ADMIN',
  getDesignationListAdmin: 'get designation-table-data API_URN_GET_DESIGNATION_LIST_ADMIN',
  deleteDesignationAdmin: 'post designation-destroy API_URN_DELETE_DESIGNATION_ADMIN',
  updateDesignationAdmin: 'post designation-update API_URN_UPDATE_DESIGNATION_ADMIN',
  addDesignationAdmin: 'post designation-store API_URN_ADD_DESIGNATION_ADMIN',
  getDesignationAttributeListJsonAdmin:
    'get designation-attribute-list API_URN_GET_DESIGNATION_ATTRIBUTE_LIST_JSON_ADMIN',
  getStudentAttributeListJsonAdmin:
    'get student-attribute-list API_URN_GET_STUDENT_ATTRIBUTE_LIST_JSON_ADMIN',
  studentEnrollmentSettingShowAdmin:
    'get student-enrollment-setting-show API_URN_STUDENT_ENROLLMENT_SETTING_SHOW_ADMIN',
} satisfies Endpoints
