/*
 * Passes both questions about a permission to one shared `ask`; they differ only in its second
 * argument.
 */
import { ask, type Permission, type PermissionStatus } from './permissionAnswers'

export type { Permission, PermissionStatus }

export const status = (name: Permission): Promise<PermissionStatus> => ask(name, 'get')
export const request = (name: Permission): Promise<PermissionStatus> => ask(name, 'request')
