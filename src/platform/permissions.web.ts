import type { Permission, PermissionStatus } from './permissions'

export type { Permission, PermissionStatus }

export const status = async (_name: Permission): Promise<PermissionStatus> => 'granted'
export const request = async (_name: Permission): Promise<PermissionStatus> => 'granted'
