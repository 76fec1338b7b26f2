import { useEffect, useMemo, useRef, useState } from 'react'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { useToday } from '@/components/blocks/useToday'
import { useLatest } from '@/platform/useLatest'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { useStore } from '@/store'
import type { Id } from '@/store/records'
import type { BusRouteDetails, BusRouteStop, BusStopStudent, JourneyKind, Time } from '../records'
import { firstTime, isPresent, loadStops } from '../stops'
import { type Entry, isToday, madeOn, waitingOf } from './queue'
import { onAccepted } from './sync'
import { type Journey, withEntries } from './withEntries'

/** What was done on this page. */
interface Step {
  to: 'running' | 'over'
  day: string
  /** The details as they were then: the network may go before newer ones come. */
  before?: object
}

/** Until a journey has started, the service may tell of the last one, of another day. */
const isOld = (time: Time | undefined) => isOn(time) && !isToday(time)

const hasBoarded = (child: BusStopStudent) =>
  isPresent(child) && !isOld(firstTime(child.time, child.drop_time, child.pickup_time))

const hasBegun = (stop: BusRouteStop) => isToday(stop.arrival_time) || stop.student_list.some(hasBoarded)

function phaseOf({ details, stops }: Journey, isPickUp: boolean, step?: Step) {
  const isRunning = isOn(details.journey_status)
  if (isPickUp ? isOn(details.time) : !isRunning && (isOn(details.time) || step?.to === 'over')) return 'over'
  // The details of a pick-up journey may not tell whether it runs.
  return isRunning || step || stops.some(hasBegun) ? 'running' : 'planned'
}

/** One journey of a route as the crew has made it, whatever of that the service knows yet. */
export function useJourney(route_id: Id, route_type: JourneyKind) {
  const day = useToday()
  const key = `${route_id} ${route_type} ${day}`
  const details = useRecord(
    () => Services.StudentAttendanceGetRouteDETAILS<BusRouteDetails>({ route_id, route_type }),
    { key },
  )
  const stops = useRecord(() => loadStops(route_id, route_type), { key })
  const reload = () => {
    details.reload()
    stops.reload()
  }
  const failure = details.failure ?? stops.failure
  const latest = useLatest({ reload, failure, reply: details.reply })
  const [lastStep, setStep] = useState<Step>()
  const step = lastStep?.day === day ? lastStep : undefined

  // An accepted mark stays laid over: the stops on show are older than it, and the next load may fail.
  const accepted = useRef<Entry[]>([]).current
  useEffect(
    () =>
      onAccepted(entry => {
        accepted.push(entry)
        if (entry.kind === 'dropAtSchool' || entry.kind === 'pickUpFromSchool') latest.current.reload()
      }),
    [accepted, latest],
  )

  const isOnline = useStore(state => state.CommonCMPTReducer.hasInternet)
  useEffect(() => {
    if (isOnline && latest.current.failure) latest.current.reload()
  }, [isOnline, latest])

  const queue = useStore(state => state.BusTrackingReducer)
  const userId = useStore(state => state.UserReducer.userData?.user_id)
  const shown = useMemo(() => {
    const isOurs = madeOn(route_id, route_type)
    const waiting = waitingOf(userId, queue).filter(isOurs)
    if (!details.reply || !stops.data) return { waiting }
    // The drop stops are held from the last to the first.
    const held = route_type === '1' ? stops.data : [...stops.data].reverse()
    const known: BusRouteDetails = { ...recordIn(details.reply.data) }
    if (isOld(known.time)) known.time = undefined
    if (step?.before === details.reply) known.journey_status = step.to === 'running'
    const journey = withEntries({ details: known, stops: held }, [...accepted.filter(isOurs), ...waiting])
    return { waiting, journey, phase: phaseOf(journey, route_type === '1', step) }
  }, [details.reply, step, stops.data, queue, userId, route_id, route_type, accepted])

  return {
    ...shown,
    failure,
    reload,
    /** For what the service has just taken. */
    goOn: (to: Step['to']) => setStep({ to, day, before: latest.current.reply }),
  }
}
