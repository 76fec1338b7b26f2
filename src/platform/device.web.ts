/*
 * Describes the browser in the terms the app uses for a phone, and gives it a random id that lasts
 * as long as its local storage.
 */
import Constants from 'expo-constants'
import { kept } from './kept'

export const os = 'web' as 'android' | 'ios' | 'web'
export const kind: 'android' | 'ios' = 'android'
export const appVersion = Constants.expoConfig?.version ?? ''
export const systemVersion = async () =>
  /(?:Chrome|Firefox|Version)\/([\d.]+)/.exec(navigator.userAgent)?.[1] ?? ''

export async function uniqueId() {
  const key = kept('device')
  // Sixteen random bytes make 32 hex digits, only when none are stored.
  const id = localStorage.getItem(key) ?? newId()
  localStorage.setItem(key, id)
  return id
}

// `crypto.randomUUID` is missing where the page isn't served securely.
const newId = () =>
  [...crypto.getRandomValues(new Uint8Array(16))].map(byte => byte.toString(16).padStart(2, '0')).join('')
