import * as push from '@/platform/push'
import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import { store } from '@/store'
import type { MemoryStorage } from '@/store/memoryStorage.fixture'
import { goOnStarting } from './afterwards'
import { initAppCleanup } from './cleanup'

jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => jest.requireActual('../../platform/secureStorage.ts'))
const mockKeychain = new Map<string, string>()
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockKeychain.get(key) ?? null,
  setItemAsync: async (key: string, text: string) => void mockKeychain.set(key, text),
  deleteItemAsync: async (key: string) => void mockKeychain.delete(key),
}))
jest.mock('@/platform/push', () => ({ deleteToken: jest.fn(), requestPermission: async () => false }))
jest.mock('@/platform/network', () => ({ isConnected: async () => null, onChange: () => () => {} }))
jest.mock('@/platform/device', () => ({
  os: 'android',
  systemVersion: async () => '14',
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
  await initAppCleanup()
  expect([...mockKeychain]).toEqual([])
  await secureStorage.set('account.7', 'secret')
  await initAppCleanup()
  expect(await secureStorage.get('account.7')).toBe('secret')
})

test('a step that fails holds up no other', async () => {
  goOnStarting()
  await new Promise(resolve => setTimeout(resolve, 20))
  expect(store.getState().CommonCMPTReducer).toMatchObject({ systemVersion: '14', hasInternet: false })
  expect(console.error).toHaveBeenCalledWith(expect.any(String), new Error('The version is unknown.'))
})
