import type { Unbooked } from '@/payments/payment'
import { failureText, operations } from '@/services/operation'
import { store } from '@/store'
import { studentOf } from '@/store/busQueue'
import { sameId } from '@/store/records'
import { dayOf, type Entry, isSameJourney, maker, release, today, waitingOf } from './queue'

/** Of the answers that find fault with a call, these may turn out otherwise at the next try. */
const passing = [401, 408, 429]
const isRefused = (status = 0) => status >= 400 && status < 500 && !passing.includes(status)

/** How an entry's last try has failed. */
interface Failure extends Unbooked {
  /** The service has answered, if only with a trouble of its own. */
  isAnswered: boolean
}

/** These tell a refusal from a trouble that may pass, and that from silence. */
const calls = operations(
  'Bustracking',
  [
    'StudentAttendancePickupStore',
    'StudentAttendanceDropAtStop',
    'StudentAttendancePickupFromSchool',
    'StudentAttendanceDropAtSchool',
  ],
  {
    reason: ({ failure, reply, status }): Failure => ({
      isAnswered: Boolean(reply || status),
      isRefusal: Boolean(reply) || isRefused(status),
      message: failureText(reply ?? failure),
    }),
  },
)

function deliver(entry: Entry, token?: string) {
  const { order: _order, ...fields } = entry.record
  switch (entry.kind) {
    case 'pickUp':
      return calls.StudentAttendancePickupStore({ ...fields, route_type: '1' }, token)
    case 'drop':
      return calls.StudentAttendanceDropAtStop(
        { ...fields, student_id: studentOf(entry.record), route_type: '2' },
        token,
      )
    case 'pickUpFromSchool':
      return calls.StudentAttendancePickupFromSchool(fields, token)
    case 'dropAtSchool':
      return calls.StudentAttendanceDropAtSchool(
        { route_id: fields.route_id, drop_time: fields.drop_time },
        token,
      )
  }
}

const listeners = new Set<(entry: Entry) => void>()

/** Tells of each accepted entry, just before it leaves the queue. */
export function onAccepted(listener: (entry: Entry) => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

const failures = new WeakMap<object, Failure>()

/** What the service said to an entry's last try, if it refused. Such an entry stays, but holds nothing back. */
export const refusalOf = ({ record }: Entry) => {
  const failure = failures.get(record)
  return failure?.isRefusal ? failure : undefined
}

/** Whether an entry waits for the network, not for the service to take it. */
export const waitsForNetwork = ({ record }: Entry) => !failures.get(record)?.isAnswered

/**
 * Whether an entry must wait for an earlier one of its day. Children don't wait for each other, but the drop at school
 * follows the pick-ups, or it would book those children absent, and what follows a pick-up from school comes after it.
 */
function mustWait(entry: Entry, earlier: Entry, wasTried: boolean) {
  const endsIt = entry.kind === 'dropAtSchool'
  if (!(endsIt || earlier.kind === 'pickUpFromSchool') || !isSameJourney(entry, earlier)) return false
  const failure = wasTried ? failures.get(earlier.record) : undefined
  // A pick-up from school that the service fails to take at every try doesn't keep the drops of a whole bus from it.
  return !(failure?.isRefusal || (failure?.isAnswered && !endsIt))
}

const underWay = new Set<object>()

/** A phone keeps four or five calls to one address. Were marks to hang in all of them, nothing else would get through. */
const AT_ONCE = 3

/** Tells whether the service has answered, if only with a no. */
async function attempt(entry: Entry, token?: string) {
  underWay.add(entry.record)
  try {
    await deliver(entry, token)
  } catch (reason) {
    failures.set(entry.record, reason as Failure)
    return !waitsForNetwork(entry)
  } finally {
    underWay.delete(entry.record)
  }
  for (const listener of [...listeners]) listener(entry)
  release(entry)
  return true
}

/**
 * Tries each entry of a day once, one after the other, until two in a row get no answer: the network has gone then,
 * whatever the phone says. What another run has under way is left to it: a call may hang for minutes.
 */
async function sendWaiting(day: string) {
  const { user_id, authentication_key } = store.getState().UserReducer.userData ?? {}
  const tried = new Set<object>()
  let silences = 0
  const mayGoOn = () =>
    silences < 2 &&
    underWay.size < AT_ONCE &&
    store.getState().CommonCMPTReducer.hasInternet &&
    sameId(maker(), user_id)
  while (mayGoOn()) {
    const waiting = waitingOf(user_id).filter(entry => dayOf(entry) === day)
    const due = waiting.filter(
      (entry, place) =>
        !tried.has(entry.record) &&
        !underWay.has(entry.record) &&
        !waiting.slice(0, place).some(earlier => mustWait(entry, earlier, tried.has(earlier.record))),
    )
    // A new mark doesn't wait until all that has failed before has failed again.
    const next = due.find(({ record }) => !failures.has(record)) ?? due[0]
    if (!next) return
    tried.add(next.record)
    silences = (await attempt(next, authentication_key)) ? 0 : silences + 1
  }
}

const runs = new Set<Promise<void>>()

/** Resolves once nothing of today is under way. */
export const settled = () => Promise.all(runs)

/** Sends what the signed-in user has made today; resolves once all of it has been tried. */
export function sync() {
  const run = sendWaiting(today()).finally(() => runs.delete(run))
  runs.add(run)
  return settled()
}

let olderRun: Promise<void> | undefined
let isOlderWanted = false

async function sendOlder() {
  while (isOlderWanted) {
    isOlderWanted = false
    const days = new Set(waitingOf(maker()).map(dayOf))
    days.delete(today())
    for (const day of days) await sendWaiting(day)
  }
}

/** The same, and then what earlier days have left. Nobody waits for that: the service may have refused it long ago. */
export async function syncAll() {
  await sync()
  isOlderWanted = true
  olderRun ??= sendOlder().finally(() => {
    olderRun = undefined
  })
  await olderRun
}
