import { goBack, open, press, route, service, type } from '@test/app'
import { act } from '@testing-library/react-native'
import { setToken } from '@/services'
import { navigationRef } from '@/session/navigator'

/** The sign-in was open to add an account, and now has to be passed. */
async function mustSignIn() {
  await open('LoginScreen', { as: 'teacher' })
  setToken('guest')
  act(() => navigationRef.navigate('LoginScreen', { isBack: true }, { pop: true }))
}

/** Gives what answers it. */
async function signInSlowly() {
  await type('Enter username', 'teacher')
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

test.each(['GuestLogin', 'Admin'] as const)(
  'a sign-in that is answered late leads whoever has left its page for %s to the start',
  async page => {
    await mustSignIn()
    const answer = await signInSlowly()
    await goBack()
    act(() => navigationRef.navigate(page))
    await answer()
    expect(route().name).toBe('SplashScreen')
  },
)

test('a sign-in that is answered late leads from the page for forgotten passwords back to the side', async () => {
  await open('Admin', { as: 'teacher' })
  const front = () => navigationRef.getRootState()?.routes.at(-1)?.key
  const side = front()
  setToken('guest')
  act(() => navigationRef.navigate('LoginScreen', { isBack: true }))
  const answer = await signInSlowly()
  await press('Forgot Credentials')
  await answer()
  expect(front()).toBe(side)
})
