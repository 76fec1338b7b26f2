import { isOn } from '@/shared/flags'
import type { ParentJourneyDetails, Time } from '../records'
import { clock, firstTime } from '../stops'

/** Every second part, from the second on, is set off: a stop's name, a time. */
export type Sentence = string[]

interface Message {
  sentence: Sentence
  /** Stands large below the sentence. */
  time?: string
}

type StopData = NonNullable<ParentJourneyDetails['stop_data']>

/** The drop journey counts as started once the children have boarded at school. */
export function isLive({ journey_started, stop_data }: ParentJourneyDetails) {
  const kind = `${stop_data?.journey_type}`
  return isOn(journey_started) && (kind === '1' || (kind === '2' && isOn(stop_data?.school_picked)))
}

function progressOf({ drop_time, pickup_time, student_stop, bus_reached_at }: StopData): Message {
  const [before, there] = isOn(drop_time)
    ? ['Bus has left school at', 'Bus has dropped your child at stop at']
    : ['Bus will arrive at your stop at', 'Bus has reached your stop at']
  return isOn(student_stop)
    ? { sentence: [there], time: clock(bus_reached_at) }
    : { sentence: [before], time: clock(firstTime(pickup_time, drop_time)) }
}

/** What a family reads about its child on a journey that has started. */
export function journeyMessage(stop: StopData): Message {
  const isOver = isOn(stop.journey_over)
  const [pickedUp, dropped] = [firstTime(stop.student_pickup_time), firstTime(stop.student_drop_time)]
  const atStop = (words: string, time: Time) => ({
    sentence: [words, stop.stop_name ?? '', ' at ', clock(time)],
  })
  const absent = { sentence: ['Your child was absent in bus.'] }
  if (`${stop.journey_type}` === '1') {
    if (!isOver) return progressOf(stop)
    return pickedUp ? atStop('Bus has picked your child from stop ', pickedUp) : absent
  }
  if (isOver && pickedUp) return { sentence: ['Bus has picked your child from school at ', clock(pickedUp)] }
  if (dropped) return atStop('Bus has dropped your child to stop ', dropped)
  return isOver ? absent : progressOf(stop)
}

export const notStartedSentence = ({ stop_name, arrival_time, drop_time }: StopData): Sentence => [
  'Bus will reach at your stop ',
  stop_name ?? '',
  ' at around ',
  clock(firstTime(arrival_time, drop_time)),
]
