import { fork } from 'node:child_process'
import { availableParallelism } from 'node:os'
import { findApp, giveUp, readOptions, sideBySide } from '../scripts/lib'
import type { OpenRoute } from '../src/app/lookAround'
import { type Orders, openOwnBrowser, type Tour, walk } from './crew'
import { excusedRoutes } from './exceptions'
import { Screen } from './screen'
import type { Finding } from './walker'
import { type Weather, weathers } from './weathers'

const usage = `npm run walk -- [options] [Route …]
  Opens every screen in all weathers; with names, only the routes that have one of them, and leaves pictures.
  --weather dropped   one weather beside the fair one: ${Object.keys(weathers).join(', ')}
  --as parent         one account: guest, parent, student, teacher, admin
  --app dist          the app's folder or address (the running development server, else dist)
  --at-once 24        how many pages walk side by side`

const { values, positionals: names } = readOptions({
  allowPositionals: true,
  options: {
    weather: { type: 'string', multiple: true },
    as: { type: 'string', multiple: true },
    app: { type: 'string' },
    'at-once': { type: 'string', default: String(3 * availableParallelism()) },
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

/** What each account has to see. */
function plan(routes: OpenRoute[]): Tour[] {
  return Object.entries(accounts)
    .filter(([account]) => !values.as || values.as.includes(account))
    .map(([account, side]) => ({
      account,
      presses: values.as !== undefined || pressing.includes(account),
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

const sizeOf = (tours: Tour[]) => tours.reduce((sum, { routes }) => sum + routes.length, 0)

/** More pages than these wait for the one thread of their driver, and for that of their browser. */
const pagesOfCrew = 8

/** Deals the routes out to processes that have a browser each. */
async function walkInCrews(orders: Orders) {
  const crews = Math.ceil(orders.atOnce / pagesOfCrew)
  const send = (crew: number) =>
    new Promise<Finding[]>(resolve => {
      const tours = orders.tours.map(tour => ({
        ...tour,
        routes: tour.routes.filter((_, position) => position % crews === crew),
      }))
      fork(require.resolve('./crew'))
        .on('message', resolve)
        .on('exit', code => code === 0 || giveUp('A part of the walk has broken off.'))
        .send({ ...orders, tours, atOnce: Math.ceil(orders.atOnce / crews) })
    })
  return (await Promise.all(Array.from({ length: crews }, (_, crew) => send(crew)))).flat()
}

const isOf = (account: string, name: string) => (finding: Finding) =>
  finding.account === account && finding.route === name

async function main() {
  const begin = Date.now()
  const app = values.app ?? (await findApp())
  const browser = await openOwnBrowser()
  const scout = await Screen.open(browser, app, 'guest')
  const routes = await scout.routes()
  await scout.close()
  const tours = plan(routes)
  if (!sizeOf(tours)) giveUp(`No registered route has the name ${names.join(' or ')}.`)
  const gone = excusedRoutes.filter(name => !routes.some(route => route.name === name))
  if (gone.length) giveUp(`No route has the name ${gone.join(' or ')}. Take it out of walk/exceptions.ts.`)

  const orders = { app, tours, weathers: wanted, atOnce: Number(values['at-once']), pictures: isPiece }
  const first = await (orders.atOnce > pagesOfCrew ? walkInCrews(orders) : walk(browser, orders))
  // In a crowd a page may be looked at before it is drawn: a screen is wrong when it is so on a page of its own too.
  const doubted = tours.flatMap(tour =>
    tour.routes
      .filter(({ name }) => first.some(isOf(tour.account, name)))
      .map(route => ({ ...orders, tours: [{ ...tour, routes: [route] }], atOnce: 1 })),
  )
  const again = () => sideBySide(doubted, Math.ceil(orders.atOnce / 3), alone => walk(browser, alone))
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
