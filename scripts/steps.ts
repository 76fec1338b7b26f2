import { spawn } from 'node:child_process'
import { join } from 'node:path'

interface Outcome {
  name: string
  passed: boolean
}

const started = Date.now()

/** Runs one step of the checks, tells how it ended, and shows what it said only if it failed. */
export async function step(name: string, run: () => Promise<string | undefined>): Promise<Outcome> {
  const begin = Date.now()
  let trouble: string | undefined
  try {
    trouble = await run()
  } catch (failure) {
    trouble = failure instanceof Error ? (failure.stack ?? failure.message) : String(failure)
  }
  const seconds = Math.round((Date.now() - begin) / 1000)
  if (trouble !== undefined) console.log(`\n${trouble.trim()}\n`)
  console.log(`${trouble === undefined ? '✓' : '✗'} ${name} (${seconds} s)`)
  return { name, passed: trouble === undefined }
}

/** Runs a program of the installed packages; gives what it printed if it failed. */
export function tool(file: string, args: string[], env: Record<string, string> = {}, folder?: string) {
  return new Promise<string | undefined>((resolve, reject) => {
    const child = spawn(process.execPath, [file, ...args], {
      cwd: folder,
      env: { ...process.env, CI: 'true', NO_COLOR: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    })
    let said = ''
    for (const stream of [child.stdout, child.stderr])
      stream.on('data', text => {
        said += text
      })
    child.on('error', reject)
    child.on('close', code => resolve(code === 0 ? undefined : said || `It ended with code ${code}.`))
  })
}

const bin = (file: string) => join(__dirname, '../node_modules', file)
export const expo = bin('expo/bin/cli')
export const tsx = bin('tsx/dist/cli.mjs')

/** What a change must pass before anything else is worth a look. */
export const quickSteps = () => [
  step('Types', () => tool(bin('typescript/bin/tsc'), ['--noEmit'])),
  step('Lint and format', () => tool(bin('@biomejs/biome/bin/biome'), ['ci', '--colors=off'])),
  step('Unit tests', () => tool(bin('jest/bin/jest.js'), ['--silent', '--maxWorkers=60%'])),
]

/** Ends with the plain line that tells people and machines how it went. */
export function close(outcomes: Outcome[]) {
  const failed = outcomes.filter(({ passed }) => !passed)
  console.log(`\n${Math.round((Date.now() - started) / 1000)} seconds`)
  for (const { name } of failed) console.log(`Failed: ${name}`)
  console.log(`${outcomes.length - failed.length} passed, ${failed.length} failed`)
  process.exit(failed.length ? 1 : 0)
}
