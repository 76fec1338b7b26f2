import type { Endpoints } from '../endpoint'

export const Daycare = () =>
  ({
    getDaycareCategoryListAdmin: 'get daycare-category-table-data API_URN_GET_DAYCARE_CATEGORY_LIST_ADMIN',
    deleteDaycareCategoryAdmin: 'post daycare-category-destroy API_URN_DELETE_DAYCARE_CATEGORY_ADMIN',
    editDaycareCategoryAdmin: 'get daycare-category-edit API_URN_EDIT_DAYCARE_CATEGORY_ADMIN',
    updateDaycareCategoryAdmin: 'post daycare-category-update API_URN_UPDATE_DAYCARE_CATEGORY_ADMIN',
    addDaycareCategoryAdmin: 'post daycare-category-store API_URN_ADD_DAYCARE_CATEGORY_ADMIN',
    viewDaycareCategoryAdmin: 'get daycare-category-show API_URN_VIEW_DAYCARE_CATEGORY_ADMIN',
    daycareDropdownCategoryAdmin: 'get daycare-category-dropdown API_URN_DAYCARE_DROPDOWN_CATEGORY_ADMIN',
    getAllocateStudentAdmin: 'get allocate-student-table-data API_URN_ALLOCATE_STUDENT_LIST_ADMIN',
    addAllocateStudentAdmin: 'post allocate-student-store API_URN_ALLOCATE_STUDENT_ADD_ADMIN',
    getdeAllocateStudentAdmin: 'get deallocate-student-table-data API_URN_DEALLOCATE_STUDENT_LIST_ADMIN',
    deleteDeAllocateStudentAdmin: 'post deallocate-student-destroy API_URN_DEALLOCATE_STUDENT_DESTROY_ADMIN',
    getDaycareInListAdmin: 'get student-daycare-in-table-data API_URN_GET_DAYCARE_IN_LIST_ADMIN',
    getDaycareOutListAdmin: 'get student-daycare-out-table-data API_URN_GET_DAYCARE_OUT_LIST_ADMIN',
    addDaycareInAdmin: 'post student-daycare-in-store API_URN_DAYCARE_IN_STORE_ADMIN',
    updateDaycareOutAdmin: 'post student-daycare-out-update API_URN_DAYCARE_OUT_UPDATE_ADMIN',
    generateStudentBillAdmin: 'post student-generate-bill-store API_URN_STUDENT_GENERATE_BILL_STORE_ADMIN',
    generateStudentBillFormAdmin:
      'get student-generate-bill-form-data API_URN_STUDENT_GENERATE_BILL_FORM_DATA_ADMIN',
    getStudentBillDataAdmin: 'get get-student-bill-data API_URN_STUDENT_BILL_DATA_ADMIN',
    generateStudentBillTableAdmin:
      'get student-generate-bill-table-data API_URN_STUDENT_GENERATE_BILL_TABLE_DATA_ADMIN',
    studentGenerateBillApprovedTableDataAdmin:
      'get student-generate-bill-approved-table-data API_URN_STUDENT_GENERATE_BILL_APPROVED_TABLE_DATA_ADMIN',
    studentGenerateBillPaidTableDataAdmin:
      'get student-generate-bill-paid-table-data API_URN_STUDENT_GENERATE_BILL_PAID_TABLE_DATA_ADMIN',
    getDaycareTableDataParent: 'get student/daycare-table-data API_URN_DAYCARE_TABLE_DATA_PARENT',
    getDaycarePackageParent: 'get student/get-daycare-package API_URN_GET_DAYCARE_PACKAGE_PARENT',
    studentDaycareHistoryAdmin: 'get student-in-out-history-table-data API_URN_HISTORY_DATA_ADMIN',
    studentDaycareUpdateHistoryAdmin: 'post student-in-out-history-update API_URN_UPDATE_HISTORY_DATA_ADMIN',
    daycareSettingsUpdateAdmin: 'post daycare-setting-update API_URN_DAYCARE_SETTING_UPDATE_ADMIN',
    daycareSettingsShowAdmin: 'get daycare-setting-show API_URN_DAYCARE_SETTING_SHOW_ADMIN',
    studentGenerateBillShowAdmin: 'get student-generate-bill-show API_URN_STUDENT_GENERATE_BILL_SHOW_ADMIN',
    collectStudentDaycareBillAdmin:
      'post collect-student-daycare-bill API_URN_COLLECT_STUDENT_DAYCARE_BILL_ADMIN',
    getDaycareCollectionTableAdmin:
      'get daycare-collection-report-table-data API_URN_DAYCARE_REPORT_COLLECTION_TABLE_GET',
    getDaycarePendingTableAdmin:
      'get daycare-pending-report-table-data API_URN_DAYCARE_REPORT_PENDING_TABLE_GET',
    daycareShowReportAdmin: 'get daycare-report-show API_URN_DAYCARE_REPORT_SHOW_ADMIN',
    daycareEditReportAdmin: 'get daycare-report-edit API_URN_DAYCARE_REPORT_EDIT_ADMIN',
    daycareUpdateReportAdmin: 'post daycare-report-update API_URN_DAYCARE_REPORT_UPDATE_ADMIN',
    daycareDeleteReportAdmin: 'post daycare-report-destroy API_URN_DAYCARE_REPORT_DESTROY_ADMIN',
    daycareReportTableDataAdmin: 'get daycare-report-table-data API_URN_DAYCARE_REPORT_TABLE_DATA_ADMIN',
    daycareShowMoodAdmin: 'get daycare-mood-show API_URN_DAYCARE_MOOD_SHOW_ADMIN',
    daycareEditMoodAdmin: 'get daycare-mood-edit API_URN_DAYCARE_MOOD_EDIT_ADMIN',
    daycareAddMoodAdmin: 'post daycare-mood-store API_URN_DAYCARE_MOOD_STORE_ADMIN',
    daycareUpdateMoodAdmin: 'post daycare-mood-update API_URN_DAYCARE_MOOD_UPDATE_ADMIN',
    daycareDeleteMoodAdmin: 'post daycare-mood-destroy API_URN_DAYCARE_MOOD_DESTROY_ADMIN',
    daycareMoodDropdownAdmin: 'get daycare-mood-dropdown API_URN_DAYCARE_MOOD_DROPDOWN_ADMIN',
    daycareMoodTableDataAdmin: 'get daycare-mood-table-data API_URN_DAYCARE_MOOD_TABLE_DATA_ADMIN',
    daycareShowRoutineAdmin: 'get daycare-routine-show API_URN_DAYCARE_ROUTINE_SHOW_ADMIN',
    daycareEditRoutineAdmin: 'get daycare-routine-edit API_URN_DAYCARE_ROUTINE_EDIT_ADMIN',
    daycareAddRoutineAdmin: 'post daycare-routine-store API_URN_DAYCARE_ROUTINE_STORE_ADMIN',
    daycareUpdateRoutineAdmin: 'post daycare-routine-update API_URN_DAYCARE_ROUTINE_UPDATE_ADMIN',
    daycareDeleteRoutineAdmin: 'post daycare-routine-destroy API_URN_DAYCARE_ROUTINE_DESTROY_ADMIN',
    daycareRoutineDropdownAdmin: 'get daycare-routine-dropdown API_URN_DAYCARE_ROUTINE_DROPDOWN_ADMIN',
    daycareShowActivityAdmin: 'get daycare-activity-show API_URN_DAYCARE_ACTIVITY_SHOW_ADMIN',
    daycareEditActivityAdmin: 'get daycare-activity-edit API_URN_DAYCARE_ACTIVITY_EDIT_ADMIN',
    daycareAddActivityAdmin: 'post daycare-activity-store API_URN_DAYCARE_ACTIVITY_STORE_ADMIN',
    daycareDeleteActivityAdmin: 'post daycare-activity-destroy API_URN_DAYCARE_ACTIVITY_DESTROY_ADMIN',
    daycareActivityDropdownAdmin: 'get daycare-activity-dropdown API_URN_DAYCARE_ACTIVITY_DROPDOWN_ADMIN',
    daycareActivityTableDataAdmin:
      'get daycare-activity-table-data API_URN_DAYCARE_ACTIVITY_TABLE_DATA_ADMIN',
    daycareBillPaidTableDataParent:
      'get student/daycare-bill-paid-table-data API_URN_DAYCARE_BILL_PAID_TABLE_DATA_PARENT',
    daycareBillPendingTableDataParent:
      'get student/daycare-bill-pending-table-data API_URN_DAYCARE_BILL_PENDING_TABLE_DATA_PARENT',
  }) satisfies Endpoints
