import { join } from 'node:path'
import type { Browser, BrowserContext, Page } from 'playwright-core'
import { type SchoolServer, startSchool } from '../sample/server'
import { phone } from '../scripts/browser'
import { control, giveUp } from '../scripts/lib'
import { expo, tool } from '../scripts/steps'
import type { Looking } from '../src/app/lookAround'

/** What `page.js` lends to the measured page. */
interface Bench {
  workOf(event: string): Promise<number>
  firstScreen(text: string, place?: string): Promise<{ time: number; own: number; all: number }>
  scroll(frames: number, speed: number, mayTurn: boolean): Promise<Scrolled>
  thereAndBack(speed: number): Promise<Travelled>
  loadAll(): Promise<number>
}
interface Scrolled {
  inTime: number
  most: number
  end: number
}
interface Travelled {
  frames: number
  late: number
  most: number
}
declare global {
  var bench: Bench
  var shown: ReturnType<Bench['firstScreen']>
  var worked: Promise<number>
  var looking: Looking
}

type App = 'app' | 'empty'
const folderOf = (app: App) => join(__dirname, `../dist-bench/${app}`)

/** Builds an app the way that it is released. */
export async function build(app: App) {
  const source = app === 'empty' ? join(__dirname, 'empty') : join(__dirname, '..')
  const args = ['export', '--platform', 'web', '--output-dir', folderOf(app)]
  const trouble = await tool(expo, args, { NODE_ENV: 'production' }, source)
  if (trouble) giveUp(trouble)
}

type Storage = Awaited<ReturnType<BrowserContext['storageState']>>

/** A slowed-down phone, and the two apps that it opens, each served by a sample school. */
export class Rig {
  private schools = {} as Record<App, SchoolServer>
  private known = new Map<string, Storage>()

  constructor(
    private readonly browser: Browser,
    readonly runs: number,
  ) {}

  async start() {
    for (const app of ['app', 'empty'] as const) this.schools[app] = await startSchool({ app: folderOf(app) })
  }

  /** The records that the app is served from. */
  get school() {
    return this.schools.app.controls.school
  }

  control(name: string, body: unknown) {
    return control(this.schools.app.port, name, body)
  }

  /** Opens a page as a phone does that has been used by this account before, but keeps no file of the app. */
  async open<Result>(account: string | undefined, use: (page: Page) => Promise<Result>) {
    const storageState = account && (await this.storageOf(account))
    const context = await this.browser.newContext({ viewport: phone, storageState })
    const limit = setTimeout(() => giveUp('The measured page has not answered for ten minutes.'), 600_000)
    try {
      const page = await context.newPage()
      const client = await context.newCDPSession(page)
      await client.send('Emulation.setCPUThrottlingRate', { rate: 4 })
      await page.addInitScript({ path: join(__dirname, 'page.js') })
      return await use(page)
    } finally {
      clearTimeout(limit)
      await context.close()
    }
  }

  address = (app: App) => `http://localhost:${this.schools[app].port}/`

  /** Opens the app and waits until it has come to rest. */
  async enter(page: Page) {
    await page.goto(this.address('app'))
    await page.waitForFunction(() => globalThis.looking?.route() && looking.route() !== 'SplashScreen')
    await page.evaluate(() => looking.quiet())
  }

  private async storageOf(account: string) {
    const known = this.known.get(account)
    if (known) return known
    const context = await this.browser.newContext({ viewport: phone })
    const page = await context.newPage()
    await page.goto(`${this.address('app')}?as=${account}`)
    await page.waitForFunction(() => document.documentElement.dataset.looking === 'there')
    await page.evaluate(async () => {
      await looking.quiet()
      looking.saveNow()
    })
    // Popups that greet once a day have been seen by then.
    const storage = await context.storageState()
    await context.close()
    this.known.set(account, storage)
    return storage
  }
}

/** A list goes by at five screens a second: so many points a frame. */
export const speed = 70

/** How long the page is busy with the event that `act` sets off. */
export async function workOf(page: Page, event: string, act: () => Promise<void>) {
  await page.evaluate(event => {
    globalThis.worked = bench.workOf(event)
  }, event)
  await act()
  return page.evaluate(() => worked)
}

export function median(values: number[]) {
  const sorted = [...values].sort((one, other) => one - other)
  return sorted[Math.floor(sorted.length / 2)]
}

/** Does the same several times, one after the other. */
export async function repeat<Result>(times: number, run: (turn: number) => Promise<Result>) {
  const results: Result[] = []
  for (let turn = 0; turn < times; turn++) results.push(await run(turn))
  return results
}
