import type { FileRecord } from '@/platform/files'
import { appHeaders } from './headers'
import { Utils } from './utils'

export type Method = 'get' | 'post'
export type Params = Record<string, unknown>
export type Completion = (error: unknown, status?: number, headers?: Headers, body?: unknown) => void

export const settings = {
  TIMEOUT: 120_000,
  MAX_CONTENT_SIZE: 1_000_000,
  UNKNOWN_ERROR: { code: 'HTTTP_EXECUTE_ERROR', message: 'Malformed URL/Request-Data' },
}

export const unknownFailure = 'Something Went Wrong!'
export const noAnswer = {
  unreachable: "The school can't be reached. Check your connection and try again.",
  late: 'The school took too long to answer. Try again.',
  tooLong: 'The answer of the school is too long to be read.',
}

const statusTexts: Record<number, string> = {
  400: '(Bad Request) The request is not understood by the server due to an incorrect syntax.',
  401: '(Unauthorized) It means that one or both of your username and password were invalid.',
  403: '(Forbidden) The request sent to the server was a legal request, the server understood it but is refusing to respond to it and to process it. Authorization will not help in this case.',
  404: '(Page Not Found) The server cannot find the requested resource. It may be temporarily unavailable or permanently removed.',
  409: 'The request could not be completed due to a conflict with the current state of the resource.',
  500: '(Internal Server Error) The server has encountered a situation it does not know how to handle.',
  501: 'Not Implemented',
  502: 'Bad Gateway',
  503: '(Service Unavailable) The server is not ready to handle the request',
  504: 'Gateway Timeout',
  507: 'Insufficient Storage',
}
/** With these the service says itself what is wrong. */
const explained = [400, 401, 409]

export const HttpHandler = {
  /** Sends one request and reports once: an error, or the answer's body read as JSON (nothing if it can't be). */
  async fetchJSON(done: Completion, url: string, method: Method, params: Params = {}, token?: string) {
    const request = await requestOf(url, method, params, token).catch(() => undefined)
    if (!request) return done(Utils.error(settings.UNKNOWN_ERROR))
    const answer = await exchange(request.url, request.init).catch((error: unknown) => ({ error }))
    if ('error' in answer) return done(answer.error)
    const { ok, status, headers, text } = answer
    const body = Utils.stringToJSON(text) || undefined
    const error = ok
      ? undefined
      : (explained.includes(status) && body) || statusTexts[status] || unknownFailure
    done(error, status, headers, body)
  },
}

async function requestOf(url: string, method: Method, params: Params, token?: string) {
  const headers = {
    ...appHeaders,
    ...(token && { Authorization: `Bearer ${token}`, authentication_key: token }),
  }
  const fields = Object.entries(params).filter(([, value]) => value !== undefined)
  if (method === 'post') return { url, init: { method: 'POST', headers, body: await formOf(fields) } }

  const query = fields
    .filter(([, value]) => value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(textOf(value))}`)
  return { url: query.length ? `${url}?${query.join('&')}` : url, init: { headers } }
}

async function formOf(fields: [string, unknown][]) {
  // Android refuses to send a form without fields.
  if (!fields.length) return undefined
  const form = new FormData()
  for (const [name, value] of fields) form.append(name, isFile(value) ? await filePart(value) : textOf(value))
  return form
}

const isFile = (value: unknown): value is FileRecord =>
  typeof value === 'object' && value !== null && 'uri' in value && typeof value.uri === 'string'

function filePart(file: FileRecord) {
  // Picking and saving files comes along: no start waits for that.
  const { formPart } = require('@/platform/files') as typeof import('@/platform/files')
  return formPart(file) as Blob
}

// The service would store the word "null".
const textOf = (value: unknown) =>
  value === null ? '' : typeof value === 'object' ? JSON.stringify(value) : String(value)

/** The answer as text, within the limits of time and size: past one of them the connection is closed. */
async function exchange(url: string, init: RequestInit) {
  const connection = new AbortController()
  let late = false
  const timer = setTimeout(() => {
    late = true
    connection.abort()
  }, settings.TIMEOUT)
  try {
    const response = await fetch(url, { ...init, signal: connection.signal })
    const { ok, status, headers } = response
    return { ok, status, headers, text: await textOfAnswer(response) }
  } catch (error) {
    connection.abort()
    if (late) throw new Error(noAnswer.late)
    // What a broken connection is called differs from system to system, but it is a TypeError on each.
    throw (error as Error).name === 'TypeError' ? new Error(noAnswer.unreachable) : error
  } finally {
    clearTimeout(timer)
  }
}

async function textOfAnswer(response: Response) {
  const check = (size: number) => {
    if (size > settings.MAX_CONTENT_SIZE) throw new Error(noAnswer.tooLong)
  }
  check(Number(response.headers.get('content-length')))
  const reader = response.body?.getReader()
  if (!reader) {
    // Phones hand over the text as a whole.
    const text = await response.text()
    check(new TextEncoder().encode(text).length)
    return text
  }
  const decoder = new TextDecoder()
  let text = ''
  let size = 0
  for (let part = await reader.read(); !part.done; part = await reader.read()) {
    size += part.value.length
    check(size)
    text += decoder.decode(part.value, { stream: true })
  }
  return text + decoder.decode()
}
