export type Permission =
  | 'notifications'
  | 'photos'
  | 'mediaImages'
  | 'mediaVideo'
  | 'readStorage'
  | 'writeStorage'
  | 'camera'
  | 'location'
/** "blocked": refused for good; only the settings can change it. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked'

export const status = async (_name: Permission): Promise<PermissionStatus> => 'granted'
export const request = async (_name: Permission): Promise<PermissionStatus> => 'granted'
