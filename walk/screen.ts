import type { BrowserContext, Page } from 'playwright-core'
import { contents } from '../sample/contents'
import { control } from '../scripts/lib'
import type { OpenRoute } from '../src/app/lookAround'
import { look } from './eyes'
import { isMeant } from './meant'
import { type Weather, weathers } from './weathers'

const wayOut = /^(ok|okay|close|close menu|cancel|no|not now|later|skip|done)$/i

const patience = 180_000

/** The app in one browser page, which never starts anew, with a sample school of its own. */
export class Screen {
  /** Errors that nobody meant, since the last `takeErrors`. */
  private errors: string[] = []
  /** How often the service was asked since the screen was opened, and how often it answered that nobody is signed in. */
  asked = 0
  signedOut = 0

  constructor(
    readonly page: Page,
    private readonly context: BrowserContext,
    private readonly port: number,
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
      if (response.status() === 401) this.signedOut += 1
      if (response.status() === 404) this.errors.push(`nothing is at ${new URL(response.url()).pathname}`)
    })
  }

  async start() {
    this.context.setDefaultTimeout(20_000)
    // The compiler's helper for names is missing in the page.
    await this.page.addInitScript('globalThis.__name = given => given')
    await this.page.goto(`http://localhost:${this.port}/?as=${this.account}`, { timeout: patience })
    await this.quiet().catch(async cause => {
      const picture = `shots/walk/start-${this.account}.png`
      await this.page.screenshot({ path: picture })
      const reasons = this.takeErrors().join('; ')
      throw new Error(`The app does not start as ${this.account}, see ${picture}. ${reasons}`, { cause })
    })
  }

  routes = () => this.page.evaluate(() => looking.routes)
  route = () => this.page.evaluate(() => looking.route())
  /** Whether the route is still open, be it under another one. */
  keeps = ({ name }: OpenRoute) => this.page.evaluate(route => looking.keeps(route), name)
  look = () => this.page.evaluate(look)
  /** Waits until the screen has settled; gives what still goes on when it never does. */
  async quiet() {
    // Some buttons start the app anew.
    const hasArrived = () => document.documentElement.dataset.looking === 'there'
    await this.page.waitForFunction(hasArrived, null, { timeout: patience })
    return this.page.evaluate(() => looking.quiet())
  }
  signIn = () => this.page.evaluate(account => looking.enter(account), this.account)

  /** Waits a while for something to be so. */
  comes = (isSo: (given: string) => boolean, given: string) =>
    this.page.waitForFunction(isSo, given, { timeout: 10_000, polling: 50 }).then(
      () => true,
      () => false,
    )

  /** Opens a route afresh. */
  async open(route: OpenRoute) {
    await this.closeDialogs()
    this.asked = 0
    this.signedOut = 0
    return this.page.evaluate(to => looking.open(to), route)
  }

  async weather(weather: Weather) {
    if (weather === 'fair') await control(this.port, 'faults', undefined, 'DELETE')
    else await control(this.port, 'faults', { on: '*', ...weathers[weather] })
  }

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
  restore = () => control(this.port, 'reset')

  takeErrors() {
    const { errors } = this
    this.errors = []
    return errors.map(error => error.split('\n')[0].slice(0, 200))
  }

  button = (name: RegExp | string) =>
    this.page.getByRole('button', { name, exact: true }).filter({ visible: true }).first()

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
