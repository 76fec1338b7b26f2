// biome-ignore-all lint/suspicious/noReactNativeDeepImports: the rig stands in for the native side

// React Native as near to a phone as it runs here: the preset's shells of these would hide what is wrong.
jest.unmock('react-native/Libraries/Components/View/View')
jest.unmock('react-native/Libraries/Components/View/ViewNativeComponent')
jest.unmock('react-native/Libraries/Components/ScrollView/ScrollView')
jest.unmock('react-native/Libraries/Text/Text')
jest.unmock('react-native/Libraries/Modal/Modal')
jest.unmock('react-native/Libraries/AppState/AppState')
jest.unmock('react-native/Libraries/Components/RefreshControl/RefreshControl')
jest.unmock('react-native/Libraries/Components/ActivityIndicator/ActivityIndicator')
jest.unmock('react-native/Libraries/Image/Image')

jest.mock('react-native/Libraries/NativeComponent/NativeComponentRegistry', () => ({
  get: name => name,
  getWithFallback_DEPRECATED: name => name,
  setRuntimeConfigProvider() {},
}))
jest.mock('react-native/Libraries/ReactNative/RendererProxy', () => ({
  findNodeHandle: view => (view ? 1 : null),
  dispatchCommand() {},
  sendAccessibilityEvent() {},
  isChildPublicInstance: () => false,
  unstable_batchedUpdates: run => run(),
}))

// Nothing is drawn in `act`: the app runs by itself, as it does on a phone.
globalThis.IS_REACT_ACT_ENVIRONMENT = false
globalThis.FormData = require('react-native/Libraries/Network/FormData').default

// The preset's clock is a mock, which would keep each of React's millions of calls.
performance.now = Date.now

const { device } = require('./device')
const modules = require('react-native/Libraries/BatchedBridge/NativeModules').default
const define = (name, module) => Object.defineProperty(modules, name, { configurable: true, value: module })
const events = { addListener() {}, removeListeners() {} }

define('DeviceInfo', {
  getConstants() {
    const window = { ...device.size, scale: 3, fontScale: 1 }
    return { Dimensions: { window, screen: window } }
  },
})
define('PlatformConstants', {
  getConstants: () => ({
    reactNativeVersion: { major: 1000, minor: 0, patch: 0 },
    Version: 35,
    Release: '15',
    osVersion: '18.0',
  }),
})
define('AppState', {
  ...events,
  getConstants: () => ({ initialAppState: device.hasWindow ? 'active' : 'background' }),
  getCurrentAppState() {},
})
define('DeviceEventManager', { invokeDefaultBackPressHandler() {} })
define('ImageLoader', {
  getSize: async () => (process.env.EXPO_OS === 'ios' ? [320, 240] : { width: 320, height: 240 }),
  getSizeWithHeaders: async () => ({ width: 320, height: 240 }),
  prefetchImage: async () => true,
})
define('PermissionsAndroid', { checkPermission: async () => true })
define('RNCSafeAreaContext', {
  getConstants: () => ({
    initialWindowMetrics: device.hasWindow
      ? { frame: { x: 0, y: 0, ...device.size }, insets: device.insets }
      : null,
  }),
})

// An animation ends at once. One that goes round for ever is left running, or no screen with one would rest.
modules.NativeAnimatedModule.startAnimatingNode = (_id, _node, { iterations, toValue }, end) => {
  if (iterations !== -1) setTimeout(() => end({ finished: true, value: toValue }))
}
