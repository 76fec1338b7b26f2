import * as device from '@/platform/device'
import * as push from '@/platform/push'
import { pause } from '@/shared/pause'

/** Asks for permission, and hands over the address under which the service reaches this phone. */
export async function getFCMToken(use: (token: string) => unknown) {
  const token = await askForToken()
  if (token) await use(token)
}

async function askForToken() {
  try {
    if (!(await push.requestPermission()))
      return console.log('[FCMService] User did not grant notification permission')
    // An iPhone registers with Apple when the app starts, and hears its own address a little later.
    if (device.os === 'ios') await pause(1500)
    const token = await push.getToken()
    if (token) return token
    console.log(
      device.os === 'ios'
        ? '[FCMService] Token not yet available (first launch)'
        : '[FCMService] No token on Android',
    )
  } catch (failure) {
    console.error('[FCMService] getToken error:', failure)
  }
}

type Payload = Record<string, unknown>

/** Android keeps a message that was tapped in the background, and names it again to the next window. */
let lastOpened: string | undefined
const once = (open: (payload?: Payload) => void) => (message: push.PushMessage | null) => {
  if (!message || (message.messageId && message.messageId === lastOpened)) return
  lastOpened = message.messageId
  open(message.data)
}

export const fcmService = {
  getFCMToken,
  deleteToken: () =>
    push.deleteToken().catch(failure => console.error('[FCMService] deleteToken error:', failure)),

  /** Tells of new tokens, of messages that arrive while the app is open, and of messages that are tapped. */
  createNotificationListeners(
    onToken: (token: string) => void,
    onForeground: (message: push.PushMessage) => void,
    onOpenedFromQuit: (payload?: Payload) => void,
    onOpenedFromBackground: (payload?: Payload) => void,
  ) {
    push
      .initialMessage()
      .then(once(onOpenedFromQuit))
      .catch(failure => console.error('[FCMService] initial notification error:', failure))
    const listeners = [
      push.onOpened(once(onOpenedFromBackground)),
      push.onMessage(onForeground),
      push.onTokenRefresh(onToken),
    ]
    return () => {
      for (const stop of listeners) stop()
    }
  },
}
