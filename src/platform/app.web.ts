import { alert, cover, toast } from './overlays'
import { isSafeLink, isWebAddress } from './webAddress'

export const hideSplash = () => cover(false)
export const showSplash = () => cover(true)
export const restart = async () => location.reload()

export const openSettings = async () =>
  alert('Browser settings', 'Permissions are changed in the browser, at the left of its address bar.')

/** Web pages open in a tab of their own. Scripts and other addresses that would run within this page don't. */
export async function openUrl(link: string) {
  const url = link.trim()
  if (isWebAddress(url)) window.open(url, '_blank', 'noopener')
  else if (isSafeLink(url)) location.assign(url)
  else toast('This link can’t be opened.', 3000)
}
export const openPage = openUrl
/** In a browser the gateway's own script opens the payer's app. */
export const openPaymentApp = openUrl

export const allowTurning = async (_allowed: boolean | 'landscape') => {}
