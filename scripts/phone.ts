import { spawnSync } from 'node:child_process'
import { mkdtempSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { control, giveUp, ownBrand } from './lib'
import { keep, startSampleSchool } from './serve'
import { expo } from './steps'
import { nativeTemplate } from './template'

const platform = process.argv[2]
const options = process.argv.slice(3)
const brand = ownBrand()
const port = Number(new URL(brand.hosts.main).port)

async function main() {
  if (platform === 'ios' && process.platform !== 'darwin')
    giveUp('An iPhone app can only be built on a Mac with Xcode.')
  if (platform === 'android' && spawnSync('adb', ['version']).error)
    giveUp('Building for Android needs Android Studio, with its "adb" on the PATH. See docs/phones.md.')

  // The project's folder is made anew from the settings: nothing in it is written by hand.
  const template = nativeTemplate(mkdtempSync(join(tmpdir(), 'template-')))
  const made = spawnSync(
    process.execPath,
    [expo, 'prebuild', '--clean', '--platform', platform, '--template', template],
    { stdio: 'inherit', env: { ...process.env, EXPO_NO_TELEMETRY: '1', CI: 'true' } },
  )
  if (made.status !== 0) giveUp(`The ${platform} project could not be made; the reason stands above.`)

  if (brand.sample) {
    // The school of an "npm start" beside it serves the phone too.
    const isThere = await control(port, 'requests', undefined, 'GET').catch(() => false)
    if (!isThere) startSampleSchool(port)
    // A phone on the cable, or an emulator, then finds the sample school at its own address.
    if (platform === 'android') spawnSync('adb', ['reverse', `tcp:${port}`, `tcp:${port}`])
  }
  keep([expo, `run:${platform}`, ...options])
}

main()
