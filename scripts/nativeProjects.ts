import { execFileSync } from 'node:child_process'
import {
  cpSync,
  existsSync,
  mkdirSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { XML } from 'expo/config-plugins'
import { conflicts, type Element, permissions } from './manifests'
import { expo, tool } from './steps'

/** What the app needs of Android, and what for. */
const neededPermissions = {
  INTERNET: 'the school service',
  POST_NOTIFICATIONS: 'push messages and reminders',
  VIBRATE: 'notifications',
  CAMERA: 'photos and QR codes',
  READ_EXTERNAL_STORAGE: 'downloads up to Android 12',
  WRITE_EXTERNAL_STORAGE: 'downloads up to Android 12',
  MODIFY_AUDIO_SETTINGS: 'playing sound',
}

const advertisingIds = [
  'com.google.android.gms.permission.AD_ID',
  'android.permission.ACCESS_ADSERVICES_AD_ID',
]

/** What a release must not ask for: children use it, and it shows nothing over other apps. */
const refusedPermissions = [
  'android.permission.SYSTEM_ALERT_WINDOW',
  'android.permission.ACCESS_FINE_LOCATION',
  'android.permission.ACCESS_COARSE_LOCATION',
  ...advertisingIds,
]

/** Gradle fetches Google's analytics, whose manifest asks for the advertising ids. */
const analytics: Element = {
  'uses-permission': advertisingIds.map(name => ({ $: { 'android:name': name } })),
}

/** iOS ends an app that asks for an ability without one of these texts. */
const neededTexts = {
  NSCameraUsageDescription: 'photos and QR codes',
  NSMicrophoneUsageDescription: 'filming a video',
  NSPhotoLibraryUsageDescription: "the school's album",
  NSPhotoLibraryAddUsageDescription: 'saving pictures',
  NSLocationWhenInUseUsageDescription: 'web pages that ask where the phone is',
  NSLocationAlwaysAndWhenInUseUsageDescription: 'web pages that ask where the phone is',
  NSLocalNetworkUsageDescription: "the school's cameras",
}

/** No text, or one like the packages' own: Apple wants to read what for. */
const saysNoPurpose = /^$|to (access|use) your \w+\.?$/

/** iOS tells an app only of those other apps that it names. */
const neededSchemes = { tez: 'Google Pay', phonepe: 'PhonePe', paytmmp: 'Paytm' }

const unless = (isRight: boolean, fault: string) => (isRight ? [] : [fault])

const readManifest = async (path: string) => ((await XML.readXMLAsync({ path })).manifest ?? {}) as Element

/** The manifests of the installed packages, and of the app's own native modules. */
function packageManifests() {
  const installed = Object.entries<{ dev?: boolean }>(
    JSON.parse(readFileSync('package-lock.json', 'utf8')).packages,
  )
  const own = existsSync('modules') ? readdirSync('modules').map(name => join('modules', name)) : []
  return Promise.all(
    [...installed.filter(([folder, { dev }]) => folder && !dev).map(([folder]) => folder), ...own]
      .map(folder => ({ folder, path: join(folder, 'android/src/main/AndroidManifest.xml') }))
      .filter(({ path }) => existsSync(path))
      .map(async ({ folder, path }) => ({ folder, manifest: await readManifest(path) })),
  )
}

async function androidFaults(project: string) {
  const app = await readManifest(join(project, 'app/src/main/AndroidManifest.xml'))
  const packages = await packageManifests()
  const given = permissions(app, [analytics, ...packages.map(({ manifest }) => manifest)])
  const firebase = JSON.parse(readFileSync(join(project, '../firebase.json'), 'utf8'))['react-native']
  return [
    ...packages.flatMap(({ folder, manifest }) =>
      conflicts(app, manifest).map(conflict => `Android can't merge the manifest of ${folder}: ${conflict}.`),
    ),
    ...Object.entries(neededPermissions)
      .filter(([name]) => !given.includes(`android.permission.${name}`))
      .map(([name, use]) => `Android lacks the permission ${name}, for ${use}.`),
    ...refusedPermissions
      .filter(name => given.includes(name))
      .map(name => `A release for Android asks for ${name}: block it.`),
    ...unless(
      firebase.google_analytics_adid_collection_enabled === false,
      'Analytics collect the advertising id on Android: switch that off in firebase.json.',
    ),
  ]
}

/** Without it Android sends again by itself what the school has already booked. */
const sendOnce = 'school.sendonce.SendOncePackage'

/** Asks for the linked packages as the build of Android does. */
function linkFaults(project: string) {
  const ask = ['--eval', "require('expo/bin/autolinking')", 'expo-modules-autolinking', 'resolve']
  const links = execFileSync(process.execPath, [...ask, '--platform', 'android', '--json'], {
    cwd: project,
    encoding: 'utf8',
  })
  const sources = join(project, 'app/src/main/java')
  const start = readdirSync(sources, { recursive: true, encoding: 'utf8' })
    .filter(name => name.endsWith('MainApplication.kt'))
    .map(name => readFileSync(join(sources, name), 'utf8'))
  return [
    ...unless(links.includes(`"${sendOnce}"`), `Android does not link ${sendOnce} of modules/send-once.`),
    ...unless(
      start.some(text => text.includes('ApplicationLifecycleDispatcher.onApplicationCreate(this)')),
      `Android's app starts without ${sendOnce}: the first requests would go without it.`,
    ),
  ]
}

function iosFaults(project: string) {
  const file = readdirSync(project)
    .map(name => join(project, name, 'Info.plist'))
    .find(existsSync)
  const settings = file ? readFileSync(file, 'utf8') : ''
  const podfile = readFileSync(join(project, 'Podfile'), 'utf8')
  const textOf = (key: string) => new RegExp(`<key>${key}</key>\\s*<string>([^<]+)`).exec(settings)?.[1] ?? ''
  return [
    ...Object.entries(neededTexts)
      .filter(([key]) => saysNoPurpose.test(textOf(key)))
      .map(([key, use]) => `Info.plist lacks a text ${key} that tells what for: ${use}.`),
    ...Object.entries(neededSchemes)
      .filter(([scheme]) => !settings.includes(`<string>${scheme}</string>`))
      .map(([scheme, name]) => `A checkout on iOS can't offer ${name}: "${scheme}" is no scheme of the app.`),
    ...unless(
      settings.includes('<key>UIApplicationSceneManifest</key>'),
      'An app built with Xcode 27 ends at its start: Info.plist names no scenes.',
    ),
    ...unless(
      podfile.includes('$RNFirebaseAnalyticsWithoutAdIdSupport = true'),
      'Analytics collect the advertising id on iOS.',
    ),
  ]
}

/** A school, and a channel with all that means something to a shell. */
const school = { BRAND: 'riverside', UPDATE_CHANNEL: `the school's "$HOME" \`exit\`` }

/** Lets both projects embed the settings as their builds do when Xcode or Android Studio knows nothing of the brand. */
function brandFaults(folder: string) {
  const scripts = join(folder, 'node_modules/expo-constants/scripts')
  const embed = (platform: string, program: string, args: string[]) => {
    const pods = join(folder, platform, 'Pods')
    const target = join(folder, platform, 'EXConstants.bundle')
    for (const place of [pods, target]) mkdirSync(place, { recursive: true })
    const xcode = {
      PROJECT_DIR: pods,
      PODS_ROOT: pods,
      CONFIGURATION_BUILD_DIR: join(folder, platform),
      BUNDLE_FORMAT: 'shallow',
    }
    const env = { ...process.env, ...xcode, BRAND: 'sample', UPDATE_CHANNEL: '' }
    execFileSync(program, [...args, folder, target], { cwd: folder, env, encoding: 'utf8', stdio: 'pipe' })
    const { slug, extra } = JSON.parse(readFileSync(join(target, 'app.config'), 'utf8'))
    return unless(
      slug === school.BRAND && extra.brand.updateChannel === school.UPDATE_CHANNEL,
      `The ${platform} project forgets its school: a build without BRAND embeds "${extra.brand.name}".`,
    )
  }
  return [
    ...embed('android', process.execPath, [
      '--require',
      join(folder, 'android/environment.js'),
      join(scripts, 'getAppConfig.js'),
    ]),
    ...(process.platform === 'win32' ? [] : embed('ios', 'bash', [join(scripts, 'get-app-config-ios.sh')])),
  ]
}

/** Makes the Android and iOS projects from the settings, in a folder of their own, and tells what is wrong in them. */
export async function checkNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  try {
    for (const part of [
      'app.config.js',
      'firebase.json',
      'package.json',
      'assets',
      'brands',
      'modules',
      'scripts',
    ])
      cpSync(part, join(folder, part), { recursive: true })
    symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'), 'junction')
    const trouble = await tool(expo, ['prebuild', '--no-install'], school, folder)
    if (trouble) return trouble
    const faults = [
      ...(await androidFaults(join(folder, 'android'))),
      ...linkFaults(join(folder, 'android')),
      ...iosFaults(join(folder, 'ios')),
      ...brandFaults(folder),
    ]
    if (faults.length)
      return `${faults.join('\n')}\nLook at the plugins in app.config.js, and at their order.`
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
