import { alert } from '@/platform/dialogs'
import { getToken, onTokenRefused } from '@/services'
import { isSignInOver, renewGuest } from '@/session/landing'
import { getCurrentRoute, navigationRef } from '@/session/navigator'
import { pause } from '@/shared/pause'
import { store } from '@/store'

/** Nobody stays on a screen whose calls are all refused because the sign-in has ended. */
export const followRefusedTokens = () => onTokenRefused(lookAfterSignIn)

let isBusy = false

async function lookAfterSignIn() {
  // The start screen sees to it by itself.
  if (isBusy || getCurrentRoute()?.name === 'SplashScreen') return
  isBusy = true
  const { isloggedIn, userData } = store.getState().UserReducer
  const isVisitor = !isloggedIn || userData.authentication_key !== getToken()
  if (isVisitor) await renewGuest()
  // One call may be refused for a reason of its own.
  else if (await isSignInOver()) {
    // A screen tells within this time of what has been refused: that must not come over the sign-in.
    await pause(800)
    await tellThatItEnded()
  }
  isBusy = false
}

/** Signing in lies over the screens, which keep what has been typed. Only a guest can ask for it. */
const tellThatItEnded = () =>
  new Promise<void>(resolve => {
    const onPress = async () => {
      if (await renewGuest()) navigationRef.navigate('LoginScreen', { isBack: true })
      else navigationRef.resetRoot({ index: 0, routes: [{ name: 'SplashScreen' }] })
      resolve()
    }
    alert('Your sign-in has ended', 'Please sign in again.', [{ text: 'Ok', onPress }])
  })
