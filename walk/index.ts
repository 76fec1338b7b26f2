import { availableParallelism } from 'node:os'
import type { Browser } from 'playwright-core'
import { startSchool } from '../sample/server'
import { openBrowser, phone } from '../scripts/browser'
import { findApp, giveUp, readOptions, sideBySide } from '../scripts/lib'
import type { OpenRoute } from '../src/app/lookAround'
import { Screen } from './screen'
import { type Finding, Walker } from './walker'
import { type Weather, weathers } from './weathers'

const usage = `npm run walk -- [options] [Route …]
  Opens every screen in all weathers; with names, only the routes that have one of them, and leaves pictures.
  --weather dropped   one weather beside the fair one: ${Object.keys(weathers).join(', ')}
  --as parent         one account: guest, parent, student, teacher, admin
  --app dist          the app's folder or address (the running development server, else dist)
  --at-once 16        how many pages walk side by side`

const { values, positionals: names } = readOptions({
  allowPositionals: true,
  options: {
    weather: { type: 'string', multiple: true },
    as: { type: 'string', multiple: true },
    app: { type: 'string' },
    'at-once': { type: 'string', default: String(2 * availableParallelism()) },
    help: { type: 'boolean' },
  },
})

/** Who walks on which side. */
const accounts: Record<string, string> = {
  guest: 'root',
  parent: 'parent',
  student: 'parent',
  teacher: 'staff',
  admin: 'staff',
}
/** Each button is pressed once: by those who may do the most. */
const pressing = ['guest', 'parent', 'admin']
/** The two signed-in sides have routes of their own; the page of all components is no screen of the app. */
const frames = ['Parent', 'Admin', 'Components']

const wanted = (values.weather ?? Object.keys(weathers)) as Weather[]
const isPiece = names.length > 0 || values.weather !== undefined
const unknown = wanted.find(name => !(name in weathers))
if (values.help || unknown) giveUp(usage)

async function openScreen(browser: Browser, app: string, account: string) {
  const school = await startSchool({ app })
  const context = await browser.newContext({
    viewport: phone,
    hasTouch: true,
    permissions: ['notifications'],
  })
  const screen = new Screen(await context.newPage(), context, school.port, account)
  await screen.start()
  return screen
}

/** What each account has to see. */
function plan(routes: OpenRoute[]) {
  return Object.entries(accounts)
    .filter(([account]) => !values.as || values.as.includes(account))
    .map(([account, side]) => ({
      account,
      routes: routes.filter(
        route =>
          route.side.replace('Tabs', '') === side &&
          !frames.includes(route.name) &&
          (!names.length || names.includes(route.name)),
      ),
    }))
}

/** One line for each thing that is wrong, however often it was met. */
function tell(verdict: string, findings: Finding[]) {
  const same = new Map<string, Finding[]>()
  for (const finding of findings) {
    const line = `${verdict} ${finding.route}: ${finding.what}`
    same.set(line, [...(same.get(line) ?? []), finding])
  }
  const all = (texts: string[]) => [...new Set(texts)].join(', ')
  for (const [line, met] of [...same].sort()) {
    console.log(line)
    console.log(`    ${all(met.map(({ account }) => account))}: ${all(met.map(({ weather }) => weather))}`)
    console.log(`    ${met[0].picture}`)
  }
}

type Plan = ReturnType<typeof plan>
const sizeOf = (tours: Plan) => tours.reduce((sum, { routes }) => sum + routes.length, 0)

/** Each account gets its share of the pages, and a page that is free takes that account's next route. */
async function walk(browser: Browser, app: string, tours: Plan, atOnce: number) {
  const findings = await Promise.all(
    tours.flatMap(({ account, routes }) => {
      const waiting = [...routes]
      const pages = Math.min(routes.length, Math.ceil((atOnce * routes.length) / sizeOf(tours)))
      return Array.from({ length: pages }, async () => {
        const screen = await openScreen(browser, app, account)
        const walker = new Walker(screen, {
          account,
          weathers: wanted,
          presses: values.as !== undefined || pressing.includes(account),
          pictures: isPiece,
        })
        for (let route = waiting.shift(); route; route = waiting.shift()) await walker.walk(route)
        await screen.page.close()
        return walker.findings
      })
    }),
  )
  return findings.flat()
}

const isOf = (account: string, name: string) => (finding: Finding) =>
  finding.account === account && finding.route === name

async function main() {
  const begin = Date.now()
  const app = values.app ?? (await findApp())
  // What other servers do is no weather of ours.
  const browser = await openBrowser('--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost')
  const scout = await openScreen(browser, app, 'guest')
  const tours = plan(await scout.routes())
  await scout.page.close()
  if (!sizeOf(tours)) giveUp(`No registered route has the name ${names.join(' or ')}.`)

  const atOnce = Number(values['at-once'])
  const first = await walk(browser, app, tours, atOnce)
  // In a crowd a page may be looked at before it is drawn: a screen is wrong when it is so on a page of its own too.
  const doubted = tours.flatMap(({ account, routes }) =>
    routes.filter(({ name }) => first.some(isOf(account, name))).map(route => ({ account, routes: [route] })),
  )
  const again = () => sideBySide(doubted, Math.ceil(atOnce / 3), tour => walk(browser, app, [tour], 1))
  const findings = isPiece ? first : (await again()).flat()
  await browser.close()

  const passing = first.filter(({ account, route }) => !findings.some(isOf(account, route)))
  tell('Seen once, and not again:', passing)
  tell('✗', findings)
  const seconds = Math.round((Date.now() - begin) / 1000)
  console.log(`${sizeOf(tours)} screens in ${seconds} s, ${findings.length} findings`)
  process.exit(findings.length ? 1 : 0)
}

main()
