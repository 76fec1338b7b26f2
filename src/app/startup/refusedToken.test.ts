import { alert } from '@/platform/dialogs'
import { getToken, Services, setToken } from '@/services'
import { navigationRef } from '@/session/navigator'
import { send } from '@/store'
import { followRefusedTokens } from './refusedToken'

jest.mock('@/platform/brand', () => ({ brand: jest.requireActual('../../../brands/sample.json') }))
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/secureStorage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
jest.mock('@/platform/device', () => ({ os: 'android', uniqueId: async () => 'phone-1' }))

const says = jest.mocked(alert)
const reset = jest.spyOn(navigationRef, 'resetRoot').mockImplementation()
const open = jest.spyOn(navigationRef, 'navigate').mockImplementation()

/** What the service answers at each address; anything else is refused for its token. */
function serve(answers: Record<string, object>) {
  global.fetch = jest.fn(async (address: string) => {
    const data = answers[new URL(address).pathname.split('/').at(-1) as string]
    const body = data ? { status: 'success', data } : { status: 'error', message: 'Unauthenticated.' }
    return new Response(JSON.stringify(body), { status: data ? 200 : 401 })
  }) as typeof fetch
}

const settled = (ms = 20) => new Promise(resolve => setTimeout(resolve, ms))
const failTwice = () => Promise.allSettled([Services.getFeeds(), Services.getEventListAdmin()])

beforeAll(followRefusedTokens)
beforeEach(() => says.mockClear())

describe('somebody who is signed in', () => {
  beforeEach(() => {
    const userData = { user_id: 1, userType: 'lv_parent', authentication_key: 'key-1' }
    send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 1, isloggedIn: true, userData } })
    setToken('key-1')
  })

  test.each([
    ['signs in anew over the screen', { 'guest-login': { authentication_key: 'new', user_id: 1 } }],
    ['goes on from the start where no guest is let in', {}],
  ])('is told once that the sign-in has ended, and %s', async (_way, answers) => {
    send({ type: 'UPDATE_APP_DATA', payload: { appData: { school_id: 9 } } })
    serve(answers)
    await failTwice()
    await settled(900)
    expect(says).toHaveBeenCalledTimes(1)
    expect(says.mock.calls[0][0]).toBe('Your sign-in has ended')
    says.mock.calls[0][2]?.[0].onPress?.()
    await settled()
    if ('guest-login' in answers) expect(open).toHaveBeenCalledWith('LoginScreen', { isBack: true })
    else expect(reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'SplashScreen' }] })
  })

  test('stays when only one call is refused', async () => {
    serve({ 'get-user-data': { user_data: {} } })
    await failTwice()
    await settled(900)
    expect(says).not.toHaveBeenCalled()
  })
})

test('a visitor gets another guest sign-in and notices nothing', async () => {
  send({ type: 'REMOVE_USERS' })
  send({ type: 'UPDATE_APP_DATA', payload: { appData: { school_id: 9 } } })
  setToken('old')
  serve({ 'guest-login': { authentication_key: 'new', user_id: 1 } })
  await failTwice()
  await settled()
  expect(getToken()).toBe('new')
  expect(says).not.toHaveBeenCalled()
})
