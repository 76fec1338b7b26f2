/*
 * Checks that late actions from a covered page neither open anything over the top page nor close
 * it.
 */
import { CommonActions } from '@react-navigation/native'
import { getCurrentRoute, navigationRef } from '@/session/navigator'
import { phone } from './phone'

beforeAll(phone.start)
afterAll(phone.closeWindow)

test('a page beneath another one opens nothing over it, and goes without taking it along', async () => {
  await phone.enter('admin')
  const home = phone.route()
  await phone.open({ side: 'staff', name: 'AddExtType' })
  // Read before PrivacyPolicy opens, or the key would be that page's.
  const source = getCurrentRoute()?.key
  navigationRef.dispatch(CommonActions.navigate('PrivacyPolicy'))
  await phone.rest()
  for (const late of [CommonActions.navigate('ListExType'), CommonActions.goBack()]) {
    navigationRef.dispatch({ ...late, source })
    await phone.rest()
    expect(phone.route()).toBe('PrivacyPolicy')
  }
  navigationRef.goBack()
  await phone.rest()
  // One step back reaches home, because the late goBack has already removed AddExtType from
  // beneath.
  expect(phone.route()).toBe(home)
  expect(phone.takeFindings()).toEqual([])
})
