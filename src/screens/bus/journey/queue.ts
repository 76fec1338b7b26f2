import { dateToUnix } from '@/shared/dates'
import { send, store } from '@/store'
import {
  type BusTrackingState,
  listsOf,
  type PickUpFromSchool,
  type Records,
  studentOf,
} from '@/store/busQueue'
import { saveNow } from '@/store/persistence'
import { type Id, sameId } from '@/store/records'
import type { JourneyKind, Time } from '../records'

export type Kind = keyof Records

/** A mark or a hand-over that the service has still to accept. */
export type Entry = { [Each in Kind]: { kind: Each; record: Records[Each] } }[Kind]

/** The store is read at the moment of writing: what a screen last drew may lack a mark, or hold one that has gone. */
const stored = () => store.getState().BusTrackingReducer
export const maker = () => store.getState().UserReducer.userData?.user_id

const setLater = (later: BusTrackingState['laterHandOvers']) =>
  send({ type: 'SET_LATER_HAND_OVERS', payload: { ...stored().laterHandOvers, ...later } })

const writers: { [Each in Kind]: (records: Records[Each][]) => void } = {
  pickUp: payload => send({ type: 'SET_PENDING_TO_PICKUP', payload }),
  drop: payload => send({ type: 'SET_PENDING_TO_DROP', payload }),
  dropAtSchool: ([payload, ...later]) => {
    send({ type: 'SET_DROP_SCHOOL', payload })
    setLater({ dropToSchool: later })
  },
  pickUpFromSchool: ([payload, ...later]) => {
    send({ type: 'SET_PICKUP_FROM_SCHOOL', payload })
    setLater({ pickupfromschool: later })
  },
}

/** Saved at once: the app may end at any moment. */
function change<Each extends Kind>(kind: Each, changed: (records: Records[Each][]) => Records[Each][]) {
  writers[kind](changed(listsOf(stored())[kind]))
  saveNow()
}

const entriesOf = (queue: BusTrackingState) =>
  Object.entries(listsOf(queue)).flatMap(([kind, records]) =>
    records.map(record => ({ kind, record }) as Entry),
  )

/** What one user has made and is still waiting, in the order of making. */
export const waitingOf = (userId: Id | undefined, queue = stored()) =>
  entriesOf(queue)
    .filter(({ record }) => sameId(record.attender_id, userId))
    .sort((one, other) => (one.record.order ?? 0) - (other.record.order ?? 0))

/** The children of a pick-up from school. */
export function boardedOf(record: PickUpFromSchool): { student_id: Id; pickup_time: number }[] {
  try {
    return JSON.parse(record.student_data)
  } catch {
    return []
  }
}

/** When an entry was made, in Unix seconds. */
export const timeOf = ({ kind, record }: Entry) =>
  Number(
    kind === 'pickUpFromSchool'
      ? boardedOf(record)[0]?.pickup_time
      : (record.pickup_time ?? record.drop_time),
  )

/** Days are the phone's own. */
const dayAt = (seconds: number) => new Date(seconds * 1000).toDateString()
const today = () => new Date().toDateString()
export const isToday = (time: Time | undefined) => dayAt(Number(time)) === today()

export const isOfToday = (entry: Entry) => isToday(timeOf(entry))

const kinds: Record<Kind, JourneyKind> = {
  pickUp: '1',
  dropAtSchool: '1',
  pickUpFromSchool: '2',
  drop: '2',
}

/** The journey on which an entry was made: its day, its kind and its route. */
export const journeyOf = (entry: Entry) =>
  [dayAt(timeOf(entry)), kinds[entry.kind], entry.record.route_id].join()

/** Tells what was made on a route's journey today. */
export const madeOn = (route_id: Id, kind: JourneyKind) => (entry: Entry) =>
  journeyOf(entry) === [today(), kind, route_id].join()

const signed = () => ({
  attender_id: maker(),
  order: Math.max(0, ...entriesOf(stored()).map(({ record }) => record.order ?? 0)) + 1,
})

interface Mark {
  student_id: Id
  route_id: Id
  stop_id: Id
  different_stop: '0' | '1'
}

/** Of two marks of one child on one route and day, the first counts. */
export function queueMark(kind: 'pickUp' | 'drop', { student_id, route_id, stop_id, different_stop }: Mark) {
  const isWaiting = waitingOf(maker())
    .filter(madeOn(route_id, kinds[kind]))
    .some(entry => entry.kind === kind && sameId(studentOf(entry.record), student_id))
  if (isWaiting) return
  const now = dateToUnix()
  const time = { [kind === 'pickUp' ? 'pickup_time' : 'drop_time']: now }
  const student_data = JSON.stringify([{ student_id, stop_id, ...time, attendance_date: now }])
  const mark = { student_id: JSON.stringify([student_id]), route_id, stop_id, ...signed(), ...time }
  change(kind, marks => [...marks, { ...mark, different_stop, student_data }])
}

export const queueDropAtSchool = (route_id: Id) =>
  change('dropAtSchool', records => [...records, { route_id, drop_time: dateToUnix(), ...signed() }])

export function queuePickUpFromSchool(route_id: Id, children: { student_id: Id; stop_id: Id }[]) {
  const now = dateToUnix()
  const student_data = JSON.stringify(
    children.map(child => ({ ...child, pickup_time: now, attendance_date: now })),
  )
  change('pickUpFromSchool', records => [...records, { route_id, student_data, ...signed() }])
}

/** Takes out exactly this entry, which the service has accepted. */
export const release = ({ kind, record }: Entry) =>
  change(kind, records => records.filter(each => each !== record))
