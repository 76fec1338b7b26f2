import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { findLanding, type Landing } from '@/session/landing'
import type { RootScreen } from '../routes'
import { fetchLanding } from '../screens'
import { probableRoute, routesOf } from './opening'
import { SplashView } from './SplashView'

/** Every road into the app leads through here: start, sign-in, a change of account, a tapped notification. */
export function Splash({ navigation, route }: RootScreen<'SplashScreen'>) {
  // Coming back to it, from the choice of a school or from the broken page, starts the search anew.
  useFocusEffect(
    useCallback(() => {
      let isShown = true
      const go = (landing: Landing) => {
        if (!isShown) return
        const routes = routesOf(landing, route.params)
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
