import type { Endpoints } from '../endpoint'

export const Certificate = {
  certificateSettingStoreAdmin: 'post certificate-setting-store API_URN_CERTIFICATE_SETTINGS_STORE_ADMIN',
  certificateSettingShowAdmin: 'get certificate-setting-show API_URN_CERTIFICATE_SETTINGS_SHOW_ADMIN',
  certificateSettingDeleteLogoAdmin:
    'post certificate-setting-delete-logo API_URN_CERTIFICATE_SETTINGS_DELETE_LOGO_ADMIN',
} satisfies Endpoints
