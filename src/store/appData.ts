import type { Choice, SchoolRecord } from './records'
import { type Setters, slice } from './slice'

/** What the app knows about its school. */
interface AppDataState {
  classes: Choice[]
  Students: unknown[]
  EnquirySources: unknown[]
  Sections: unknown[]
  FeeTypes: unknown[]
  Subjects: Choice[]
  ZoomApiToken?: unknown
  // biome-ignore lint/suspicious/noExplicitAny: each side keeps its own kind of module entries
  StudentModules: any[]
  userRights?: Record<string, unknown>
  updateVersion: string
  appData?: SchoolRecord
  askForNotification: boolean
  showConfirmModule: boolean
  dayCareCategories: unknown[]
}

/** What the school has told the account in use: another one may belong to another branch. */
export const ofAccount = {
  classes: [],
  Students: [],
  EnquirySources: [],
  Sections: [],
  FeeTypes: [],
  Subjects: [],
  ZoomApiToken: undefined,
  StudentModules: [],
  userRights: undefined,
  showConfirmModule: false,
  dayCareCategories: [],
}

const initial: AppDataState = {
  ...ofAccount,
  updateVersion: '',
  appData: undefined,
  askForNotification: false,
}

const setters = {
  YEAR_CONFIRM: { showConfirmModule: 'payload' },
  ASK_PERMISSION: { askForNotification: 'payload' },
  SET_UPDATE_VERSION: { updateVersion: 'updateVersion' },
  SET_DAYCARE_CATS: { dayCareCategories: 'payload' },
  ADD_CLASSES: { classes: 'classes' },
  ADD_SUBJECTS: { Subjects: 'Subjects' },
  STORE_ZOOM_TOKEN: { ZoomApiToken: 'payload' },
  SET_STUDENT_MODULES: { StudentModules: 'payload' },
  SET_USER_RIGHTS: { userRights: 'payload' },
} as const satisfies Setters<AppDataState>

export const AppDataReducer = slice(initial, setters, {
  UPDATE_APP_DATA: (_state, { payload }: { payload: { appData?: SchoolRecord } }) => ({
    appData: payload.appData,
  }),
})
