import { alert, cover, toast } from './overlays'
import { isWebAddress, linkOf } from './webAddress'

export const hideSplash = () => cover(false)
export const showSplash = () => cover(true)
export const restart = async () => location.reload()

export const openSettings = async () =>
  alert('Browser settings', 'Permissions are changed in the browser, at the left of its address bar.')

/** Web pages open in a tab of their own. Scripts and other addresses that would run within this page don't. */
export async function openUrl(typed: string) {
  const link = linkOf(typed)
  try {
    if (link && isWebAddress(link)) return void window.open(link, '_blank', 'noopener')
    if (link) return location.assign(link)
  } catch {
    // A browser throws at an address that it can't read.
  }
  toast('This link can’t be opened.', 3000)
}
export const openPage = openUrl
/** In a browser the gateway's own script opens the payer's app. */
export const openPaymentApp = openUrl

export const allowTurning = async (_allowed: boolean | 'landscape') => {}
