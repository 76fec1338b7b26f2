import type { MemoryStorage } from './memoryStorage.fixture'

jest.mock('@/platform/storage', () => require('./memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => require('./memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/localNotifications', () => ({ cancelAll: jest.fn() }))

const parent = { user_id: 101, name: 'Asha', authentication_key: 'secret-101' }
const staff = { user_id: 105, name: 'Ravi', authentication_key: 'secret-105' }

/** A process of its own: fresh modules over the storage that the last one left. */
async function startApp(storage?: MemoryStorage, secure?: MemoryStorage) {
  jest.resetModules()
  const [now, safe] = [require('@/platform/storage'), require('@/platform/secureStorage')] as MemoryStorage[]
  for (const [key, text] of storage?.entries ?? []) now.entries.set(key, text)
  for (const [key, text] of secure?.entries ?? []) safe.entries.set(key, text)
  const { send, store } = require('.') as typeof import('.')
  const { restore, saveNow } = require('./persistence') as typeof import('./persistence')
  await restore()
  const signIn = (userData: typeof parent) =>
    send({
      type: 'ADD_USER_DATA',
      payload: {
        userGroups: store.getState().UserReducer.userGroups,
        userId: userData.user_id,
        isloggedIn: true,
        userData,
      },
    })
  const settle = () => jest.advanceTimersByTimeAsync(1000)
  return { storage: now, secure: safe, send, store, signIn, settle, saveNow }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
})
afterEach(() => jest.useRealTimers())

test('accounts come back with their tokens, which the key-value store never holds', async () => {
  const first = await startApp()
  first.signIn(parent)
  first.signIn(staff)
  first.send({ type: 'SET_REFRESH_TOKEN', payload: 'secret-google' })
  await first.settle()
  expect([...first.storage.entries.values()].join()).not.toContain('secret')
  expect(first.storage.entries.get('udata')).toContain('Ravi')

  const second = await startApp(first.storage, first.secure)
  expect(second.store.getState().UserReducer).toEqual(first.store.getState().UserReducer)
  expect(second.store.getState().CommonCMPTReducer.refreshToken).toBe('secret-google')

  second.send({
    type: 'REMOVE_USER_DATA',
    payload: { ...second.store.getState().UserReducer, isloggedIn: false, userId: 105 },
  })
  await second.settle()
  expect([...second.secure.entries.values()].join()).not.toContain('secret-105')
})

test('an app that is ended right after a sign-out opens with the account that is left, and nothing of the other', async () => {
  const { signIn, send, store, settle, storage, secure } = await startApp()
  const { cancelAll } = require('@/platform/localNotifications')
  signIn(parent)
  signIn(staff)
  send({ type: 'SET_REFRESH_TOKEN', payload: 'Ravi’s Google' })
  send({ type: 'ADD_TO_CART_PARENT', payload: { id: 1, name: 'Ravi’s kit' } })
  await settle()
  storage.entries.set('feesYear', 'Ravi’s year').set('details105', 'Ravi’s draft').set('details101', 'Asha')
  expect(cancelAll).not.toHaveBeenCalled()

  send({ type: 'REMOVE_USER_DATA', payload: store.getState().UserReducer })
  await jest.advanceTimersByTimeAsync(0)
  expect([...storage.entries, ...secure.entries].join()).not.toMatch(/Ravi|105/)
  expect(storage.entries.get('details101')).toBe('Asha')
  expect(cancelAll).toHaveBeenCalled()
  expect((await startApp(storage, secure)).store.getState().UserReducer.userData).toEqual(parent)
})

test('the list of accounts stands in for a saved store that is lost, and hands its tokens over', async () => {
  const before = await startApp()
  before.storage.entries.set('primary.UserReducer', '{"userGroups":')
  const accounts = [parent, staff].map(userData => ({ isloggedIn: userData === staff, userData }))
  before.storage.entries.set('udata', JSON.stringify(accounts))
  const { store, signIn, settle, storage, secure } = await startApp(before.storage)
  expect(store.getState().UserReducer).toMatchObject({ userId: 105, isloggedIn: true, userData: staff })
  signIn(staff)
  await settle()
  expect([...storage.entries.values()].join()).not.toContain('secret')
  expect([...secure.entries.values()].sort()).toEqual(['secret-101', 'secret-105'])
})

test('only the slices that changed are written, and a loader that comes and goes writes nothing', async () => {
  const { send, settle, storage } = await startApp()
  send({ type: 'TOGGLE_LOADER', status: true })
  send({ type: 'SET_ACTIVE_SCREEN', payload: 'Fees' })
  await settle()
  expect(storage.written).toEqual([])
  for (const name of ['A', 'B', 'C']) send({ type: 'ADD_CLASSES', classes: [{ id: 1, name }] })
  await settle()
  expect(storage.written).toEqual(['primary.AppDataReducer'])
})

test('an app that leaves the screen writes at once', async () => {
  const { send, saveNow, storage } = await startApp()
  send({ type: 'UPDATE_CART', payload: true })
  saveNow()
  await jest.advanceTimersByTimeAsync(0)
  expect(storage.written).toEqual(['primary.KitOrderingReducer'])
})

test.each([
  [
    'a slice of an earlier version',
    '{"appData":{"app_name":"Alpha"},"gone":1}',
    { appData: { app_name: 'Alpha' }, classes: [] },
  ],
  ['an unreadable slice', '{"appData":', { appData: undefined, classes: [] }],
  ['a list that is none', '{"classes":"none","updateVersion":"1.2"}', { classes: [], updateVersion: '1.2' }],
  ['a question that was open', '{"askForNotification":true}', { askForNotification: false }],
])('%s is restored field by field', async (_case, text, expected) => {
  const before = await startApp()
  before.storage.entries.set('primary.AppDataReducer', text)
  const { store } = await startApp(before.storage)
  expect(store.getState().AppDataReducer).toMatchObject(expected)
  expect(store.getState().AppDataReducer).not.toHaveProperty('gone')
})
