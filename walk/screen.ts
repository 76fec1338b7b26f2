import type { Browser, Page } from 'playwright-core'
import { contents } from '../sample/contents'
import type { Call } from '../sample/controls'
import { type SchoolServer, startSchool } from '../sample/server'
import { phone } from '../scripts/browser'
import { skipFrames, skipSlides } from '../scripts/hurry'
import type { OpenRoute } from '../src/app/lookAround'
import { look } from './eyes'
import { isMeant } from './meant'
import { type Weather, weathers } from './weathers'

const wayOut = /^(ok|okay|go on|leave this page|close|close menu|cancel|no|not now|later|skip|done)$/i

const patience = 180_000

/** The app in one browser page, which never starts anew, with a sample school of its own. */
export class Screen {
  /** Errors that nobody meant, since the last `takeErrors`. */
  private errors: string[] = []
  /** How often the service was asked since the screen was opened. */
  asked = 0
  /** The texts of the dialogs that were met since then. */
  told: string[] = []
  private isSilent = false

  static async open(browser: Browser, app: string, account: string) {
    const school = await startSchool({ app })
    const page = await browser.newPage({ viewport: phone, hasTouch: true, permissions: ['notifications'] })
    page.setDefaultTimeout(20_000)
    // The compiler's helper for names is missing in the page.
    await page.addInitScript('globalThis.__name = given => given')
    await page.clock.install()
    // Each of its timers would write down where it comes from.
    await page.addInitScript('Error.stackTraceLimit = 0')
    await page.addInitScript(skipSlides)
    await page.addInitScript(skipFrames)
    const screen = new Screen(page, school, account)
    await screen.start()
    return screen
  }

  private constructor(
    readonly page: Page,
    private readonly school: SchoolServer,
    private readonly account: string,
  ) {
    page.on('pageerror', error => this.errors.push(`an uncaught error: ${error.message}`))
    page.on('console', message => {
      const text = message.text()
      if (message.type() === 'error' && !isMeant(text)) this.errors.push(`an error in the console: ${text}`)
    })
    page.on('request', request => {
      if (request.url().includes('/api/')) this.asked += 1
    })
    page.on('response', response => {
      if (response.status() === 404) this.errors.push(`nothing is at ${new URL(response.url()).pathname}`)
    })
  }

  async start() {
    await this.page.goto(`http://localhost:${this.school.port}/?as=${this.account}`, { timeout: patience })
    await this.quiet().catch(async cause => {
      const picture = `shots/walk/start-${this.account}.png`
      await this.page.screenshot({ path: picture })
      const reasons = this.takeErrors().join('; ')
      throw new Error(`The app does not start as ${this.account}, see ${picture}. ${reasons}`, { cause })
    })
  }

  async close() {
    await this.page.close()
    await this.school.close()
  }

  routes = () => this.page.evaluate(() => looking.routes)
  route = () => this.page.evaluate(() => looking.route())
  /** Whether the route is still open, be it under another one. */
  keeps = ({ name }: OpenRoute) => this.page.evaluate(route => looking.keeps(route), name)
  look = () => this.page.evaluate(look)
  /** Moves the page's own clock on, so that nobody waits. */
  pass = (seconds: number) => this.page.clock.runFor(seconds * 1000)
  /** Else a long walk would end on another day than the school's. */
  setClock = () => this.page.clock.setSystemTime(Date.now())
  /** Waits until the screen has settled; gives what still goes on when it never does. */
  async quiet() {
    // Then nothing settles before its time is up.
    if (this.isSilent) return void (await this.pass(1))
    const unrest = await this.page
      .evaluate(async () => document.documentElement.dataset.looking === 'there' && looking.quiet())
      .catch(() => false as const)
    if (unrest !== false) return unrest
    // Some buttons start the app anew.
    const hasArrived = () => document.documentElement.dataset.looking === 'there'
    await this.page.waitForFunction(hasArrived, null, { timeout: patience })
    return this.page.evaluate(() => looking.quiet())
  }
  signIn = () => this.page.evaluate(account => looking.enter(account), this.account)

  /** Waits a while for something to be so. */
  comes = <Given>(isSo: (given: Given) => boolean, given: Given, timeout = 10_000) =>
    this.page.waitForFunction(isSo as (given: unknown) => boolean, given, { timeout, polling: 50 }).then(
      () => true,
      () => false,
    )

  /** Opens a route afresh. */
  async open(route: OpenRoute) {
    await this.closeDialogs()
    this.asked = 0
    this.told = []
    this.school.controls.turn('DELETE requests', {})
    if (!this.isSilent) return this.page.evaluate(to => looking.open(to), route)
    await this.page.evaluate(to => void looking.open(to), route)
    return this.quiet()
  }

  weather(weather: Weather) {
    if (this.isSilent) this.school.controls.turn('DELETE hanging', {})
    this.isSilent = weather === 'silent'
    if (weather === 'fair') this.school.controls.turn('DELETE faults', {})
    else this.school.controls.turn('POST faults', { on: '*', ...weathers[weather] })
  }

  /** Whether the school has answered, since the screen was opened, that nobody is signed in. */
  wasTurnedAway = () =>
    (this.school.controls.turn('GET requests', {}) as Call[]).some(call => call.status === 401)

  /**
   * The records of the school and of the account came at the start, on a fair day. Puts them as this weather would
   * have brought them, which spares a start for each screen; what it gives puts them back.
   */
  async weatherRecords(weather: keyof typeof contents) {
    const fair = await this.page.evaluate(() => {
      const { AppDataReducer, UserReducer } = looking.store.getState()
      return { appData: AppDataReducer.appData, userData: UserReducer.userData }
    })
    const put = (records: string) =>
      this.page.evaluate(text => {
        const { appData, userData } = JSON.parse(text)
        looking.store.merge({ AppDataReducer: { appData }, UserReducer: { userData } })
      }, records)
    await put(JSON.stringify(contents[weather]({ data: fair }).data))
    return () => put(JSON.stringify(fair))
  }

  /** The school forgets what was done to it. */
  restore = () => this.school.controls.turn('POST reset', {})

  takeErrors() {
    const { errors } = this
    this.errors = []
    return errors.map(error => error.split('\n')[0].slice(0, 200))
  }

  button = (name: RegExp | string) =>
    this.page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

  /** One of the lower bar. */
  tab = (name: string) => this.page.getByRole('tab', { name, exact: true }).filter({ visible: true })

  /** Takes away what lies over the screen, as a person would; says what can't be taken away. */
  async closeDialogs() {
    const told: string[] = []
    for (let left = 20; left > 0; left--) {
      const dialog = this.page.locator('[role=dialog], [role=alertdialog]').filter({ visible: true }).last()
      if (!(await dialog.count())) break
      const element = await dialog.elementHandle({ timeout: 1000 }).catch(() => null)
      if (!element) continue
      const text = (await element.innerText()).replaceAll('\n', ' ').slice(0, 100)
      told.push(text)
      this.told.push(text)
      const out = dialog.getByRole('button', { name: wayOut }).first()
      // It leads on, once the weather is better.
      if (await dialog.getByRole('button', { name: 'Retry' }).count()) return []
      if (await out.count()) await out.click()
      else await this.page.keyboard.press('Escape')
      await this.quiet()
      const isGone = element.waitForElementState('hidden', { timeout: 5000 }).then(
        () => true,
        () => false,
      )
      if (!(await isGone)) return [`this can't be closed: "${text}"`]
    }
    const repeated = told.find((text, position) => told.indexOf(text) !== position)
    return repeated ? [`it says ${told.length} times: "${repeated}"`] : []
  }
}
