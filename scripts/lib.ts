import { execFileSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'

/** The development server, where one runs. */
export const metro = `http://localhost:${process.env.APP_PORT ?? 8081}`

/** Says what happened and what to do, without a stack of calls, and ends. */
export function giveUp(sentence: string): never {
  console.error(`\n${sentence}\n`)
  process.exit(1)
}

/** The brand that BRAND names, as its file in `brands/` tells it. */
export function readBrand(): { sample: boolean; hosts: { main: string } } {
  const name = process.env.BRAND ?? 'sample'
  const file = `brands/${name}.json`
  if (!existsSync(file))
    giveUp(`There is no brand "${name}". Name one of the files in brands/, without its ending.`)
  return JSON.parse(readFileSync(file, 'utf8'))
}

export async function answers(url: string) {
  try {
    await fetch(url, { signal: AbortSignal.timeout(3000) })
    return true
  } catch {
    return false
  }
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
export function chromiumPath() {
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
