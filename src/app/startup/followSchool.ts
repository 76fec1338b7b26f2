import { AppState } from 'react-native'
import { failureText } from '@/services'
import { renewSchool } from '@/session/landing'
import { store } from '@/store'
import { follow } from '@/store/follow'

/** Asks for the school anew while a card says that it is closed, or that its service is under repair. */
async function askAgain() {
  const { CommonCMPTReducer, AppDataReducer } = store.getState()
  if (CommonCMPTReducer.isSchoolClosed || AppDataReducer.appData?.server_maintenance_status)
    await renewSchool().catch(reason => console.log('The school says nothing new:', failureText(reason)))
}

/** Nobody can close these cards: they go as soon as the school is found well again. */
export function followSchool() {
  follow(
    state => state.CommonCMPTReducer.hasInternet,
    async hasInternet => hasInternet && askAgain(),
  )
  AppState.addEventListener('change', state => state === 'active' && askAgain())
}
