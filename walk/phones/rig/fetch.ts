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

/** A phone's `fetch`: it takes React Native's forms, and its answer has no stream. */
export async function phoneFetch(url: string, { method, headers, body }: RequestInit = {}) {
  device.asked.push(url)
  const request = {}
  device.underWay.add(request)
  try {
    const parts = (body as { getParts?(): unknown[] } | undefined)?.getParts?.()
    const answer = url.startsWith(outside.address)
      ? await outside.exchange(url, { method, headers, body, parts })
      : stranger
    if (answer !== stranger && answer.status === 404) console.error(`Nothing is at ${url}`)
    return {
      ok: answer.status < 300,
      status: answer.status,
      headers: new Headers(answer.headers),
      text: async () => answer.text,
      json: async () => JSON.parse(answer.text),
    }
  } finally {
    device.underWay.delete(request)
  }
}
