import { AppState } from 'react-native'
import * as network from '@/platform/network'
import { store } from '@/store'
import { settle } from './unsettled'

/** From here on, payments that are still open are seen to whenever an account comes into use, the app to the front or the connection back. */
export function followPayments() {
  const account = () => store.getState().UserReducer.userData
  let known: unknown
  const look = () => {
    if (account() === known) return
    known = account()
    settle()
  }
  look()
  store.subscribe(look)
  AppState.addEventListener('change', state => state === 'active' && settle())
  network.onChange(connected => connected && settle())
}
