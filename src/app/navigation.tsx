import { NavigationContainer } from '@react-navigation/native'
import type { ReactNode } from 'react'
import * as analytics from '@/platform/analytics'
import { getCurrentRoute, navigationRef } from '@/session/navigator'
import { send } from '@/store'

export const AppAnalyticsObject = {
  /** Counts a visit of a screen; its parameters stay on the phone. */
  hitlogEvent(screen_name: string, _params: unknown, screen_class: string) {
    analytics.screenView({ screen_name, screen_class })
  },
}

function followRoute() {
  const route = getCurrentRoute()
  if (!route) return
  send({ type: 'SET_ACTIVE_SCREEN', payload: route.name })
  AppAnalyticsObject.hitlogEvent(route.name, route.params, route.key)
}

export interface Route {
  name: string
  params?: object
}

interface Props {
  opening?: Route[]
  children: ReactNode
}

/** Holds the navigation root, and tells the store which screen is in front. */
export function CombinedRoot({ opening, children }: Props) {
  return (
    <NavigationContainer
      ref={navigationRef}
      initialState={opening && { index: opening.length - 1, routes: opening }}
      // Screens of one side open routes and tabs of a nested stack by their name alone.
      navigationInChildEnabled
      onReady={followRoute}
      onStateChange={followRoute}
    >
      {children}
    </NavigationContainer>
  )
}
