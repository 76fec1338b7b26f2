import { alert } from '@/platform/dialogs'
import { isWindowOpen } from '@/platform/windows'
import { explainFailures, getToken, onTokenRefused, setToken } from '@/services'
import { isSignInOver, renewGuest } from '@/session/landing'
import { getCurrentRoute, isSideInFront, navigationRef } from '@/session/navigator'
import { clearTheWay, isSignedIn } from '@/session/signedIn'
import { pause } from '@/shared/pause'
import { store } from '@/store'

/** Nobody stays on a screen whose calls are all refused because the sign-in has ended. */
export const followRefusedTokens = () => onTokenRefused(lookAfterSignIn)

/** The sign-ins that are being looked after. */
const underWay = new Set<string>()

function lookAfterSignIn() {
  // The start screen sees to it by itself.
  if (getCurrentRoute()?.name === 'SplashScreen') return
  const signIn = inForce()
  if (underWay.has(signIn)) return
  underWay.add(signIn)
  const end = isSignedIn() || isSideInFront() ? checkSignIn() : becomeGuest()
  end.finally(() => underWay.delete(signIn))
}

const inForce = () => `${store.getState().UserReducer.userId} with ${getToken()}`

/** Another account may come into use during any wait, and has a sign-in of its own. */
function watchSignIn() {
  const before = inForce()
  return () => inForce() === before
}

async function becomeGuest() {
  const isSame = watchSignIn()
  const guest = await renewGuest()
  if (guest && isSame()) setToken(guest.authentication_key)
}

async function checkSignIn() {
  const isSame = watchSignIn()
  // One call may be refused for a reason of its own.
  if (isSignedIn() && !(await isSignInOver())) return
  // A screen tells within this time of what has been refused: that must not come over the sign-in.
  await pause(1100)
  if (!isSame()) return
  await new Promise<void>(onPress =>
    alert('Your sign-in has ended', 'Please sign in again.', [{ text: 'Ok', onPress }]),
  )
  // Under an open window nobody would see the sign-in.
  while (isSame() && isWindowOpen()) {
    explainFailures('Your sign-in has ended. Close this to sign in again.')
    clearTheWay()
    await pause(300)
  }
  explainFailures()
  if (!isSame()) return
  // It lies over the screens, which keep what has been typed. To add an account, it may be open already.
  setToken()
  navigationRef.navigate('LoginScreen', { isBack: true }, { pop: true })
  await becomeGuest()
}
