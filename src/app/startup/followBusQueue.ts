import { AppState } from 'react-native'
import { type RootState, store } from '@/store'
import { follow } from '@/store/follow'

const isEmpty = ({ BusTrackingReducer: queue }: RootState) =>
  queue.pendingToPickUp.length + queue.pendingToDrop.length === 0 &&
  !queue.dropToSchool &&
  !queue.pickupfromschool

/** Few phones ever hold a mark: the others never load the code that sends one. */
async function sendWaiting() {
  if (isEmpty(store.getState())) return
  await import('@/screens/bus/journey/sync').then(
    ({ sync }) => void sync(),
    failure => console.warn('The bus marks go on waiting:', failure),
  )
}

/**
 * From here on, the bus crew's waiting marks are sent whenever an account comes into use, the app to the front or the
 * connection back: after the last stop nobody opens a bus screen again.
 */
export function followBusQueue() {
  follow(state => state.UserReducer.userData, sendWaiting)
  follow(state => state.CommonCMPTReducer.hasInternet, sendWaiting)
  AppState.addEventListener('change', state => state === 'active' && sendWaiting())
  return sendWaiting()
}
