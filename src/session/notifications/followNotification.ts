import { send, store } from '@/store'
import { sameId } from '@/store/records'
import { getRootNavigator } from '@/store/user'
import { _RouteChecker, type NotificationPayload } from './router'

interface Navigation {
  navigate(route: string, parameters?: object): void
}
interface Parameters {
  notyData?: unknown
  module_Name?: unknown
}

/** The tabs keep their first parameters, and a home may be created again. */
const followed = new WeakSet<object>()

/** Goes on to what a tapped notification is about when it has started the app. */
export function followNotification(parameters: Parameters | undefined, navigation: Navigation) {
  const { notyData, module_Name } = parameters ?? {}
  if (!notyData || typeof notyData !== 'object' || followed.has(notyData)) return
  followed.add(notyData)

  const { userId, userData } = store.getState().UserReducer
  const payload = notyData as NotificationPayload & { notification_data?: NotificationPayload }
  // The start screen drops an account whose sign-in has ended, and goes on with the next one.
  const { user_id: meantFor } = payload.notification_data ?? payload
  if (meantFor != null && !sameId(meantFor, userId)) return
  // Meant for another account that has come into use for it: only that account's side tells the screen.
  if (payload.user_id != null && getRootNavigator(undefined, userId, userData) === 'Admin')
    _RouteChecker(payload, navigation, change => send({ type: 'UPDATE_USER_DATA', payload: change }))
  else if (module_Name) navigation.navigate(String(module_Name), notyData)
}
