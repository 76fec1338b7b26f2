import { brand } from '@/platform/brand'
import { hosts } from '@/platform/hosts'

/** What a build says about itself to the services around it. */
export const WhiteLabelConfig = {
  APP_ID: brand.schoolId,
  CODE_PUSH_ID: brand.updateChannel,
  CLIENT_ID_FIREBASE: brand.googleClientId,
}

/** The school service's root, without a "/" at its end. */
export const BASEURL = hosts.main

export const APP_CONFIG = {
  API_URL_PROD: BASEURL,
  API_URL_NODEJS_PROD: hosts.node,
  IS_UNIVERSAL: brand.universal,
  CHECK_ACCOUNT: brand.checkAccount,
  DEVELOPMENT_APP_ID: brand.developmentSchoolId,
}

/** Where each meeting service lets a teacher start a meeting. */
export const MEETING_PAGES = {
  GMeet: 'https://meet.google.com/new?hs=180&authuser=0',
  Zoom: 'https://zoom.us/meetings',
}

/** The one school's build that tries things out: test payments, and feedback on the second server. */
export const isDevelopmentBuild = !brand.universal && brand.schoolId === brand.developmentSchoolId
