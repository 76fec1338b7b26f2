import { cpSync, mkdtempSync, readdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { findChromium } from './lib'
import { close, expo, quickSteps, step, tool, tsx } from './steps'
import { nativeTemplate } from './template'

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

/** Makes the Android and iOS projects from the settings, in a folder of their own. */
async function makeNativeProjects() {
  const folder = mkdtempSync(join(tmpdir(), 'native-'))
  try {
    for (const part of ['app.config.js', 'package.json', 'assets', 'brands', 'scripts'])
      cpSync(part, join(folder, part), { recursive: true })
    symlinkSync(join(process.cwd(), 'node_modules'), join(folder, 'node_modules'), 'junction')
    return await tool(expo, ['prebuild', '--no-install', '--template', nativeTemplate(folder)], {}, folder)
  } finally {
    rmSync(folder, { recursive: true, force: true })
  }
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
    step('Native projects', makeNativeProjects),
    journeys,
  ])
  // It needs the whole machine, and an app that can be opened at all.
  const walk = web.passed
    ? [await step('Every screen in all weathers', () => tool(tsx, ['walk', '--app', 'dist']))]
    : []
  close([...(await quick), web, ...slow, ...walk])
}

main()
