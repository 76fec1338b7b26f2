import { CommonActions, createNavigationContainerRef, StackActions } from '@react-navigation/native'
import type { RootReach } from '@/app/routes'

export const navigationRef = createNavigationContainerRef<RootReach>()

/** The focused route, however deep it lies in nested stacks and tabs. */
export const getCurrentRoute = () => (navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined)

/** The navigation object of the signed-in side, from when it first appears. */
let navigator: object = {}
const throughRoot = {
  navigate(route: string, parameters?: object) {
    // The page in front would stay as it is, though it has loaded before there was anything to tell.
    const open = getCurrentRoute()?.name === route ? StackActions.push : CommonActions.navigate
    navigationRef.dispatch(open(route, parameters))
  },
}

const sides = ['Parent', 'Admin']
const openRoutes = () => (navigationRef.isReady() && navigationRef.getRootState()?.routes) || []

/** Whether a signed-in side shows, with nothing of the visitors' over it. */
export const isSideInFront = () => sides.includes(openRoutes().at(-1)?.name ?? '')

/**
 * What opens a screen of the side that stands now, which may be a later one than registered. While the start screen
 * shows there is none.
 */
export function registeredNavigator() {
  const stands = openRoutes().some(({ name, state }) => sides.includes(name) && state)
  return stands && 'navigate' in navigator ? throughRoot : {}
}
export async function setNavigatior(next: object) {
  navigator = next
}
