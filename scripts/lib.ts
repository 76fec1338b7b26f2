import { type ChildProcess, execFileSync, spawn } from 'node:child_process'
import { existsSync } from 'node:fs'
import { createServer } from 'node:net'
import { setTimeout as wait } from 'node:timers/promises'

/** The development server, where one runs. */
export const metro = `http://localhost:${process.env.APP_PORT ?? 8081}`

/** Says what happened and what to do, without a stack of calls, and ends. */
export function giveUp(sentence: string): never {
  console.error(`\n${sentence}\n`)
  process.exit(1)
}

export async function answers(url: string) {
  try {
    await fetch(url, { signal: AbortSignal.timeout(3000) })
    return true
  } catch {
    return false
  }
}

export function freePort() {
  return new Promise<number>((resolve, reject) => {
    const server = createServer()
    server.on('error', reject)
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address() as { port: number }
      server.close(() => resolve(port))
    })
  })
}

const children = new Set<ChildProcess>()
process.on('exit', () => {
  for (const child of children) child.kill()
})
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(1))

/** Starts a program written in TypeScript, as this one runs itself; it ends with this one. */
export function startNode(args: string[], options: { env?: NodeJS.ProcessEnv; quiet?: boolean } = {}) {
  const child = spawn(process.execPath, [...process.execArgv, ...args], {
    env: { ...process.env, ...options.env },
    stdio: options.quiet ? ['ignore', 'ignore', 'pipe'] : 'inherit',
  })
  children.add(child)
  child.on('exit', () => children.delete(child))
  return child
}

export interface School {
  url: string
  stop(): void
}

/** A sample school of one's own on a free port, which serves the app too. `app` is an address or a folder. */
export async function startSchool(app: string, port?: number): Promise<School> {
  const own = port ?? (await freePort())
  const child = startNode(['sample', '--port', String(own), '--app', app], { quiet: true })
  let errors = ''
  child.stderr?.on('data', text => {
    errors += text
  })
  const url = `http://localhost:${own}`
  for (let tries = 0; tries < 150; tries++) {
    if (child.exitCode !== null) throw new Error(`The sample school did not start:\n${errors}`)
    if (await answers(`${url}/control/requests`)) return { url, stop: () => child.kill() }
    await wait(100)
  }
  child.kill()
  throw new Error(`The sample school did not answer at ${url} within 15 seconds.\n${errors}`)
}

/** Sends one of the sample school's controls. */
export async function control(school: string, name: string, body?: unknown, method = 'POST') {
  const reply = await fetch(`${school}/control/${name}`, {
    method,
    headers: { 'content-type': 'application/json' },
    body: body === undefined ? undefined : JSON.stringify(body),
  })
  if (!reply.ok) throw new Error(`The sample school refused "${name}": ${await reply.text()}`)
  return reply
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
