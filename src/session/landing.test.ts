/*
 * Plays whole starts of the app through chooseLanding, with the real store and services but a fake
 * fetch, storage in memory and a fake clock. A test signs accounts in, fills the storage if
 * needed, tells serve what each address says and calls land. It then reads the route, the token in
 * force, the store or the stored entries. Store and token are shared by all tests, so beforeEach
 * takes back what the previous one left.
 */
import type { MemoryStorage } from '@/store/memoryStorage.fixture'

// jest.mock is hoisted above the imports, so the factories here fetch what they need with require.
jest.mock('@/platform/brand', () => ({ brand: jest.requireActual('../../brands/sample.json') }))
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/device', () => ({
  os: 'android',
  kind: 'android',
  appVersion: '1.0.0',
  systemVersion: async () => '13',
  uniqueId: async () => 'phone-1',
}))
jest.mock('@/platform/permissions', () => ({ status: async () => 'denied' }))
jest.mock('@/platform/push')

import * as push from '@/platform/push'
import * as secureStorage from '@/platform/secureStorage'
import * as storage from '@/platform/storage'
import { getToken, setToken } from '@/services'
import { Colors } from '@/shared/colors'
import { send, store } from '@/store'
import type { UserRecord } from '@/store/records'
import { chooseLanding } from './landing'

/**
 * The same mocked module that the app writes to, seen with its entries so that tests can fill and
 * inspect them.
 */
const phone = storage as unknown as MemoryStorage
const safe = secureStorage as unknown as MemoryStorage

/**
 * Silence never settles, whereas no network rejects at once; a start has to cope with both.
 */
type Answer = { status: number; body: unknown } | 'silence' | 'no network'
const success = (data: unknown): Answer => ({ status: 200, body: { status: 'success', data } })
const refused = (status: number): Answer => ({ status, body: { status: 'fail', message: 'No' } })

/**
 * more is spread last, so a test can override a single field, as with app_status 0.
 */
const school = (more = {}) =>
  success({ app_status: 1, app_skin_color: '#0a7d55', school_id: 9, gallery: [1], ...more })
/**
 * The parent carries its type as userType, the administrator as user_type.
 */
const parent: UserRecord = { user_id: 101, userType: 'lv_parent', authentication_key: 'key-101' }
const admin: UserRecord = { user_id: 105, user_type: 'lv_schooladmin', authentication_key: 'key-105' }
/**
 * The default finds nothing on admin, which has no userType, so tests pass the type for that
 * account.
 */
const fresh = (user: UserRecord, userType = user.userType) =>
  success({ user_data: user, userType, userId: user.user_id })
const guest = success({ authentication_key: 'key-guest', user_id: 1, user_type: 'lv_guest' })

/**
 * Last path segments requested since the latest serve, without host or query: update-info, for
 * instance.
 */
let asked: string[] = []
/** What the service says at each of its addresses; anything else meets no network. */
function serve(answers: Record<string, Answer>) {
  asked = []
  global.fetch = jest.fn(async (address: string) => {
    const path = new URL(address).pathname.split('/').at(-1) as string
    asked.push(path)
    // An address the test did not list fails like a lost connection, so no request leaves the
    // machine.
    const answer = answers[path] ?? 'no network'
    if (answer === 'silence') return new Promise(() => {})
    if (answer === 'no network') throw new TypeError('Network request failed')
    return new Response(JSON.stringify(answer.body), { status: answer.status })
  }) as typeof fetch
}

/**
 * The last account given is the one in use, since each turn sets userId anew.
 */
function signIn(...accounts: UserRecord[]) {
  for (const userData of accounts) {
    // Read again in each turn, because the send before it may have changed the groups.
    const { userGroups } = store.getState().UserReducer
    send({
      type: 'ADD_USER_DATA',
      payload: { userGroups, userId: userData.user_id, isloggedIn: true, userData },
    })
  }
}

beforeEach(() => {
  // Waits and time limits then pass only when a test advances the clock.
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  phone.entries.clear()
  safe.entries.clear()
  setToken()
  send({ type: 'REMOVE_USERS' })
  send({ type: 'CLOSE_SCHOOL', payload: false })
  send({ type: 'ASK_PERMISSION', payload: false })
})
afterEach(() => jest.useRealTimers())

async function land() {
  const landing = chooseLanding()
  // The landing is not awaited first: its timers stand still until the clock moves, so that would
  // hang. The async variant also lets promises run between timers, which retries after a pause
  // need.
  await jest.advanceTimersByTimeAsync(60_000)
  return landing
}

const keptSchool = { APP_DATA: JSON.stringify({ status: 'success', data: { school_id: 9 } }) }
const keptGuest = { Guest: '{"user_id":1}' }

// Columns: accounts, stored entries, answers of the service, expected route and expected token.
// With parent and admin signed in, admin is in use; its token gets a 401, so parent takes over
// with key-101. If the remaining account has lost its own token, the start ends at LoginScreen
// with the guest's key instead.
test.each<[string, UserRecord[], Record<string, string>, Record<string, Answer>, string, string | undefined]>(
  [
    [
      'a parent',
      [parent],
      {},
      { 'get-app-data': school(), 'get-user-data': fresh(parent) },
      'Parent',
      'key-101',
    ],
    [
      'an administrator',
      [admin],
      {},
      { 'get-app-data': school(), 'get-user-data': fresh(admin, 'lv_schooladmin') },
      'Admin',
      'key-105',
    ],
    [
      'a franchisee',
      [admin],
      {},
      { 'get-app-data': school(), 'get-user-data': fresh(admin, 'lv_franchisee') },
      'Admin',
      'key-105',
    ],
    ['a visitor', [], {}, { 'get-app-data': school(), 'guest-login': guest }, 'GuestLogin', 'key-guest'],
    [
      'a visitor whom the service refuses',
      [],
      {},
      { 'get-app-data': school(), 'guest-login': refused(500) },
      'BrokenScreen',
      undefined,
    ],
    ['a parent without a network', [parent], keptSchool, {}, 'Parent', 'key-101'],
    [
      'a parent while the service is silent',
      [parent],
      keptSchool,
      { 'get-app-data': 'silence', 'get-user-data': 'silence' },
      'Parent',
      'key-101',
    ],
    ['a parent of whom only the account is known', [parent], keptGuest, {}, 'Parent', 'key-101'],
    [
      'a parent whose record is answered in part',
      [parent],
      {},
      { 'get-app-data': school(), 'get-user-data': success({}) },
      'Parent',
      'key-101',
    ],
    ['a guest without a network or a school', [], keptGuest, {}, 'GuestLogin', undefined],
    ['a first start without a network', [], {}, {}, 'BrokenScreen', undefined],
    ['unreadable records', [], { APP_DATA: '{', Guest: '{', udata: '{' }, {}, 'BrokenScreen', undefined],
    [
      'a refused token',
      [parent],
      {},
      { 'get-app-data': school(), 'get-user-data': refused(401), 'guest-login': guest },
      'GuestLogin',
      'key-guest',
    ],
    [
      'a refused token beside another account',
      [parent, admin],
      {},
      { 'get-app-data': school(), 'get-user-data': refused(401) },
      'Parent',
      'key-101',
    ],
    [
      'a refused token beside an account whose own is lost',
      [{ ...admin, authentication_key: undefined }, parent],
      {},
      { 'get-app-data': school(), 'get-user-data': refused(401), 'guest-login': guest },
      'LoginScreen',
      'key-guest',
    ],
    [
      'an account whose token is lost',
      [{ ...parent, authentication_key: undefined }],
      {},
      { 'get-app-data': school(), 'guest-login': guest },
      'LoginScreen',
      'key-guest',
    ],
  ],
)('%s lands where they can go on', async (_case, accounts, kept, answers, route, token) => {
  signIn(...accounts)
  // Written as raw text, so that a row can store broken JSON such as a lone brace.
  for (const [key, text] of Object.entries(kept)) phone.entries.set(key, text)
  serve(answers)
  expect((await land()).route).toBe(route)
  expect(getToken()).toBe(token)
})

test('the account that takes over after a refused token brings its own rights', async () => {
  signIn(parent, admin)
  // Gives the session the administrator's rights, which must not pass to the parent who takes
  // over.
  send({ type: 'SET_USER_TYPE', payload: true })
  serve({ 'get-app-data': school(), 'get-user-data': refused(401) })
  await land()
  // toMatchObject compares arrays by length too, so the refused account must also be gone from
  // userGroups.
  expect(store.getState().UserReducer).toMatchObject({
    userId: 101,
    isAdmin: false,
    userGroups: [{ isloggedIn: true }],
  })
})

test('a closed school is announced, kept out of the stored copy, and opens again', async () => {
  signIn(parent)
  serve({ 'get-app-data': school({ app_status: 0 }), 'get-user-data': fresh(parent) })
  expect((await land()).route).toBe('Parent')
  expect(store.getState().CommonCMPTReducer.isSchoolClosed).toBe(true)
  // The storage was empty at the start, so a missing entry means the closed school was not
  // written.
  expect(phone.entries.has('APP_DATA')).toBe(false)
  // A second start on the same store, without a reset: the flag set by the first must be taken
  // back.
  serve({ 'get-app-data': school({ app_status: 'Active' }), 'get-user-data': fresh(parent) })
  await land()
  expect(store.getState().CommonCMPTReducer.isSchoolClosed).toBe(false)
  // The service sent a gallery with one entry; the stored copy keeps the list but empties it.
  expect(JSON.parse(phone.entries.get('APP_DATA') ?? '').data.gallery).toEqual([])
})

test('a school without a colour keeps the one in force', async () => {
  // Colors is a shared object, so the colour in force is simply set beforehand.
  Colors.themeColor = '#123456'
  serve({ 'get-app-data': school({ app_skin_color: '' }), 'guest-login': guest })
  await land()
  expect(Colors.themeColor).toBe('#123456')
})

test('a start that was overtaken by a change of account changes nothing more', async () => {
  signIn(parent)
  // A placeholder until the request for the user's data is made; then it holds the function that
  // answers it.
  let answer = (_reply: Response) => {}
  serve({ 'get-app-data': school(), 'get-user-data': fresh(parent) })
  // The fake from serve is kept, so that all other addresses go on answering.
  const served = global.fetch
  global.fetch = jest.fn((address: string) =>
    address.includes('get-user-data')
      ? new Promise(resolve => {
          answer = resolve
        })
      : served(address),
  ) as typeof fetch
  // Not awaited, since this first start stays stuck on the user's data.
  chooseLanding()
  // Lets the first start get as far as that request, so answer is set before the account changes.
  await jest.advanceTimersByTimeAsync(10)
  signIn(admin)
  serve({ 'get-app-data': school(), 'get-user-data': fresh(admin, 'lv_schooladmin') })
  expect((await land()).route).toBe('Admin')
  // The parent's data arrives only after the administrator has landed; the late start must not
  // switch the account back to 101.
  answer(new Response(JSON.stringify((fresh(parent) as { body: unknown }).body)))
  await jest.advanceTimersByTimeAsync(10)
  expect(store.getState().UserReducer.userId).toBe(105)
})

test('signed-in users are asked for notifications, guests never', async () => {
  // The guest's start comes first: a signed-in one raises the flag, which would hide whether the
  // guest's left it alone.
  serve({ 'get-app-data': school(), 'guest-login': guest })
  await land()
  expect(store.getState().AppDataReducer.askForNotification).toBe(false)
  signIn(parent)
  serve({ 'get-app-data': school(), 'get-user-data': fresh(parent) })
  await land()
  expect(store.getState().AppDataReducer.askForNotification).toBe(true)
})

// Columns: what happens between landing and the arrival of the push token, the answer to
// update-info, and how often that address may be asked.
test.each<[string, () => unknown, Answer, number]>([
  ['goes to the school', () => {}, success({}), 1],
  ['that the school refuses is no fault of the app', () => {}, refused(401), 1],
  ['is not sent in the name of a visitor', () => setToken('key-guest'), refused(401), 0],
  ['is not sent in the name of another account', () => signIn(admin), refused(401), 0],
])('a push token %s', async (_case, happen, answer, times) => {
  const fault = jest.spyOn(console, 'error')
  let come = (_token: string) => {}
  jest.mocked(push.requestPermission).mockResolvedValue(true)
  // Held open until come is called, so the token arrives after the landing and after whatever
  // happen changes.
  jest.mocked(push.getToken).mockReturnValue(new Promise(resolve => (come = resolve)))
  signIn(parent)
  serve({ 'get-app-data': school(), 'get-user-data': fresh(parent), 'update-info': answer })
  await land()
  happen()
  come('push-1')
  await jest.advanceTimersByTimeAsync(10)
  // In the last two cases the token in force or the account has changed meanwhile, so nothing may
  // be sent: 0 requests.
  expect(asked.filter(path => path === 'update-info')).toHaveLength(times)
  // A 401 for the push token must not be logged as an error either.
  expect(fault).not.toHaveBeenCalled()
})
