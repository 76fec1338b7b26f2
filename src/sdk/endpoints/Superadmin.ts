import type { Endpoints } from '../endpoint'

export const Superadmin = {
  franchiseStoreSuperadmin: 'post superadmin/franchise-store API_URN_FRANCHISE_STORE_SUPERADMIN',
  franchiseDestroySuperadmin: 'post superadmin/franchise-destroy API_URN_FRANCHISE_DESTROY_SUPERADMIN',
  franchiseUpdateSuperadmin: 'post superadmin/franchise-update API_URN_FRANCHISE_UPDATE_SUPERADMIN',
  franchiseAddSmsSuperadmin: 'post superadmin/franchise-add-sms API_URN_FRANCHISE_ADD_SMS_SUPERADMIN',
  franchiseUpdateSmsSuperadmin:
    'post superadmin/franchise-update-sms API_URN_FRANCHISE_UPDATE_SMS_SUPERADMIN',
  franchiseStoreSchoolSuperadmin:
    'post superadmin/franchise-store-school API_URN_FRANCHISE_STORE_SCHOOL_SUPERADMIN',
  franchiseDeleteSchoolSuperadmin:
    'post superadmin/franchise-delete-school API_URN_FRANCHISE_DELETE_SCHOOL_SUPERADMIN',
  franchiseShowSuperadmin: 'get superadmin/franchise-show API_URN_FRANCHISE_SHOW_SUPERADMIN',
  franchiseEditSuperadmin: 'get superadmin/franchise-edit API_URN_FRANCHISE_EDIT_SUPERADMIN',
  franchiseTableDataSuperadmin: 'get superadmin/franchise-table-data API_URN_FRANCHISE_TABLE_DATA_SUPERADMIN',
  franchiseStatusSuperadmin: 'get superadmin/franchise-status API_URN_FRANCHISE_STATUS_SUPERADMIN',
  franchiseVerifiedStatusSuperadmin:
    'get superadmin/franchise-verified-status API_URN_FRANCHISE_VERIFIED_STATUS_SUPERADMIN',
  franchiseEditSchoolSuperadmin:
    'get superadmin/franchise-edit-school API_URN_FRANCHISE_EDIT_SCHOOL_SUPERADMIN',
  franchiseSchoolTableDataSuperadmin:
    'get superadmin/franchise-school-table-data API_URN_FRANCHISE_SCHOOL_TABLE_DATA_SUPERADMIN',
} satisfies Endpoints
