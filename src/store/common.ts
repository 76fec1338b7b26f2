import type { Id } from './records'
import { type Setters, slice } from './slice'

export interface Banner {
  type?: 'error' | 'success'
  title?: string
  message?: string
}

/** The state of the interface as a whole: loader, banner, counters, cached dashboards, flags. */
export interface CommonState {
  /** "firm" while what runs, such as a checkout, mustn't be left alone. */
  loader: boolean | 'firm' | 'entries'
  isAlert: boolean
  responseObject: Banner
  isBroken: boolean
  nextUser: unknown[]
  pickerStatus: boolean
  statusBarColor?: string
  instaCounters: number
  eLearningCounters: number
  chatCounters: number
  diaryCounters: number
  videoCounters: number
  meetingCounter: number
  homeWorkCounters: number
  chatCountersParent: number
  plannerResourcesCounters: number
  staffCounters: number
  studentCounters: number
  AppId?: Id
  startIndex?: number
  stopTour: boolean
  isSchoolClosed: boolean
  Lang?: string
  showCodePushPop: boolean
  isLoggenInWithGoogle: boolean
  googleToken?: string
  serverAuthCode?: string
  refreshToken?: string
  authConfig?: unknown
  hasInternet: boolean
  activeScreen?: string
  isCompressingImages: boolean
  systemVersion?: string
  isCodePushAvailble: boolean
  discount_fee_receipt: boolean
  feeCounter: number
  parentConfirmationCounter: number
  attendanceCounter: number
  studentAbsenteeCount: number
  staffAbsenteeCount: number
  hasNavigationButtons: boolean
  // biome-ignore lint/suspicious/noExplicitAny: the dashboards describe their own replies
  adminDashboardData?: any
  // biome-ignore lint/suspicious/noExplicitAny: the dashboards describe their own replies
  parentDashboardData?: any
  dashboardLastUpdated?: string
}

const noCounts = {
  instaCounters: 0,
  eLearningCounters: 0,
  chatCounters: 0,
  diaryCounters: 0,
  videoCounters: 0,
  meetingCounter: 0,
  homeWorkCounters: 0,
  chatCountersParent: 0,
  plannerResourcesCounters: 0,
  staffCounters: 0,
  studentCounters: 0,
  feeCounter: 0,
  parentConfirmationCounter: 0,
  attendanceCounter: 0,
  studentAbsenteeCount: 0,
  staffAbsenteeCount: 0,
}
const noDashboards = {
  adminDashboardData: undefined,
  parentDashboardData: undefined,
  dashboardLastUpdated: undefined,
}

/** What belongs to the account in use: another account starts without it. */
export const ofAccount = {
  ...noCounts,
  ...noDashboards,
  isLoggenInWithGoogle: false,
  googleToken: undefined,
  serverAuthCode: undefined,
  refreshToken: undefined,
  discount_fee_receipt: false,
}

const initial: CommonState = {
  loader: false,
  isAlert: false,
  responseObject: {},
  isBroken: false,
  nextUser: [],
  pickerStatus: false,
  statusBarColor: 'white',
  AppId: undefined,
  startIndex: undefined,
  stopTour: false,
  isSchoolClosed: false,
  Lang: undefined,
  showCodePushPop: false,
  authConfig: undefined,
  hasInternet: true,
  activeScreen: undefined,
  isCompressingImages: false,
  systemVersion: undefined,
  isCodePushAvailble: false,
  hasNavigationButtons: false,
  ...ofAccount,
}

const setters = {
  TOGGLE_LOADER: { loader: 'status' },
  TOGGLE_INTERNET: { hasInternet: 'status' },
  SET_ACTIVE_SCREEN: { activeScreen: 'payload' },
  SET_PROCESSING_FILE: { isCompressingImages: 'status' },
  CODE_PUSH_AVAILBLE: { isCodePushAvailble: 'status' },
  SET_DISC: { discount_fee_receipt: 'status' },
  SHOWERROR: { isAlert: 'isAlert', responseObject: 'responseObject' },
  SET_SYSTEM_VERSION: { systemVersion: 'version' },
  SHOW_BROKEN_PAGE: { isBroken: 'isBroken' },
  SET_NEXT_USER: { nextUser: 'payload' },
  TOGGLE_FILE_PICKER: { pickerStatus: 'status' },
  SET_STATUSBAR_COLOR: { statusBarColor: 'payload' },
  SET_GOOGLE_LOGIN_TOKEN: { googleToken: 'payload' },
  SET_AUTH_CODE: { serverAuthCode: 'payload' },
  SET_REFRESH_TOKEN: { refreshToken: 'payload' },
  SET_AUTH_CONFIG: { authConfig: 'payload' },
  SET_IS_LOGGED_IN: { isLoggenInWithGoogle: 'payload' },
  SET_APP_ID: { AppId: 'payload' },
  SET_LANGUAGE: { Lang: 'payload' },
  SHOW_CODEPUSH: { showCodePushPop: 'payload' },
  SET_NAVIGATION_BUTTONS: { hasNavigationButtons: 'status' },
} as const satisfies Setters<CommonState>

const counters = {
  homework: 'homeWorkCounters',
  staff: 'staffCounters',
  student: 'studentCounters',
  planner: 'plannerResourcesCounters',
  diary: 'diaryCounters',
  meet: 'meetingCounter',
  video: 'videoCounters',
  elearn: 'eLearningCounters',
  chat: 'chatCounters',
  insta: 'instaCounters',
  chatParent: 'chatCountersParent',
  fees: 'feeCounter',
  parentConfirmation: 'parentConfirmationCounter',
  attendance: 'attendanceCounter',
  staffAbsenteeCount: 'staffAbsenteeCount',
  studentAbsenteeCount: 'studentAbsenteeCount',
} as const
export type CounterKind = keyof typeof counters

/** These follow the service's lists and are only ever set anew. */
const neverLowered: CounterKind[] = ['chat', 'attendance', 'staffAbsenteeCount', 'studentAbsenteeCount']

interface Count {
  payload: { type: CounterKind; counter?: number | string | null }
}

export const CommonCMPTReducer = slice(initial, setters, {
  ADD_COUNTERS: (_state, { payload }: Count) =>
    Object.hasOwn(counters, payload.type) ? { [counters[payload.type]]: Number(payload.counter) || 0 } : {},
  REMOVE_COUNTERS: (state, { payload }: Count) => {
    if (!Object.hasOwn(counters, payload.type) || neverLowered.includes(payload.type)) return {}
    const field = counters[payload.type]
    // The fee module counts as one item, however many fees it lists.
    const seen = payload.type === 'fees' ? 1 : Number(payload.counter) || 0
    return { [field]: Math.max(0, state[field] - seen) }
  },
  CLEAR_COUNTERS: () => noCounts,
  CLOSE_SCHOOL: (_state, { payload }: { payload?: boolean }) => ({ isSchoolClosed: payload !== false }),
  START_INDEX: (_state, { payload }: { payload: number }) => ({ startIndex: payload, stopTour: false }),
  STOP_TOUR: () => ({ stopTour: true, startIndex: undefined }),
  SET_ADMIN_DASHBOARD_DATA: (_state, { payload }: { payload: unknown }) => ({
    adminDashboardData: payload,
    dashboardLastUpdated: new Date().toISOString(),
  }),
  SET_PARENT_DASHBOARD_DATA: (_state, { payload }: { payload: unknown }) => ({
    parentDashboardData: payload,
    dashboardLastUpdated: new Date().toISOString(),
  }),
  CLEAR_DASHBOARD_DATA: () => noDashboards,
})
