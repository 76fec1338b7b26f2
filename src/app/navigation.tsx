import { CommonActions, createNavigationContainerRef, NavigationContainer } from '@react-navigation/native'
import type { ReactNode } from 'react'
import * as analytics from '@/platform/analytics'
import { send } from '@/store'
import type { RootReach } from './routes'

export const navigationRef = createNavigationContainerRef<RootReach>()

/** The focused route, however deep it lies in nested stacks and tabs. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined)

export const AppAnalyticsObject = {
  /** Counts a visit of a screen; its parameters stay on the phone. */
  hitlogEvent(screen_name: string, _params: unknown, screen_class: string) {
    analytics.screenView({ screen_name, screen_class })
  },
}

/** The navigation object of the signed-in side, from when it first appears. */
let navigator: object = {}
const throughRoot = {
  navigate: (route: string, parameters?: object) =>
    navigationRef.dispatch(CommonActions.navigate(route, parameters)),
}

/**
 * What opens a screen of the side that stands now, which may be a later one than registered. While the start screen
 * shows there is none.
 */
export function registeredNavigator() {
  const routes = (navigationRef.isReady() && navigationRef.getRootState()?.routes) || []
  const stands = routes.some(({ name, state }) => (name === 'Parent' || name === 'Admin') && state)
  return stands && 'navigate' in navigator ? throughRoot : {}
}
export async function setNavigatior(next: object) {
  navigator = next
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
