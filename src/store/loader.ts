import { send } from './'

let waiting = 0

/** The global loader covers the app while some work runs. Of several, the last to end takes it away. */
export async function covered<Answer>(work: Promise<Answer> | (() => Promise<Answer>)): Promise<Answer> {
  waiting += 1
  send({ type: 'TOGGLE_LOADER', status: true })
  try {
    return await (typeof work === 'function' ? work() : work)
  } finally {
    waiting -= 1
    if (waiting === 0) send({ type: 'TOGGLE_LOADER', status: false })
  }
}
