import type { Permission, PermissionStatus } from './permissions'

export type { Permission, PermissionStatus }

// A browser asks by itself when it opens the camera, and its pickers and downloads need no permission.
const notices = (answer?: NotificationPermission): PermissionStatus =>
  answer === 'granted' ? 'granted' : answer === 'default' ? 'denied' : 'blocked'

export const status = async (name: Permission): Promise<PermissionStatus> =>
  name === 'notifications' ? notices(globalThis.Notification?.permission) : 'granted'

export const request = async (name: Permission): Promise<PermissionStatus> =>
  name === 'notifications' ? notices(await globalThis.Notification?.requestPermission()) : 'granted'
