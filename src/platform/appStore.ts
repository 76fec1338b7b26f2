import * as Application from 'expo-application'
import { Platform } from 'react-native'
import { isNewer, type StoreAnswer, versionOnPage } from './storeVersion'

export type { StoreAnswer }

const id = Application.applicationId ?? ''

/** Whether the store holds a newer version of the app. Rejects when the store can't be asked. */
export async function check(): Promise<StoreAnswer> {
  const { version = '', url } = await (Platform.OS === 'ios' ? askApple() : askGoogle())
  return { needsUpdate: isNewer(version, Application.nativeApplicationVersion ?? ''), url, version }
}

async function askApple() {
  // The lookup is kept for hours unless the address is new; schools publish in the Indian store.
  const reply = await fetch(`https://itunes.apple.com/lookup?bundleId=${id}&country=in&at=${Date.now()}`)
  const { results } = (await reply.json()) as { results: { version: string }[] & { trackId: number }[] }
  return { version: results[0]?.version, url: `https://apps.apple.com/app/id${results[0]?.trackId}` }
}

// Google's store has no lookup, only the page that people read.
async function askGoogle() {
  const url = `https://play.google.com/store/apps/details?id=${id}`
  const reply = await fetch(`${url}&hl=en`)
  return { version: versionOnPage(await reply.text()), url }
}
