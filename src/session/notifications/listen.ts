import * as device from '@/platform/device'
import * as localNotifications from '@/platform/localNotifications'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'
import { channel, localNotificationService, sound } from './local'
import { fcmService } from './push'
import { type NotificationPayload, onNotif } from './router'

const tapped = (data?: NotificationPayload) => onNotif({ foreground: false, userInteraction: true, data })

/** Until the answer is called, a message that arrives is shown, and one that is tapped opens what it is about. */
export async function listenForNotifications() {
  if (device.os === 'android') await localNotifications.createChannel(channel, sound)
  const stopTaps = localNotifications.onTap(tapped)
  const stopMessages = fcmService.createNotificationListeners(
    token => setDataInStorage(StorageKeys.PUSH_TOKEN, token),
    // The system shows a message only while the app is closed: an open app posts it itself.
    ({ notification, data, messageId }) =>
      notification &&
      localNotificationService.showNotification(
        notification.title ?? '',
        notification.body ?? '',
        data,
        messageId,
      ),
    tapped,
    tapped,
  )
  return () => {
    stopTaps()
    stopMessages()
  }
}
