import * as device from '@/platform/device'
import * as network from '@/platform/network'
import { setNavigatior } from '@/session/navigator'
import { send } from '@/store'
import { removeDataFromStorage, StorageKeys, setDataInStorage } from '@/store/storageKeys'
import { oldTokenGone } from './cleanup'

function tellConnection(connected: boolean | null) {
  if (connected !== null) send({ type: 'TOGGLE_INTERNET', status: connected })
}

/** What the app sees to beside its first screen, which waits for none of it. */
const steps = [
  () => send({ type: 'SET_UPDATE_VERSION', updateVersion: device.appVersion }),
  () => removeDataFromStorage(StorageKeys.FEES_YEAR),
  async () => tellConnection(await network.isConnected()),
  () => network.onChange(tellConnection),
  async () => send({ type: 'SET_SYSTEM_VERSION', version: await device.systemVersion() }),
  async () => {
    const { getFCMToken } = await import('@/session/notifications/push')
    await oldTokenGone
    await getFCMToken(token => setDataInStorage(StorageKeys.PUSH_TOKEN, token))
  },
  async () => (await import('@/payments/followPayments')).followPayments(),
  async () => (await import('./followBusQueue')).followBusQueue(),
  async () => (await import('./updates')).followUpdates(),
  async () => (await import('./refusedToken')).followRefusedTokens(),
  async () => (await import('./followSchool')).followSchool(),
  async () => process.env.EXPO_PUBLIC_SAMPLE === '1' && (await import('../looking')).watch(),
]

/** Each step stands alone: one that fails holds up no other. */
const attempt = <Result>(step: () => Result | Promise<Result>) =>
  Promise.resolve()
    .then(step)
    .catch(failure => console.error('A step of the start failed:', failure))

let isFirstWindow = true

/** Called by each window that Android makes; the answer is called when that window goes. */
export function goOnStarting() {
  if (isFirstWindow) for (const step of steps) attempt<unknown>(step)
  isFirstWindow = false
  // A tap needs screens to open: one that comes between two windows is found by the next.
  const listening = attempt(async () =>
    (await import('@/session/notifications/listen')).listenForNotifications(),
  )
  return () => {
    setNavigatior({})
    listening.then(stop => stop?.())
  }
}
