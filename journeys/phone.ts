import type { BrowserContext, FileChooser, Locator, Page } from 'playwright-core'
import { pauseIn, quiet } from '../scripts/browser'
import { control } from '../scripts/lib'

/** What one person does with the app; it fails when something isn't there, or when the app reports an error. */
export type Journey = (phone: Phone) => Promise<void>

interface Request {
  method: string
  path: string
  params: Record<string, unknown>
  headers: Record<string, string>
  status: number
}

/** A phone with the app, and a sample school of its own. Its words are those of the person who holds it. */
export class Phone {
  readonly errors: string[] = []
  private readonly allowed: RegExp[] = []
  private readonly settled: () => Promise<void>

  constructor(
    readonly page: Page,
    readonly context: BrowserContext,
    private readonly port: number,
  ) {
    this.settled = quiet(page, 300)
    const report = (text: string) => {
      if (!this.allowed.some(pattern => pattern.test(text))) this.errors.push(text)
    }
    page.on('pageerror', error => report(error.stack ?? error.message))
    page.on('console', message => message.type() === 'error' && report(message.text()))
  }

  /** Opens the app; with an account and a screen as the address bar takes them: `{ as: 'parent', open: 'Fees' }`. */
  async open({
    with: parameters,
    ...wish
  }: {
    as?: string
    open?: string
    lang?: string
    with?: object
  } = {}) {
    const query = new URLSearchParams(wish)
    if (parameters) query.set('with', JSON.stringify(parameters))
    await this.page.goto(`http://localhost:${this.port}/?${query}`)
    if (wish.as || wish.open)
      await this.page.waitForFunction(() => document.documentElement.dataset.looking === 'there')
  }

  /** Presses buttons, tabs, rows or plain texts, one after the other, by the words on them or by what they are called. */
  async tap(...names: string[]) {
    const exact = { exact: true }
    for (const name of names) {
      const named = this.page.getByRole('button', { name, ...exact })
      const target = named.or(this.page.getByLabel(name, exact)).or(this.page.getByText(name, exact))
      await target.filter({ visible: true }).last().click()
    }
  }

  /** The second tap of a quick finger: whatever lies on top there by now takes it. */
  async tapAtOnce(name: string) {
    const target = this.page.getByLabel(name, { exact: true }).or(this.page.getByText(name, { exact: true }))
    await target.filter({ visible: true }).last().click({ force: true })
  }

  /** Chooses from a list that unfolds under its field. Until it has folded again, what stands below it moves. */
  async choose(field: string, option: string) {
    await this.tap(field)
    const row = this.page.getByRole('radio', { name: option, exact: true })
    await row.waitFor()
    // A browser drops a press on a row that still moves, and one during which the search takes the focus.
    await pauseIn(this.page, 600)
    await row.click()
    await row.waitFor({ state: 'detached' })
  }

  /** Presses a row, by its words or as it was found, until it is marked. */
  async hold(target: string | Locator, ms = 700) {
    const thing = typeof target === 'string' ? this.page.getByText(target, { exact: true }) : target
    await thing.filter({ visible: true }).last().hover()
    await this.page.mouse.down()
    await pauseIn(this.page, ms)
    await this.page.mouse.up()
  }

  /** Presses what opens the camera or a picker, which answers with these files. */
  async pickFiles(entry: string, files: Parameters<FileChooser['setFiles']>[0]) {
    const chooser = this.page.waitForEvent('filechooser')
    await this.tap(entry)
    await (await chooser).setFiles(files)
  }

  /** Fills the field with this label or placeholder. */
  async type(field: string, text: string) {
    const target = this.page.getByPlaceholder(field).or(this.page.getByLabel(field))
    await target.filter({ visible: true }).last().fill(text)
  }

  /** Scrolls down, a window at a time, until the text is there. */
  async scrollTo(text: string | RegExp) {
    const target = this.page.getByText(text).filter({ visible: true })
    for (let turns = 0; turns < 100 && !(await target.count()); turns++) {
      // Not by the wheel: the browser may keep that from a list that was at its end when the turning began.
      await this.page.evaluate(() => {
        let box = document.elementFromPoint(innerWidth / 2, innerHeight / 2)
        while (box) {
          const place = box.scrollTop
          box.scrollBy({ top: innerHeight, behavior: 'instant' })
          if (box.scrollTop !== place) return
          box = box.parentElement
        }
      })
      await pauseIn(this.page, 200)
    }
    await target.last().scrollIntoViewIfNeeded()
  }

  async sees(text: string | RegExp) {
    await this.page.getByText(text).filter({ visible: true }).last().waitFor()
  }

  /** Once the app has come to rest. What is on its way out, behind a pause in typing say, may still go. */
  async seesNo(text: string | RegExp) {
    await this.settled()
    const target = this.page.getByText(text).filter({ visible: true }).first()
    await target.waitFor({ state: 'detached', timeout: 10_000 }).catch(() => {
      throw new Error(`"${text}" is there.`)
    })
  }

  /** Errors that belong to this journey, such as those of a service made to fail. */
  allows(...patterns: RegExp[]) {
    this.allowed.push(...patterns)
  }

  /** Turns a control of the school: `phone.school('faults', { on: '*', as: '500' })`. */
  school(name: 'faults' | 'attendance' | 'shop' | 'school' | 'account' | 'reset', body?: unknown) {
    return control(this.port, name, body)
  }

  /** What the school was asked under a path, oldest first, once the app has come to rest. */
  async requests(path: string) {
    await this.settled()
    const all = (await control(this.port, 'requests', undefined, 'GET')) as Request[]
    return all.filter(request => request.path === path)
  }
}
