import { AppState } from 'react-native'
import { type RootState, store } from '@/store'
import { follow } from '@/store/follow'

const isEmpty = ({ BusTrackingReducer: queue }: RootState) =>
  queue.pendingToPickUp.length + queue.pendingToDrop.length === 0 &&
  !queue.dropToSchool &&
  !queue.pickupfromschool

/** Few phones ever hold a mark: the others never load the code that sends one. */
async function send(which: 'sendNow' | 'sendAllNow') {
  if (isEmpty(store.getState())) return
  await import('@/screens/bus/journey/sync').then(
    queue => void queue[which](),
    failure => console.warn('The bus marks go on waiting:', failure),
  )
}
const sendAll = () => send('sendAllNow')

/**
 * From here on, the bus crew's waiting marks are sent whenever an account comes into use, the app to the front or the
 * connection back: after the last stop nobody opens a bus screen again.
 */
export function followBusQueue() {
  let lastDay = new Date().toDateString()
  // The first time on another day counts as a start: the network may not have changed since.
  const comeToFront = () => {
    const day = new Date().toDateString()
    send(day === lastDay ? 'sendNow' : 'sendAllNow')
    lastDay = day
  }
  follow(state => state.UserReducer.userData?.authentication_key, sendAll)
  follow(state => state.CommonCMPTReducer.hasInternet, sendAll)
  AppState.addEventListener('change', state => state === 'active' && comeToFront())
  return sendAll()
}
