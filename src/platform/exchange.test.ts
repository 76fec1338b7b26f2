import { exchange } from './exchange'

jest.mock('./exchange', () => jest.requireActual('./exchange.ts'))

const answer = '{"name":"शाला"}'

/** React Native's request, by the rules of its native sides, before a server that names a wrong charset. */
class PhoneRequest {
  timeout = 0
  responseType = ''
  response: unknown
  status = 200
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

test('a phone waits for a slow report, counts its bytes and reads it as UTF-8', async () => {
  jest.useFakeTimers()
  Object.assign(globalThis, { XMLHttpRequest: PhoneRequest })
  const heard = jest.fn()
  const ending = exchange('https://school.example', {
    headers: {},
    signal: new AbortController().signal,
    heard,
  })
  await jest.advanceTimersByTimeAsync(100_000)
  expect(await ending).toMatchObject({ ok: true, text: answer })
  expect(heard).toHaveBeenLastCalledWith(Buffer.byteLength(answer))
})
