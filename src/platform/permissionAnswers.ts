import type { PermissionResponse } from 'expo'

export type Permission = 'notifications' | 'camera' | 'photos' | 'readStorage' | 'writeStorage'
/** "blocked": refused for good; only the phone's settings can change it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked'

/** Asks the package that owns the ability. */
export async function ask(name: Permission, how: 'get' | 'request'): Promise<PermissionStatus> {
  const { granted, canAskAgain } = await answerOf(name, how)
  return granted ? 'granted' : canAskAgain ? 'denied' : 'blocked'
}

async function answerOf(name: Permission, how: 'get' | 'request'): Promise<PermissionResponse> {
  if (name === 'notifications') {
    const Notifications = await import('expo-notifications')
    const answer = await Notifications[`${how}PermissionsAsync`]()
    // iOS may deliver quietly until the user decides.
    const isQuiet = answer.ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL
    return { ...answer, granted: answer.granted || isQuiet }
  }
  if (name === 'camera') return (await import('expo-camera')).Camera[`${how}CameraPermissionsAsync`]()
  return (await import('expo-media-library'))[`${how}PermissionsAsync`](false, ['photo', 'video'])
}
