import { inTime } from '@/services/inTime'
import { send } from '@/store'

export const pause = (ms: number) => new Promise<void>(resolve => setTimeout(resolve, ms))

/** Nobody watches a loader for longer; what was sent goes on behind the screen. */
export const soon = <Answer>(request: Promise<Answer>) => inTime(request, 15_000)

/** The loader covers the app while something is awaited. */
export async function covered<Answer>(request: Promise<Answer>): Promise<Answer> {
  send({ type: 'TOGGLE_LOADER', status: true })
  try {
    return await request
  } finally {
    send({ type: 'TOGGLE_LOADER', status: false })
  }
}
