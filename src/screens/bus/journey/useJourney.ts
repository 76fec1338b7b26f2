import { useEffect, useMemo, useRef, useState } from 'react'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { useLatest } from '@/platform/useLatest'
import { Services } from '@/services'
import { useStore } from '@/store'
import { type Id, sameId } from '@/store/records'
import type { BusRouteDetails, JourneyKind } from '../records'
import { loadStops } from '../stops'
import { type Entry, isOfToday, type Kind, waitingOf } from './queue'
import { onAccepted } from './sync'
import { useSync } from './useSync'
import { withEntries } from './withEntries'

const kindsOf: Record<JourneyKind, Kind[]> = {
  1: ['pickUp', 'dropAtSchool'],
  2: ['pickUpFromSchool', 'drop'],
}

/** One journey of a route as the crew has made it, whatever of that the service knows yet. */
export function useJourney(route_id: Id, route_type: JourneyKind) {
  const key = `${route_id} ${route_type}`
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
  const latest = useLatest({ reload, failure })
  // The details as they were when the journey was started here: the network may go before newer ones come.
  const [beforeStart, setBeforeStart] = useState<object>()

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
  useSync()

  const isOnline = useStore(state => state.CommonCMPTReducer.hasInternet)
  useEffect(() => {
    if (isOnline && latest.current.failure) latest.current.reload()
  }, [isOnline, latest])

  const queue = useStore(state => state.BusTrackingReducer)
  const userId = useStore(state => state.UserReducer.userData?.user_id)
  const shown = useMemo(() => {
    const isOurs = (entry: Entry) =>
      kindsOf[route_type].includes(entry.kind) && sameId(entry.record.route_id, route_id) && isOfToday(entry)
    const waiting = waitingOf(userId, queue).filter(isOurs)
    if (!details.reply || !stops.data) return { waiting }
    // The drop stops are held from the last to the first.
    const held = route_type === '1' ? stops.data : [...stops.data].reverse()
    const started = details.reply === beforeStart && { journey_status: 1 }
    const known = { details: { ...recordIn(details.reply.data), ...started }, stops: held }
    return { waiting, journey: withEntries(known, [...accepted.filter(isOurs), ...waiting]) }
  }, [details.reply, beforeStart, stops.data, queue, userId, route_id, route_type, accepted])

  return {
    ...shown,
    failure,
    reload,
    wasStartedHere: beforeStart !== undefined,
    noteStart: () => setBeforeStart(details.reply),
  }
}
