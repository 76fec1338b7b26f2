import { getToken } from '@/services'
import { store } from '@/store'

/** Whether calls go out in the name of the account in use: once its sign-in has ended, they go out as a guest's. */
export function isSignedIn() {
  const { isloggedIn, userData } = store.getState().UserReducer
  return isloggedIn && userData.authentication_key === getToken()
}

const withoutWayOut = new Set<() => void>()

/** What its user can't close gives way when they have to sign in again. */
export function onSignInAgain(giveWay: () => void) {
  withoutWayOut.add(giveWay)
  return () => void withoutWayOut.delete(giveWay)
}

export function clearTheWay() {
  for (const giveWay of withoutWayOut) giveWay()
}
