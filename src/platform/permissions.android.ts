/*
 * Sends the two storage permissions to Android itself and the others to the packages behind ask,
 * with the same three answers for both.
 */
import { PermissionsAndroid } from 'react-native'
import { ask, type Permission, type PermissionStatus } from './permissionAnswers'

export type { Permission, PermissionStatus }

const { PERMISSIONS, RESULTS } = PermissionsAndroid
/** What the system itself is asked for; the rest belongs to packages. */
const names = {
  readStorage: PERMISSIONS.READ_EXTERNAL_STORAGE,
  writeStorage: PERMISSIONS.WRITE_EXTERNAL_STORAGE,
}
type Name = keyof typeof names
const isOwn = (name: Permission): name is Name => name in names

export async function status(name: Permission): Promise<PermissionStatus> {
  if (!isOwn(name)) return ask(name, 'get')
  // The check gives only yes or no, so a storage permission refused for good also reads "denied"
  // here; only request can tell that it is blocked.
  return (await PermissionsAndroid.check(names[name])) ? 'granted' : 'denied'
}

export async function request(name: Permission): Promise<PermissionStatus> {
  if (!isOwn(name)) return ask(name, 'request')
  const answer = await PermissionsAndroid.request(names[name])
  return answer === RESULTS.GRANTED ? 'granted' : answer === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied'
}
