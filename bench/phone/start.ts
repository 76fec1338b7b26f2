// One start on Android, in a process of its own. The guest's start leaves the phone's storage with a signed-in parent.
import { readFileSync, statSync, writeFileSync } from 'node:fs'
import { join, relative } from 'node:path'
import { phone } from '../../walk/phones/phone'
import { device } from '../../walk/phones/rig/device'

declare global {
  var weights: Record<string, number>
}

const { BENCH_ACCOUNT: account, BENCH_FOLDER: folder = '' } = process.env
const storage = join(folder, 'storage.json')

// A school's own app lacks the code for looking at screens.
process.env.EXPO_PUBLIC_SAMPLE = ''

// What the app puts off until later never comes, however slow the machine is.
const { setTimeout: later } = globalThis
globalThis.setTimeout = ((run: () => void, delay = 0, ...given: []) =>
  later(run, delay >= 500 ? 2 ** 31 - 1 : delay, ...given)) as typeof setTimeout

const isScript = /\.([cm]?js|jsx|tsx?|json)$/
const isRig = /^(bench|test|walk)\/|jest|\/react-test-renderer\//

const modulesRun = () =>
  Object.keys(require.cache)
    .map(path => ({ path, file: relative(process.cwd(), path).replaceAll('\\', '/') }))
    .filter(({ file }) => isScript.test(file) && !isRig.test(file))
    .map(({ path, file }) => [file, weights[path] ?? statSync(path).size])

test('the app starts', async () => {
  if (account === 'parent') {
    const { stored, secrets } = JSON.parse(readFileSync(storage, 'utf8'))
    Object.assign(device, { stored: new Map(stored), secrets: new Map(secrets) })
  }
  await phone.start()
  expect(phone.texts().join()).toContain(account === 'parent' ? 'Hello' : 'About Us')
  expect(phone.takeFindings()).toEqual([])
  writeFileSync(join(folder, `${account}.json`), JSON.stringify(Object.fromEntries(modulesRun()), null, 2))

  if (account === 'guest') await phone.enter('parent')
  await phone.closeWindow()
  writeFileSync(storage, JSON.stringify({ stored: [...device.stored], secrets: [...device.secrets] }))
})
