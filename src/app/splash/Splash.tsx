import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { store } from '@/store'
import { getRootNavigator } from '@/store/user'
import type { RootScreen } from '../routes'
import { fetchLanding } from '../screens'
import { findLanding, type Landing } from './landing'
import { SplashView } from './SplashView'

/** Every road into the app leads through here: start, sign-in, a change of account, a tapped notification. */
export function Splash({ navigation, route }: RootScreen<'SplashScreen'>) {
  // Coming back to it, from the choice of a school or from the broken page, starts the search anew.
  useFocusEffect(
    useCallback(() => {
      let isShown = true
      const go = ({ route: name, isBare }: Landing) => {
        if (!isShown) return
        if (name === 'DomainAuth' || name === 'BrokenScreen') return navigation.navigate(name)
        const params = isBare ? undefined : { ...route.params }
        const routes = name === 'LoginScreen' ? [{ name: 'GuestLogin' }, { name }] : [{ name, params }]
        navigation.reset({ index: routes.length - 1, routes })
      }
      fetchLanding(probableRoute())
      findLanding()
        .catch((failure): Landing => {
          console.error('The start failed:', failure)
          return { route: 'BrokenScreen' }
        })
        .then(async landing => {
          await fetchLanding(landing.route)
          go(landing)
        })
      return () => {
        isShown = false
      }
    }, [navigation, route.params]),
  )
  return <SplashView />
}

/** Where the account that is known already will most likely land. */
function probableRoute() {
  const { userId, userData } = store.getState().UserReducer
  const side = getRootNavigator(undefined, userId, userData)
  return side === 'Login' ? 'GuestLogin' : side
}
