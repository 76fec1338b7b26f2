import { isSending } from '@/sdk/http'
import { send } from './'

export interface Work {
  /** The user can't go on behind it: a checkout, an order. */
  isFirm?: boolean
  /**
   * The way off the page whose entries the work sends. Behind a late answer it is the only way on: what would be
   * entered there meanwhile is not what the school gets.
   */
  leave?: () => void
  /** The user has gone on, and the work runs behind the screen. */
  isLeft?: boolean
}

/** How long the user waits for the school before they are told how it stands. */
export const patience = 15_000
export const notYet = "The school hasn't answered yet."
export const onItsWay = 'Your file is still on its way.'

/** What the loader covers the app for. */
const running = new Set<Work>()
let coveredSince = 0

/** Whether a file is being sent that the loader waits for: one that was left on an earlier page is none. */
export const awaitsFile = () => isSending(coveredSince)

function draw() {
  const works = [...running]
  const isFirm = works.some(work => work.isFirm)
  const sendsEntries = works.some(work => work.leave)
  send({ type: 'TOGGLE_LOADER', status: isFirm ? 'firm' : sendsEntries ? 'entries' : works.length > 0 })
}

/**
 * The global loader covers the app while some work runs. Of several, the last to end takes it away. When the school is
 * slow to answer, the user may go on behind it.
 */
export async function covered<Answer>(
  work: Promise<Answer> | (() => Promise<Answer>),
  state: Work = {},
): Promise<Answer> {
  if (running.size === 0) coveredSince = performance.now()
  running.add(state)
  draw()
  try {
    return await (typeof work === 'function' ? work() : work)
  } finally {
    if (running.delete(state)) draw()
  }
}

/** Takes the loader away, and with it the pages whose entries are on their way. What it covered runs on. */
export function goOn() {
  const works = [...running]
  running.clear()
  draw()
  for (const work of works) {
    work.isLeft = true
    work.leave?.()
  }
}
