import { cpSync, existsSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { XML } from 'expo/config-plugins'
import { conflicts, type Element, permissions } from './manifests'
import { expo, tool } from './steps'
import { nativeTemplate } from './template'

/** What the app needs of Android, and what for. */
const neededPermissions = {
  INTERNET: 'the school service',
  POST_NOTIFICATIONS: 'push messages and reminders',
  VIBRATE: 'notifications',
  CAMERA: 'photos and QR codes',
  ACCESS_FINE_LOCATION: 'the bus and the attendance of staff',
  ACCESS_COARSE_LOCATION: 'the question for the location',
  READ_EXTERNAL_STORAGE: 'downloads up to Android 12',
  WRITE_EXTERNAL_STORAGE: 'downloads up to Android 12',
  MODIFY_AUDIO_SETTINGS: 'playing sound',
}

/** iOS ends an app that asks for an ability without one of these texts. */
const neededTexts = {
  NSCameraUsageDescription: 'photos and QR codes',
  NSMicrophoneUsageDescription: 'filming a video',
  NSPhotoLibraryUsageDescription: "the school's album",
  NSPhotoLibraryAddUsageDescription: 'saving pictures',
  NSLocationWhenInUseUsageDescription: 'the bus and the attendance of staff',
  NSLocalNetworkUsageDescription: "the school's cameras",
}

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
  const given = permissions(
    app,
    packages.map(({ manifest }) => manifest),
  )
  return [
    ...packages.flatMap(({ folder, manifest }) =>
      conflicts(app, manifest).map(conflict => `Android can't merge the manifest of ${folder}: ${conflict}.`),
    ),
    ...Object.entries(neededPermissions)
      .filter(([name]) => !given.includes(`android.permission.${name}`))
      .map(([name, use]) => `Android lacks the permission ${name}, for ${use}.`),
  ]
}

function iosFaults(project: string) {
  const file = readdirSync(project)
    .map(name => join(project, name, 'Info.plist'))
    .find(existsSync)
  const settings = file ? readFileSync(file, 'utf8') : ''
  return Object.entries(neededTexts)
    .filter(([key]) => !new RegExp(`<key>${key}</key>\\s*<string>[^<]`).test(settings))
    .map(([key, use]) => `Info.plist lacks the text ${key}, for ${use}.`)
}

/** Makes the Android and iOS projects from the settings, in a folder of their own, and tells what is wrong in them. */
export async function checkNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  try {
    for (const part of ['app.config.js', 'package.json', 'assets', 'brands', 'scripts'])
      cpSync(part, join(folder, part), { recursive: true })
    symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'), 'junction')
    const trouble = await tool(
      expo,
      ['prebuild', '--no-install', '--template', nativeTemplate(folder)],
      {},
      folder,
    )
    if (trouble) return trouble
    const faults = [...(await androidFaults(join(folder, 'android'))), ...iosFaults(join(folder, 'ios'))]
    if (faults.length)
      return `${faults.join('\n')}\nLook at the plugins in app.config.js, and at their order.`
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
}
