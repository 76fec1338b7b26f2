import * as device from '@/platform/device'
import * as permissions from '@/platform/permissions'
import { APP_CONFIG, WhiteLabelConfig } from '@/sdk/config'
import { failureText, type Reply, Services, setToken } from '@/services'
import { inTime } from '@/services/inTime'
import { Colors, takeSchoolColour } from '@/shared/colors'
import { manageDateRestriction, setCRUDS } from '@/shared/rights'
import { send, store } from '@/store'
import { type Guest, keepGuest, readGuest } from '@/store/accounts'
import { type SchoolRecord, sameId, type UserRecord } from '@/store/records'
import { getDataFromStorage, readRecord, StorageKeys, setDataInStorage } from '@/store/storageKeys'
import { getRootNavigator } from '@/store/user'
import { isSignedIn } from './signedIn'

export interface Landing {
  route: 'Parent' | 'Admin' | 'GuestLogin' | 'LoginScreen' | 'DomainAuth' | 'BrokenScreen'
  /** What the start screen was opened with concerns somebody who is gone. */
  isBare?: boolean
}

/** Finds out where a user lands, and puts in force what their screens rely on. */
export async function chooseLanding(): Promise<Landing> {
  starts += 1
  if (!(await chooseSchool())) return { route: 'DomainAuth' }
  const account = accountInUse()
  setToken(account?.authentication_key)
  // Neither of the two needs the other's answer, so both are asked at once.
  const fresh = account?.authentication_key ? ofThisStart(askForUser()) : undefined
  fresh?.catch(() => {})
  const school = await loadSchool()
  if (school) {
    takeSchoolColour(school.app_skin_color)
    send({ type: 'UPDATE_APP_DATA', payload: { appData: school } })
  }
  return account && fresh ? goOnWith(account, fresh, school) : visit(school, account)
}

/** The search that the app begins with, while the code of the screens is still being read. */
export let firstSearch: Promise<Landing> | undefined

export function beginLanding() {
  firstSearch = chooseLanding()
  firstSearch.catch(() => {})
}

/** What the first search finds, else a new one. */
export function findLanding() {
  const search = firstSearch ?? chooseLanding()
  firstSearch = undefined
  return search
}

let starts = 0
/** The service may take its time over a long list, but nobody watches a start screen for so long. */
const patience = 15_000

/** Only for the steps of a start: one that a later start has replaced goes no further. */
async function ofThisStart<Answer>(answer: Promise<Answer>): Promise<Answer> {
  const start = starts
  try {
    return await answer
  } finally {
    if (start !== starts) await new Promise(() => {})
  }
}

const { IS_UNIVERSAL } = APP_CONFIG
const { APP_ID } = WhiteLabelConfig
const chosenSchool = () => store.getState().CommonCMPTReducer.AppId
const schoolOfAccounts = () => (IS_UNIVERSAL ? chosenSchool() : APP_ID)

/** Whether the app knows its school: one that serves many asks for it first. */
async function chooseSchool() {
  const chosen = await getDataFromStorage(StorageKeys.APP_ID)
  if (!chosen && IS_UNIVERSAL) return false
  send({ type: 'SET_APP_ID', payload: chosen || APP_ID })
  if (!chosen) send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.themeColor })
  return true
}

function accountInUse(): UserRecord | undefined {
  const { isloggedIn, userData } = store.getState().UserReducer
  return isloggedIn ? userData : undefined
}

const askForSchool = () =>
  inTime(Services.getAppDataAdmin<SchoolRecord>({ appId: chosenSchool() ?? APP_ID }), patience)

/** The school as the service describes it now, else as it did the last time. */
async function loadSchool(): Promise<SchoolRecord | undefined> {
  try {
    return takeSchool(await ofThisStart(askForSchool()))
  } catch (reason) {
    console.log('The school could not be asked for:', failureText(reason))
    const stored = (await readRecord<Reply<SchoolRecord>>(StorageKeys.APP_DATA))?.data
    // Whether the service was under repair then says nothing about now.
    return stored && { ...stored, server_maintenance_status: undefined }
  }
}

/** Announces a closed school, and keeps an open one for a start without a network. */
function takeSchool(reply: Reply<SchoolRecord>): SchoolRecord {
  if (!reply.data) throw new Error('The reply describes no school.')
  const isClosed = !['1', 'Active'].includes(String(reply.data.app_status))
  if (isClosed !== store.getState().CommonCMPTReducer.isSchoolClosed)
    send({ type: 'CLOSE_SCHOOL', payload: isClosed })
  if (isClosed) return reply.data
  const school = { ...reply.data, gallery: [] }
  setDataInStorage(StorageKeys.APP_DATA, JSON.stringify({ ...reply, data: school }))
  return school
}

/** Asks for the school once more, while the app runs. */
export async function renewSchool() {
  const asked = chosenSchool()
  const reply = await askForSchool()
  if (asked === chosenSchool()) send({ type: 'UPDATE_APP_DATA', payload: { appData: takeSchool(reply) } })
}

interface UserReply {
  user_data: UserRecord
  userType?: string
}
const askForUser = () => inTime(Services.getUserdata<UserReply>({ appId: schoolOfAccounts() }), patience)
/** The service's record may lack who the user is and the token. */
const completed = ({ user_data, userType }: UserReply, account: UserRecord): UserRecord => ({
  ...user_data,
  user_id: account.user_id,
  userType: userType ?? user_data.userType,
  authentication_key: user_data.authentication_key || account.authentication_key,
})

/** The record of the account in use as the service has it now, fit to be taken into use. */
export async function freshAccount() {
  const { userData } = store.getState().UserReducer
  const { data } = await askForUser()
  if (!data?.user_data) throw new Error('The record could not be loaded.')
  return completed(data, userData)
}

const isRefusal = (reason: unknown) => (reason as { http_status?: number } | undefined)?.http_status === 401

/** Whether the service has ended the sign-in of the account in use. */
export const isSignInOver = () => askForUser().then(() => false, isRefusal)

/** Goes on with the account's fresh record; without one, with what the phone knows of its accounts. */
async function goOnWith(
  account: UserRecord,
  fresh: ReturnType<typeof askForUser>,
  school?: SchoolRecord,
): Promise<Landing> {
  try {
    const { data } = await fresh
    if (data.user_data.userType !== 'lv_guest') registerPushToken()
    return enter(completed(data, account))
  } catch (reason) {
    if (isRefusal(reason)) {
      const { userGroups } = store.getState().UserReducer
      const payload = { userGroups, userId: account.user_id, isloggedIn: false, userData: account }
      send({ type: 'REMOVE_USER_DATA', payload })
    }
    const stored = accountInUse()
    if (!stored?.authentication_key) return { ...(await visit(school, stored)), isBare: true }
    const landing = enter(stored)
    send({ type: 'CLEAR_COUNTERS' })
    return landing
  }
}

/** Takes an account into use and names the side of the app that it belongs to. */
function enter(account: UserRecord): Landing {
  takeAccountIntoUse(account)
  const side = getRootNavigator(undefined, account.user_id, account)
  if (side === 'Login') return { route: 'GuestLogin' }
  offerNotifications().catch(failure => console.log('The phone keeps its permissions to itself:', failure))
  return { route: side }
}

/** Everything that follows from who uses the app: token, rights, limits of dates, the administrator's flag. */
export function takeAccountIntoUse(userData: UserRecord) {
  const { userGroups } = store.getState().UserReducer
  const payload = { userGroups, userId: userData.user_id, isloggedIn: true, userData }
  send({ type: 'UPDATE_USER_DATA', payload })
  setToken(userData.authentication_key)
  setCRUDS(userData.crud_rights)
  manageDateRestriction(userData.date_restriction)
  if (userData.crud_rights) send({ type: 'SET_USER_RIGHTS', payload: userData.crud_rights })
  const type = userData.userType ?? userData.user_type
  send({ type: 'SET_USER_TYPE', payload: type === 'lv_schooladmin' || type === 'lv_franchisee' })
}

/** Nobody is signed in, or an account whose token is lost, as on a new phone: its user only signs in again. */
async function visit(school?: SchoolRecord, known?: UserRecord): Promise<Landing> {
  // The last guest sign-in stands in while nothing is known of the school.
  const guest = school ? await ofThisStart(signInAsGuest(school)) : await readGuest()
  if (!guest) return { route: 'BrokenScreen' }
  setToken(guest.authentication_key)
  return { route: known ? 'LoginScreen' : 'GuestLogin' }
}

/**
 * Another guest sign-in, for a visitor whose own has run out, or for whoever has to sign in again. Where there is none,
 * the last one stands in: once that is refused, another one is asked for.
 */
export async function renewGuest() {
  const school = store.getState().AppDataReducer.appData
  return (school && (await signInAsGuest(school))) ?? readGuest()
}

async function signInAsGuest({ school_id }: SchoolRecord): Promise<Guest | undefined> {
  try {
    const [unique_device_id, device_token] = await Promise.all([
      device.uniqueId(),
      getDataFromStorage(StorageKeys.PUSH_TOKEN),
    ])
    const request = Services.guestLogin<Guest>({
      unique_device_id,
      school_id,
      app_id: chosenSchool(),
      device_token,
      device_type: device.kind,
    })
    const { data } = await inTime(request, patience)
    const guest: Guest = {
      authentication_key: data.authentication_key,
      school_id: data.school_id,
      unique_device_id: data.unique_device_id,
      user_id: data.user_id,
      user_type: data.user_type,
    }
    keepGuest(guest)
    return guest
  } catch (reason) {
    console.log('The guest sign-in failed:', failureText(reason))
    send({ type: 'SHOW_BROKEN_PAGE', isBroken: true })
  }
}

/** Android lets an app post notifications unasked up to its version 12. */
async function offerNotifications() {
  if (device.os === 'web') return
  if (device.os === 'android' && Number.parseInt(await device.systemVersion(), 10) < 13) return
  if ((await permissions.status('notifications')) !== 'granted')
    send({ type: 'ASK_PERMISSION', payload: true })
}

async function registerPushToken() {
  const { userId } = store.getState().UserReducer
  try {
    const { getFCMToken } = await import('./notifications/push')
    await getFCMToken(async device_token => {
      setDataInStorage(StorageKeys.PUSH_TOKEN, device_token)
      // It may come after the sign-in that it was asked for.
      if (!isSignedIn() || !sameId(userId, store.getState().UserReducer.userId)) return
      const school = schoolOfAccounts()
      await Services.appUpdateInfo({ device_token, appId: school, app_id: school })
    })
  } catch (reason) {
    console.log('The push token could not be registered:', failureText(reason))
  }
}
