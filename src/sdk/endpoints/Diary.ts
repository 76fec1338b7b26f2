import type { Endpoints } from '../endpoint'

export const Diary = {
  getDiaryListAdmin: 'get diary-table-data API_URN_GET_DIARY_LIST_ADMIN',
  viewDiaryAdmin: 'get diary-show API_URN_VIEW_DIARY_ADMIN',
  deleteDiaryAdmin: 'post diary-destroy API_URN_DELETE_DIARY_ADMIN',
  addDiaryAdmin: 'post diary-store API_URN_ADD_DIARY_ADMIN',
  editDiaryAdmin: 'get diary-edit API_URN_EDIT_DIARY_ADMIN',
  updateDiaryAdmin: 'post diary-update API_URN_UPDATE_DIARY_ADMIN',
  getGroupListAdmin: 'get group-table-data API_URN_GET_GROUP_LIST_ADMIN',
  viewGroupAdmin: 'get group-show API_URN_VIEW_GROUP_ADMIN',
  deleteGroupAdmin: 'post group-destroy API_URN_DELETE_GROUP_ADMIN',
  addGroupAdmin: 'post group-store API_URN_ADD_GROUP_ADMIN',
  editGroupAdmin: 'get group-edit API_URN_EDIT_GROUP_ADMIN',
  updateGroupAdmin: 'post group-update API_URN_UPDATE_GROUP_ADMIN',
  getSubjectCommunicationListAdmin:
    'get subject-communication-table-data API_URN_GET_SUBJECT_COMMUNICATION_LIST_ADMIN',
  viewSubjectCommunicationAdmin: 'get subject-communication-show API_URN_VIEW_SUBJECT_COMMUNICATION_ADMIN',
  deleteSubjectCommunicationAdmin:
    'post subject-communication-destroy API_URN_DELETE_SUBJECT_COMMUNICATION_ADMIN',
  addSubjectCommunicationAdmin: 'post subject-communication-store API_URN_ADD_SUBJECT_COMMUNICATION_ADMIN',
  editSubjectCommunicationAdmin: 'get subject-communication-edit API_URN_EDIT_SUBJECT_COMMUNICATION_ADMIN',
  updateSubjectCommunicationAdmin:
    'post subject-communication-update API_URN_UPDATE_SUBJECT_COMMUNICATION_ADMIN',
  AllocateStudentAdmin: 'post allocate-student-to-group API_URN_ALLOCATE_STUDENT_ADMIN',
  DeallocateStudentAdmin: 'post deallocate-student-to-group API_URN_DEALLOCATE_STUDENT_ADMIN',
  getDiaryStudentListAdmin: 'get diary-student-list API_URN_GET_DIARY_STUDENT_LIST_ADMIN',
  getGroupSubjectAdmin: 'get get-group-subject API_URN_GET_GROUP_SUBJECT_ADMIN',
  getGroupParent: 'get student-group-list API_URN_GET_GROUP_PARENT',
  getGroupDetailParent: 'get student-group-detail API_URN_GET_GROUP_DETAIL_PARENT',
  getSchoolDiaryListParent: 'get school-diary/list API_URN_GET_SCHOOL_DIARY_LIST_PARENT',
  diaryDaycareStudentListAdmin: 'get diary-daycare-student-list API_URN_DIARY_DAYCARE_STUDENT_LIST_ADMIN',
  schoolDiarySettingEditAdmin: 'get diary-setting-edit API_URN_SCHOOL_DIARY_SETTING_EDIT',
  schoolDiarySettingActivitiesAdmin: 'get diary-activities API_URN_SCHOOL_DIARY_SETTING_ACTIVITIES',
  schoolDiarySettingShowAdmin: 'get diary-setting-show API_URN_SCHOOL_DIARY_SETTING_SHOW',
  schoolDiarySettingDestoryAdmin: 'post diary-setting-destroy API_URN_SCHOOL_DIARY_SETTING_DESTORY',
  schoolDiarySettingStoreAdmin: 'post diary-setting-store API_URN_SCHOOL_DIARY_SETTING_STORE',
  schoolDiarySettingChangeStatusAdmin:
    'post diary-setting-change-status API_URN_SCHOOL_DIARY_SETTING_CHANGE_STATUS',
  newSchoolDairyStoreAdmin: 'post new-diary-store API_URN_NEW_SCHOOL_DIARY_STORE',
  newSchoolDairyUpdateAdmin: 'post new-diary-update API_URN_NEW_SCHOOL_DIARY_UPDATE',
  newSchoolDairyStudentUpdateAdmin: 'post new-diary-student-update API_URN_NEW_SCHOOL_DIARY_STUDENT_UPDATE',
  newSchoolDairyGetStudentListAdmin:
    'get new-diary-get-student-list API_URN_NEW_SCHOOL_DIARY_GET_STUDENT_LIST',
  newSchoolDairyEditAdmin: 'get new-diary-edit API_URN_NEW_SCHOOL_DIARY_EDIT',
  newSchoolDairyStudentTableDataAdmin:
    'get new-diary-student-table-data API_URN_NEW_SCHOOL_DIARY_STUDENT_TABLE_DATA',
} satisfies Endpoints
