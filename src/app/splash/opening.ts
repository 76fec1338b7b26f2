import { inTime } from '@/services/inTime'
import { findLanding, firstSearch, type Landing } from '@/session/landing'
import { store } from '@/store'
import { getRootNavigator } from '@/store/user'
import type { Arrival } from '../routes'
import { fetchLanding } from '../screens'

interface Opening {
  name: Landing['route'] | 'SplashScreen'
  params?: Arrival
}

/** The screens that a landing opens, the last of them in front. */
export function routesOf({ route: name, isBare }: Landing, params?: Arrival): Opening[] {
  // Coming back to the start screen begins the search anew.
  if (name === 'DomainAuth' || name === 'BrokenScreen') return [{ name: 'SplashScreen', params }, { name }]
  if (name === 'LoginScreen') return [{ name: 'GuestLogin' }, { name }]
  return [{ name, params: isBare ? undefined : { ...params } }]
}

/** Where the account that is known already will most likely land. */
export function probableRoute() {
  const { userId, userData } = store.getState().UserReducer
  const side = getRootNavigator(undefined, userId, userData)
  return side === 'Login' ? 'GuestLogin' : side
}

/** For so long the start picture stays by itself. */
const moment = 1000

/**
 * The screens that the app opens with. There are none while the school takes longer to answer: then the start screen
 * waits for it.
 */
export async function openingRoutes() {
  if (!firstSearch) return
  fetchLanding(probableRoute())
  const land = async (search: Promise<Landing>) => {
    const landing = await search
    await fetchLanding(landing.route)
    return landing
  }
  try {
    const landing = await inTime(land(firstSearch), moment)
    findLanding()
    return routesOf(landing)
  } catch {
    // The start screen meets the same failure, and tells of it.
  }
}
