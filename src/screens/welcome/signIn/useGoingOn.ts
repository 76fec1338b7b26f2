import { useEffect, useState } from 'react'
import type { RootScreen } from '@/app/routes'
import { findLanding } from '@/session/landing'
import { isSignedIn } from '@/session/signedIn'
import { store } from '@/store'
import { sameId } from '@/store/records'

const account = () => store.getState().UserReducer

/**
 * The way on after signing in: from the start, which finds out where an account belongs. `isBack` is for somebody
 * whose sign-in has ended: the same user goes on with the screens underneath, and nobody else gets back to them.
 */
export function useGoingOn({
  navigation: { reset, popTo, addListener, getState },
  route: { key, params: { isBack = false } = {} },
}: RootScreen<'LoginScreen'>) {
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

  const isOpen = () => getState().routes.some(route => route.key === key)
  const isSame = () => sameId(userId, account().userId)

  return async () => {
    if (!isBack || !isSame()) return start()
    const { route } = await findLanding()
    if (!isSame() || (route !== 'Parent' && route !== 'Admin')) start()
    // A notification that was tapped before the sign-in may have led past this page meanwhile.
    else if (isOpen()) popTo(route, undefined, { merge: true })
  }
}
