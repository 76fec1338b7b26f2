import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import type { Account, Id } from './records'

/** What lies in the phone's key-value store beside the saved store. */
export const StorageKeys = {
  APP_DATA: 'APP_DATA',
  USER_DATA: 'udata',
  GUEST: 'Guest',
  APP_ID: 'AppID',
  PUSH_TOKEN: 'firebaseToken',
  LANGUAGE: 'Language',
  FEES_YEAR: 'feesYear',
  /** The subjects and the exam types, as the staff's list of tests has last seen them. */
  SUBJECTS: 'subject',
  EXAM_TYPES: 'test',
  HAS_LAUNCHED: 'hasLaunchedOnce',
  STOKEN_KEY: 'STOKEN_KEY',
  APP_DATA_KEY: 'APP_DATA_KEY',
  NEXT_ACTIVE: 'nxt',
  /** Payments that the service has not booked yet. */
  PAYMENTS: 'unsettledPayments',
} as const

/** What lies there for each account, for as long as it is on the phone. */
export const AccountKeys = {
  /** It has been greeted on its birthday. */
  greeted: (userId?: Id) => `isBirthdayWished${userId}`,
  /** Details that the school asked for, and that could not be sent. */
  detailsDraft: (userId?: Id) => `details${userId}`,
}

/** The text under a key; none when there is none, or when the storage fails. */
export async function getDataFromStorage(key: string): Promise<string | undefined> {
  try {
    return (await storage.get(key)) ?? undefined
  } catch (failure) {
    console.error('Storage error:', failure)
  }
}

export async function setDataInStorage(key: string, text: string): Promise<void> {
  try {
    await storage.set(key, text)
  } catch (failure) {
    console.error('Storage error:', failure)
  }
}

export const removeDataFromStorage = (key: string): Promise<boolean> =>
  storage.remove(key).then(
    () => true,
    () => false,
  )

/** The record under a key. A text that can't be read counts as none. */
export async function readRecord<Value extends object>(key: string): Promise<Value | undefined> {
  const text = await getDataFromStorage(key)
  try {
    const value: unknown = text && JSON.parse(text)
    return value && typeof value === 'object' ? (value as Value) : undefined
  } catch {
    return undefined
  }
}

/** Tokens stay out of what lies in the key-value store: the phone's secure storage keeps them. */
export const textWithoutTokens = (value: unknown) =>
  JSON.stringify(value, (field, part) => (field === 'authentication_key' ? undefined : part))

export const SessionStore = {
  setUserData: (accounts: Account[]) => setDataInStorage(StorageKeys.USER_DATA, textWithoutTokens(accounts)),
  flushUserData: () => removeDataFromStorage(StorageKeys.USER_DATA),
  setStoken: (token: string) => secureStorage.set(StorageKeys.STOKEN_KEY, token),
  flushStoken: () =>
    secureStorage.remove(StorageKeys.STOKEN_KEY).then(
      () => true,
      () => false,
    ),
  setAppData: (data: object) => setDataInStorage(StorageKeys.APP_DATA_KEY, textWithoutTokens(data)),
  flushAppData: () => removeDataFromStorage(StorageKeys.APP_DATA_KEY),
  setNextLogoutActive: (text: string) => setDataInStorage(StorageKeys.NEXT_ACTIVE, text),
  getNextActive: async (use: (text?: string) => void) =>
    use(await getDataFromStorage(StorageKeys.NEXT_ACTIVE)),
}
