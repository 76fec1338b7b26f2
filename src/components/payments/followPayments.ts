import { AppState } from 'react-native'
import { store } from '@/store'
import { settle } from './unsettled'

/** From here on, payments that are still open are seen to whenever an account comes into use or the app to the front. */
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
}
