const { readdirSync } = require('node:fs')
const { request } = require('node:http')
const { join } = require('node:path')
const { buffer } = require('node:stream/consumers')
const ReactNativeEnvironment = require('@react-native/jest-preset/jest/react-native-env')
const sample = require('../../../brands/sample.json')

const load = file => require('tsx/cjs/api').require(file, __filename)
const { startSchool } = load('../../../sample/server.ts')
const yoga = load('yoga-layout/load')

/** What Node and browsers have, and a phone hasn't. */
const foreign = ['BroadcastChannel', 'crypto', 'localStorage', 'navigator', 'sessionStorage']

function takeForeign(sandbox) {
  for (const name of foreign) delete sandbox[name]
  delete sandbox.Array.fromAsync
  delete sandbox.Array.prototype.toSorted
  delete sandbox.Map.groupBy
  delete sandbox.Object.groupBy
}

/** All that lies outside the phone, as `globalThis.outside`: a sample school of its own, and the way there. */
module.exports = class PhoneEnvironment extends ReactNativeEnvironment {
  async setup() {
    await super.setup()
    this.school = await startSchool()
    const address = `http://127.0.0.1:${this.school.port}`
    const brand = { ...sample, hosts: { main: `${address}/api/v2`, node: `${address}/node/api/v2` } }
    Object.assign(this.global.process.env, { EXPO_PUBLIC_USE_RN_FETCH: '1', EXPO_PUBLIC_SAMPLE: '1' })
    takeForeign(this.global)
    this.global.navigator = { product: 'ReactNative' }
    this.global.outside = { address, brand, exchange, filesIn, yoga: { ...yoga, ...(await yoga.loadYoga()) } }
    this.stopTimers = keepTimers(this.global)
  }

  async teardown() {
    this.stopTimers?.()
    await this.school?.close()
    await super.teardown()
  }
}

/**
 * The app's patience never runs out here: a machine that is slow is no school that is late. Gives what stops the
 * timers that the app leaves behind.
 */
function keepTimers(sandbox) {
  const timers = new Set()
  const keep = timer => {
    timers.add(timer)
    return timer
  }
  sandbox.setInterval = (...given) => keep(setInterval(...given))
  sandbox.setTimeout = (run, delay, ...given) => {
    const end = () => {
      timers.delete(timer)
      run(...given)
    }
    const timer = keep(setTimeout(end, delay >= 10_000 ? Math.max(delay, 900_000) : delay))
    return timer
  }
  return () => timers.forEach(clearTimeout)
}

/** One request on a connection of its own. Node's `fetch` has limits of time that a busy machine breaks. */
async function exchange(url, { method, headers, body, parts }) {
  const content = parts ? formOf(parts) : new Response(body)
  const bytes = Buffer.from(await content.arrayBuffer())
  const options = { method, agent: false, headers: { ...Object.fromEntries(content.headers), ...headers } }
  const reply = await new Promise((resolve, reject) =>
    request(url, options, resolve).on('error', reject).end(bytes),
  )
  return { status: reply.statusCode, headers: reply.headers, text: String(await buffer(reply)) }
}

/** Both systems write each part's headers as they are given; the name beside them counts for nothing. */
function formOf(parts) {
  const boundary = 'the-next-part'
  const written = parts.map(({ headers, string, uri }) => {
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}\r\n`)
    return `--${boundary}\r\n${lines.join('')}\r\n${string ?? uri}\r\n`
  })
  const headers = { 'content-type': `multipart/form-data; boundary=${boundary}` }
  return new Response(`${written.join('')}--${boundary}--\r\n`, { headers })
}

function filesIn(load, base, folder, recursive, pattern) {
  const root = join(base, folder)
  const keys = readdirSync(root, { recursive })
    .map(file => `./${file.replaceAll('\\', '/')}`)
    .filter(key => pattern.test(key))
  return Object.assign(key => load(join(root, key)), { keys: () => keys.sort() })
}
