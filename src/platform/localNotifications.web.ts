import type { LocalNotification } from './localNotifications'

export type { LocalNotification }

export const createChannel = async (_id: string, _sound: string) => {}
export const show = async (_notification: LocalNotification) => {}
export const schedule = async (_notification: LocalNotification, _at: Date) => {}
export const scheduled = async (): Promise<{ id: string; date: Date }[]> => []
export const cancel = async (_id: string) => {}
export const cancelAll = async () => {}
export const onTap = (_listener: (data: Record<string, unknown>) => void) => () => {}
