import type { Arrival } from '@/app/routes'
import { AdminNotifiedModules, ParentNotifiedModules } from '@/shared/modules'
import { send, store } from '@/store'
import { sameId } from '@/store/records'
import { getRootNavigator } from '@/store/user'
import { _RouteChecker, type Navigator, type NotificationPayload } from './router'

/** The tabs keep their first parameters, and a home may be created again. */
const followed = new WeakSet<object>()

/** Goes on to what a tapped notification is about when it has started the app. */
export function followNotification(parameters: Arrival | undefined, navigation: Navigator) {
  const { notyData, module_Name } = parameters ?? {}
  if (!notyData || typeof notyData !== 'object' || followed.has(notyData)) return
  followed.add(notyData)

  const { userId, userData } = store.getState().UserReducer
  const payload = notyData as NotificationPayload & { notification_data?: NotificationPayload }
  // The start screen drops an account whose sign-in has ended, and goes on with the next one.
  const { user_id: meantFor } = payload.notification_data ?? payload
  if (meantFor != null && !sameId(meantFor, userId)) return
  const isStaff = getRootNavigator(undefined, userId, userData) === 'Admin'
  // Meant for another account that has come into use for it: only that account's side tells the screen.
  if (payload.user_id != null && isStaff) {
    _RouteChecker(payload, navigation, change => send({ type: 'UPDATE_USER_DATA', payload: change }))
    return
  }
  // The name was chosen before the start, for the side that the account had then.
  const modules = isStaff ? AdminNotifiedModules : ParentNotifiedModules
  const module = modules.find(({ screen_name }) => screen_name === module_Name)
  if (module) navigation.navigate(module.screen_name, notyData)
}
