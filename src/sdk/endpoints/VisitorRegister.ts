/*
 * Describes the calls for the register of visitors: its entries, the time a visitor leaves, the
 * status, the pending list, the export and the settings. An entry reads as method, path and
 * upper-case name.
 */
import type { Endpoints } from '../endpoint'

/**
 * The path alone doesn't identify an entry: visitorRegisterStoreAdmin and
 * visitorRegisterStoreGuest both post to visitor-register-store and differ only in the last word.
 * visitorRegisterGuestStore is a third one, with the path guest-visitor-register.
 */
export const VisitorRegister = {
  visitorRegisterStoreAdmin: 'post visitor-register-store API_URN_VISITOR_REGISTER_STORE_ADMIN',
  visitorRegisterEditAdmin: 'get visitor-register-edit API_URN_VISITOR_REGISTER_EDIT_ADMIN',
  visitorRegisterShowAdmin: 'get visitor-register-show API_URN_VISITOR_REGISTER_SHOW_ADMIN',
  visitorRegisterUpdateAdmin: 'post visitor-register-update API_URN_VISITOR_REGISTER_UPDATE_ADMIN',
  visitorRegisterListAdmin: 'get visitor-register-table-data API_URN_VISITOR_REGISTER_TABLE_DATA_ADMIN',
  visitorRegisterExportAllAdmin: 'get visitor-register-export API_URN_ALL_VISITOR_REGISTER_EXPORT',
  visitorRegisterUpdateOutTimeAdmin:
    'post visitor-register-update-out-time API_URN_VISITOR_REGISTER_UPDATE_OUT_TIME_ADMIN',
  visitorRegisterStoreGuest: 'post visitor-register-store API_URN_VISITOR_REGISTER_STORE_GUEST',
  visitorRegisterSettingStore: 'post visitor-register-setting-store API_URN_VISITOR_REGISTER_SETTING_STORE',
  visitorRegisterSettingShow: 'get visitor-register-setting-show API_URN_VISITOR_REGISTER_SETTING_SHOW',
  visitorRegisterTypeShow: 'get visitor-register-type-show API_URN_VISITOR_REGISTER_TYPE_SHOW',
  visitorRegisterUpdateStatus: 'post visitor-register-status-update API_URN_VISITOR_REGISTER_UPDATE_STATUS',
  visitorRegisterPendingTableData:
    'get visitor-register-pending-table-data API_URN_VISITOR_REGISTER_PENDING_TABLE_DATA',
  visitorRegisterGuestStore: 'post guest-visitor-register API_URN_VISITOR_REGISTER_GUEST_STORE',
} satisfies Endpoints
