import * as Browser from 'expo-web-browser'
import { Platform } from 'react-native'
import { openUrl } from './app'
import { isWebAddress, linkOf } from './webAddress'

/** Opens a web page inside the app, or in the phone's own browser where that can't be. */
export async function openPage(typed: string, color: string) {
  const url = linkOf(typed) ?? typed
  if (!isWebAddress(url)) return openUrl(url)
  try {
    await Browser.openBrowserAsync(url, {
      toolbarColor: color,
      secondaryToolbarColor: 'black',
      controlsColor: 'white',
      showTitle: true,
      // On Android the address bar leaves while scrolling; on iOS the bars stay.
      enableBarCollapsing: Platform.OS === 'android',
      enableDefaultShareMenuItem: true,
      dismissButtonStyle: 'done',
      presentationStyle: Browser.WebBrowserPresentationStyle.FULL_SCREEN,
    })
  } catch {
    await openUrl(url)
  }
}
