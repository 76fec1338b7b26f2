/*
 * Sends actions to the one real store and compares the state that results, chiefly the list of
 * accounts and what has to vanish with an account. The builders below make payloads, and the small
 * readers fetch the state anew after each send. The tests share the store, so whatever the reset
 * before each test leaves alone passes on to the next. Ids come as numbers and as texts on
 * purpose, because the reducers must treat 2 and '2' as one.
 */
import { type Action, send, senderOfAccount, store } from '.'
import type { Account, Id } from './records'
import { getRootNavigator } from './user'

const account = (user_id: Id, isloggedIn = false, name = ''): Account => ({
  isloggedIn,
  userData: { user_id, name },
})
/**
 * The account reducers build the new list from `userGroups` in this payload, not from what the
 * store holds, so a case can start from any list without storing it first.
 */
const change = (userGroups: Account[], userId: Id, name = 'fresh') => ({
  userGroups,
  userId,
  isloggedIn: true,
  userData: { user_id: userId, name },
})
const three = [account(1), account('2', true), account(3)]
const users = () => store.getState().UserReducer
/**
 * Writes each account as its id, with a star if it is signed in: `three` would read 1, 2*, 3.
 * Number and text ids look alike here.
 */
const shape = () =>
  users().userGroups.map(({ isloggedIn, userData }) => `${userData.user_id}${isloggedIn ? '*' : ''}`)

beforeEach(() => send({ type: 'REMOVE_USERS' }))

// Removing 2 from 1, 2*, 3 leaves 1, 3; the reducer reverses that and signs in the first, hence
// 3*, 1.
test.each<[string, Action, string[], Id | undefined]>([
  ['a first account', { type: 'ADD_USER_DATA', payload: change([], 7) }, ['7*'], 7],
  ['a further account', { type: 'ADD_USER_DATA', payload: change(three, 7) }, ['1', '2', '3', '7*'], 7],
  ['an account that is known', { type: 'ADD_USER_DATA', payload: change(three, '3') }, ['1', '2', '3*'], '3'],
  [
    'a switch, by an id of another kind',
    { type: 'UPDATE_USER_DATA', payload: change(three, '1') },
    ['1*', '2', '3'],
    '1',
  ],
  ['an account signed out', { type: 'REMOVE_USER_DATA', payload: change(three, 2) }, ['3*', '1'], 3],
  [
    'the last account signed out',
    { type: 'REMOVE_USER_DATA', payload: change([account(1, true)], '1') },
    [],
    undefined,
  ],
])('the list of accounts after %s', (_case, action, list, active) => {
  send(action)
  expect(shape()).toEqual(list)
  // `toBe` tells '3' from 3: adding and switching keep the id in the form it was sent, while a
  // removal takes it from the account that follows.
  expect(users().userId).toBe(active)
  expect(users().isloggedIn).toBe(active !== undefined)
})

test.each(['UPDATE_USER_DATA', 'REMOVE_USER_DATA'] as const)(
  '%s for an unknown account changes nothing',
  type => {
    send({ type: 'ADD_USER_DATA', payload: change(three, '2') })
    const before = store.getState()
    send({ type, payload: change(users().userGroups, 99) })
    // The same object, not merely an equal one: a reducer that returns no fields must leave the
    // whole store untouched, so that nothing redraws or is saved again.
    expect(store.getState()).toBe(before)
  },
)

test('signing in again replaces what the list knew of the account, its token included', () => {
  send({ type: 'ADD_USER_DATA', payload: change(three, 3, 'new token') })
  // List and state must share one record; two copies could drift apart and leave an old token in
  // the list.
  expect(users().userGroups[2].userData).toBe(users().userData)
  expect(users().userData.name).toBe('new token')
})

/**
 * Only actions listed here are checked for leaving with their account.
 */
const gathered: Action[] = [
  { type: 'ADD_COUNTERS', payload: { type: 'fees', counter: 4 } },
  { type: 'SET_PARENT_DASHBOARD_DATA', payload: { fees: 100 } },
  { type: 'SET_GOOGLE_LOGIN_TOKEN', payload: 'token' },
  { type: 'SET_REFRESH_TOKEN', payload: 'token' },
  { type: 'SET_IS_LOGGED_IN', payload: true },
  { type: 'ADD_TO_CART', payload: { id: 1 } },
  { type: 'SET_GETWAY_LIST_PARENT', payload: [{ id: 1 }] },
  { type: 'ADD_CLASSES', classes: [{ id: 1, name: 'Nursery' }] },
  { type: 'ADD_SUBJECTS', Subjects: [{ id: 1, name: 'Art' }] },
  { type: 'SET_DAYCARE_CATS', payload: [{ id: 1 }] },
  { type: 'SET_USER_RIGHTS', payload: { 6: {} } },
  { type: 'SET_USER_TYPE', payload: true },
]
/**
 * The accounts themselves differ after leaving, so only `isAdmin` is compared from their slice.
 */
const besideAccounts = () => ({ ...store.getState(), UserReducer: users().isAdmin })

test.each<[string, Action]>([
  ['another account', { type: 'ADD_USER_DATA', payload: change([account(1, true)], 2) }],
  ['a visitor', { type: 'REMOVE_USER_DATA', payload: change([account(1, true)], 1) }],
])('%s gets nothing of the account before, not by a late reply either', (_case, leave) => {
  send({ type: 'ADD_USER_DATA', payload: change([], 1) })
  send({ type: 'UPDATE_APP_DATA', payload: { appData: { app_name: 'Alpha' } } })
  send({ type: 'SET_PENDING_TO_DROP', payload: [{ student_id: '[41]' }] })
  // Taken after the school's data and the queued drop-off are stored, so both must outlive the
  // account.
  const bare = besideAccounts()
  const sendReply = senderOfAccount()
  for (const action of gathered) sendReply(action)
  // The same account, by a text id and with a new record: what was gathered must stay. This also
  // proves that the replies had arrived before they are expected to vanish.
  send({ type: 'UPDATE_USER_DATA', payload: change(users().userGroups, '1') })
  expect(store.getState().CommonCMPTReducer).toMatchObject({
    feeCounter: 4,
    parentDashboardData: { fees: 100 },
  })
  send(leave)
  for (const action of gathered) sendReply(action)
  expect(besideAccounts()).toEqual(bare)
})

// Video stops at 0 instead of -1, fees drop by one whatever the amount, and chat isn't lowered at
// all.
test.each([
  ['homework', 5, 2, 3],
  ['video', 0, 1, 0],
  ['fees', 5, 3, 4],
  ['chat', 4, 4, 4],
] as const)('the %s counter at %d, lowered by %d, is %d', (type, count, seen, left) => {
  send({ type: 'CLEAR_COUNTERS' })
  send({ type: 'ADD_COUNTERS', payload: { type, counter: count } })
  send({ type: 'REMOVE_COUNTERS', payload: { type, counter: seen } })
  const field = {
    homework: 'homeWorkCounters',
    video: 'videoCounters',
    fees: 'feeCounter',
    chat: 'chatCounters',
  } as const
  expect(store.getState().CommonCMPTReducer[field[type]]).toBe(left)
})

test('a queued pick-up leaves the queue once its student is uploaded, and only the first of two', () => {
  // An id lies inside a JSON list, as number or text. An unreadable mark must neither match nor
  // break the search.
  const marks = ['[41]', '["42"]', '[42]', 'unreadable'].map(student_id => ({ student_id }))
  send({ type: 'SET_PENDING_TO_PICKUP', payload: marks })
  send({ type: 'REMOVE_PENDING_TO_PICKUP', payload: { student_id: 42 } })
  expect(store.getState().BusTrackingReducer.pendingToPickUp).toEqual([marks[0], marks[2], marks[3]])
})

test('a cart holds each product once', () => {
  send({ type: 'ADD_TO_CART_MULTIPLE_PARENT', payload: [{ id: 1 }, { id: 2 }] })
  send({ type: 'ADD_TO_CART_PARENT', payload: { id: '2' } })
  send({ type: 'REMOVE_FROM_CART_PARENT', payload: { id: '1' } })
  // The '2' added later counts as the 2 already there, whose record stays.
  expect(store.getState().KitOrderingParentReducer.productsInCart).toEqual([{ id: 2 }])
})

test.each([
  [7, { userType: 'lv_franchisee' }, 'Admin'],
  [7, { user_type: 'lv_student' }, 'Parent'],
  [7, { userType: 'lv_guest' }, 'Login'],
  [undefined, { userType: 'lv_parent' }, 'Login'],
])('user %p with %p belongs to %s', (id, user, side) => {
  expect(getRootNavigator([], id, user)).toBe(side)
})
