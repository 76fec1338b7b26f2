/*
 * Follows a refused token from two failed calls to the new sign-in, with the service, the dialogs
 * and the navigator replaced. `serve` decides which addresses answer, `failTwice` brings on the
 * refusal, `settled` moves the fake clock, and `pressOk` answers the message. The tests then look
 * at how often the user was told, whether LoginScreen was opened and which token is in use.
 */
import { render } from '@testing-library/react-native'
import { createElement } from 'react'
import { alert } from '@/platform/dialogs'
import { WindowTop } from '@/platform/windows'
import { failureText, getToken, Services, setToken } from '@/services'
import { beginLanding } from '@/session/landing'
import { navigationRef } from '@/session/navigator'
import { onSignInAgain } from '@/session/signedIn'
import { send } from '@/store'
import { keepGuest } from '@/store/accounts'
import type { UserRecord } from '@/store/records'
import { followRefusedTokens } from './refusedToken'

jest.mock('@/platform/brand', () => ({ brand: jest.requireActual('../../../brands/sample.json') }))
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/platform/device', () => ({ os: 'android', uniqueId: async () => 'phone-1' }))

const says = jest.mocked(alert)
const open = jest.spyOn(navigationRef, 'navigate').mockImplementation()
jest.spyOn(navigationRef, 'isReady').mockReturnValue(true)
jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined)
/**
 * Sets the root routes that the navigator reports: 'Parent' stands for a signed-in side,
 * 'GuestLogin' for a visitor.
 */
const shows = (...names: string[]) =>
  jest
    .spyOn(navigationRef, 'getRootState')
    .mockReturnValue({ routes: names.map(name => ({ name })) } as never)

/**
 * While this is pending, get-user-data gives no answer, so a test can act in the middle of that
 * check. It is read at each request, and cleared before each test.
 */
let held: Promise<void> | undefined
/** What the service answers at each address; anything else is refused for its token. */
function serve(answers: Record<string, object>) {
  global.fetch = jest.fn(async (address: string) => {
    // The last part of the path is the key: an address ending in /guest-login finds the answer
    // under 'guest-login'.
    const path = new URL(address).pathname.split('/').at(-1) as string
    const data = answers[path]
    if (path === 'get-user-data') await held
    const body = data ? { status: 'success', data } : { status: 'error', message: 'Unauthenticated.' }
    return new Response(JSON.stringify(body), { status: data ? 200 : 401 })
  }) as typeof fetch
}
const guest = { 'guest-login': { authentication_key: 'new', user_id: 1 } }

/**
 * Runs the promises along with the timers. The default of 20 ms lets calls finish; the tests pass
 * 1200 where the message should have had time to come.
 */
const settled = (ms = 20) => jest.advanceTimersByTimeAsync(ms)
/**
 * Both calls reject, and allSettled keeps that from ending the test.
 */
const failTwice = () => Promise.allSettled([Services.getFeeds(), Services.getEventListAdmin()])
/**
 * Presses the first button of the latest message, and does nothing if none has been shown since
 * the mock was cleared.
 */
const pressOk = () => says.mock.lastCall?.[2]?.[0].onPress?.()

// Started once for the whole file, so what it remembers can outlast a test; several tests end by
// answering the message for that reason.
beforeAll(followRefusedTokens)
beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(console, 'log').mockImplementation()
  says.mockClear()
  open.mockClear()
  held = undefined
  shows('Parent')
  send({ type: 'UPDATE_APP_DATA', payload: { appData: { school_id: 9 } } })
})
afterEach(() => jest.useRealTimers())

describe('somebody who is signed in', () => {
  // The store and the service must name the same account, so the key goes to both.
  const signIn = (user_id: number) => {
    const userData: UserRecord = { user_id, userType: 'lv_parent', authentication_key: `key-${user_id}` }
    send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: user_id, isloggedIn: true, userData } })
    setToken(userData.authentication_key)
  }
  beforeEach(() => signIn(1))

  test.each([
    ['as a guest', guest, 'new'],
    ['as the last one where no guest is let in', {}, 'last'],
  ])(
    'is told once that the sign-in has ended, and signs in over the screen: %s',
    async (_way, answers, token) => {
      // Kept in both rows: the first shows that a fresh guest token wins over it, the second that
      // it serves when guest-login is refused.
      await keepGuest({ authentication_key: 'last' })
      serve(answers)
      await failTwice()
      await settled(1200)
      expect(says).toHaveBeenCalledTimes(1)
      expect(says.mock.calls[0][0]).toBe('Your sign-in has ended')
      pressOk()
      await settled()
      expect(open.mock.calls).toEqual([['LoginScreen', { isBack: true }, { pop: true }]])
      expect(getToken()).toBe(token)
    },
  )

  test('stays when only one call is refused', async () => {
    // The two calls get 401, but get-user-data still answers for this account, so no message may
    // come.
    serve({ 'get-user-data': { user_data: {} } })
    await failTwice()
    await settled(1200)
    expect(says).not.toHaveBeenCalled()
  })

  test('closes an open window first; what they could not close gives way', async () => {
    serve(guest)
    const sheet = render(createElement(WindowTop))
    await failTwice()
    await settled(1200)
    pressOk()
    // The window stays mounted, so even after five seconds the sign-in has not opened over it.
    await settled(5000)
    expect(open).not.toHaveBeenCalled()
    // Meanwhile a refused call tells the user to close the window, while the error of
    // get-user-data keeps its status of 401.
    expect(failureText(await Services.getFeeds().catch(reason => reason))).toMatch('Close this')
    await expect(Services.getUserdata()).rejects.toHaveProperty('http_status', 401)
    // It may come up behind the window.
    const form = render(createElement(WindowTop))
    // The form takes itself away when the sign-in is about to open; the sheet has no such handler
    // and is unmounted by hand.
    const stop = onSignInAgain(form.unmount)
    sheet.unmount()
    await settled(600)
    expect(open).toHaveBeenCalled()
    // With the window gone, the advice to close it is gone too, and the general text is back.
    expect(failureText(undefined)).toBe('Something Went Wrong!')
    stop()
  })

  test('is told again when something has led back past the sign-in', async () => {
    serve(guest)
    // The token in use is now another than the signed-in account's key-1, and its refusal must
    // still be told.
    setToken('guest')
    await failTwice()
    await settled(1200)
    expect(says).toHaveBeenCalledTimes(1)
    pressOk()
    await settled()
  })

  test('is told of a sign-in that is refused while that of the account before is checked', async () => {
    let answer = () => {}
    held = new Promise(resolve => (answer = resolve))
    serve(guest)
    await failTwice()
    // The second account comes in and is refused while the first one's check still hangs; the
    // release afterwards must lead to one message, not to two or none.
    signIn(2)
    await failTwice()
    answer()
    await settled(1200)
    expect(says).toHaveBeenCalledTimes(1)
    pressOk()
    await settled()
    expect(open).toHaveBeenCalled()
  })

  // The number is how long the clock runs before the change of account. At 0 the check is still
  // held, at 100 it has been answered, and by 1200 the message has had time to show.
  test.each([
    ['while the old one is checked', 0],
    ['before the old one is told of', 100],
    ['before they have read that the old one is over', 1200],
  ])('changes to another account %s, and its own sign-in is looked after', async (_when, ms) => {
    let answer = () => {}
    held = new Promise(resolve => (answer = resolve))
    serve(guest)
    await failTwice()
    if (ms) answer()
    await settled(ms)
    signIn(2)
    serve({ 'get-app-data': { app_status: 1 }, 'get-user-data': { user_data: { userType: 'lv_parent' } } })
    beginLanding()
    // Releases the check in the row with 0; in the others it was released before, and resolving a
    // promise twice changes nothing.
    answer()
    await settled(1200)
    // In the last row this answers the message about the old account, which must no longer open
    // the sign-in for the new one.
    pressOk()
    await settled(1200)
    expect(open).not.toHaveBeenCalled()

    // From here on the second account's own token is refused, and it must be told as the first
    // would have been.
    says.mockClear()
    serve(guest)
    await failTwice()
    await settled(1200)
    expect(says).toHaveBeenCalledTimes(1)
    pressOk()
    await settled()
  })
})

test('a visitor gets another guest sign-in and notices nothing', async () => {
  // With no account in the store and GuestLogin in front, the token is replaced by the one from
  // guest-login without a message.
  send({ type: 'REMOVE_USERS' })
  shows('GuestLogin')
  setToken('old')
  serve(guest)
  await failTwice()
  await settled()
  expect(getToken()).toBe('new')
  expect(says).not.toHaveBeenCalled()
})
