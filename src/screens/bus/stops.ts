/*
 * Turns the raw codes and times of stops and students into states, colours and texts, and loads
 * the stops of a journey. `stateOf` is the base for stops: `isSettled` builds on it, and `colorOf`
 * takes the state that it returns. The tests on students read their attendance and times instead.
 */
import { joinFilled } from '@/components/blocks/isFilled'
import { allPages } from '@/components/blocks/pages'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { isOn } from '@/shared/flags'
import { listOf } from '@/shared/replies'
import { type Id, sameId } from '@/store/records'
import type { BusRouteStop, BusStopStudent, JourneyKind, Time } from './records'

/**
 * Codes of a stop's `status`. The same texts below mean something else for a student's attendance:
 * '2' is the current stop, but an absent child.
 */
export const [CURRENT, NEXT] = ['2', '3'] as const
export const [PRESENT, ABSENT] = ['1', '2'] as const

export type StopState = 'passed' | 'current' | 'next' | 'ahead'
const states: Record<string, StopState> = { 1: 'passed', 4: 'passed', [CURRENT]: 'current', [NEXT]: 'next' }

/**
 * `Number` makes '2' and 2 alike. Null becomes 0 and undefined NaN; neither is a key of `states`,
 * so such a stop lies ahead.
 */
export const stateOf = ({ status }: { status?: Id | null }) => states[Number(status)] ?? 'ahead'

export const stepName = (status: string, { stop_name }: BusRouteStop) =>
  joinFilled([status === NEXT ? 'Next stop' : 'Current stop', stop_name], ': ')

/** The bus is at the stop, or has been there. */
export const isSettled = (stop: { status?: Id | null }) => ['passed', 'current'].includes(stateOf(stop))

/**
 * The table is built at each call, so `inkOf` gives the present colour.
 */
export const colorOf = (state: StopState, ahead: string = Colors.borderColorSixth) =>
  ({ passed: Colors.borderColorThird, current: inkOf(), next: Colors.red, ahead })[state]

export const clock = (time?: Time) => UnixToDate(time, 'time')

/** The first of these times that is set. */
export const firstTime = (...times: (Time | undefined)[]) => times.find(isOn) ?? undefined

export const isAbsent = (student: BusStopStudent) => sameId(student.attendance_status ?? '', ABSENT)
export const isPresent = (student: BusStopStudent) => sameId(student.attendance_status ?? '', PRESENT)
export const isMarked = (student: BusStopStudent) => isOn(student.attendance_status)
/** On the way home, and still to be dropped. */
export const isAboard = (student: BusStopStudent) =>
  !isAbsent(student) && isOn(student.pickup_time) && !firstTime(student.time, student.drop_time)

/**
 * Status 4 is labelled as an arrival even without an `arrival_time`; the time shown is then the
 * stop's pickup or drop time.
 */
export function arrivalOf(stop: BusRouteStop, isPickUp: boolean) {
  const label = isOn(stop.arrival_time) || Number(stop.status) === 4 ? 'Arrival Time' : 'ETA'
  return `${label} : ${clock(firstTime(stop.arrival_time, isPickUp ? stop.pickup_time : stop.drop_time))}`
}

/** All stops of a journey: with a page missing, its children could not be marked. */
export async function loadStops(route_id: Id, route_type: JourneyKind) {
  const reply = await allPages<BusRouteStop>(Services.StudentAttendanceGetRouteStop, { route_id, route_type })
  // `student_list` goes through `listOf`, so that callers get it in one form.
  const data = reply.data.map(stop => ({
    ...stop,
    student_list: listOf(stop.student_list),
  }))
  return { ...reply, data }
}
