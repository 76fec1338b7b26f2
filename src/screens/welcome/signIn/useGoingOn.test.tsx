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

test('whoever has to sign in again while adding an account does not get back without that', async () => {
  await mustSignIn()
  await goBack()
  expect(route().name).toBe('SplashScreen')
})

test('a sign-in that is answered late leads whoever has left its page to the start', async () => {
  await mustSignIn()
  await type('Enter username', 'teacher')
  await type('Password', 'school')
  const answer = service.hang('Login')
  await press('Login')
  await goBack()
  act(() => navigationRef.navigate('GuestLogin'))
  await answer()
  expect(route().name).toBe('SplashScreen')
})
