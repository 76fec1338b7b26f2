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

async function main() {
  findChromium()
  const quick = Promise.all(quickSteps())
  const web = await step('The app for browsers', bundleWeb)
  const journeys = web.passed
    ? step('Journeys in a browser', () => tool(tsx, ['journeys/run.ts', '--app', 'dist']))
    : Promise.resolve({ name: 'Journeys in a browser, for want of an app', passed: false })
  await quick
  const slow = await Promise.all([
    step('The app for phones', bundlePhones),
    step('Native projects', checkNativeProjects),
    step("The phones' walk", () => tool(tsx, ['walk/phones'])),
    journeys,
  ])
  // It needs the whole machine, and an app that can be opened at all.
  const walk = web.passed
    ? [await step('Every screen in all weathers', () => tool(tsx, ['walk', '--app', 'dist']))]
    : []
  close([...(await quick), web, ...slow, ...walk])
}

main()
