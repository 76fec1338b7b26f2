/*
 * Makes the native project of the platform named by the first argument, then either has Gradle
 * build a signed bundle for a store or runs the app through Expo with the remaining options. The
 * checks stand before the prebuild, because its --clean throws the old project folder away.
 */
import { spawnSync } from 'node:child_process'
import { resolve } from 'node:path'
import { leadPhonesTo } from './adb'
import { control, giveUp, ownBrand } from './lib'
import { uploadKeySettings } from './release'
import { keep, startSampleSchool } from './serve'
import { expo } from './steps'

const platform = process.argv[2]
const options = process.argv.slice(3)
const isForStore = platform === 'android' && options.includes('--bundle')
const brand = ownBrand()
/**
 * A URL that names no port gives an empty text here, and so 0; the number is used only for the
 * sample school.
 */
const port = Number(new URL(brand.hosts.main).port)

function needUploadKey() {
  if (brand.sample)
    giveUp('The sample school is not for a store. Name a school: BRAND=riverside npm run android -- --bundle')
  // A variable set to nothing counts as missing too. UPLOAD_KEY_PASSWORD is not asked for, since
  // Gradle falls back to the keystore's password.
  const missing = uploadKeySettings.filter(name => !process.env[name])
  if (missing.length)
    giveUp(`A bundle is signed with the school's upload key. Set ${missing.join(', ')}: see docs/phones.md.`)
}

function bundleForStore() {
  const isWindows = process.platform === 'win32'
  // Gradle runs inside android, so a relative keystore path is made absolute from the folder of
  // this command first: keys/a.jks under /school becomes /school/keys/a.jks.
  const built = spawnSync(isWindows ? 'gradlew.bat' : './gradlew', ['app:bundleRelease'], {
    cwd: 'android',
    stdio: 'inherit',
    shell: isWindows,
    env: {
      ...process.env,
      NODE_ENV: 'production',
      UPLOAD_KEYSTORE: resolve(process.env.UPLOAD_KEYSTORE ?? ''),
    },
  })
  if (built.status !== 0) giveUp('The bundle could not be built; the reason stands above.')
  console.log('\nFor Google Play: android/app/build/outputs/bundle/release/app-release.aab')
}

async function main() {
  if (isForStore) needUploadKey()
  if (platform === 'ios' && process.platform !== 'darwin')
    giveUp('An iPhone app can only be built on a Mac with Xcode.')
  // The error is set only when adb could not be started at all; its exit code does not matter
  // here.
  if (platform === 'android' && spawnSync('adb', ['version']).error)
    giveUp('Building for Android needs Android Studio, with its "adb" on the PATH. See docs/phones.md.')

  // The project's folder is made anew from the settings: nothing in it is written by hand.
  const made = spawnSync(process.execPath, [expo, 'prebuild', '--clean', '--platform', platform], {
    stdio: 'inherit',
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', CI: 'true' },
  })
  if (made.status !== 0) giveUp(`The ${platform} project could not be made; the reason stands above.`)

  if (isForStore) return bundleForStore()

  if (brand.sample) {
    // The school of an "npm start" beside it serves the phone too.
    const isThere = await control(port, 'requests', undefined, 'GET').catch(() => false)
    if (!isThere) startSampleSchool(port)
    if (platform === 'android') leadPhonesTo(port)
  }
  keep([expo, `run:${platform}`, ...options])
}

main()
