/*
 * Takes pictures of the app's screens in a browser, against a sample school that it starts for the
 * purpose and closes at the end. Each screen travels as a query of the page's address: account,
 * screen, parameters, language and fault. The pictures share one browser and one school, so
 * whatever changes the school also decides how many may be taken at once.
 */
import { mkdirSync } from 'node:fs'
import { dirname, join } from 'node:path'
import type { Browser } from 'playwright-core'
import { startSchool } from '../sample/server'
import { openBrowser, phone, quiet, smallPhone } from './browser'
import { control, findApp, giveUp, readOptions, readPort, sideBySide } from './lib'

const usage = `npm run shot -- [options] Screen [Screen …]
  A picture of each screen, with its route's example. Other parameters follow a colon: 'Fees:{"tab":"fee"}'
  --as parent        the account (parent, teacher, admin, …; guest for none)
  --fault 500        what the screen's requests meet: refuse, drop, hang, 401, 500, 503, empty, sparse, nulls, texts
  --lang hin         the app's language
  --color '#0a7'     the school's colour
  --small            a small phone, 320 by 568
  --wait 1000        milliseconds to wait before the picture
  --to folder        where the pictures go (shots/); a name ending in .png is the picture itself
  --port 4100        the port of the sample school (a free one)
  --app dist         the app's folder or address (the running development server, else dist)`

const { values, positionals: screens } = readOptions({
  allowPositionals: true,
  options: {
    as: { type: 'string', default: 'guest' },
    fault: { type: 'string' },
    lang: { type: 'string' },
    color: { type: 'string' },
    small: { type: 'boolean' },
    wait: { type: 'string', default: '0' },
    to: { type: 'string', default: 'shots' },
    port: { type: 'string', default: '0' },
    app: { type: 'string' },
  },
})

async function take(browser: Browser, port: number, screen: string) {
  // Splits at the first colon only, so the JSON may hold more of them: 'Fees:{"tab":"fee"}' gives
  // Fees and {"tab":"fee"}. Plain 'Fees' leaves the parameters empty, and the route's example is
  // used.
  const [, name = '', parameters] = /^([^:]+):?(.*)$/s.exec(screen) ?? []
  const query = new URLSearchParams({ as: values.as, open: name })
  query.set('with', parameters || 'example')
  if (values.lang) query.set('lang', values.lang)
  if (values.fault) query.set('fault', values.fault)

  // A context of its own keeps storage and cookies apart from the screens taken at the same time.
  const context = await browser.newContext({
    viewport: values.small ? smallPhone : phone,
    hasTouch: true,
    permissions: ['notifications'],
  })
  const page = await context.newPage()
  const settled = quiet(page)
  const problems: string[] = []
  // Both listeners must be there before the visit, since a page does not repeat earlier events.
  page.on('pageerror', error => problems.push(error.message))
  page.on('console', message => message.type() === 'error' && problems.push(message.text()))
  await page.goto(`http://localhost:${port}/?${query}`, { timeout: 120_000 })
  // A screen that never arrives does not stop the run: after a minute the note goes to the head of
  // the problems, and the picture shows what there is.
  await page
    .waitForFunction(() => document.documentElement.dataset.looking === 'there', null, { timeout: 60_000 })
    .catch(() => problems.unshift(`The app did not arrive at ${name}.`))
  await settled()
  await page.waitForTimeout(Number(values.wait))

  const file = values.to.endsWith('.png') ? values.to : join(values.to, `${name}.png`)
  mkdirSync(dirname(file), { recursive: true })
  await page.screenshot({ path: file })
  console.log(file)
  // The same message often comes many times; the set prints it once, cut to its first line.
  for (const problem of new Set(problems)) console.log(`  ${problem.split('\n')[0].slice(0, 300)}`)
  await context.close()
}

async function main() {
  if (screens.length === 0) giveUp(usage)
  // The port is read from the started school, because the default of 0 leaves the choice open.
  const { port, close } = await startSchool({
    app: values.app ?? (await findApp()),
    port: readPort(values.port),
  })
  if (values.color) await control(port, 'school', { app_skin_color: values.color })
  const browser = await openBrowser()
  // A fault holds for the whole school, so failing screens are taken one after another.
  await sideBySide(screens, values.fault ? 1 : 4, async screen => {
    await take(browser, port, screen)
    // Must be over before the next screen begins, which sets the fault anew through its own query.
    if (values.fault) await control(port, 'faults', undefined, 'DELETE')
  })
  await browser.close()
  await close()
}

main()
