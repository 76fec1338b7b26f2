import { telling, type Unbooked } from '@/payments/payment'
import { operations } from '@/services/operation'
import { store } from '@/store'
import { studentOf } from '@/store/busQueue'
import { sameId } from '@/store/records'
import { type Entry, maker, release, waitingOf } from './queue'

/** These tell a refusal from silence. */
const calls = operations(
  'Bustracking',
  [
    'StudentAttendancePickupStore',
    'StudentAttendanceDropAtStop',
    'StudentAttendancePickupFromSchool',
    'StudentAttendanceDropAtSchool',
  ],
  telling,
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

async function sendWaiting() {
  const { user_id, authentication_key } = store.getState().UserReducer.userData ?? {}
  const silentRoutes = new Set<string>()
  for (const entry of waitingOf(user_id)) {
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

let running: Promise<void> | undefined
let isWanted = false

async function run() {
  try {
    while (isWanted) {
      isWanted = false
      await sendWaiting()
    }
  } finally {
    running = undefined
  }
}

/** Sends what the signed-in user has made, one by one and in order. Asked during a run, it runs once more after it. */
export function sync() {
  isWanted = true
  running ??= run()
  return running
}

/** Resolves once no run is under way. */
export const settled = async () => running
