/*
 * Describes the two calls that store and show the website's settings.
 */
import type { Endpoints } from '../endpoint'

export const WebsiteSetting = {
  websiteSettingStore: 'post website-setting-store API_WEBSITE_SETTING_STORE',
  websiteSettingShow: 'get website-setting-show API_WEBSITE_SETTING_SHOW',
} satisfies Endpoints
