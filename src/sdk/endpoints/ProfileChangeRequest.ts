import type { Endpoints } from '../endpoint'

export const ProfileChangeRequest = {
  profileChangeRequestStatus: 'post profile-change-request-status API_PROFILE_CHANGE_REQUEST_STATUS',
  profileChangeRequestTableData:
    'get profile-change-request-table-data API_PROFILE_CHANGE_REQUEST_TABLE_DATA',
  profileChangeRequestPendingTableData:
    'get profile-change-request-panding-table-data API_PROFILE_CHANGE_REQUEST_PENDING_TABLE_DATA',
  profileChangeRequestEdit: 'get profile-change-request-edit API_PROFILE_CHANGE_REQUEST_EDIT',
  profileChangeRequestStaffTableData:
    'get profile-change-request-staff-table-data API_PROFILE_CHANGE_REQUEST_STAFF_TABLE_DATA',
  profileChangeRequestStaffPendingTableData:
    'get profile-change-request-staff-pending-table-data API_PROFILE_CHANGE_REQUEST_STAFF_PENDING_TABLE_DATA',
  profileChangeRequestStaffEdit:
    'get profile-change-request-staff-edit API_PROFILE_CHANGE_REQUEST_STAFF_EDIT',
  profileChangeRequestStaffStatus:
    'post profile-change-request-staff-status API_PROFILE_CHANGE_REQUEST_STAFF_STATUS',
  profileChangeRequestStaffDestroy:
    'post profile-change-request-staff-destroy API_PROFILE_CHANGE_REQUEST_STAFF_DESTROY',
  profileChangeRequestDestroy: 'post profile-change-request-destroy API_PROFILE_CHANGE_REQUEST_DESTROY',
  userKycUpdate: 'post staff-kyc-update API_USER_KYC_UPDATE',
} satisfies Endpoints
