/*
 * Hands plain text entries straight to AsyncStorage; a key that holds nothing reads as null, and
 * `clear` spares no entry.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'

export const get = (key: string): Promise<string | null> => AsyncStorage.getItem(key)
export const set = (key: string, text: string): Promise<void> => AsyncStorage.setItem(key, text)
export const remove = (key: string): Promise<void> => AsyncStorage.removeItem(key)
export const clear = (): Promise<void> => AsyncStorage.clear()
