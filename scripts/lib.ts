import { execFileSync } from 'node:child_process'
import { existsSync, readdirSync, statSync } from 'node:fs'
import { join } from 'node:path'
import { type ParseArgsConfig, parseArgs } from 'node:util'
import { readBrand } from './brand'

/** Says what happened and what to do, without a stack of calls, and ends. */
export function giveUp(sentence: string): never {
  console.error(`\n${sentence}\n`)
  process.exit(1)
}

/** The brand of this build; ends when its file can't serve. */
export function ownBrand() {
  try {
    return readBrand()
  } catch (failure) {
    return giveUp((failure as Error).message)
  }
}

/** The options that a command was given; ends when it does not know one. */
export function readOptions<const Config extends ParseArgsConfig>(config: Config) {
  try {
    return parseArgs(config)
  } catch (failure) {
    const known = Object.keys(config.options ?? {}).map(name => `--${name}`)
    const [reason] = (failure as Error).message.split('. ')
    return giveUp(`${reason}. This command takes ${known.join(', ')}.`)
  }
}

/** A port that somebody typed. */
export function readPort(text: string) {
  const port = Number(text)
  if (Number.isInteger(port) && port >= 0 && port < 65_536) return port
  return giveUp(`"${text}" is no port. Give a number from 1024 to 65535.`)
}

/** Whether this checkout's development server is at an address; another checkout's shows another app. */
async function isOwnApp(address: string) {
  try {
    const { headers } = await fetch(`${address}/status`, { signal: AbortSignal.timeout(3000) })
    return decodeURI(headers.get('x-react-native-project-root') ?? '') === process.cwd()
  } catch {
    return false
  }
}

/** The running development server's address. When its port was taken, it has one of the next. */
async function runningApp() {
  const first = Number(process.env.APP_PORT ?? 8081)
  const addresses = Array.from({ length: 10 }, (_, next) => `http://localhost:${first + next}`)
  const own = await Promise.all(addresses.map(isOwnApp))
  return addresses[own.indexOf(true)]
}

/** An editor may leave a link that leads nowhere while it is at work. */
const changedAt = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0

/** The app to look at, and says which: the one that runs in development, else the one that was built last. */
export async function findApp() {
  const running = await runningApp()
  if (running) {
    console.log(`Looking at the app of "npm start", ${running}.`)
    return running
  }
  if (!existsSync('dist/index.html')) return giveUp('There is no app to look at. Start it: npm start')
  const built = changedAt('dist/index.html')
  console.log(`Looking at the app in dist/, built ${new Date(built).toLocaleString()}.`)
  const sources = readdirSync('src', { recursive: true, encoding: 'utf8' })
  if (sources.some(file => changedAt(join('src', file)) > built))
    console.log('src/ has changed since then. To see that, let "npm start" run beside this.')
  return 'dist'
}

/** Turns one of the sample school's controls. */
export async function control(port: number, name: string, body?: unknown, method = 'POST') {
  const reply = await fetch(`http://localhost:${port}/control/${name}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  if (!reply.ok) throw new Error(`The sample school refused "${name}": ${await reply.text()}`)
  return reply.json()
}

/** The Chromium to drive: the one that CHROMIUM names, else the first one on the PATH. */
function chromiumPath() {
  const named = process.env.CHROMIUM
  if (named) return existsSync(named) ? named : undefined
  const places = (process.env.PATH ?? '').split(process.platform === 'win32' ? ';' : ':')
  const mac = '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome'
  return [
    ...['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'].flatMap(name =>
      places.map(place => `${place}/${name}`),
    ),
    mac,
  ].find(existsSync)
}

/** The Chromium to drive; installs Debian's where there is none and this machine allows it. */
export function findChromium() {
  const found = chromiumPath()
  if (found) return found
  if (process.platform === 'linux' && process.getuid?.() === 0) {
    console.log('Installing Chromium for the browser tests …')
    try {
      execFileSync('apt-get', ['update', '-qq'], { stdio: 'ignore' })
      execFileSync('apt-get', ['install', '-y', '-qq', '--no-install-recommends', 'chromium'], {
        stdio: 'ignore',
        env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
      })
    } catch {
      // The sentence below says what to do.
    }
  }
  return (
    chromiumPath() ??
    giveUp('No Chromium was found. Install Chromium or Chrome, or name one: CHROMIUM=/path/to/chromium')
  )
}

/** Does the same with every item, so many at a time; the results keep the items' order. */
export async function sideBySide<Item, Result>(
  items: Item[],
  atOnce: number,
  run: (item: Item) => Promise<Result>,
) {
  const results: Result[] = []
  let next = 0
  const work = async () => {
    while (next < items.length) {
      const position = next++
      results[position] = await run(items[position])
    }
  }
  await Promise.all(Array.from({ length: atOnce }, work))
  return results
}
