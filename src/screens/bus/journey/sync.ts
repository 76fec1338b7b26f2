import type { Unbooked } from '@/payments/payment'
import { failureText, operations } from '@/services/operation'
import { store } from '@/store'
import { studentOf } from '@/store/busQueue'
import { sameId } from '@/store/records'
import { dayOf, type Entry, maker, release, today, waitingOf } from './queue'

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

async function sendWaiting(day: string) {
  const { user_id, authentication_key } = store.getState().UserReducer.userData ?? {}
  const silentRoutes = new Set<string>()
  for (const entry of waitingOf(user_id)) {
    if (dayOf(entry) !== day) continue
    if (!sameId(maker(), user_id) || !store.getState().CommonCMPTReducer.hasInternet) return
    const route = String(entry.record.route_id)
    if (silentRoutes.has(route)) continue
    refusals.delete(entry.record)
    try {
      await deliver(entry, authentication_key)
    } catch (reason) {
      const { isRefusal, message } = (reason ?? {}) as Partial<Unbooked>
      if (isRefusal) refusals.set(entry.record, { message })
      // Were the drop at school to overtake a pick-up, that child would be booked absent.
      else silentRoutes.add(route)
      continue
    }
    for (const listener of [...listeners]) listener(entry)
    release(entry)
  }
}

/** Sends one day's entries one by one and in order. Asked during a run, it runs once more after it. */
function sender(day: string) {
  let running: Promise<void> | undefined
  let isWanted = false
  const run = async () => {
    try {
      while (isWanted) {
        isWanted = false
        await sendWaiting(day)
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
const senders = new Map<string, ReturnType<typeof sender>>()
function senderOf(day: string) {
  const found = senders.get(day) ?? sender(day)
  senders.set(day, found)
  return found
}

/** Sends what the signed-in user has made; resolves once all of today has been tried. */
export function sync() {
  const days = new Set(waitingOf(maker()).map(dayOf))
  days.delete(today())
  for (const day of days) senderOf(day).send()
  return senderOf(today()).send()
}

/** Resolves once nothing of today is under way. */
export const settled = () => senderOf(today()).settled()
