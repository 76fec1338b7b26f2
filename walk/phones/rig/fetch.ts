/*
 * Answers the app's requests in place of the network, in the shape of a phone's `fetch` or
 * `XMLHttpRequest`. Both go through `ask`, which hands addresses of the sample school to
 * `outside.exchange` and gives all others the same fixed 404. On the way it notes each address in
 * `device.asked` and keeps the request in `device.underWay` until it settles.
 */
import type { Yoga } from 'yoga-layout/load'
import type { Brand } from '@/platform/brand'
import { device } from './device'

interface Question {
  method?: string
  headers?: unknown
  body?: unknown
  parts?: unknown[]
}
interface Answer {
  status: number
  headers: Record<string, string>
  text: string
}

declare global {
  var outside: {
    address: string
    brand: Brand
    exchange(url: string, question: Question): Promise<Answer>
    yoga: Yoga & typeof import('yoga-layout/load')
  }
}

/** Other servers know nothing of this app; in Apple's store that is a list without results. */
const stranger: Answer = { status: 404, headers: {}, text: '{"results":[]}' }

async function ask(url: string, { method, headers, body }: Question): Promise<Answer> {
  device.asked.push(url)
  // An object of its own makes two requests to one address count as two, and lets the `finally`
  // below take out the right one.
  const request = {}
  device.underWay.add(request)
  try {
    const parts = (body as { getParts?(): unknown[] } | undefined)?.getParts?.()
    const answer = url.startsWith(outside.address)
      ? await outside.exchange(url, { method, headers, body, parts })
      : stranger
    // The comparison is by identity: a 404 from the school is reported, the fixed one isn't.
    if (answer !== stranger && answer.status === 404) console.error(`Nothing is at ${url}`)
    return answer
  } finally {
    device.underWay.delete(request)
  }
}

/** A phone's `fetch`: its answer has no stream. */
export async function phoneFetch(url: string, { method, headers, body }: RequestInit = {}) {
  const answer = await ask(url, { method, headers, body })
  return {
    ok: answer.status < 300,
    status: answer.status,
    headers: new Headers(answer.headers),
    text: async () => answer.text,
    json: async () => JSON.parse(answer.text),
  }
}

/** What the app uses of a phone's `XMLHttpRequest`. Like the phone's, it takes React Native's forms. */
export class PhoneRequest {
  HEADERS_RECEIVED = 2
  readyState = 0
  status = 0
  response = ''
  responseText = ''
  upload = {}
  onload?: () => void
  onerror?: () => void
  private readonly question: Question & { headers: Record<string, string> } = { headers: {} }
  private url = ''
  private answer: Answer | undefined

  open(method: string, url: string) {
    this.question.method = method
    this.url = url
  }
  setRequestHeader(name: string, value: string) {
    this.question.headers[name] = value
  }
  getAllResponseHeaders = () =>
    Object.entries(this.answer?.headers ?? {})
      .map(([name, value]) => `${name}: ${value}\r\n`)
      .join('')
  send(body: unknown) {
    // The failure handler is the second argument of `then`, so an error thrown inside `onload`
    // doesn't also call `onerror`.
    ask(this.url, { ...this.question, body }).then(
      answer => {
        this.answer = answer
        this.status = answer.status
        this.response = this.responseText = answer.text
        this.onload?.()
      },
      () => this.onerror?.(),
    )
  }
  /**
   * The exchange runs on and stays in `device.underWay` until it ends; just the handlers are gone.
   */
  abort() {
    this.onload = this.onerror = undefined
  }
}
