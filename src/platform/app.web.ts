import { alert, toast } from './overlays'
import { coverApp, uncoverApp } from './SplashCover'

export const hideSplash = () => uncoverApp()
export const showSplash = () => coverApp()
export const restart = async () => location.reload()

export const openSettings = async () =>
  alert('Browser settings', 'Permissions are changed in the browser, at the left of its address bar.')

const apps = ['tel:', 'mailto:', 'sms:', 'whatsapp:', 'upi:', 'geo:']

/** Web pages open in a tab of their own. Scripts and other addresses that would run within this page don't. */
export async function openUrl(url: string) {
  const { protocol, href } = addressOf(url)
  if (protocol === 'https:' || protocol === 'http:') window.open(href, '_blank', 'noopener')
  else if (apps.includes(protocol)) location.assign(href)
  else toast('A browser can’t open this link.', 3000)
}
export const openPage = openUrl

function addressOf(url: string) {
  try {
    return new URL(url, location.href)
  } catch {
    return { protocol: '', href: url }
  }
}

export const allowTurning = async (_allowed: boolean) => {}
