import type { Endpoints } from '../endpoint'

export const Fee = {
  getFeeTypeListAdmin: 'get fee-type-table-data API_URN_GET_FEE_TYPE_LIST_ADMIN',
  deleteFeeTypeAdmin: 'post fee-type-destroy API_URN_DELETE_FEE_TYPE_ADMIN',
  updateFeeTypeAdmin: 'post fee-type-update API_URN_UPDATE_FEE_TYPE_ADMIN',
  addFeeTypeAdmin: 'post fee-type-store API_URN_ADD_FEE_TYPE_ADMIN',
  getFeeFineListAdmin: 'get fee-fine-table-data API_URN_GET_FEE_FINE_LIST_ADMIN',
  deleteFeeFineAdmin: 'post fee-fine-destroy API_URN_DELETE_FEE_FINE_ADMIN',
  updateFeeFineAdmin: 'post fee-fine-update API_URN_UPDATE_FEE_FINE_ADMIN',
  addFeeFineAdmin: 'post fee-fine-store API_URN_ADD_FEE_FINE_ADMIN',
  getFeeConfigurationListAdmin: 'get fee-configuration-table-data API_URN_GET_FEE_CONFIG_LIST_ADMIN',
  deleteFeeConfigurationAdmin: 'post fee-configuration-destroy API_URN_DELETE_FEE_CONFIG_ADMIN',
  updateFeeConfigurationAdmin: 'post fee-configuration-update API_URN_UPDATE_FEE_CONFIG_ADMIN',
  addFeeConfigurationAdmin: 'post fee-configuration-store API_URN_ADD_FEE_CONFIG_ADMIN',
  getStudentFeetAdmin: 'get student-fee-show API_URN_GET_STUDENT_FEE_ADMIN',
  getStudentFeePrintAdmin: 'get student-fee-print-list API_URN_GET_STUDENT_FEE_PRINT_ADMIN',
  getStudentLateFeeScheduleAdmin: 'get student-schedule-late-fee API_URN_GET_STUDENT_LATE_FEE_SCHEDULE_ADMIN',
  addStudentFeeAdmin: 'post student-fee-store API_URN_ADD_STUDENT_FEE_ADMIN',
  addStudentFeeListAdmin: 'get student-fee-table-data API_URN_ADD_STUDENT_FEE_LIST_ADMIN',
  deleteStudentFeeListAdmin: 'get delete-student-fee-table-data API_URN_DELETE_STUDENT_FEE_LIST_ADMIN',
  getStudentFeeCollectionReportAdmin:
    'get student-collection-fee-report API_URN_STUDENT_FEE_COLLECTION_REPORT_ADMIN',
  getStudentFeePendingReportAdmin: 'get student-pending-fee-report API_URN_STUDENT_FEE_PENDING_REPORT_ADMIN',
  addExpensesAdmin: 'post expenses-store API_URN_ADD_EXPENSES_ADMIN',
  editExpensesAdmin: 'get expenses-edit API_URN_EDIT_EXPENSES_ADMIN',
  updateExpensesAdmin: 'post expenses-update API_URN_UPDATE_EXPENSES_ADMIN',
  deleteExpensesAdmin: 'post expenses-destroy API_URN_DELETE_EXPENSES_ADMIN',
  getExpensesListAdmin: 'get expenses-table-data API_URN_GET_EXPENSES_LIST_ADMIN',
  expensesReportDataAdmin: 'get expenses-report-data API_URN_EXPENSES_REPORT_DATA_ADMIN',
  addExpensesTypeAdmin: 'post expenses-type-store API_URN_ADD_EXPENSES_TYPE_ADMIN',
  editExpensesTypeAdmin: 'get expenses-type-edit API_URN_EDIT_EXPENSES_TYPE_ADMIN',
  updateExpensesTypeAdmin: 'post expenses-type-update API_URN_UPDATE_EXPENSES_TYPE_ADMIN',
  deleteExpensesTypeAdmin: 'post expenses-type-destroy API_URN_DELETE_EXPENSES_TYPE_ADMIN',
  getExpensesTypeListAdmin: 'get expenses-type-table-data API_URN_GET_EXPENSES_TYPE_LIST_ADMIN',
  addFeeSettingAdmin: 'post fee-setting-update API_URN_ADD_UPDATE_FEE_SETTING_ADMIN',
  showFeeSettingAdmin: 'get fee-setting-show API_URN_SHOW_FEE_SETTING_ADMIN',
  studentFeeReceiptDataAdmin: 'get student-fee-receipt-data API_URN_STUDENT_FEE_RECEIPT_DATA_ADMIN',
  removeStudentFeeAdmin: 'post remove-student-fee API_URN_REMOVE_STUDENT_FEE_ADMIN',
  emailStudentFeeReceiptAdmin: 'post email-student-fee-receipt API_URN_EMAIL_STUDENT_FEE_RECEIPT_ADMIN',
  parentFeeListView: 'get student/fee API_URN_PARENT_FEE_LIST_VIEW',
  studentFeeScheduleDeductListAdmin:
    'get student-fee-schedule-deduct-list API_URN_STUDENT_FEE_SCHEDULE_DEDUCT_LIST_ADMIN',
  studentFeeChangeChequeStatusAdmin:
    'post student-fee-change-cheque-status API_URN_STUDENT_FEE_CHANGE_CHEQUE_STATUS_ADMIN',
  feeInstallmentDetailsParent: 'get student/fee-installment-details API_URN_FEE_INSTALLMENT_DETAILS_PARENT',
  classConfigTypeDropdownAdmin: 'get class-config-type-drop-down API_URN_CLASS_CONFIG_TYPE_DROPDOWN',
  studentFeeAdvanceInstallmentDetailAdmin:
    'get student-fee-advance-installment-detail API_URN_STUDENT_FEE_ADVANCE_INSTALLMENT_DETAIL_ADMIN',
  feeAdvanceInstallmentDetailParent:
    'get student/fee-advance-installment-detail API_URN_FEE_ADVANCE_INSTALLMENT_DETAIL_PARENT',
  studentFeeStatusAdmin: 'get student-fee-states API_URN_STUDENT_FEE_STATUS_ADMIN',
  additionalFeeCategoryStoreAdmin:
    'post additional-fee-category-store API_URN_ADDITIONAL_FEE_CATEGORY_STORE_ADMIN',
  additionalFeeCategoryUpdateAdmin:
    'post additional-fee-category-update API_URN_ADDITIONAL_FEE_CATEGORY_UPDATE_ADMIN',
  additionalFeeCategoryDestroyAdmin:
    'post additional-fee-category-destroy API_URN_ADDITIONAL_FEE_CATEGORY_DESTROY_ADMIN',
  additionalFeeCategoryChangeStatusAdmin:
    'post additional-fee-category-change-status API_URN_ADDITIONAL_FEE_CATEGORY_CHANGE_STATUS_ADMIN',
  additionalFeeCategoryTableDataAdmin:
    'get additional-fee-category-table-data API_URN_ADDITIONAL_FEE_CATEGORY_TABLE_DATA_ADMIN',
  additionalFeeCategoryDropdownAdmin:
    'get additional-fee-category-dropdown API_URN_ADDITIONAL_FEE_CATEGORY_DROPDOWN_ADMIN',
  additionalFeeAssignAllocateStoreAdmin:
    'post additional-fee-student-allocate-store API_URN_ADDITIONAL_FEE_ASSIGN_ALLOCATE_STORE_ADMIN',
  additionalFeeAssignAllocateListAdmin:
    'get additional-fee-student-allocate-list API_URN_ADDITIONAL_FEE_ASSIGN_ALLOCATE_LIST_ADMIN',
  additionalFeeAssignDeallocateDestroyAdmin:
    'post additional-fee-student-deallocate-destroy API_URN_ADDITIONAL_FEE_ASSIGN_DEALLOCATE_DESTROY_ADMIN',
  additionalFeeAssignDeallocateListAdmin:
    'get additional-fee-student-deallocate-list API_URN_ADDITIONAL_FEE_ASSIGN_DEALLOCATE_LIST_ADMIN',
  additionalFeeStoreAdmin: 'post additional-fee-store API_URN_ADDITIONAL_FEES_STORE_ADMIN',
  additionalFeeUpdateAdmin: 'post additional-fee-update API_URN_ADDITIONAL_FEES_UPDATE_ADMIN',
  additionalFeeDestroyAdmin: 'post additional-fee-destroy API_URN_ADDITIONAL_FEES_DESTROY_ADMIN',
  additionalFeeEditAdmin: 'get additional-fee-edit API_URN_ADDITIONAL_FEES_EDIT_ADMIN',
  additionalFeeTableDataAdmin: 'get additional-fee-table-data API_URN_ADDITIONAL_FEES_TABLE_DATA_ADMIN',
  additionalFeeShowAdmin: 'get additional-fee-show API_URN_ADDITIONAL_FEES_SHOW_ADMIN',
  additionalFeesUpdateStudentDataAdmin:
    'post additional-fee-update-student-data API_URN_ADDITIONAL_FEES_UPDATE_STUDENT_DATA_ADMIN',
  additionalFeesDropdownAdmin: 'get additional-fee-dropdown API_URN_ADDITIONAL_FEES_DROPDOWN_ADMIN',
  additionalFeeViewListAdmin: 'get additional-fee-view-table-data API_URN_ADDITIONAL_FEES_VIEW_LIST_ADMIN',
  additionalFeeViewShowAdmin: 'get additional-fee-data API_URN_ADDITIONAL_FEES_VIEW_SHOW_ADMIN',
  additionalFeeCollectAdmin: 'post additional-fee-collect API_URN_ADDITIONAL_FEES_COLLECT_ADMIN',
  additionalFeesReportTableDataAdmin:
    'get additional-fee-report-table-data API_URN_ADDITIONAL_FEES_REPORT_TABLE_DATA_ADMIN',
  additionalFeeTableDataParent:
    'get student/additional-fee-table-data API_URN_ADDITIONAL_FEE_TABLE_DATA_PARENT',
  studentFeesDetailAdmin: 'get student-fee-detail API_URN_STUDENT_FEES_DETAIL_ADMIN',
  studentAdditionalPaidFeeTableDataParent:
    'get student/additional-paid-fee-table-data API_URN_STUDENT_ADDITIONAL_PAID_FEE_TABLE_DATA_PARENT',
  studentFeeGenerateConsolidatedReceipt:
    'post generate-consolidated-receipt API_MODULE_STUDENT_FEE_GENERATE_CONSOLIDATED_RECEIPT',
  additionalFeeStudentAdditionalFeeViewTableData:
    'get additional-student-fee-view-table-data API_MODULE_STUDENT_FEE_ADDITIONAL_FEE_VIEW_TABLE_DATA',
  studentAssignFeeMulipleAdditionalFee:
    'post assign-fee-multiple-additional-fee API_MODULE_STUDENT_ASSIGN_FEE_MULTIPLE_ADDITIONAL_FEE',
} satisfies Endpoints
