import { type ChildProcess, spawn } from 'node:child_process'
import { createServer } from 'node:net'
import { createInterface } from 'node:readline'
import { setTimeout as wait } from 'node:timers/promises'
import { giveUp } from './lib'
import { expo, tsx } from './steps'

const children = new Set<ChildProcess>()
process.on('exit', () => {
  for (const child of children) child.kill()
})
for (const signal of ['SIGINT', 'SIGTERM'] as const) process.on(signal, () => process.exit(0))

/** Starts a Node program that ends with this one, and this one with it. */
export function keep(args: string[], quiet = false) {
  const child = spawn(process.execPath, args, {
    env: { ...process.env, EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', BROWSER: 'none' },
    stdio: quiet ? ['ignore', 'pipe', 'pipe'] : 'inherit',
  })
  children.add(child)
  child.on('exit', code => process.exit(code ?? 0))
  return child
}

async function answers(url: string) {
  try {
    await fetch(url, { signal: AbortSignal.timeout(3000) })
    return true
  } catch {
    return false
  }
}

const isFree = (port: number, host?: string) =>
  new Promise<boolean>(resolve => {
    const server = createServer()
    server.on('error', (failure: NodeJS.ErrnoException) => resolve(failure.code !== 'EADDRINUSE'))
    server.listen(port, host, () => server.close(() => resolve(true)))
  })

async function firstFree(port: number): Promise<number> {
  return (await isFree(port, '127.0.0.1')) && (await isFree(port)) ? port : firstFree(port + 1)
}

/** Ends when something else listens at one of the ports; they go by the options of `npm start` that choose them. */
export async function needPorts(wanted: Record<string, number>) {
  const free: [string, number][] = []
  for (const [option, port] of Object.entries(wanted)) free.push([option, await firstFree(port)])
  const taken = free.filter(([option, port]) => port !== wanted[option]).map(([option]) => wanted[option])
  if (!taken.length) return
  const others = free.map(([option, port]) => `${option} ${port}`).join(' ')
  giveUp(
    `Port ${taken.join(' and port ')} is taken, perhaps by another "npm start". Stop that, or choose other ports: npm start -- ${others}`,
  )
}

export function startSampleSchool(port: number, app?: string) {
  return keep([tsx, 'sample', '--port', String(port), ...(app ? ['--app', app] : [])])
}

/** Starts the bundler with live reload; it is ready when the app has been bundled once. */
export async function startBundler(port: number) {
  const bundler = keep([expo, 'start', '--port', String(port)], true)
  let isReady = false
  for (const stream of [bundler.stdout, bundler.stderr])
    if (stream)
      createInterface({ input: stream }).on('line', line => {
        // Its own greeting names an address that lacks the school, and its tools for phones are not ours to fetch.
        if (isReady ? !line.includes('DevTools') : /error|unable|cannot/i.test(line)) console.log(line)
      })

  const url = `http://localhost:${port}`
  while (!(await answers(url))) await wait(300)
  const page = await (await fetch(url)).text()
  const bundle = /<script src="([^"]+)"/.exec(page)?.[1]
  if (bundle) await (await fetch(new URL(bundle, url))).text()
  isReady = true
  return url
}
