import { without } from './kitCart'
import { type Id, sameId } from './records'
import { type Setters, slice } from './slice'

/** A pick-up or drop that was marked at a stop and still waits for the network. */
export interface QueuedMark {
  /** The text of a list that holds the student's id: the form in which the service takes it. */
  student_id: string
  [field: string]: unknown
}

export interface BusTrackingState {
  pendingToPickUp: QueuedMark[]
  pendingToDrop: QueuedMark[]
  dropToSchool?: { route_id: Id; drop_time: Id } & Record<string, unknown>
  pickupfromschool?: { route_id: Id; student_data: string; attender_id: Id } & Record<string, unknown>
}

const initial: BusTrackingState = {
  pendingToPickUp: [],
  pendingToDrop: [],
  dropToSchool: undefined,
  pickupfromschool: undefined,
}

const setters = {
  SET_PENDING_TO_PICKUP: { pendingToPickUp: 'payload' },
  SET_PENDING_TO_DROP: { pendingToDrop: 'payload' },
  SET_DROP_SCHOOL: { dropToSchool: 'payload' },
  SET_PICKUP_FROM_SCHOOL: { pickupfromschool: 'payload' },
} as const satisfies Setters<BusTrackingState>

function studentOf(mark: QueuedMark): Id | undefined {
  try {
    return JSON.parse(mark.student_id)[0]
  } catch {
    return undefined
  }
}
const uploaded = (queue: QueuedMark[], student: Id) =>
  without(queue, mark => sameId(studentOf(mark), student))

export const BusTrackingReducer = slice(initial, setters, {
  REMOVE_PENDING_TO_PICKUP: (state, { payload }: { payload: { student_id: Id } }) => ({
    pendingToPickUp: uploaded(state.pendingToPickUp, payload.student_id),
  }),
  REMOVE_PENDING_TO_DROP: (state, { payload }: { payload: { student_id: Id } }) => ({
    pendingToDrop: uploaded(state.pendingToDrop, payload.student_id),
  }),
})
