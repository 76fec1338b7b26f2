import { exchange, type Question } from '@/platform/exchange'
import type { FileRecord } from '@/platform/files'
import { newForm } from '@/platform/form'
import { appHeaders } from './headers'
import { Utils } from './utils'

export type Method = 'get' | 'post'
export type Params = Record<string, unknown>
export type Completion = (error: unknown, status?: number, headers?: Headers, body?: unknown) => void

export const settings = {
  /** How long the school may take to change something, or to make a report or a file. */
  TIMEOUT: 120_000,
  /** How long a load may hear nothing. */
  SILENCE: 30_000,
  /** The same, once something newer waits for its connection. */
  SHORT_SILENCE: 8000,
  /** The steps in which the silence is counted. */
  STEP: 1000,
  /** The connections that any phone keeps to one server: iPhones have four, Android has five, a browser six. */
  CONNECTIONS: 4,
  MAX_CONTENT_SIZE: 10_000_000,
  UNKNOWN_ERROR: { code: 'HTTTP_EXECUTE_ERROR', message: 'Malformed URL/Request-Data' },
}

export const unknownFailure = 'Something Went Wrong!'
export const noAnswer = {
  unreachable: "The school can't be reached. Check your connection and try again.",
  late: 'The school took too long to answer. Try again.',
  tooLong: 'The answer of the school is too long to be read.',
  lost: 'The school gave no answer, so this may have been saved or sent all the same. Please look before you do it again.',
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
  /**
   * Sends one request and reports once: an error, or the answer's body read as JSON (nothing if it can't be). A load is
   * what only reads, for a screen that waits.
   */
  async fetchJSON(
    done: Completion,
    url: string,
    method: Method,
    params: Params = {},
    token?: string,
    isLoad = method === 'get',
  ) {
    const request = await requestOf(url, method, params, token).catch(() => undefined)
    if (!request) return done(Utils.error(settings.UNKNOWN_ERROR))
    const answer = await askInTime(request.url, request.init, isLoad).catch((error: unknown) => ({ error }))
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
  const form = newForm()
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

interface Talk {
  isLoad: boolean
  askedAt: number
  /** For how many ms the school has said nothing: to it or, before it is sent, to anybody. */
  silence: number
  /** Some of its body has gone, but not all. */
  isSending?: boolean
  giveUp(reason: string): void
}

/** What waits for the school, the oldest first. */
const underWay = new Set<Talk>()
let clock: ReturnType<typeof setInterval> | undefined

/** Whether something that was asked from then on, such as a file, is still being sent, and moves. */
export const isSending = (since: number) =>
  [...underWay].some(talk => talk.isSending && talk.askedAt >= since && talk.silence < settings.SILENCE)

/**
 * Gives up what has been silent for too long. A phone keeps few connections to one server: what is asked beyond them
 * waits until one is free, and can't be silent before it is sent. While it waits, older loads have less time, so that
 * a page that the user has gone on to isn't held up by the last one.
 *
 * It counts its own steps: a phone stops them while the app is in the background, where no answer can be heard.
 */
function endSilence() {
  const line = [...underWay]
  for (const talk of line) talk.silence += settings.STEP
  const newest = line[line.length - 1]
  for (const talk of line.slice(0, settings.CONNECTIONS)) {
    // What a screen asks for at once doesn't compete with itself.
    const isInTheWay = underWay.size > settings.CONNECTIONS && newest.askedAt - talk.askedAt > 1000
    const patience = isInTheWay ? settings.SHORT_SILENCE : settings.SILENCE
    if (talk.silence < (talk.isLoad ? patience : settings.TIMEOUT)) continue
    underWay.delete(talk)
    talk.giveUp(noAnswer.late)
  }
}

/**
 * The answer, within the limits of time and size: past one of them the connection is closed. A load or a file may take
 * as long as it likes, but not fall silent.
 */
async function askInTime(url: string, init: Omit<Question, 'signal' | 'sent' | 'heard'>, isLoad: boolean) {
  const connection = new AbortController()
  let limit: string | undefined
  const giveUp = (reason: string) => {
    limit ??= reason
    connection.abort()
  }
  const talk: Talk = { isLoad, askedAt: performance.now(), silence: 0, giveUp }
  const heard = (size: number) => {
    if (size > settings.MAX_CONTENT_SIZE) giveUp(noAnswer.tooLong)
    for (const each of [talk, ...[...underWay].slice(settings.CONNECTIONS)]) each.silence = 0
  }
  const sent = (isLast: boolean) => {
    talk.isSending = !isLast
    heard(0)
  }

  underWay.add(talk)
  clock ??= setInterval(endSilence, settings.STEP)
  try {
    const answer = await exchange(url, { ...init, signal: connection.signal, sent, heard })
    if (!answer) throw new Error(noAnswer.unreachable)
    return answer
  } catch (error) {
    connection.abort()
    throw limit ? new Error(limit) : error
  } finally {
    underWay.delete(talk)
    if (underWay.size === 0) {
      clearInterval(clock)
      clock = undefined
    }
  }
}
