/*
 * Runs the start of the app on a mocked Android phone: storage, keychain, push, network and device
 * answer from memory, while the clean-up, the start and the store run as they are. The cases call
 * a step of the start and then look at what is left in storage, keychain or store. Storage is
 * emptied before each case. The keychain and the store are not, so what one case leaves there is
 * still there for the next.
 */
import * as push from '@/platform/push'
import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import { chooseLanding } from '@/session/landing'
import { store } from '@/store'
import type { MemoryStorage } from '@/store/memoryStorage.fixture'
import { goOnStarting } from './afterwards'
import { initAppCleanup } from './cleanup'
import { start } from './start'

jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => jest.requireActual('../../platform/secureStorage.ts'))
/**
 * Jest lifts the mock calls above the rest of the module and lets their factories name an outer
 * variable only if its name begins with "mock". The map is touched only when a key is asked for,
 * and by then it exists.
 */
const mockKeychain = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockKeychain.set(key, text),
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}))
jest.mock('@/platform/push', () => ({ deleteToken: jest.fn(), requestPermission: async () => false }))
jest.mock('@/platform/network', () => jest.requireActual('../../platform/network.ts'))
const mockUnknown = { type: 'unknown', isConnected: false }
/**
 * Keeps the watchers that the app registers, so that a case can play the system and report a
 * change of network by hand.
 */
const mockWatchers: ((state: typeof mockUnknown) => void)[] = []
jest.mock('@react-native-community/netinfo', () => ({
  NetInfoStateType: { unknown: 'unknown' },
  // What Android answers until the system has told it more.
  fetch: async () => mockUnknown,
  addEventListener: (watcher: (state: typeof mockUnknown) => void) => mockWatchers.push(watcher),
}))
jest.mock('@/platform/device', () => ({
  os: 'android',
  systemVersion: async () => '14',
  // A getter throws when it is read and not when the module loads, so only the step that asks for
  // the version fails.
  get appVersion() {
    throw new Error('The version is unknown.')
  },
}))
jest.mock('@/session/notifications/listen', () => ({ listenForNotifications: async () => {} }))
jest.mock('./updates', () => ({ followUpdates: async () => {} }))

const phone = storage as unknown as MemoryStorage
const spies = [jest.spyOn(console, 'log'), jest.spyOn(console, 'error')]
beforeEach(() => {
  for (const spy of spies) spy.mockImplementation()
  phone.entries.clear()
})

// A row holds its name, what storage has before the clean-up, and the sorted keys that must be
// there after it. Without a mark, Language alone is wiped, but beside udata it stays.
test.each<[string, Record<string, string>, string[]]>([
  ['what an earlier installation left is wiped', { Language: 'hin' }, ['hasLaunchedOnce']],
  [
    'accounts from before there was a mark stay',
    { udata: '[{}]', Language: 'hin' },
    ['Language', 'hasLaunchedOnce', 'udata'],
  ],
  [
    'a later start changes nothing',
    { hasLaunchedOnce: 'true', Language: 'hin' },
    ['Language', 'hasLaunchedOnce'],
  ],
  ['an empty mark is none', { hasLaunchedOnce: '', Language: 'hin' }, ['hasLaunchedOnce']],
])('%s', async (_case, before, after) => {
  // A browser has no push token to delete; the mark is set all the same.
  jest.mocked(push.deleteToken).mockRejectedValue(new Error('No service'))
  for (const [key, text] of Object.entries(before)) phone.entries.set(key, text)
  await initAppCleanup()
  expect([...phone.entries.keys()].sort()).toEqual(after)
})

test('the tokens that an iPhone keeps over a reinstall go at the first start, and at no later one', async () => {
  jest.mocked(push.deleteToken).mockResolvedValue()
  await Promise.all(['account.101', 'account.105', 'google'].map(key => secureStorage.set(key, 'secret')))
  // Storage has no mark yet, so this run counts as the first start and empties the keychain.
  await initAppCleanup()
  expect([...mockKeychain]).toEqual([])
  // The mark is set by now, so the second run has to leave this token alone.
  await secureStorage.set('account.7', 'secret')
  await initAppCleanup()
  expect(await secureStorage.get('account.7')).toBe('secret')
})

test('a service that was under repair when the app ended is not said to be so at the next start', async () => {
  const appData = { app_name: 'Alpha School', server_maintenance_status: '1' }
  // Without the mark, the clean-up would wipe the two entries below before they could be restored.
  phone.entries.set('hasLaunchedOnce', 'true')
  phone.entries.set('primary.AppDataReducer', JSON.stringify({ appData }))
  // The status lies in both saved copies, so the checks show that neither of them brings it back.
  phone.entries.set('APP_DATA', JSON.stringify({ data: appData }))
  const known = () => store.getState().AppDataReducer.appData
  await start()
  // toEqual passes over keys whose value is undefined, and start() leaves the status as such a
  // key. toStrictEqual would fail here.
  expect(known()).toEqual({ app_name: 'Alpha School' })
  global.fetch = jest.fn().mockRejectedValue(new TypeError('Network request failed'))
  await chooseLanding()
  expect(known()).toEqual({ app_name: 'Alpha School' })
})

test('a step that fails holds up no other, and no network is missed before the phone knows of it', async () => {
  const isOnline = () => store.getState().CommonCMPTReducer.hasInternet
  goOnStarting()
  // goOnStarting() gives nothing to wait for here, so its steps get a moment of real time to
  // settle.
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(store.getState().CommonCMPTReducer.systemVersion).toBe('14')
  expect(console.error).toHaveBeenCalledWith(expect.any(String), new Error('The version is unknown.'))

  expect(isOnline()).toBe(true)
  // Not connected, but of unknown type: that must not count as being offline, while the type
  // 'none' below must.
  mockWatchers[0](mockUnknown)
  expect(isOnline()).toBe(true)
  mockWatchers[0]({ type: 'none', isConnected: false })
  expect(isOnline()).toBe(false)
})
