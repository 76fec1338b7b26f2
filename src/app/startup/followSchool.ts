import { AppState } from 'react-native'
import { failureText } from '@/services'
import { renewSchool } from '@/session/landing'
import { store } from '@/store'
import { follow } from '@/store/follow'

/** Whether a card lies over the app: the school is closed, or its service is under repair. */
function isCovered() {
  const { CommonCMPTReducer, AppDataReducer } = store.getState()
  return CommonCMPTReducer.isSchoolClosed || Boolean(AppDataReducer.appData?.server_maintenance_status)
}

async function ask() {
  if (isCovered())
    await renewSchool().catch(reason => console.log('The school says nothing new:', failureText(reason)))
}

let asking = Promise.resolve()
const askAgain = async () => {
  asking = asking.then(ask)
}

/** Nobody can close these cards: they go as soon as the school is found well again. */
export function followSchool() {
  follow(state => state.CommonCMPTReducer.hasInternet, askAgain)
  AppState.addEventListener('change', state => state === 'active' && askAgain())
}
