import * as SecureStore from 'expo-secure-store'

// A push message can start the app while the phone is locked.
const options = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK }
// The phone's store takes only letters, digits, ".", "-" and "_" in a key.
const safe = (key: string) => key.replace(/[^\w.-]/g, '_')

export const get = (key: string): Promise<string | null> => SecureStore.getItemAsync(safe(key), options)
export const set = (key: string, text: string): Promise<void> =>
  SecureStore.setItemAsync(safe(key), text, options)
export const remove = (key: string): Promise<void> => SecureStore.deleteItemAsync(safe(key), options)
