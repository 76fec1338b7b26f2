import { send } from './'

export interface Work {
  /** The user can't go on behind it: a checkout, an order. */
  isFirm?: boolean
  /** The user has gone on, and the work runs behind the screen. */
  isLeft?: boolean
}

/** How long the user waits for the school before they are told how it stands. */
export const patience = 15_000
export const notYet = "The school hasn't answered yet."

/** What the loader covers the app for. */
const running = new Set<Work>()

function draw() {
  const isFirm = [...running].some(work => work.isFirm)
  send({ type: 'TOGGLE_LOADER', status: isFirm ? 'firm' : running.size > 0 })
}

/**
 * The global loader covers the app while some work runs. Of several, the last to end takes it away. When the school is
 * slow to answer, the user may go on behind it.
 */
export async function covered<Answer>(
  work: Promise<Answer> | (() => Promise<Answer>),
  state: Work = {},
): Promise<Answer> {
  running.add(state)
  draw()
  try {
    return await (typeof work === 'function' ? work() : work)
  } finally {
    if (running.delete(state)) draw()
  }
}

/** Takes the loader away. What it covered runs on. */
export function goOn() {
  for (const work of running) work.isLeft = true
  running.clear()
  draw()
}
