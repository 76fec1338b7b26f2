import type { Endpoints } from '../endpoint'

export const Cctv = {
  getCctvTableDataParent: 'get parent-cctv-table-data/list API_URN_GET_CCTV_TABLE_DATA_PARENT',
  cctvStoreAdmin: 'post cctv-store API_URN_CCTV_STORE_ADMIN',
  cctvEditAdmin: 'get cctv-edit API_URN_CCTV_EDIT_ADMIN',
  cctvUpdateAdmin: 'post cctv-update API_URN_CCTV_UPDATE_ADMIN',
  cctvDestroyAdmin: 'post cctv-destroy API_URN_CCTV_DESTROY_ADMIN',
  getCctvTableDataAdmin: 'get cctv-table-data API_URN_CCTV_TABLE_DATA_ADMIN',
  cctvAssignStoreAdmin: 'post cctv-assign-store API_URN_CCTV_ASSIGN_STORE_ADMIN',
  cctvAssignShowAdmin: 'get cctv-assign-show API_URN_CCTV_ASSIGN_SHOW_ADMIN',
  cctvAssignDestroyAdmin: 'post cctv-assign-destroy API_URN_CCTV_ASSIGN_DESTROY_ADMIN',
  getCctvAssignTableDataAdmin: 'get cctv-assign-table-data API_URN_CCTV_ASSIGN_TABLE_DATA_ADMIN',
  getPackTableDataParent: 'get parent-pack-table-data API_URN_CCTV_PACK_TABLE_DATA_PARENT',
  cctvProcessPaymentParent: 'post process-cctv-payment API_URN_CCTV_PROCESS_CCTV_PAYMENT_PARENT',
  getPackTableDataAdmin: 'get pack-table-data API_URN_CCTV_PACK_TABLE_DATA_ADMIN',
  addPackDataAdmin: 'post pack-store API_URN_CCTV_ADD_PACK_ADMIN',
  updatePackDataAdmin: 'post pack-update API_URN_CCTV_UPDATE_PACK_ADMIN',
  deletePackDataAdmin: 'post pack-destroy API_URN_CCTV_DELETE_PACK_ADMIN',
  updateCCTVsettingsadmin: 'post cctv-access-setting API_URN_CCTV_SETTINGS_UPDATE',
  getCCTVsettingsadmin: 'get cctv-assign-setting-show API_URN_CCTV_SETTINGS_GET',
  getCCTVInvoiceTableDataadmin: 'get invoice-table-data API_URN_CCTV_INVOICE_TABLE_DATA_GET',
  getCCTVAccessTableDataadmin: 'get cctv-assign-students-list API_URN_CCTV_ACCESS_TABLE_DATA_GET',
  updateCCTVAccessDataadmin: 'post cctv-assign-student-store-update API_URN_CCTV_ACCESS_DATA_UPDATE',
  getCCTVDetailParent: 'get parent-cctv-detail API_URN_CCTV_DETAIL',
  cctvDaycareTableDataParent:
    'get parent-cctv-daycare-table-data/list API_URN_PARENT_CCTV_DAYCARE_TABLE_DATA_PARENT',
  cctvDaycareDetailParent: 'get parent-cctv-daycare-detail API_URN_PARENT_CCTV_DAYCARE_DETAIL_PARENT',
} satisfies Endpoints
