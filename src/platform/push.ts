import {
  AuthorizationStatus,
  requestPermission as ask,
  deleteToken as dropToken,
  getInitialNotification,
  getMessaging,
  onMessage as onArrival,
  onTokenRefresh as onNewToken,
  onNotificationOpenedApp,
  getToken as readToken,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'

export interface PushMessage {
  messageId?: string
  notification?: { title?: string; body?: string }
  data?: Record<string, unknown>
}
type Listener = (message: PushMessage) => void
type Unsubscribe = () => void

export async function requestPermission(): Promise<boolean> {
  const answer = await ask(getMessaging())
  return answer === AuthorizationStatus.AUTHORIZED || answer === AuthorizationStatus.PROVISIONAL
}

export const getToken = async (): Promise<string | null> => (await readToken(getMessaging())) || null
export const deleteToken = (): Promise<void> => dropToken(getMessaging())
export const onTokenRefresh = (listener: (token: string) => void): Unsubscribe =>
  onNewToken(getMessaging(), listener)

/** A message that arrives while the app is in the foreground. */
export const onMessage = (listener: Listener): Unsubscribe => onArrival(getMessaging(), listener)
/** The system itself shows a message that arrives in the background, and only waits to hear that the app is done. */
export const acceptInBackground = (): void => setBackgroundMessageHandler(getMessaging(), async () => {})
/** A tap on a message while the app is in the background. */
export const onOpened = (listener: Listener): Unsubscribe => onNotificationOpenedApp(getMessaging(), listener)
/** The message whose tap started the app. */
export const initialMessage = (): Promise<PushMessage | null> => getInitialNotification(getMessaging())
