import { HttpHandler } from '@/sdk/http'
import { exchange } from './exchange'

jest.mock('./exchange', () => jest.requireActual('./exchange.ts'))

const answer = '{"name":"शाला"}'

/** React Native's request, by the rules of its native sides, before a server that names a wrong charset. */
class PhoneRequest {
  timeout = 0
  responseType = ''
  response: unknown
  status = 200
  upload: { onprogress?: (event: { loaded: number; total: number }) => void } = {}
  onprogress?: (event: { loaded: number }) => void
  onload?: () => void
  ontimeout?: () => void
  open() {}
  setRequestHeader() {}
  getAllResponseHeaders = () => 'content-type: text/html; charset=iso-8859-1\r\nan odd name: 1\r\n'
  get responseText() {
    return Buffer.from(answer).toString('latin1')
  }
  send() {
    const isBlob = this.responseType === 'blob'
    this.response = isBlob ? answer : this.responseText
    // An iPhone that is told no limit has one of a minute.
    const limit = setTimeout(() => this.ontimeout?.(), this.timeout || 60_000)
    setTimeout(() => {
      clearTimeout(limit)
      // Android counts the bytes of a text as 0.
      this.onprogress?.({ loaded: isBlob ? Buffer.byteLength(answer) : 0 })
      this.onload?.()
    }, 100_000)
  }
}

beforeEach(() => jest.useFakeTimers())

test('a phone waits for a slow report, counts its bytes and reads it as UTF-8', async () => {
  Object.assign(globalThis, { XMLHttpRequest: PhoneRequest })
  const heard = jest.fn()
  const ending = exchange('https://school.example', {
    headers: {},
    signal: new AbortController().signal,
    sent() {},
    heard,
  })
  await jest.advanceTimersByTimeAsync(100_000)
  expect(await ending).toMatchObject({ ok: true, text: answer })
  expect(heard).toHaveBeenLastCalledWith(Buffer.byteLength(answer))
})

/** On a slow network: a tenth of the body goes every 72 seconds, unless the connection dies. */
class SlowRequest extends PhoneRequest {
  static goes = 10
  send() {
    // Android counts its limit from the start, however much moves.
    const limit = setTimeout(() => this.ontimeout?.(), this.timeout)
    for (let loaded = 1; loaded <= SlowRequest.goes; loaded++)
      setTimeout(() => this.upload.onprogress?.({ loaded, total: 10 }), loaded * 72_000)
    if (SlowRequest.goes < 10) return
    setTimeout(() => {
      clearTimeout(limit)
      this.response = answer
      this.onload?.()
    }, 730_000)
  }
  abort() {}
}

test.each([
  ['arrives, though it takes twelve minutes', 10, 730_000, undefined],
  [
    'is given up two minutes after the connection has died',
    2,
    270_000,
    'The school took too long to answer. Try again.',
  ],
])('a file that a phone sends %s', async (_case, goes, ends, message) => {
  Object.assign(globalThis, { XMLHttpRequest: SlowRequest })
  SlowRequest.goes = goes
  const done = jest.fn()
  HttpHandler.fetchJSON(done, 'https://school.example', 'post', { name: 'a film' })
  await jest.advanceTimersByTimeAsync(ends - 10_000)
  expect(done).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(12_000)
  expect(done.mock.calls[0][0]).toEqual(message && expect.objectContaining({ message }))
})
