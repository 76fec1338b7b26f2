import { reloadAppAsync } from 'expo'
import { Linking } from 'react-native'
import { cover, toast } from './overlays'
import { hideStartPicture } from './startPicture'
import { isAppAddress, isWebAddress, linkOf } from './webAddress'

export function hideSplash(): void {
  hideStartPicture()
  cover(false)
}
export const showSplash = (): void => cover(true)

/** Starts the app anew, with the newest code that has been downloaded. */
export async function restart(): Promise<void> {
  const Updates = await import('expo-updates')
  await (Updates.isEnabled ? Updates.reloadAsync() : reloadAppAsync())
}

/** This app's page in the phone's settings. */
export const openSettings = (): Promise<void> => Linking.openSettings()

/** Opens a link with whatever the phone has for it, and says so when it has nothing or the link is not safe. */
export async function openUrl(typed: string): Promise<void> {
  const link = linkOf(typed)
  if (link) await handOver(link)
  else toast('This link can’t be opened.', 3000)
}

/** For a checkout alone: opens the app that its payer has chosen. */
export async function openPaymentApp(url: string): Promise<void> {
  if (isAppAddress(url)) await handOver(url)
  else toast('This link can’t be opened.', 3000)
}

async function handOver(url: string) {
  try {
    await Linking.openURL(url)
  } catch (error) {
    console.warn('Nothing opens this address:', error)
    toast('Nothing on this phone can open this link.', 3000)
  }
}

/** Opens a web page over the app; pages that the phone's browser can't show that way leave it. */
export async function openPage(typed: string): Promise<void> {
  const url = linkOf(typed) ?? typed
  if (!isWebAddress(url)) return openUrl(url)
  try {
    await (await import('expo-web-browser')).openBrowserAsync(url)
  } catch {
    await openUrl(url)
  }
}

/** The app stands upright; a player may let it turn. */
export async function allowTurning(allowed: boolean | 'landscape'): Promise<void> {
  const { lockAsync, OrientationLock, unlockAsync } = await import('expo-screen-orientation')
  if (allowed === 'landscape') await lockAsync(OrientationLock.LANDSCAPE)
  else await (allowed ? unlockAsync() : lockAsync(OrientationLock.PORTRAIT_UP))
}
