import { readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { findChromium } from './lib'
import { checkNativeProjects } from './nativeProjects'
import { close, expo, quickSteps, step, tool, tsx } from './steps'

/** Words that only the code for looking at any screen holds. */
const mark = '/control/faults'

const phonesFolder = 'dist-phones'
const holdsMark = (folder: string) =>
  readdirSync(folder, { recursive: true, withFileTypes: true }).some(
    file => file.isFile() && readFileSync(join(file.parentPath, file.name)).includes(mark),
  )

async function bundleWeb() {
  const trouble = await tool(expo, ['export', '--platform', 'web'])
  if (trouble) return trouble
  return holdsMark('dist') ? undefined : `The app does not hold "${mark}" any more: choose another mark.`
}

/** A school's own app, for both kinds of phone; it must not open screens from outside. */
async function bundlePhones() {
  const platforms = ['--platform', 'android', '--platform', 'ios']
  const trouble = await tool(expo, ['export', ...platforms, '--output-dir', phonesFolder], {
    BRAND: 'riverside',
  })
  if (trouble) return trouble
  return holdsMark(phonesFolder) ? "A school's own app holds the code of src/app/looking.ts." : undefined
}

/** The sample school is of the day on which it opens: shortly before midnight, the run moves to a zone further west. */
function keepToOneDay() {
  const now = new Date()
  if (now.getHours() < 23) return
  process.env.TZ = now.getUTCHours() === 23 ? 'America/New_York' : 'UTC'
}

async function main() {
  findChromium()
  keepToOneDay()
  const quick = Promise.all(quickSteps())
  const web = await step('The app for browsers', bundleWeb)
  const inBrowser = (name: string, program: string) =>
    web.passed
      ? step(name, () => tool(tsx, [program, '--app', 'dist']))
      : Promise.resolve({ name: `${name}, for want of an app`, passed: false })

  // Two rows side by side, which keep all cores busy to the end without starving what waits by the clock.
  const journeys = inBrowser('Journeys in a browser', 'journeys/run.ts')
  const walk = journeys.then(() => inBrowser('Every screen in all weathers', 'walk'))
  await quick
  const phones = await Promise.all([
    step("The phones' walk", () => tool(tsx, ['walk/phones'])),
    step('Native projects', checkNativeProjects).then(async projects => [
      projects,
      await step('The app for phones', bundlePhones),
    ]),
  ])
  close([...(await quick), web, ...phones.flat(), await journeys, await walk])
}

main()
