import type { Unbooked } from '@/payments/payment'
import { failureText, operations } from '@/services/operation'
import { store } from '@/store'
import { studentOf } from '@/store/busQueue'
import { sameId } from '@/store/records'
import { dayOf, type Entry, isOfToday, maker, release, waitingOf } from './queue'

/** Of the answers that find fault with a call, these may turn out otherwise at the next try. */
const passing = [401, 408, 429]
const isRefused = (status = 0) => status >= 400 && status < 500 && !passing.includes(status)

/** These tell a refusal from silence. */
const calls = operations(
  'Bustracking',
  [
    'StudentAttendancePickupStore',
    'StudentAttendanceDropAtStop',
    'StudentAttendancePickupFromSchool',
    'StudentAttendanceDropAtSchool',
  ],
  {
    reason: ({ failure, reply, status }): Unbooked => ({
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

const refusals = new WeakMap<object, { message?: string }>()

/** What the service said to an entry's last try, if it refused. Such an entry stays, but holds nothing back. */
export const refusalOf = ({ record }: Entry) => refusals.get(record)

async function sendWaiting(isDue: (entry: Entry) => boolean) {
  const { user_id, authentication_key } = store.getState().UserReducer.userData ?? {}
  const silentRides = new Set<string>()
  for (const entry of waitingOf(user_id).filter(isDue)) {
    if (!sameId(maker(), user_id) || !store.getState().CommonCMPTReducer.hasInternet) return
    const ride = `${entry.record.route_id} ${dayOf(entry)}`
    if (silentRides.has(ride)) continue
    refusals.delete(entry.record)
    try {
      await deliver(entry, authentication_key)
    } catch (reason) {
      const { isRefusal, message } = (reason ?? {}) as Partial<Unbooked>
      if (isRefusal) refusals.set(entry.record, { message })
      // Were the drop at school to overtake a pick-up, that child would be booked absent.
      else silentRides.add(ride)
      continue
    }
    for (const listener of [...listeners]) listener(entry)
    release(entry)
  }
}

/** Sends one by one and in order what is due. Asked during a run, it runs once more after it. */
function sender(isDue: (entry: Entry) => boolean) {
  let running: Promise<void> | undefined
  let isWanted = false
  const run = async () => {
    try {
      while (isWanted) {
        isWanted = false
        await sendWaiting(isDue)
      }
    } finally {
      running = undefined
    }
  }
  return {
    send() {
      isWanted = true
      running ??= run()
      return running
    },
    settled: async () => running,
  }
}

// Nobody waits for what an earlier day has left: each of its tries may take minutes.
const today = sender(isOfToday)
const earlier = sender(entry => !isOfToday(entry))

/** Sends what the signed-in user has made; resolves once all of today has been tried. */
export function sync() {
  earlier.send()
  return today.send()
}

/** Resolves once nothing of today is under way. */
export const settled = today.settled
