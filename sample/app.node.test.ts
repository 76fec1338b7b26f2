/*
 * Serves a tiny built app from a temporary folder and checks over real HTTP what comes back. The
 * folder is filled before the server starts and removed only after the server has closed, and all
 * cases share both.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type SchoolServer, startSchool } from './server'

/**
 * The 32 hex digits in the name are what earns it the long cache time.
 */
const script = '/_expo/static/js/web/index-0123456789abcdef0123456789abcdef.js'
const folder = mkdtempSync(join(tmpdir(), 'school-'))
let school: SchoolServer

beforeAll(async () => {
  mkdirSync(join(folder, 'app', '_expo/static/js/web'), { recursive: true })
  // Lies beside the app's folder, so the address with the dots points at a file that really
  // exists.
  writeFileSync(join(folder, 'secret.txt'), 'secret')
  writeFileSync(join(folder, 'app', 'index.html'), '<title>The app</title>')
  writeFileSync(join(folder, 'app', script), 'start()\n'.repeat(500))
  school = await startSchool({ app: join(folder, 'app') })
})
afterAll(async () => {
  await school.close()
  rmSync(folder, { recursive: true })
})

test.each([
  ['/', 200, '<title>The app</title>'],
  ['/any/screen?as=parent', 200, '<title>The app</title>'],
  ['/missing.js', 404, 'Nothing is at /missing.js.'],
  ['/%2e%2e%2fsecret.txt', 404, 'Nothing is at /../secret.txt.'],
])('the built app answers at %s', async (path, status, text) => {
  const response = await fetch(`http://127.0.0.1:${school.port}${path}`)
  expect(response.status).toBe(status)
  expect(await response.text()).toBe(text)
})

test('a script is packed and kept for long, the page is asked for again', async () => {
  const at = `http://127.0.0.1:${school.port}`
  const response = await fetch(at + script, { headers: { 'accept-encoding': 'br' } })
  expect(response.headers.get('content-encoding')).toBe('br')
  expect(response.headers.get('cache-control')).toContain('immutable')
  // `fetch` unpacks the body again: 500 times the 8 characters of `start()` and its line break.
  expect(await response.text()).toHaveLength(4000)
  expect((await fetch(at)).headers.get('cache-control')).toBe('no-cache')
})
