/*
 * Sends taps through onNotif, and once straight through _RouteChecker, with real accounts in the
 * store and a spied navigation reference. What a tap opens is read from the action dispatched
 * last: NAVIGATE or PUSH for a screen on the standing side, RESET for a detour through the start
 * screen, none when it is dropped. Accounts, token and registered navigator are shared module
 * state, so each test signs in before it taps.
 */
import { NavigationContext } from '@react-navigation/native'
import { render } from '@testing-library/react-native'
import { createElement } from 'react'
import { WindowTop } from '@/platform/windows'
import { setToken } from '@/services'
import { pause } from '@/shared/pause'
import { send, store } from '@/store'
import type { UserRecord } from '@/store/records'
import { navigationRef, setNavigatior } from '../navigator'
import { _RouteChecker, type NotificationRecord, onNotif } from './router'

jest.mock('@/platform/analytics', () => ({ screenView: jest.fn() }))
// Jest lifts these calls above the imports, so the factory has to require its fixture itself.
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => require('@/store/memoryStorage.fixture').memoryStorage())

const dispatch = jest.spyOn(navigationRef, 'dispatch').mockImplementation()
// A reference that isn't ready reports no routes, and then a tap would go through the start screen
// instead.
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
const inFront = jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined)
const shows = (route: object) =>
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ routes: [route] } as never)

/**
 * Replaces the accounts on the phone. The one named last ends up in use, so the order of the
 * arguments matters. The groups are read anew in each round, since the round before has changed
 * them.
 */
function signIn(...accounts: UserRecord[]) {
  send({ type: 'REMOVE_USERS' })
  for (const userData of accounts) {
    const { userGroups } = store.getState().UserReducer
    send({
      type: 'ADD_USER_DATA',
      payload: { userGroups, userId: userData.user_id, isloggedIn: true, userData },
    })
  }
}
const staff = { user_id: 105, user_type: 'lv_staff' }
const parent = { user_id: 101, userType: 'lv_parent' }
const guest = { user_id: 1, userType: 'lv_guest' }
const tap = (data: NotificationRecord['data']) => onNotif({ foreground: false, userInteraction: true, data })
/**
 * Undefined when nothing was dispatched since the mock was cleared.
 */
const opened = () => dispatch.mock.lastCall?.[0] as { type: string; payload: object } | undefined

// A standing side takes two things: a registered object with navigate, and a root route of that
// side with a state. The tests for the start screen take away one of them. The setter is async but
// assigns before it returns, so it needs no await.
beforeEach(() => {
  dispatch.mockClear()
  setNavigatior({ navigate: () => {} })
  shows({ name: 'Parent', state: {} })
})

test.each([
  ['a parent', parent, 7, 'InstaAlertX'],
  ['a parent whose school plans', parent, '33', 'ListRecords'],
  ['a parent who is told of a video', parent, '26', 'ParentGallery'],
  ['a member of staff', staff, 7, 'InstaAlert'],
])('a tap opens the module on the side of %s', async (_case, account, module_id, name) => {
  signIn(account)
  const payload = { user_id: String(account.user_id), module_id, record_id: 3 }
  // A notification that the app posted itself holds its payload one level deeper.
  await tap({ data: payload })
  expect(opened()).toMatchObject({
    type: 'NAVIGATE',
    payload: { name, params: { meta_data: payload, notification_data: payload, fromNoti: true } },
  })
})

// Only one answer is faked, which is enough for the single look at the current route and leaves
// the later tests without one.
test('a tap about the page in front opens it anew: what that shows is older than the notification', async () => {
  signIn(staff)
  inFront.mockReturnValueOnce({ name: 'Chat' } as never)
  await tap({ user_id: 105, module_id: 19 })
  expect(opened()).toMatchObject({ type: 'PUSH', payload: { name: 'Chat', params: { fromNoti: true } } })
})

test.each([
  ['before the signed-in side is there', () => setNavigatior({})],
  ['once that side has given way to the start screen', () => shows({ name: 'SplashScreen' })],
])('%s, the tap goes through the start screen', async (_case, arrange) => {
  signIn(parent)
  arrange()
  const payload = { user_id: 101, module_id: '7' }
  await tap(payload)
  const params = {
    notyData: { meta_data: payload, notification_data: payload, fromNoti: true },
    module_Name: 'InstaAlertX',
    fromNoti: true,
  }
  expect(opened()).toMatchObject({ type: 'RESET', payload: { routes: [{ name: 'SplashScreen', params }] } })
})

// The empty last argument would switch accounts; it isn't needed, as the account is already in
// use.
test('a home that has just appeared opens the screen itself: the root does not know its side yet', async () => {
  signIn(staff)
  const navigate = jest.fn()
  await _RouteChecker({ user_id: 105, module_id: 7 }, { navigate }, () => {})
  expect(navigate).toHaveBeenCalledWith('InstaAlert', expect.objectContaining({ fromNoti: true }))
  expect(dispatch).not.toHaveBeenCalled()
})

// The tap says '105' and the store ends up with the number 105, because the switch takes the id
// from the stored record. Here notyData also carries the payload's own fields: its user_id tells
// followNotification that the account was changed.
test('a tap for another account changes to it first', async () => {
  signIn(staff, parent)
  const payload = { user_id: '105', module_id: '7' }
  await tap(payload)
  expect(store.getState().UserReducer.userId).toBe(105)
  const notyData = { ...payload, meta_data: payload, notification_data: payload, fromNoti: true }
  expect(opened()).toMatchObject({ type: 'RESET', payload: { routes: [{ params: { notyData } }] } })
})

// These fall out at different steps: no tap or no data in onNotif, no matching account, a guest's
// side, or a module id that the table of the side lacks.
test.each([
  ['one that only arrived', [parent], false, { user_id: 101, module_id: 7 }],
  ['one for nobody on this phone', [parent], true, { user_id: 999, module_id: 7 }],
  ['one without an account', [parent], true, { module_id: 7 }],
  ['one about an unknown module', [parent], true, { user_id: 101, module_id: 9999 }],
  ['one about a module of the other side', [parent], true, { user_id: 101, module_id: 112 }],
  ['one for a guest', [guest], true, { user_id: 1, module_id: 7 }],
  ['one without data', [parent], true, undefined],
])('%s opens nothing', async (_case, accounts, userInteraction, data) => {
  signIn(...accounts)
  await onNotif({ foreground: true, userInteraction, data })
  expect(dispatch).not.toHaveBeenCalled()
})

test('a tap waits for an open sheet to close', async () => {
  signIn(staff)
  const sheet = render(createElement(WindowTop))
  const opening = tap({ user_id: 105, module_id: 7 })
  await pause(10)
  expect(dispatch).not.toHaveBeenCalled()
  // The wait looks again every 300 ms, so the tap goes on a moment after the sheet has gone.
  sheet.unmount()
  await opening
  expect(opened()).toMatchObject({ payload: { name: 'InstaAlert' } })
})

test('a tap doesn’t wait for the window of a screen that lies under another one', async () => {
  signIn(staff)
  const value = { isFocused: () => false } as never
  render(createElement(NavigationContext.Provider, { value }, createElement(WindowTop)))
  // Not awaited on purpose: 10 ms is shorter than one round of waiting, so a tap that waited even
  // once would fail here.
  tap({ user_id: 105, module_id: 7 })
  await pause(10)
  expect(opened()).toMatchObject({ payload: { name: 'InstaAlert' } })
})

test.each([
  ['opens once they have', staff, 'InstaAlert'],
  ['is forgotten when somebody else does', parent, undefined],
])('a tap by whoever has to sign in again %s', async (_case, next, name) => {
  const withToken = (user: UserRecord) => ({ ...user, authentication_key: `key-${user.user_id}` })
  signIn(withToken(parent), withToken(staff))
  setToken('guest')
  const opening = tap({ user_id: 105, module_id: 7 })
  await pause(10)
  expect(dispatch).not.toHaveBeenCalled()
  // Accounts and token change without an await in between, so the waiting tap can't catch a
  // half-finished state. With staff in use again it goes on; with the parent in use the id 105 no
  // longer matches and the tap is dropped.
  signIn(withToken(staff), withToken(next))
  setToken(`key-${next.user_id}`)
  await opening
  expect((opened()?.payload as { name?: string })?.name).toBe(name)
  // The token outlives the test, and nothing before the next one resets it.
  setToken()
})

test('an unknown module does not start the app anew under the hands of the staff', async () => {
  signIn(staff)
  // Without a navigator a known module would restart the app. The module is looked up before that
  // choice, so 9999 ends there.
  setNavigatior({})
  await tap({ user_id: 105, module_id: 9999 })
  expect(dispatch).not.toHaveBeenCalled()
})
