import { useEffect, useState } from 'react'
import type { RootScreen } from '@/app/routes'
import { findLanding } from '@/session/landing'
import { isSideInFront } from '@/session/navigator'
import { isSignedIn } from '@/session/signedIn'
import { store } from '@/store'
import { sameId } from '@/store/records'

const account = () => store.getState().UserReducer

/**
 * The way on after signing in: from the start, which finds out where an account belongs. `isBack` is for somebody
 * whose sign-in has ended: the same user goes on with the screens underneath, and nobody else gets back to them.
 */
export function useGoingOn(
  { reset, goBack, addListener, isFocused }: RootScreen<'LoginScreen'>['navigation'],
  isBack = false,
) {
  const [{ userId }] = useState(account)
  const start = () => reset({ index: 0, routes: [{ name: 'SplashScreen' }] })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the screen has one way out
  useEffect(() => {
    if (!isBack) return
    return addListener('beforeRemove', event => {
      if (isSignedIn() || event.data.action.type === 'RESET') return
      event.preventDefault()
      start()
    })
  }, [isBack])

  return async () => {
    if (!isBack || !sameId(userId, account().userId)) return start()
    const { route } = await findLanding()
    if (isFocused() && (route === 'Parent' || route === 'Admin')) goBack()
    // A notification that was tapped before the sign-in may have led to the side meanwhile.
    else if (!isSideInFront()) start()
  }
}
