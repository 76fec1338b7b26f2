/*
 * Runs the journeys found beside it, several at once, and hands their outcomes to close. The words
 * on the command line narrow the list, and a handful of workers then draw from it until it is
 * empty. They share one browser, but each journey gets a school and a browser context of its own,
 * so that none sees what another has changed. The browser closes only after the last worker is
 * done.
 */
import { mkdirSync, readdirSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { startSchool } from '../sample/server'
import { openBrowser, phone as size } from '../scripts/browser'
import { close, step } from '../scripts/steps'
import { type Journey, Phone } from './phone'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    app: { type: 'string', default: 'dist' },
    atOnce: { type: 'string', default: '5' },
  },
})
const pictures = 'shots/journeys'

const files = readdirSync(import.meta.dirname).filter(file => file.endsWith('.journey.ts'))
const all = await Promise.all(
  files.map(async file => {
    const { journeys } = (await import(`./${file}`)) as { journeys: Record<string, Journey> }
    return Object.entries(journeys).map(([name, journey]) => ({ file, name, journey }))
  }),
)
/**
 * One fitting word is enough, and it may stand in the file's name or the journey's: "signIn" keeps
 * all of signIn.journey.ts. Without words everything stays.
 */
const wanted = all
  .flat()
  .filter(
    ({ file, name }) => !positionals.length || positionals.some(word => `${file} ${name}`.includes(word)),
  )

const browser = await openBrowser()

/**
 * Gives a text when the journey fails and nothing when it goes well. A journey that reaches its
 * end still fails if the phone has collected errors. The picture is taken before the context
 * closes, as there is no page left afterwards.
 */
async function travel(name: string, journey: Journey) {
  const school = await startSchool({ app: values.app })
  const context = await browser.newContext({ viewport: size, hasTouch: true, permissions: ['notifications'] })
  context.setDefaultTimeout(20_000)
  const page = await context.newPage()
  const phone = new Phone(page, context, school.port)
  try {
    await journey(phone)
    if (phone.errors.length) throw new Error(`The app reported errors:\n${phone.errors.join('\n')}`)
  } catch (failure) {
    mkdirSync(pictures, { recursive: true })
    const picture = `${pictures}/${name.replace(/\W+/g, '-')}.png`
    await page.screenshot({ path: picture }).catch(() => {})
    return `${(failure as Error).stack}\n${phone.errors.join('\n')}\nThe screen at that moment: ${picture}`
  } finally {
    await context.close()
    await school.close()
  }
}

/**
 * With atOnce at 5, five workers take from the same list. shift removes what it returns without a
 * pause in between, so no journey is run twice, and a slow one holds up only its own worker.
 */
const outcomes = await Promise.all(
  Array.from({ length: Number(values.atOnce) }, async () => {
    const own = []
    for (let next = wanted.shift(); next; next = wanted.shift()) {
      const { name, journey } = next
      own.push(await step(name, () => travel(name, journey)))
    }
    return own
  }),
)
await browser.close()
close(outcomes.flat())
