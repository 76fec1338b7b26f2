import { reply } from '@test/reply'
import { pass } from '@test/time'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { type ComponentType, createElement } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { getToken, Services, setToken } from '@/services'
import { send, store } from '@/store'
import { DomainAuth } from './DomainAuth'
import { Login } from './Login'

// Jest lifts these calls above the imports, so the factory has to `require` its fixture instead of
// using an imported name.
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/device', () => ({ kind: 'android', uniqueId: async () => 'phone' }))

const navigation = { navigate: jest.fn(), goBack: jest.fn(), reset: jest.fn(), isFocused: () => true }
/**
 * The empty `route` makes `useGoingOn` fall back to `isBack = false`, so signing in here leads to
 * a reset to the start.
 */
const open = (Screen: ComponentType<never>) =>
  render(
    <>
      {createElement(Screen, { navigation, route: {} } as never)}
      <DialogHost />
    </>,
  )

beforeEach(() => {
  jest.useFakeTimers()
  // Forgets the recorded calls, which the counts below rely on, but leaves spies on `Services` in
  // place with the answers they were given.
  jest.clearAllMocks()
  send({ type: 'REMOVE_USERS' })
  setToken()
})
afterEach(() => jest.useRealTimers())

function type(username: string, password: string) {
  fireEvent.changeText(screen.getByPlaceholderText('Enter username'), username)
  fireEvent.changeText(screen.getByPlaceholderText('***********'), password)
}
/**
 * The header's title and the button bear the same word; the second match is the button.
 */
const submit = () => fireEvent.press(screen.getAllByText('Login')[1])

test('signing in adds an account, puts it into use and starts anew', async () => {
  const before = { user_id: 1, authentication_key: 'old' }
  const payload = { userGroups: [], userId: 1, isloggedIn: true, userData: before }
  send({ type: 'ADD_USER_DATA', payload })
  // User 1 leaves four unread diary entries behind. User 2 is somebody else, so `signIn` has to
  // clear them, and the count is expected to be 0 below.
  send({ type: 'ADD_COUNTERS', payload: { counter: 4, type: 'diary' } })
  const login = jest
    .spyOn(Services, 'Login')
    .mockResolvedValue(reply({ user_data: { user_id: 2, authentication_key: 'new' }, userType: 'lv_parent' }))

  open(Login)
  type(' asha ', 'secret ')
  submit()
  // The second press comes while the first request is still under way and must not send another.
  submit()
  await pass(0)

  expect(login).toHaveBeenCalledTimes(1)
  expect(login.mock.calls[0][0]).toMatchObject({
    username: ' asha ',
    password: 'secret ',
    user_type: '3',
    device_type: 'android',
    appId: 'alpha',
  })
  expect(getToken()).toBe('new')
  const { UserReducer, CommonCMPTReducer } = store.getState()
  expect(UserReducer.userGroups.map(({ userData, isloggedIn }) => [userData.user_id, isloggedIn])).toEqual([
    [1, false],
    [2, true],
  ])
  // The answer holds the type beside the record, not in it; `askForAccount` copies it into the
  // record under both names.
  expect(UserReducer.userData).toMatchObject({ user_type: 'lv_parent', userType: 'lv_parent' })
  expect(CommonCMPTReducer.diaryCounters).toBe(0)
  expect(navigation.reset).toHaveBeenCalledWith({ index: 0, routes: [{ name: 'SplashScreen' }] })
})

// Each row gives a name, what the service does, how long to wait and the words expected. The
// answers are functions, so that a rejected promise comes into being only when it is asked for and
// somebody handles it.
test.each<[string, () => Promise<unknown>, number, string]>([
  ['a refusal', () => Promise.reject('Wrong password'), 0, 'Wrong password'],
  ['no connection', () => Promise.reject(), 0, 'Something Went Wrong!'],
  ['an answer without an account', async () => reply([]), 0, 'Something Went Wrong!'],
  ['no answer', () => new Promise(() => {}), 30_000, 'The school took too long to answer. Try again.'],
])('%s is told in words; what was typed stays, and nobody is signed in', async (_case, answer, ms, words) => {
  jest.spyOn(Services, 'Login').mockImplementation(answer as never)
  open(Login)
  type('asha', 'secret')
  submit()
  await pass(0)
  // Matters for the row without an answer: 30,000 ms is the `patience` of `askForAccount`. The
  // other rows have settled by then and pass 0.
  await pass(ms)
  await pass(500)
  expect(screen.getByText(words)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
  expect(screen.getByDisplayValue('asha')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('secret')).toBeOnTheScreen()
  expect([getToken(), store.getState().UserReducer.userGroups]).toEqual([undefined, []])
  expect(navigation.reset).not.toHaveBeenCalled()
})

test('only a school that was picked, and whose name still stands there, is opened', async () => {
  const schools = [{ name: 'Alpha School', app_id: 'alpha' }]
  const search = jest.spyOn(Services, 'appSchoolSearch').mockResolvedValue(reply(schools))
  const check = jest.spyOn(Services, 'getAppDataAdmin').mockResolvedValue(reply({}))
  open(DomainAuth)
  const field = screen.getByPlaceholderText('Varnoke India')
  fireEvent.changeText(field, 'al')
  // Shorter than the 500 ms that `useSchoolSearch` waits, so the next change cancels the search
  // for 'al', and 'alp' is the one text sent.
  await pass(300)
  fireEvent.changeText(field, 'alp')
  await pass(500)
  expect(search.mock.calls).toEqual([[{ search: 'alp' }]])

  fireEvent.press(screen.getByText('Alpha School'))
  // One letter short of the picked name. Continue now has to answer with a dialog and must not ask
  // for the school's data.
  fireEvent.changeText(field, 'Alpha Schoo')
  fireEvent.press(screen.getByText('Continue'))
  fireEvent.press(screen.getByText('OK'))
  expect(check).not.toHaveBeenCalled()

  await pass(500)
  fireEvent.press(screen.getByText('Alpha School'))
  fireEvent.press(screen.getByText('Continue'))
  await pass(0)
  expect(store.getState().CommonCMPTReducer.AppId).toBe('alpha')
  expect(navigation.reset).toHaveBeenCalledTimes(1)
})
