import { goBack, open, route } from '@test/app'
import { act } from '@testing-library/react-native'
import { setToken } from '@/services'
import { navigationRef } from '@/session/navigator'

test('whoever has to sign in again while adding an account does not get back without that', async () => {
  await open('LoginScreen', { as: 'teacher' })
  setToken('guest')
  act(() => navigationRef.navigate('LoginScreen', { isBack: true }, { pop: true }))
  await goBack()
  expect(route().name).toBe('SplashScreen')
})
