// The native packages, and nothing of the app. Expo's own mostly need nothing here: the preset answers for them.
// A package that can't be loaded without a phone gets its mock below: `mockView` for what it draws, and the least that
// the app's file in `src/platform/` calls.

const mockDevice = () => require('./rig/device').device
/** A package whose default export is a native view. The name must begin with a capital. */
const mockView = (name, more) => ({
  __esModule: true,
  // React is required at each drawing, not once at the top, so the element comes from the module
  // registry in use at that moment. As `name` is a string, React treats it as a host element and
  // the tree shows it by that name.
  default: props => require('react').createElement(name, props),
  ...more,
})
/**
 * A subscription that can be removed but never reports anything: the listener handed in is
 * dropped.
 */
const mockListener = () => ({ remove() {} })
const mockGranted = async () => ({ status: 'granted', granted: true, canAskAgain: true })

// What the phone keeps and knows

jest.mock('expo-constants', () => ({
  ...jest.requireActual('expo-constants'),
  __esModule: true,
  default: {
    executionEnvironment: 'bare',
    linkingUri: '',
    expoConfig: {
      scheme: globalThis.outside.brand.applicationId,
      extra: { brand: globalThis.outside.brand },
    },
  },
}))
// Each method asks for the device anew, so a value lands on the one that is current at the call,
// not at the time of mocking.
jest.mock('@react-native-async-storage/async-storage', () => ({
  // A Map gives undefined for a missing key, which becomes null here; a stored empty text comes
  // back as it is.
  getItem: async key => mockDevice().stored.get(key) ?? null,
  // `void` drops the Map that `set` returns, so the promise resolves to undefined.
  setItem: async (key, text) => void mockDevice().stored.set(key, text),
  removeItem: async key => void mockDevice().stored.delete(key),
  clear: async () => mockDevice().stored.clear(),
}))
// Secrets have a store of their own, so `clear` above leaves them in place.
jest.mock('expo-secure-store', () => ({
  getItemAsync: async key => mockDevice().secrets.get(key) ?? null,
  setItemAsync: async (key, text) => void mockDevice().secrets.set(key, text),
  deleteItemAsync: async key => void mockDevice().secrets.delete(key),
}))
jest.mock('expo-application', () => ({
  applicationId: 'school.sample',
  nativeApplicationVersion: '1.0.0',
  getAndroidId: () => 'an-android',
  getIosIdForVendorAsync: async () => 'an-iphone',
}))
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
)
jest.mock('expo-updates', () => ({ isEnabled: false, isEmbeddedLaunch: true, latestContext: {} }))

// Files and payments: the walk presses nothing, so most of these only have to load

jest.mock('expo-image-picker', () => {
  // Without a duration the default 0 passes the check below, as does 600, while 601 with editing
  // on iOS throws. As the function is async, the caller gets a rejected promise.
  const pick = async ({ allowsEditing, videoMaxDuration = 0 }) => {
    // The rule of the package's own code for iPhones, for pictures too.
    if (process.env.EXPO_OS === 'ios' && allowsEditing && videoMaxDuration > 600)
      throw new Error("'videoMaxDuration' limits to 600 when 'allowsEditing=true'")
    return { assets: [{ uri: 'file:///cache/picked.jpg', type: 'image', fileSize: 2048 }] }
  }
  return { launchCameraAsync: pick, launchImageLibraryAsync: pick }
})
jest.mock('expo-media-library', () => ({
  getPermissionsAsync: mockGranted,
  requestPermissionsAsync: mockGranted,
}))
jest.mock('react-native-blob-util', () => ({}))
jest.mock('react-native-razorpay', () => ({}))

// The app's own module, on iOS

Object.assign(globalThis.expo.modules, { PreventRecording: { isCapturing: async () => false } })

// Notifications

jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics() {}, logEvent: async () => {} }))
jest.mock('@react-native-firebase/messaging', () => ({
  AuthorizationStatus: { AUTHORIZED: 1, PROVISIONAL: 2 },
  getMessaging() {},
  // 1 is `AUTHORIZED` in the table above, so permission counts as given.
  requestPermission: async () => 1,
  registerDeviceForRemoteMessages: async () => {},
  getToken: async () => 'a-push-token',
  deleteToken: async () => {},
  getInitialNotification: async () => null,
  // The outer function ignores its listener, and the inner one is the unsubscribe function that
  // the caller gets back.
  onTokenRefresh: () => () => {},
  onNotificationOpenedApp: () => () => {},
  onMessage(_messaging, listener) {
    // A new function for each registration: the same listener registered twice gets two entries,
    // and unsubscribing one leaves the other.
    const own = message => listener(message)
    // The collection is looked up once, so the unsubscribe function below removes from the same
    // one it added to.
    const { pushListeners } = mockDevice()
    pushListeners.add(own)
    return () => pushListeners.delete(own)
  },
  setBackgroundMessageHandler(_messaging, handler) {
    // There is one slot, so a later handler replaces the earlier one.
    mockDevice().backgroundHandler = handler
  },
}))
jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  SchedulableTriggerInputTypes: {},
  getPermissionsAsync: mockGranted,
  requestPermissionsAsync: mockGranted,
  setNotificationHandler() {},
  setNotificationChannelAsync: async () => {},
  // Only the title is kept, and the trigger is ignored: a notification counts as posted at once
  // and is never listed as scheduled.
  scheduleNotificationAsync: async ({ content }) => void mockDevice().posted.push(content.title),
  getAllScheduledNotificationsAsync: async () => [],
  cancelScheduledNotificationAsync: async () => {},
  cancelAllScheduledNotificationsAsync: async () => {},
  addNotificationResponseReceivedListener: mockListener,
  getLastNotificationResponse: () => null,
}))

// Touches, motion and the keyboard: the packages' own mocks

require('react-native-gesture-handler/jestSetup')
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))

// Views and players

jest.mock('@react-native-community/datetimepicker', () =>
  mockView('DatePicker', { DateTimePickerAndroid: { open() {}, dismiss: async () => true } }),
)
jest.mock('react-native-pdf', () => mockView('Pdf'))
// Default and named import both draw an element called `WebView`, so the tree looks the same
// either way.
jest.mock('react-native-webview', () => mockView('WebView', { WebView: 'WebView' }))
jest.mock('@react-native-community/slider', () => mockView('Slider'))
jest.mock('react-native-maps', () => {
  // Required inside, because Jest lifts this factory above the file's other code and refuses most
  // outside variables.
  const { createElement, useImperativeHandle } = require('react')
  const moves = ['animateCamera', 'animateToRegion', 'fitToCoordinates', 'fitToElements', 'setCamera']
  function MapView({ ref, ...props }) {
    // The ref receives an object of camera methods that do nothing, made once because the
    // dependency list is empty.
    useImperativeHandle(ref, () => Object.fromEntries(moves.map(move => [move, () => {}])), [])
    return createElement('MapView', props)
  }
  // Pairs of export and element name: `Marker` becomes the host element `MapMarker`.
  const parts = ['Callout', 'Circle', 'Marker', 'Polyline'].map(name => [name, `Map${name}`])
  return { __esModule: true, default: MapView, ...Object.fromEntries(parts), PROVIDER_GOOGLE: 'google' }
})
jest.mock('expo-video', () => ({
  VideoView: 'VideoView',
  // State keeps the first player, so every redraw sees the same object and effects depending on it
  // don't run again.
  useVideoPlayer: () => require('react').useState({ play() {}, pause() {}, addListener: mockListener })[0],
}))
jest.mock('expo-libvlc-player', () => ({ LibVlcPlayerView: 'LibVlcPlayerView' }))
jest.mock('expo-audio', () => {
  const { useState } = require('react')
  const player = () => ({
    ...Object.fromEntries(['play', 'pause', 'replace', 'remove', 'release'].map(name => [name, () => {}])),
    seekTo: async () => {},
    addListener: mockListener,
  })
  const recorder = () => ({ record() {}, prepareToRecordAsync: async () => {}, stop: async () => {} })
  return {
    RecordingPresets: {},
    createAudioPlayer: player,
    // `player` is passed uncalled, as the initializer: React calls it at mount, whereas
    // `createAudioPlayer` makes a new player at each call.
    useAudioPlayer: () => useState(player)[0],
    // The status is fixed: `play` on the player leaves `playing` false and the time at 0 of 60.
    useAudioPlayerStatus: () => ({ isLoaded: true, playing: false, currentTime: 0, duration: 60 }),
    useAudioRecorder: () => useState(recorder)[0],
    useAudioRecorderState: () => ({ isRecording: false, durationMillis: 0 }),
    setAudioModeAsync: async () => {},
    getRecordingPermissionsAsync: mockGranted,
    requestRecordingPermissionsAsync: mockGranted,
  }
})
