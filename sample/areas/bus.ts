/*
 * Runs the buses' daily journeys for the staff and shows them to the families. A route holds its
 * journeys, and each journey holds two maps: the state of stops by stop id and the marks of
 * children by student id. Kind '1' brings children to school and kind '2' takes them home, with
 * the stops in reverse. A journey has to be stored before stops or children can be marked on it,
 * since `started` refuses otherwise. The family handlers read the same journeys and change
 * nothing.
 */
import { type Ask, done, type FamilyAsk, found, type Rows, refuse, required } from '../ask'
import type { School, Student } from '../school'
import { type BusRoute, type BusStop, dueAt, type Journey, type JourneyKind } from '../school/buses'
import { day, now, sameDay } from '../school/time'
import { idsIn } from './pickers'

/**
 * Anything but '2', a missing value too, counts as the journey to school.
 */
const kindOf = (text?: string): JourneyKind => (text === '2' ? '2' : '1')
const routeOf = ({ school, params }: Ask) => found(school.buses, params.route_id)
const childrenOf = (route: BusRoute) => route.stops.flatMap(stop => stop.children)
/**
 * `reverse` works in place, so the stops are copied first; otherwise each request for the way home
 * would flip the route itself.
 */
const inOrder = ({ stops }: BusRoute, kind: JourneyKind) => (kind === '1' ? stops : [...stops].reverse())
/**
 * Coordinates are text, and a stop without a place carries the word 'null', not the value null.
 */
const isOnMap = (stop: BusStop) => stop.latitude !== 'null'

/**
 * There is at most one journey of a kind on a day, because 'post bus-journey-store' reuses the one
 * found here.
 */
const journeyOn = (route: BusRoute, kind: JourneyKind, at = now()) =>
  route.journeys.find(journey => journey.kind === kind && sameDay(journey.date, at))
/**
 * Journeys are appended, so the last one of today is the one created last. Once the way home
 * exists it is the latest, even if the morning journey is resumed afterwards. The exact comparison
 * works because journeys are stored with `day(0)`.
 */
const latestOf = (route: BusRoute) => route.journeys.findLast(({ date }) => date === day(0))

/** Marks may come days late, and count for the day on which they were made. */
const started = (route: BusRoute, kind: JourneyKind, at?: number) =>
  journeyOn(route, kind, at) ?? refuse('The journey has not been started.')

/**
 * Gives status '2', absent, to each child of the route who has no mark yet. It has to run after
 * the present children are marked; existing marks are left alone.
 */
function bookAbsent(route: BusRoute, { marks }: Journey) {
  for (const { id } of childrenOf(route)) if (!marks.has(id)) marks.set(id, { status: '2' })
}

/**
 * Without a journey, or before the bus has dealt with the stop, the status is '' and the arrival
 * null. The due times of both directions are always given.
 */
function stopRow(route: BusRoute, stop: BusStop, journey?: Journey) {
  const { status = '', reachedAt = null } = journey?.stops.get(stop.id) ?? {}
  return {
    stop_id: stop.id,
    stop_name: stop.name,
    status,
    arrival_time: reachedAt,
    pickup_time: dueAt(route, stop, '1'),
    drop_time: dueAt(route, stop, '2'),
    latitude: stop.latitude,
    longitude: stop.longitude,
  }
}

/**
 * Works without a journey too, as in the tracking table, and then leaves the mark's fields blank.
 */
function childRow(child: Student, journey?: Journey) {
  const mark = journey?.marks.get(child.id)
  return {
    student_id: child.id,
    student_name: child.name,
    class_name: child.class.name,
    section_name: child.section.name,
    phone: child.phone,
    attendance_status: mark?.status ?? '',
    pickup_time: mark?.pickedUpAt ?? null,
    drop_time: mark?.droppedAt ?? null,
  }
}

/**
 * `time` does two jobs: it is the moment to record, and its day selects the journey, so a mark
 * sent late lands on the right day. Only the first id sent is used, and the child must belong to a
 * stop of this route.
 */
function markAtStop(ask: Ask, kind: JourneyKind, field: 'pickedUpAt' | 'droppedAt', time: string) {
  const route = routeOf(ask)
  const { id } = found(childrenOf(route), idsIn(ask.params.student_id)[0])
  const { marks } = started(route, kind, Number(time))
  // The first time recorded stays, so sending a mark again does not move it. The old mark is
  // spread first to keep its other time, and '1' then overrides an earlier absence: { status: '2'
  // } becomes { status: '1', pickedUpAt: time }.
  if (!marks.get(id)?.[field]) marks.set(id, { ...marks.get(id), status: '1', [field]: Number(time) })
  return done('The attendance has been marked.')
}

export const bus: Rows = {
  'get bus-route-drop-down': ({ school }) => school.buses.map(({ id, name }) => ({ id, label: name })),
  'get bus-route-table-data': ({ school, page }) =>
    page(
      school.buses.map(route => {
        // `is_journey` is 0 with no journey today, 1 or 2 for the kind that is running, and 3 once
        // the latest one has ended.
        const journey = latestOf(route)
        return {
          id: route.id,
          route_name: route.name,
          bus_no: route.bus,
          driver_name: route.driver,
          attender_name: route.attendant.name,
          teacher_name: route.teacher,
          is_journey: journey ? (journey.isRunning ? Number(journey.kind) : 3) : 0,
        }
      }),
    ),
  'get bus-tracking-student-table-data': ({ school, params, page }) =>
    page(
      school.buses
        .filter(({ id }) => !params.route_id || String(id) === params.route_id)
        .flatMap(route =>
          route.stops.flatMap(stop =>
            stop.children.map(child => ({
              ...childRow(child),
              route_name: route.name,
              stop_name: stop.name,
            })),
          ),
        ),
    ),
  'post bus-tracking-send-alert': ask => {
    required(ask.params, 'service_type', 'title', 'body')
    return done(`The families of ${routeOf(ask).name} have been told.`)
  },

  'get get-route-details': ask => {
    const [route, kind] = [routeOf(ask), kindOf(ask.params.route_type)]
    const journey = journeyOn(route, kind)
    return {
      stop_list: inOrder(route, kind).map(stop => stopRow(route, stop, journey)),
      time: journey?.handedOverAt ?? null,
      journey_status: journey?.isRunning ? 1 : null,
    }
  },
  'get get-route-stop': ask => {
    const [route, kind] = [routeOf(ask), kindOf(ask.params.route_type)]
    const journey = journeyOn(route, kind)
    return ask.page(
      inOrder(route, kind).map(stop => ({
        ...stopRow(route, stop, journey),
        student_list: stop.children.map(child => childRow(child, journey)),
      })),
    )
  },
  'post bus-journey-store': ask => {
    const [route, kind] = [routeOf(ask), kindOf(ask.params.journey_type)]
    const journey = journeyOn(route, kind)
    if (journey?.isRunning) refuse('The journey has been started already.')
    // A journey that ended earlier today is resumed with its stops and marks; a second one of the
    // same kind would be hidden from `journeyOn`, which takes the first match.
    if (journey) journey.isRunning = true
    else route.journeys.push({ kind, date: day(0), isRunning: true, stops: new Map(), marks: new Map() })
    return done('The journey has started.')
  },
  'post bus-stop-status': ask => {
    const route = routeOf(ask)
    const { stops } = started(route, kindOf(ask.params.journey_type))
    const { id } = found(route.stops, ask.params.stop_id)
    const isCurrent = ask.params.status === '2'
    // Keeps at most one stop at '2', where the bus is, and one at '3'. If A is '2' and B becomes
    // current, A turns to '1' and B to '2'; naming C with '3' then removes any earlier '3' and
    // leaves A and B as they are.
    for (const [other, state] of stops) {
      if (isCurrent && state.status === '2') state.status = '1'
      if (!isCurrent && state.status === '3') stops.delete(other)
    }
    // Comes after the loop, which would otherwise change or delete the new state. The state is
    // replaced whole, so a stop set to '3' has no arrival time.
    stops.set(id, isCurrent ? { status: '2', reachedAt: now() } : { status: '3' })
    return done('The stop has been updated.')
  },
  'post bus-student-attendance-pickup-from-stop': ask =>
    markAtStop(ask, '1', 'pickedUpAt', ask.params.pickup_time),
  'post bus-student-attendance-dropped-at-stop': ask =>
    markAtStop(ask, '2', 'droppedAt', ask.params.drop_time),
  'post bus-student-attendance-dropped-at-school': ask => {
    const [route, at] = [routeOf(ask), Number(ask.params.drop_time)]
    const journey = started(route, '1', at)
    // `??=` keeps the first handover time if the request is repeated.
    journey.handedOverAt ??= at
    journey.isRunning = false
    // Only children marked present get the arrival time, and one who was dropped earlier keeps
    // that time. `bookAbsent` then fills in the rest.
    for (const mark of journey.marks.values()) if (mark.status === '1') mark.droppedAt ??= at
    bookAbsent(route, journey)
    return done('The children are at school.')
  },
  'post bus-student-attendance-pickup-from-school': ask => {
    const route = routeOf(ask)
    const boarded: { student_id: number; pickup_time: number }[] = JSON.parse(
      required(ask.params, 'student_data').student_data,
    )
    // The first child's time selects the day for the whole list. An empty list falls back to
    // today, and each child still without a mark is then booked absent.
    const journey = started(route, '2', boarded[0]?.pickup_time)
    for (const { student_id, pickup_time } of boarded) {
      journey.handedOverAt ??= pickup_time
      const id = Number(student_id)
      // The order of the spread matters: an earlier `pickedUpAt` wins over the new one, while '1'
      // wins over any earlier status. A child booked absent becomes present, and a repeated
      // request does not change the time.
      journey.marks.set(id, { pickedUpAt: pickup_time, ...journey.marks.get(id), status: '1' })
    }
    bookAbsent(route, journey)
    return done('The children are on the bus.')
  },
  'post bus-journey-end': ask => {
    // Only the flag changes; stops and marks stay for the families to read, and the journey can be
    // resumed the same day.
    started(routeOf(ask), kindOf(ask.params.journey_type)).isRunning = false
    return done('The journey has ended.')
  },
}

/**
 * `includes` compares objects, so `child` must be the very object that the stop holds, not a copy.
 * The first stop found wins, and a child without one gives undefined.
 */
function seatOf({ buses }: School, child: Student) {
  for (const route of buses) {
    const stop = route.stops.find(({ children }) => children.includes(child))
    if (stop) return { route, stop }
  }
}

export const familyBus: Rows<FamilyAsk> = {
  'get student/get-journey-details': ({ school, child }) => {
    const { route, stop } = seatOf(school, child) ?? refuse('Your child does not travel by the school bus.')
    const journey = latestOf(route)
    // Before the first journey of the day, the family sees the plan of the morning.
    const kind = journey?.kind ?? '1'
    const mark = journey?.marks.get(child.id)
    const reachedAt = journey?.stops.get(stop.id)?.reachedAt ?? null
    const flag = (isSet: unknown) => (isSet ? 1 : null)
    // `pickup_time` changes its meaning with the kind: in the morning it is when the bus is due at
    // the stop, on the way home when the children boarded at school, null until then. `drop_time`
    // is given only on the way home.
    return {
      id: route.id,
      journey_started: flag(journey),
      stop_data: {
        journey_type: kind,
        school_picked: flag(kind === '2' && journey?.handedOverAt),
        journey_over: flag(journey && !journey.isRunning),
        stop_name: stop.name,
        student_stop: flag(reachedAt),
        bus_reached_at: reachedAt,
        student_pickup_time: mark?.pickedUpAt ?? null,
        student_drop_time: mark?.droppedAt ?? null,
        pickup_time: kind === '1' ? dueAt(route, stop, kind) : (journey?.handedOverAt ?? null),
        drop_time: kind === '2' ? dueAt(route, stop, kind) : null,
        arrival_time: dueAt(route, stop, kind),
      },
      track_data: inOrder(route, kind).map(each => {
        const { stop_name, status, arrival_time } = stopRow(route, each, journey)
        return { stop_name, status, arrival_time, eta: dueAt(route, each, kind) }
      }),
      attender_data: route.attendant,
    }
  },
  'get student/get-attendance-details': ({ school, child, params }) =>
    (seatOf(school, child)?.route.journeys ?? [])
      .filter(({ date }) => sameDay(date, Number(params.attendance_date)))
      .flatMap(({ kind, date, marks }) => {
        const mark = marks.get(child.id)
        // Returning an empty list makes `flatMap` drop the journey, so absent and unmarked
        // children get no row.
        if (mark?.status !== '1') return []
        return {
          route_type: kind === '1' ? 'Pickup' : 'Drop',
          attendance_date: date,
          pickup_time: mark.pickedUpAt ?? null,
          drop_time: mark.droppedAt ?? null,
        }
      }),
  'get bus-tracking-stops-data': ({ school, params }) =>
    found(school.buses, params.id)
      .stops.filter(isOnMap)
      .map(({ name, latitude, longitude }, place, all) => ({
        stop_name: name,
        latitude,
        longitude,
        first_stop: place === 0 ? 1 : 0,
        last_stop: place === all.length - 1 ? 1 : 0,
      })),
  /** The bus takes twenty seconds from one stop to the next, and then begins anew. */
  'get bus-tracking-location-gps-data': ({ school, params }) => {
    const stops = found(school.buses, params.id).stops.filter(isOnMap)
    // The position counted in stops: the whole part is the stop last passed, the rest the share of
    // the way to the next. Five stops make four stretches, or 80 seconds; after 50 seconds `way`
    // is 2.5, halfway between the third and fourth stops. The remainder stays below the number of
    // stretches, so `to` exists. The route needs at least two stops on the map.
    const way = ((now() - school.openedAt) / 20) % (stops.length - 1)
    const [from, to] = stops.slice(Math.floor(way))
    // Moves in a straight line: from 10 to 20 at 2.5, the share is 0.5 and the result the text
    // '15.00000'.
    const between = (side: 'latitude' | 'longitude') =>
      (Number(from[side]) + (Number(to[side]) - Number(from[side])) * (way % 1)).toFixed(5)
    return { latitude: between('latitude'), longitude: between('longitude') }
  },
}
