/*
 * Starts the app's code and opens and closes its window separately, as Android may do. Each test
 * gets fresh modules and a wiped device, so it begins like a new process. For that reason the
 * app's modules are required within the tests: an import at the top would belong to an older set
 * of modules.
 */
import { device, wipeDevice } from './rig/device'

// On Android the app's code and its window, the activity, don't live equally long.

let phone: typeof import('./phone').phone

beforeEach(() => {
  // Must come before phone is required, or the app would keep the state and listeners of the last
  // test.
  jest.resetModules()
  wipeDevice()
  phone = require('./phone').phone
})
afterEach(async () => {
  // Closed before the findings are read, so that complaints during unmounting count too.
  await phone.closeWindow()
  expect(phone.takeFindings()).toEqual([])
})

test('started by a push, the app asks nobody, and its later window keeps clear of the bars', async () => {
  // Set before the launch, since the app's code runs there with no window to draw in.
  device.hasWindow = false
  await phone.launch()
  expect(device.backgroundHandler).toBeDefined()
  expect(device.asked).toEqual([])

  await phone.openWindow()
  const { createElement } = require('react') as typeof import('react')
  const { Layer } = require('@/components/base/Layer') as typeof import('@/components/base/Layer')
  const { SafeAreaInsetsContext } = require('react-native-safe-area-context')
  const { present } = require('@/platform/overlays') as typeof import('@/platform/overlays')
  const content = jest.fn()
  present(createElement(Layer, null, createElement(SafeAreaInsetsContext.Consumer, null, content as never)))
  await phone.rest()
  // The last call counts: the insets may change until the layer has come to rest.
  expect(content.mock.lastCall?.[0]).toEqual(device.insets)
})

test('in a window that is made anew, a parent is at home and a push is posted once', async () => {
  // With its code at hand, the first window opens with the guests' page instead of the start screen.
  require('@/app/Window')
  require('@/screens/welcome/visitor/GuestLogin')
  await phone.start()
  await phone.enter('parent')
  await phone.closeWindow()
  await phone.openWindow()
  expect(phone.route()).toBe('Home')

  // A listener left over from the closed window would post the same push a second time.
  for (const listener of device.pushListeners) listener({ notification: { title: 'Sports day' } })
  await phone.rest()
  expect(device.posted.filter(title => title === 'Sports day')).toHaveLength(1)
})

test('the back button closes the sign-in, not the PDF under it', async () => {
  await phone.start()
  await phone.enter('admin')
  await phone.open({ side: 'staff', name: 'PDFViewer', example: { uri: '/files/receipt/1.pdf' } })
  // Goes through the navigator itself, because phone.open would begin a route afresh and the PDF
  // has to stay underneath.
  require('@/session/navigator').navigationRef.navigate('LoginScreen', { isBack: true })
  await phone.rest()
  expect(phone.route()).toBe('LoginScreen')

  await phone.pressBack()
  expect(phone.route()).toBe('PDFViewer')
  await phone.pressBack()
  expect(phone.route()).not.toBe('PDFViewer')
})
