import type { Endpoints } from '../endpoint'

export const Staff = () =>
  ({
    getStaffListAdmin: 'get staff-table-data API_URN_GET_STAFF_LIST_ADMIN',
    getStaffAbsenteeListAdmin: 'get staff-absentee-table-data API_URN_GET_STAFF_ABSENTEE_LIST',
    addStaffAdmin: 'post staff-store API_URN_ADD_STAFF_ADMIN',
    editStaffAdmin: 'get staff-edit API_URN_EDIT_STAFF_ADMIN',
    viewStaffAdmin: 'get staff-show API_URN_VIEW_STAFF_ADMIN',
    viewStaffAbsenteeAdmin: 'get staff-absentee-view API_URN_VIEW_STAFF_ABSENTEE',
    viewStaffRightsAdmin: 'get staff-module-right API_URN_VIEW_STAFF_RIGHTS_ADMIN',
    updateStaffAdmin: 'post staff-update API_URN_UPDATE_STAFF_ADMIN',
    updateStaffAbsenteeAdmin: 'post staff-absentee-update API_URN_UPDATE_STAFF_ABSENTEE',
    updateStaffRightsAdmin: 'post staff-update-module-right API_URN_UPDATE_STAFF_RIGHTS_ADMIN',
    deleteStaffAdmin: 'post staff-destroy API_URN_DELETE_STAFF_ADMIN',
    staffImportAdmin: 'post import-staff API_URN_STAFF_IMPORT',
    franchiseStaffShowMultiple: 'get franchise/staff-show-multiple API_URN_FRANCHISE_STAFF_SHOW_MULTIPLE',
    staffGenerateImportCsvAdmin: 'get staff-generate-import-csv API_URN_STAFF_GENERATE_IMPORT_CSV',
    staffGenerateQrcodeAdmin: 'post generate-qr-code API_URN_STAFF_GENERATE_QRCODE',
    staffChangePassword: 'post staff-change-password API_URN_STAFF_CHANGE_PASSWORD',
    studentCopyList: 'get student-table-data API_URN_STUDENT_COPY_LIST',
    deleteStaffDocumentAdmin: 'post staff-destroy-document API_URN_DELETE_STAFF_DOCUMENT_ADMIN',
    changeStaffStatusAdmin: 'post staff-change-status API_URN_CHANGE_STAFF_STATUS_ADMIN',
    staffSendDetailAdmin: 'post staff-send-detail API_URN_STAFF_SEND_DETAIL_ADMIN',
    staffStatsOverviewAdmin: 'get staff-stats-overview API_URN_STAFF_STATS_OVERVIEW_ADMIN',
    staffStatsDesignationWiseAdmin:
      'get staff-stats-designationwish API_URN_STAFF_STATS_DESIGNATION_WISE_ADMIN',
    staffShowMultipleAdmin: 'get staff-show-multiple API_URN_STAFF_SHOW_MULTIPLE_ADMIN',
    idCardSignatureStore: 'post id-card-signature-store API_ID_CARD_SIGNATURE_STORE',
    idCardSignatureDelete: 'post id-card-signature-delete API_ID_CARD_SIGNATURE_DELETE',
    idCardSignatureView: 'get id-card-signature-show API_ID_CARD_SIGNATURE_VIEW',
    staffVerifiedStatusChange: 'post staff-change-verified API_URN_STAFF_CHANGE_VERIFIED',
    exStaffLeaveFrom: 'post staff-leave-form API_URN_EX_STAFF_POST_LEAVE_FROM',
    exStaffTabledata: 'get ex-staff-table-data API_URN_EX_STAFF_TABLE_DATA',
    exStaffDropdown: 'get ex-staff-drop-down API_URN_EX_STAFF_DROPDOWN',
    staffIdCardSettingStore: 'post card-setting-staff-store API_URN_EX_STAFF_ID_CARD_SETTING_STORE',
    staffIdCardSettingShow: 'get card-setting-staff-show API_URN_EX_STAFF_ID_CARD_SETTING_SHOW',
    staffDateRestrictionSettingShow:
      'get staff-date-restriction-setting-show API_URN_STAFF_DATE_RESTRICTION_SETTINGS_SHOW',
    staffDateRestrictionSettingStore:
      'post staff-date-restriction-setting-store API_URN_STAFF_DATE_RESTRICTION_SETTINGS_STORE',
    staffExportAdmin: 'get staff-export API_URN_STAFF_EXPORT_ADMIN',
  }) satisfies Endpoints
