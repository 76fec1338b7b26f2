import type { PushMessage } from '@/platform/push'

const fresh = () => ({
  size: { width: 390, height: 844 },
  /** What the system's own bars cover. */
  insets: { top: 47, bottom: process.env.EXPO_OS === 'ios' ? 34 : 48, left: 0, right: 0 },
  /** A push starts Android's JavaScript without an activity. */
  hasWindow: true,
  stored: new Map([
    ['Language', 'en'],
    ['hasLaunchedOnce', 'true'],
  ]),
  secrets: new Map<string, string>(),
  /** Who listens for pushes while the app is open, and who takes them while it isn't. */
  pushListeners: new Set<(message: PushMessage) => void>(),
  backgroundHandler: undefined as ((message: PushMessage) => Promise<unknown>) | undefined,
  /** The titles of the notifications that the app has posted. */
  posted: [] as string[],
  /** The addresses that it has asked, and the requests that have no answer yet. */
  asked: [] as string[],
  underWay: new Set<object>(),
})

declare global {
  var phoneDevice: ReturnType<typeof fresh> | undefined
}

// It outlives the app's modules, which a case may load anew.
globalThis.phoneDevice ??= fresh()

/** What the phone itself holds: the mocks at the edge read and write it, and so may a case. */
export const device = globalThis.phoneDevice
export const wipeDevice = () => Object.assign(device, fresh())
