import * as storage from '@/platform/storage'

/** What lies in the phone's key-value store beside the saved store. */
export const StorageKeys = {
  APP_DATA: 'APP_DATA',
  USER_DATA: 'udata',
  GUEST: 'Guest',
  APP_ID: 'AppID',
  PUSH_TOKEN: 'firebaseToken',
  LANGUAGE: 'Language',
  FEES_YEAR: 'feesYear',
  HAS_LAUNCHED: 'hasLaunchedOnce',
} as const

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
