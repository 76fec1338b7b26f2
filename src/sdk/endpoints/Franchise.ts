import type { Endpoints } from '../endpoint'

export const Franchise = {
  BranchStaffAttendanceHistoryExport:
    'get franchise/branch-staff-attendance-history-export API_URN_BRANCH_STAFF_ATTENDANCE_HISTORY_EXPORT',
  BranchStaffAttendanceDaySettingsView:
    'get franchise/school-staff-attendance-weekly-holiday-store-list API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_STORE_LIST',
  BranchStaffAttendanceDaySettingsAdd:
    'post franchise/school-staff-attendance-weekly-holiday-store-add API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_STORE_ADD',
  BranchStaffAttendanceDaySettingsUpdate:
    'post franchise/school-staff-attendance-weekly-holiday-store-update API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_STORE_UPDATE',
  BranchStaffAttendanceDaySettingsEdit:
    'get franchise/school-staff-attendance-weekly-holiday-store-edit API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_STORE_EDIT',
  BranchStaffAttendanceDaySettingsDestroy:
    'post franchise/school-staff-attendance-weekly-holiday-store-destroy API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_STORE_DESTROY',
  BranchStaffAttendanceWeeklyRemovalSettingsAdd:
    'post franchise/school-staff-attendance-weekly-holiday-removal-store-add API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_REMOVAL_STORE_ADD',
  BranchStaffAttendanceWeeklyRemovalSettingsEdit:
    'get franchise/school-staff-attendance-weekly-holiday-removal-store-edit API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_REMOVAL_STORE_EDIT',
  BranchStaffAttendanceWeeklyRemovalSettingsDestroy:
    'post franchise/school-staff-attendance-weekly-holiday-removal-store-destroy API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_REMOVAL_STORE_DESTROY',
  BranchStaffAttendanceWeeklyRemovalSettingsView:
    'get franchise/school-staff-attendance-weekly-holiday-removal-store-list API_URN_SCHOOL_STAFF_ATTENDANCE_WEEKLY_HOLIDAY_REMOVAL_STORE_LIST',
  BranchStaffAttendanceSettingsAdd:
    'post franchise/school-staff-attendance-setting-store-add API_URN_SCHOOL_STAFF_ATTENDANCE_SETTING_STORE_ADD',
  BranchStaffAttendanceSettingsEdit:
    'get franchise/school-staff-attendance-setting-store-edit API_URN_SCHOOL_STAFF_ATTENDANCE_SETTING_STORE_EDIT',
  BranchStaffBranchDropdownAttendance:
    'get franchise/school-staff-branch-attendance-dropdown API_URN_SCHOOL_STAFF_BRANCH_ATTENDANCE_DROPDOWN',
  FranchiseFeeManagementFeeTypeAdd:
    'post franchise/student-fee-type-store API_URN_FRANCHISE_STUDENT_FEE_TYPE_STORE',
  FranchiseFeeManagementFeeTypeUpdate:
    'post franchise/student-fee-type-update API_URN_FRANCHISE_STUDENT_FEE_TYPE_UPDATE',
  FranchiseFeeManagementFeeTypeDestroy:
    'post franchise/student-fee-type-destroy API_URN_FRANCHISE_STUDENT_FEE_TYPE_DESTROY',
  FranchiseFeeManagementFeeTypeChange:
    'post franchise/student-fee-type-change API_URN_FRANCHISE_STUDENT_FEE_TYPE_CHANGE',
  FranchiseFeeManagementFeeTypeViewList:
    'get franchise/student-fee-type-view-list API_URN_FRANCHISE_STUDENT_FEE_TYPE_VIEW_LIST',
  FranchiseFeeManagementFeeTypeEdit:
    'get franchise/student-fee-type-edit API_URN_FRANCHISE_STUDENT_FEE_TYPE_EDIT',
  FranchiseFeeManagementFeeTypeView:
    'get franchise/student-fee-type-list API_URN_FRANCHISE_STUDENT_FEE_TYPE_LIST',
  FranchiseFeeManagementFeeTypeDropdownList:
    'get franchise/student-fee-type-dropdown-list API_URN_FRANCHISE_STUDENT_FEE_TYPE_DROPDOWN_LIST',
  FranchiseFeeManagementClassConfigurationTypeAdd:
    'post franchise/student-fee-configuration-type-store API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_STORE',
  FranchiseFeeManagementClassConfigurationTypeUpdate:
    'post franchise/student-fee-configuration-type-update API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_UPDATE',
  FranchiseFeeManagementClassConfigurationTypeDestroy:
    'post franchise/student-fee-configuration-type-destroy API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_DESTROY',
  FranchiseFeeManagementClassConfigurationTypeViewList:
    'get franchise/student-fee-configuration-type-view-list API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_VIEW_LIST',
  FranchiseFeeManagementClassConfigurationTypeEdit:
    'get franchise/student-fee-configuration-type-edit API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_EDIT',
  FranchiseFeeManagementClassConfigurationTypeView:
    'get franchise/student-fee-configuration-type-list API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_LIST',
  FranchiseFeeManagementClassConfigurationTypeDropdownList:
    'get franchise/student-fee-configuration-type-dropdown-list API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_DROPDOWN_LIST',
  FranchiseFeeManagementClassConfigurationTypeMarkDefault:
    'get franchise/student-fee-configuration-type-mark-default API_URN_FRANCHISE_STUDENT_FEE_CONFIGURATION_TYPE_MARK_DEFAULT',
  FranchiseFeeManagementFeeTemplateAdd:
    'post franchise/student-fee-template-store API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_STORE',
  FranchiseFeeManagementFeeTemplateUpdate:
    'post franchise/student-fee-template-update API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_UPDATE',
  FranchiseFeeManagementFeeTemplateDestroy:
    'post franchise/student-fee-template-destroy API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_DESTROY',
  FranchiseFeeManagementFeeTemplateChangeStatus:
    'get franchise/student-fee-template-status-change API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_STATUS_CHANGE',
  FranchiseFeeManagementFeeTemplateCopy:
    'get franchise/student-fee-template-copy API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_COPY',
  FranchiseFeeManagementFeeTemplateViewList:
    'get franchise/student-fee-template-view-list API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_VIEW_LIST',
  FranchiseFeeManagementFeeTemplateEdit:
    'get franchise/student-fee-template-edit API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_EDIT',
  FeeManagementTemplateTierWiseBranchDropdown:
    'get franchise/student-fee-template-tier-wise-branch API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_TIER_WISE_BRANCH',
  FranchiseFeeManagementFeeTemplateView:
    'get franchise/student-fee-template-list API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_LIST',
  FranchiseFeeManagementFeeTemplateDropdownList:
    'get franchise/student-fee-template-dropdown-list API_URN_FRANCHISE_STUDENT_FEE_TEMPLATE_DROPDOWN_LIST',
  FranchiseStudentEnquiryTypeDropdown:
    'get franchise/student-enquiry-type-dropdown API_URN_FRANCHISE_STUDENT_ENQUIRY_TYPE_DROPDOWN',
} satisfies Endpoints
