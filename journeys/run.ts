import { mkdirSync, readdirSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import type { Browser } from 'playwright-core'
import { startSchool } from '../sample/server'
import { openBrowser, phone as size, thrifty } from '../scripts/browser'
import { skipSlides } from '../scripts/hurry'
import { findApp, giveUp, readOptions, sideBySide } from '../scripts/lib'
import { close, step } from '../scripts/steps'
import { type Journey, Phone } from './phone'

const { values, positionals: words } = readOptions({
  allowPositionals: true,
  options: {
    /** The app's folder or address: the running development server, else dist. */
    app: { type: 'string' },
    'at-once': { type: 'string', default: String(availableParallelism()) },
  },
})
const pictures = 'shots/journeys'

/** The journeys whose file or name holds one of the words; all of them without any word. */
function findJourneys(): [string, Journey][] {
  const files = readdirSync(__dirname).filter(file => file.endsWith('.journey.ts'))
  return files.flatMap(file => {
    const { journeys } = require(`./${file}`) as { journeys: Record<string, Journey> }
    return Object.entries(journeys).filter(
      ([name]) => !words.length || words.some(word => `${file} ${name}`.includes(word)),
    )
  })
}

/** Goes one journey with a phone and a school of its own; gives what went wrong. */
async function travel(browser: Browser, app: string, name: string, journey: Journey) {
  const school = await startSchool({ app })
  const context = await browser.newContext({ viewport: size, hasTouch: true, permissions: ['notifications'] })
  // Only a journey that fails waits this long; a busy machine may need much of it to start the app.
  context.setDefaultTimeout(60_000)
  await context.addInitScript(skipSlides)
  const page = await context.newPage()
  const phone = new Phone(page, context, school.port)
  try {
    await journey(phone)
    if (phone.errors.length) throw new Error('The app reported errors.')
  } catch (failure) {
    mkdirSync(pictures, { recursive: true })
    const picture = `${pictures}/${name.replace(/\W+/g, '-')}.png`
    await page.screenshot({ path: picture }).catch(() => {})
    return [(failure as Error).stack, ...phone.errors, `The screen at that moment: ${picture}`].join('\n')
  } finally {
    await context.close()
    await school.close()
  }
}

async function main() {
  // A wait for a download or a reply is left behind when the step before it fails, and that step tells why.
  process.on('unhandledRejection', failure => {
    if (!/\.waitFor(Event|Response):/.test(String(failure))) throw failure
  })
  const journeys = findJourneys()
  if (!journeys.length) giveUp(`No journey has ${words.join(' or ')} in its name.`)
  const app = values.app ?? (await findApp())
  const browser = await openBrowser(thrifty)
  const outcomes = await sideBySide(journeys, Number(values['at-once']), ([name, journey]) =>
    step(name, () => travel(browser, app, name, journey)),
  )
  await browser.close()
  close(outcomes)
}

main()
