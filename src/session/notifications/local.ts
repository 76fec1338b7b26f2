import * as device from '@/platform/device'
import * as localNotifications from '@/platform/localNotifications'
import { WhiteLabelConfig } from '@/sdk/config'

// Apple's phones play no mp3.
export const sound = 'event.wav'
export const channel = `${WhiteLabelConfig.APP_ID}local`

/** What every notification of the app has in common, the reminders that the homes schedule included. */
export const manner = device.os === 'android' ? { channel, sound } : { sound }

export const localNotificationService = {
  /** Posts a notification at once. Its payload lies one level deeper than that of a push message. */
  showNotification: (title: string, message: string, payload?: Record<string, unknown>, id?: string) =>
    localNotifications.show({
      ...manner,
      id: device.os === 'ios' ? id : undefined,
      title,
      message,
      data: { data: payload },
    }),
}
