import { studentOf } from '@/store/busQueue'
import { sameId } from '@/store/records'
import type { BusRouteDetails, BusRouteStop, BusStopStudent } from '../records'
import { ABSENT, firstTime, isMarked, PRESENT } from '../stops'
import { boardedOf, type Entry, timeOf } from './queue'

export interface Journey {
  details: BusRouteDetails
  stops: BusRouteStop[]
}

/** What an entry makes of one child. */
function effectOf(entry: Entry): (child: BusStopStudent) => BusStopStudent {
  const time = timeOf(entry)
  const leftBehind = (child: BusStopStudent) =>
    isMarked(child) ? child : { ...child, attendance_status: ABSENT }
  if (entry.kind === 'dropAtSchool') return leftBehind
  if (entry.kind === 'pickUpFromSchool') {
    const boarded = new Set(boardedOf(entry.record).map(({ student_id }) => String(student_id)))
    return child =>
      boarded.has(String(child.student_id))
        ? { ...child, attendance_status: PRESENT, pickup_time: firstTime(child.pickup_time, time) }
        : leftBehind(child)
  }
  const id = studentOf(entry.record)
  return child =>
    sameId(child.student_id, id)
      ? { ...child, attendance_status: PRESENT, time: firstTime(child.time, time) }
      : child
}

/** The service's view of a journey with this phone's marks and hand-overs laid over it. Untouched stops stay the same records. */
export function withEntries({ details, stops }: Journey, entries: Entry[]): Journey {
  const effects = entries.map(effectOf)
  const handOver = entries.find(({ kind }) => kind === 'dropAtSchool' || kind === 'pickUpFromSchool')
  return {
    details: handOver ? { ...details, time: firstTime(details.time, timeOf(handOver)) } : details,
    stops: stops.map(stop => {
      const student_list = stop.student_list.map(child =>
        effects.reduce((each, effect) => effect(each), child),
      )
      return student_list.every((child, place) => child === stop.student_list[place])
        ? stop
        : { ...stop, student_list }
    }),
  }
}
