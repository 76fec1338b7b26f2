import { pause } from '@/shared/pause'
import { covered } from '@/store/loader'

/** A bad connection keeps a call open for minutes, and children who get on or off can't wait to be marked. */
const LIMIT = 3000

/** Covers the screen until the call has ended, but never for long. The call goes on. */
export function brieflyCovered<Answer>(call: Promise<Answer>) {
  covered(Promise.race([call.catch(() => {}), pause(LIMIT)]))
  return call
}
