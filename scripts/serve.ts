import { type ChildProcess, spawn } from 'node:child_process'
import { createServer } from 'node:net'
import { createInterface } from 'node:readline'
import { setTimeout as wait } from 'node:timers/promises'
import { answers, giveUp } from './lib'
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

const isFree = (port: number, host?: string) =>
  new Promise<boolean>(resolve => {
    const server = createServer()
    server.on('error', (failure: NodeJS.ErrnoException) => resolve(failure.code !== 'EADDRINUSE'))
    server.listen(port, host, () => server.close(() => resolve(true)))
  })

/** Ends with a sentence when something else listens at a port; `option` is what chooses another one. */
export async function needPort(port: number, option: string) {
  if ((await isFree(port, '127.0.0.1')) && (await isFree(port))) return
  giveUp(
    `Port ${port} is taken, perhaps by another "npm start". Stop what runs there, or choose another port: npm start -- ${option} ${port + 1}`,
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
        // Its own greeting names an address that lacks the school.
        if (isReady || /error|unable|cannot/i.test(line)) console.log(line)
      })

  const url = `http://localhost:${port}`
  while (!(await answers(url))) await wait(300)
  const page = await (await fetch(url)).text()
  const bundle = /<script src="([^"]+)"/.exec(page)?.[1]
  if (bundle) await (await fetch(new URL(bundle, url))).text()
  isReady = true
  return url
}
