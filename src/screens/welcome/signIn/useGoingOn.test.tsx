/*
 * Runs the sign-in inside the whole app to check where people land when they go back, leave before
 * the answer or sign in again as the same user. Two helpers set the scene: `mustSignIn` brings
 * about an ended sign-in, and `signInSlowly` sends the form but holds the answer until the test
 * lets it go.
 */
import { goBack, open, press, route, service, type } from '@test/app'
import { act } from '@testing-library/react-native'
import { getToken, setToken } from '@/services'
import { navigationRef } from '@/session/navigator'
import { store } from '@/store'

/** The sign-in was open to add an account, and now has to be passed. */
async function mustSignIn() {
  await open('LoginScreen', { as: 'teacher' })
  setToken('guest')
  // `pop` goes back to the sign-in that is already open, so `isBack` turns true on a mounted
  // screen and its effect has to run again.
  act(() => navigationRef.navigate('LoginScreen', { isBack: true }, { pop: true }))
}

/** Gives what answers it. */
async function signInSlowly() {
  await type('Enter username', 'parent')
  await type('Password', 'school')
  const answer = service.hang('Login')
  await press('Login')
  return answer
}

test('whoever has to sign in again while adding an account does not get back without that', async () => {
  await mustSignIn()
  await goBack()
  expect(route().name).toBe('SplashScreen')
})

test.each([
  ['back, from adding an account,', () => open('LoginScreen', { as: 'teacher' }), goBack, 'main'],
  ['back, from having to sign in again,', mustSignIn, goBack, 'SplashScreen'],
  ['on, to forgotten passwords,', mustSignIn, () => press('Forgot Credentials'), 'OptionsForgot'],
])('a late answer signs nobody in who has gone %s and opens nothing', async (_way, begin, leave, page) => {
  await begin()
  const inUse = () => [store.getState().UserReducer.userId, getToken()]
  const before = inUse()
  // The order is the point: the form is sent, the page is left, and only then does the answer
  // arrive.
  const answer = await signInSlowly()
  await leave()
  await answer()
  expect(route().name).toBe(page)
  expect(inUse()).toEqual(before)
})

test('the same user goes on with the screens underneath', async () => {
  await open('Admin', { as: 'teacher' })
  const front = () => navigationRef.getRootState()?.routes.at(-1)?.key
  // A route's key belongs to one opened screen. Finding the same key at the end shows that the old
  // screen came back, not a new one of the same name.
  const side = front()
  setToken('guest')
  act(() => navigationRef.navigate('LoginScreen', { isBack: true }))
  await type('Enter username', 'teacher')
  await type('Password', 'school')
  await press('Login')
  expect(front()).toBe(side)
})
