import { AppState } from 'react-native'
import { brand } from '@/platform/brand'
import * as storage from '@/platform/storage'
import { Colors, takeSchoolColour } from '@/shared/colors'
import { strings } from '@/shared/strings'
import { send, store } from '@/store'
import { restore, saveNow } from '@/store/persistence'
import { StorageKeys } from '@/store/storageKeys'
import { initAppCleanup } from './cleanup'

/** Puts in place what the first screen is drawn from, and nothing else. */
export async function start() {
  // The system's own start picture has this colour, too.
  Colors.themeColor = brand.color
  try {
    await initAppCleanup()
    await restore()
    AppState.addEventListener('change', state => state !== 'active' && saveNow())
    // Only a build that speaks to the sample school opens screens from its address.
    if (process.env.EXPO_PUBLIC_SAMPLE === '1' && globalThis.location?.search)
      await (await import('../looking')).look()
    // A phone whose storage fails would ask at every start, and remember no answer.
    const language = await storage.get(StorageKeys.LANGUAGE).catch(() => 'en')
    if (language) await speak(language)
  } catch (failure) {
    console.error('The start goes on without what failed:', failure)
  }
  const { appData } = store.getState().AppDataReducer
  takeSchoolColour(appData?.app_skin_color)
  // Whether the service was under repair when the app ended says nothing about now.
  if (appData?.server_maintenance_status)
    send({
      type: 'UPDATE_APP_DATA',
      payload: { appData: { ...appData, server_maintenance_status: undefined } },
    })
  // The start screen fills the whole window from its first picture on; the choice of a language is white.
  if (store.getState().CommonCMPTReducer.Lang)
    send({ type: 'SET_STATUSBAR_COLOR', payload: Colors.themeColor })
}

/** Switches the app's texts. A language that can't be loaded leaves them in English, and the app goes on. */
export async function speak(language: string) {
  await strings
    .setLanguage(language)
    .catch(failure => console.error('The language could not be loaded:', failure))
  send({ type: 'SET_LANGUAGE', payload: language })
}
