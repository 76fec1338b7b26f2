import * as Notifications from 'expo-notifications'

export interface LocalNotification {
  /** Another one with the same id takes its place. */
  id?: string
  title: string
  message: string
  data?: Record<string, unknown>
  /** Android's channel; there it decides the sound. */
  channel?: string
  /** A sound file that the build carries. */
  sound?: string
}
type Payload = Record<string, unknown>

const isPush = ({ request }: Notifications.Notification) =>
  !!request.trigger && 'type' in request.trigger && request.trigger.type === 'push'

// A push message in the foreground is posted again by the app itself: only that copy may be seen.
Notifications.setNotificationHandler({
  handleNotification: async notification => {
    const isShown = !isPush(notification)
    return {
      shouldShowBanner: isShown,
      shouldShowList: isShown,
      shouldPlaySound: isShown,
      shouldSetBadge: false,
    }
  },
})

export async function createChannel(id: string, sound: string): Promise<void> {
  await Notifications.setNotificationChannelAsync(id, {
    name: 'Notifications',
    importance: Notifications.AndroidImportance.HIGH,
    sound,
  })
}

export const show = (notification: LocalNotification): Promise<void> =>
  post(notification, notification.channel ? { channelId: notification.channel } : null)

export const schedule = (notification: LocalNotification, at: Date): Promise<void> =>
  post(notification, {
    type: Notifications.SchedulableTriggerInputTypes.DATE,
    date: at,
    channelId: notification.channel,
  })

/** An iPhone refuses a notification whose data holds null anywhere. */
const withoutNull = (data: object) =>
  JSON.parse(JSON.stringify(data), (_field, value) => value ?? undefined) as Payload

async function post(
  { id, title, message, data, sound }: LocalNotification,
  trigger: Notifications.NotificationTriggerInput,
) {
  await Notifications.scheduleNotificationAsync({
    identifier: id,
    content: { title, body: message, sound, data: withoutNull({ payload: data }) },
    trigger,
  })
}

export const cancelAll = (): Promise<void> => Notifications.cancelAllScheduledNotificationsAsync()

/** Tells of each tapped notification once, the one that started the app included. */
export function onTap(listener: (data: Payload) => void): () => void {
  let last = ''
  const take = ({ notification }: Notifications.NotificationResponse) => {
    const { identifier, content } = notification.request
    const tap = `${identifier} ${notification.date}`
    // Taps on push messages are told by the push service.
    if (tap === last || isPush(notification)) return
    last = tap
    Notifications.clearLastNotificationResponse()
    listener((content.data?.payload as Payload | undefined) ?? {})
  }
  const subscription = Notifications.addNotificationResponseReceivedListener(take)
  const first = Notifications.getLastNotificationResponse()
  if (first) take(first)
  return () => subscription.remove()
}
