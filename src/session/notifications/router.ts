import { CommonActions } from '@react-navigation/native'
import type { Arrival, Door, ParentReach, StaffReach } from '@/app/routes'
import { isWindowOpen } from '@/platform/windows'
import { AdminNotifiedModules, ParentNotifiedModules } from '@/shared/modules'
import { pause } from '@/shared/pause'
import { send, store } from '@/store'
import { type Account, type Id, sameId, type UserRecord } from '@/store/records'
import { getRootNavigator } from '@/store/user'
import { navigationRef, registeredNavigator } from '../navigator'
import { isSignedIn } from '../signedIn'

/** What a notification tells about itself. */
export interface NotificationPayload {
  user_id?: Id
  module_id?: Id
  sub_module_id?: Id
  record_id?: Id
  notification_type?: Id
  meta_data?: unknown
  [field: string]: unknown
}

export interface NotificationRecord {
  foreground: boolean
  /** Whether the user tapped it. */
  userInteraction: boolean
  title?: string
  message?: string
  data?: NotificationPayload & { data?: NotificationPayload }
}

const routeIn =
  <Routes>(modules: readonly { module_id: string; screen_name: Door<Routes> }[]) =>
  (module_id?: Id) =>
    modules.find(module => sameId(module.module_id, module_id))?.screen_name

export const getParentModuleNameUsingID = routeIn<ParentReach>(ParentNotifiedModules)
export const getAdminModuleNameUsingID = routeIn<StaffReach>(AdminNotifiedModules)

/** Either side's navigation. The tables above see to it that a route is one of that side. */
export interface Navigator {
  navigate(route: string, parameters: object): void
}

interface Switch {
  userGroups: Account[]
  userId?: Id
  isloggedIn: boolean
  userData: UserRecord
}

/**
 * A notification that only arrived opens nothing: the user may be in the middle of something. So may one who taps: a
 * modal window, be it a sheet or a checkout, would cover the new screen. Its end is waited for, and so is the sign-in
 * of whoever has to sign in again.
 */
export async function onNotif({ userInteraction, data }: NotificationRecord) {
  if (!userInteraction || !data) return
  const payload = data.data ?? data
  const isForUser = () => sameId(payload.user_id, store.getState().UserReducer.userId)
  const wasForUser = isForUser()
  while (isWindowOpen() || (isForUser() && !isSignedIn())) await pause(300)
  // Somebody else has come into use instead.
  if (wasForUser && !isForUser()) return
  return _RouteChecker(payload, registeredNavigator(), change =>
    send({ type: 'UPDATE_USER_DATA', payload: change }),
  )
}

/** Opens what a tapped notification is about, on the side of the account that it is meant for. */
export async function _RouteChecker(
  payload: NotificationPayload,
  navigator: object,
  switchAccount: (change: Switch) => unknown,
) {
  const { userGroups } = store.getState().UserReducer
  const account = userGroups.find(({ userData }) => sameId(userData.user_id, payload.user_id))
  if (!account) return
  const { userData } = account
  const about = { ...payload, meta_data: payload, notification_data: payload, fromNoti: true }

  if (!account.isloggedIn) {
    await switchAccount({ userGroups, userId: userData.user_id, isloggedIn: true, userData })
    restart({ notyData: about, module_Name: getParentModuleNameUsingID(payload.module_id) })
    return
  }

  const side = getRootNavigator(userGroups, userData.user_id, userData)
  if (side === 'Login') return
  const lookUp = side === 'Parent' ? getParentModuleNameUsingID : getAdminModuleNameUsingID
  const route = lookUp(payload.module_id)
  if (!route) return
  const { meta_data, notification_data, fromNoti } = about
  const parameters = { meta_data, notification_data, fromNoti }
  if (!('navigate' in navigator)) restart({ notyData: parameters, module_Name: route })
  else (navigator as Navigator).navigate(route, parameters)
}

/** The start screen hands its parameters on to the side that it opens, and the home there goes on with them. */
function restart(parameters: Arrival) {
  const params = { ...parameters, fromNoti: true }
  navigationRef.dispatch(CommonActions.reset({ index: 0, routes: [{ name: 'SplashScreen', params }] }))
}
