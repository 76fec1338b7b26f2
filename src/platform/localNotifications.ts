import * as Notifications from 'expo-notifications'

export interface LocalNotification {
  id?: string
  title: string
  message: string
  data?: Record<string, unknown>
  /** Android's channel; it decides the sound there. */
  channel?: string
  /** The name of a sound that the build carries. */
  sound?: string
}

export async function createChannel(id: string, sound: string): Promise<void> {
  await Notifications.setNotificationChannelAsync(id, {
    name: 'Notifications',
    importance: Notifications.AndroidImportance.HIGH,
    sound,
  })
}

export async function show(notification: LocalNotification): Promise<void> {
  await post(notification, notification.channel ? { channelId: notification.channel } : null)
}

export async function schedule(notification: LocalNotification, at: Date): Promise<void> {
  await post(notification, {
    type: Notifications.SchedulableTriggerInputTypes.DATE,
    date: at,
    channelId: notification.channel,
  })
}

const post = (
  { id, title, message, data, sound }: LocalNotification,
  trigger: Notifications.NotificationTriggerInput,
) =>
  Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body: message, data, sound },
    trigger,
  })

export async function scheduled(): Promise<{ id: string; date: Date }[]> {
  const requests = await Notifications.getAllScheduledNotificationsAsync()
  return requests.flatMap(({ identifier, trigger }) => {
    const time = trigger && 'value' in trigger ? (trigger.value as number) : undefined
    return time ? [{ id: identifier, date: new Date(time) }] : []
  })
}

export const cancel = (id: string): Promise<void> => Notifications.cancelScheduledNotificationAsync(id)
export const cancelAll = (): Promise<void> => Notifications.cancelAllScheduledNotificationsAsync()

export function onTap(listener: (data: Record<string, unknown>) => void): () => void {
  const subscription = Notifications.addNotificationResponseReceivedListener(({ notification }) =>
    listener(notification.request.content.data ?? {}),
  )
  return () => subscription.remove()
}
