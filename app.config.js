const { readBrand } = require('./scripts/brand')
const { placeholders } = require('./scripts/googleServices')
const { buildNumberOf, withUploadKey, withVariables } = require('./scripts/release')

const { BRAND = 'sample', GOOGLE_MAPS_KEY_ANDROID, GOOGLE_MAPS_KEY_IOS } = process.env
const brand = readBrand()
const version = '1.0.0'

// Only a build that speaks to the sample school opens screens from its address: no other one holds that code.
process.env.EXPO_PUBLIC_SAMPLE = brand.sample ? '1' : ''

const firebase = placeholders(brand.applicationId)
const buildNumber = buildNumberOf(version)
const updateChannel = process.env.UPDATE_CHANNEL ?? brand.updateChannel

// iOS has one text for each ability, whichever package asks for it.
const cameraPermission = 'Allow $(PRODUCT_NAME) to take photos and to scan QR codes.'
const microphonePermission = 'Allow $(PRODUCT_NAME) to record the sound of your videos.'
const photosPermission =
  'Allow $(PRODUCT_NAME) to save photos and videos from the school in an album of their own.'
// The app itself never asks where the phone is.
const locationPermission =
  'A web page that you open in $(PRODUCT_NAME), such as a payment page, wants to know where you are.'

/** Android gets a free face under the names that iOS has of its own. */
const face = (fontFamily, file, weight, style = 'normal') => ({
  fontFamily,
  fontDefinitions: [{ path: `./node_modules/@expo-google-fonts/inter/${file}.ttf`, weight, style }],
})
const faces = [
  face('HelveticaNeue-Ultralight', '100Thin/Inter_100Thin', 100),
  face('HelveticaNeue-Thin', '200ExtraLight/Inter_200ExtraLight', 200),
  face('HelveticaNeue-Light', '300Light/Inter_300Light', 300),
  face('HelveticaNeue-Medium', '500Medium/Inter_500Medium', 500),
  face('HelveticaNeue-Bold', '700Bold/Inter_700Bold', 700),
  face('HelveticaNeue-RegularItalic', '400Regular_Italic/Inter_400Regular_Italic', 400, 'italic'),
]

/** @type {import('expo/config').ExpoConfig} */
module.exports = {
  name: brand.name,
  slug: BRAND,
  version,
  // Google's sign-in returns to an address made of its client id, on iOS.
  scheme: [brand.applicationId, brand.googleClientId.split('.').reverse().join('.')].filter(Boolean),
  platforms: ['android', 'ios', 'web'],
  orientation: 'portrait',
  icon: brand.icon,
  web: { output: 'single', themeColor: brand.color, favicon: brand.icon },
  android: {
    package: brand.applicationId,
    versionCode: buildNumber,
    blockedPermissions: [
      // The system's own picker and camera need none of these, and Google Play refuses needless access to photos.
      'android.permission.READ_MEDIA_IMAGES',
      'android.permission.READ_MEDIA_VIDEO',
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
      'android.permission.RECORD_AUDIO',
      // A package asks for them; the app never does.
      'android.permission.ACCESS_FINE_LOCATION',
      'android.permission.ACCESS_COARSE_LOCATION',
      // Only for React Native's own messages to developers.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Children use this app: nobody follows them by an advertising id. See firebase.json too.
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_ADSERVICES_AD_ID',
    ],
    adaptiveIcon: {
      foregroundImage: brand.mark,
      monochromeImage: brand.mark,
      backgroundColor: brand.color,
    },
    googleServicesFile: process.env.GOOGLE_SERVICES_ANDROID ?? firebase.android,
  },
  ios: {
    bundleIdentifier: brand.applicationId,
    buildNumber: String(buildNumber),
    userInterfaceStyle: 'light',
    supportsTablet: true,
    // Only then does an iPad stay upright: the layout keeps the size of the start.
    requireFullScreen: true,
    googleServicesFile: process.env.GOOGLE_SERVICES_IOS ?? firebase.ios,
    infoPlist: {
      ITSAppUsesNonExemptEncryption: false,
      LSApplicationQueriesSchemes: ['whatsapp', 'upi', 'phonepe', 'gpay', 'tez', 'paytmmp', 'tel', 'mailto'],
    },
  },
  runtimeVersion: { policy: 'appVersion' },
  updates: brand.hosts.updates
    ? {
        url: brand.hosts.updates,
        checkAutomatically: 'NEVER',
        requestHeaders: { 'expo-channel-name': updateChannel },
      }
    : { enabled: false },
  extra: { brand: { ...brand, updateChannel } },
  plugins: [
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          // Built with Xcode 27, an app without scenes ends at its start.
          enableSceneSupport: true,
          forceStaticLinking: ['RNFBApp', 'RNFBMessaging', 'RNFBAnalytics'],
        },
        android: {
          packagingOptions: { pickFirst: ['**/libc++_shared.so'] },
          // The sample school speaks plain HTTP on the developer's own machine.
          usesCleartextTraffic: brand.sample,
        },
      },
    ],
    [
      'expo-notifications',
      {
        icon: brand.mark,
        color: brand.color,
        sounds: ['./assets/sounds/event.wav'],
        enableBackgroundRemoteNotifications: true,
        mode: 'production',
      },
    ],
    // After expo-notifications: in the other order Android refuses to merge the manifests.
    '@react-native-firebase/messaging',
    ['expo-splash-screen', { image: brand.mark, imageWidth: 240, backgroundColor: brand.color }],
    [
      'expo-camera',
      {
        cameraPermission,
        microphonePermission,
        recordAudioAndroid: false,
        barcodeScannerEnabled: true,
      },
    ],
    ['expo-image-picker', { photosPermission, cameraPermission, microphonePermission }],
    [
      'expo-media-library',
      {
        photosPermission,
        savePhotosPermission: photosPermission,
        granularPermissions: [],
      },
    ],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationPermission,
        locationAlwaysPermission: locationPermission,
        locationAlwaysAndWhenInUsePermission: locationPermission,
      },
    ],
    [
      'react-native-maps',
      {
        // A map without a key stays blank; without any text in its place the app would have no map at all.
        iosGoogleMapsApiKey: GOOGLE_MAPS_KEY_IOS ?? 'none',
        androidGoogleMapsApiKey: GOOGLE_MAPS_KEY_ANDROID ?? 'none',
      },
    ],
    'expo-video',
    ['expo-audio', { microphonePermission, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    [
      'expo-libvlc-player',
      { localNetworkPermission: 'Allow $(PRODUCT_NAME) to reach cameras on your network.' },
    ],
    'expo-secure-store',
    'expo-screen-orientation',
    'expo-updates',
    'expo-web-browser',
    ['expo-font', { android: { fonts: faces } }],
    'expo-asset',
    'expo-image',
    'expo-sharing',
    '@react-native-community/datetimepicker',
    withUploadKey,
    [withVariables, { BRAND, UPDATE_CHANNEL: updateChannel }],
  ],
}
