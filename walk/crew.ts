import type { Browser } from 'playwright-core'
import { openBrowser, thrifty } from '../scripts/browser'
import type { OpenRoute } from '../src/app/lookAround'
import { Screen } from './screen'
import { type Finding, Walker } from './walker'
import type { Weather } from './weathers'

/** What one account has to see. */
export interface Tour {
  account: string
  /** Presses what saves and deletes. */
  presses: boolean
  routes: OpenRoute[]
}

export interface Orders {
  app: string
  tours: Tour[]
  weathers: Weather[]
  /** How many pages walk side by side. */
  atOnce: number
  /** Takes a picture of every visit, not only of those that find something. */
  pictures: boolean
}

// What other servers do is no weather of ours.
export const openOwnBrowser = () =>
  openBrowser(thrifty, '--host-resolver-rules=MAP * ~NOTFOUND, EXCLUDE localhost')

/** A page stays with its account while that has routes left, and then helps where most is left to do. */
export async function walk(browser: Browser, { app, tours, weathers, atOnce, pictures }: Orders) {
  const queues = tours.map(tour => ({ ...tour, routes: [...tour.routes], pages: 0 }))
  const load = ({ routes, presses, pages }: (typeof queues)[number]) =>
    (routes.length * (presses ? 1.5 : 1)) / (pages + 0.5)
  const findings: Finding[] = []

  async function work() {
    for (;;) {
      const [queue] = queues.toSorted((one, other) => load(other) - load(one))
      const { account, presses, routes } = queue
      let route = routes.shift()
      if (!route) return
      queue.pages += 1
      const screen = await Screen.open(browser, app, account)
      const walker = new Walker(screen, { account, weathers, presses, pictures })
      for (; route; route = routes.shift()) await walker.walk(route)
      await screen.close()
      findings.push(...walker.findings)
    }
  }
  await Promise.all(Array.from({ length: atOnce }, work))
  return findings
}

// As a process of its own, it gets its orders in a message and answers with its findings.
if (require.main === module)
  process.once('message', async (orders: Orders) => {
    process.on('disconnect', () => process.exit(1))
    const browser = await openOwnBrowser()
    const findings = await walk(browser, orders)
    await browser.close()
    process.send?.(findings, () => process.exit(0))
  })
