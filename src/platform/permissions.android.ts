import { PermissionsAndroid } from 'react-native'
import { ask, type Permission, type PermissionStatus } from './permissionAnswers'

export type { Permission, PermissionStatus }

const { PERMISSIONS, RESULTS } = PermissionsAndroid
/** What the system itself is asked for; the rest belongs to packages. */
const names = {
  mediaImages: PERMISSIONS.READ_MEDIA_IMAGES,
  mediaVideo: PERMISSIONS.READ_MEDIA_VIDEO,
  readStorage: PERMISSIONS.READ_EXTERNAL_STORAGE,
  writeStorage: PERMISSIONS.WRITE_EXTERNAL_STORAGE,
}
type Name = keyof typeof names
const isOwn = (name: Permission): name is Name => name in names

export async function status(name: Permission): Promise<PermissionStatus> {
  if (!isOwn(name)) return ask(name, 'get')
  return (await isGranted(name)) ? 'granted' : 'denied'
}

export async function request(name: Permission): Promise<PermissionStatus> {
  if (!isOwn(name)) return ask(name, 'request')
  if (await isGranted(name)) return 'granted'
  const wanted = [names[name]]
  if (isMedia(name)) wanted.push(PERMISSIONS.READ_MEDIA_VISUAL_USER_SELECTED)
  const answers = await PermissionsAndroid.requestMultiple(wanted)
  if (Object.values(answers).includes(RESULTS.GRANTED)) return 'granted'
  return answers[names[name]] === RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'denied'
}

const isMedia = (name: Name) => name.startsWith('media')

/** Who shares only some pictures with the app has allowed it, too. */
const isGranted = async (name: Name) =>
  (await PermissionsAndroid.check(names[name])) ||
  (isMedia(name) && (await PermissionsAndroid.check(PERMISSIONS.READ_MEDIA_VISUAL_USER_SELECTED)))
