import { useAction } from '@/components/blocks/useAction'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { isOn } from '@/shared/flags'
import { type Id, sameId } from '@/store/records'
import { brieflyCovered } from '../brieflyCovered'
import { type DifferentStop, type MarkCandidate, markedText } from '../MarkQuestion'
import type { BusRouteStop, JourneyKind } from '../records'
import { firstTime, isAbsent, isMarked, stateOf } from '../stops'
import { useStopStatus } from '../useStopStatus'
import {
  type Entry,
  isOfToday,
  maker,
  queueDropAtSchool,
  queueMark,
  queuePickUpFromSchool,
  waitingOf,
} from './queue'
import { scanned } from './scanned'
import { refusalOf, sync } from './sync'

const stillWaiting = 'Some marks have not reached the school yet. End the journey when the network is back.'

/** What the crew does on a journey. Marks and hand-overs are stored first, and never wait for the network. */
export function useJourneySteps(route_id: Id, journey_type: JourneyKind, reload: () => void) {
  const { run } = useAction()
  const ending = useAction()
  const changeStatus = useStopStatus(route_id, journey_type, reload)
  const whileShown = useWhileShown()
  const isPickUp = journey_type === '1'

  const mark = (student_id: Id, stop_id: Id, different_stop: DifferentStop) => {
    queueMark(isPickUp ? 'pickUp' : 'drop', { student_id, route_id, stop_id, different_stop })
    sync()
  }
  const endAfterSync = async () => {
    await sync()
    const isMissing = (entry: Entry) =>
      sameId(entry.record.route_id, route_id) && isOfToday(entry) && !refusalOf(entry)
    if (waitingOf(maker()).some(isMissing)) throw new Error(stillWaiting)
    return Services.BusJourneyEndAdmin({ route_id, journey_type: '2' })
  }

  return {
    /** Answers whether the journey has started. */
    start: () =>
      run(() => Services.BusJourneystore({ route_id, journey_type }), {
        ok: { title: '', text: 'Your journey has started.. have a great journey!', after: reload },
      }),
    changeStatus,
    markTapped({ stop, student }: MarkCandidate, different_stop: DifferentStop) {
      mark(student.student_id, stop.stop_id, different_stop)
      setTimeout(
        whileShown(() => alert(markedText(isPickUp))),
        500,
      )
    },
    markScanned(text: string, stops: BusRouteStop[]) {
      const found = scanned(text, stops)
      if (!found) return
      if (found === 'invalid') return alert('Invalid Qr code!')
      const { id, stop, student } = found
      if (isAbsent(student)) return alert('This student has been marked absent.')
      const isDone = isPickUp ? isMarked(student) : firstTime(student.time, student.drop_time)
      const finish = () => {
        if (!isDone) mark(id, stop.stop_id, stateOf(stop) === 'current' ? '0' : '1')
        alert(markedText(isPickUp))
      }
      if (isDone || isPickUp || isOn(student.pickup_time)) return finish()
      // Some scan the children as they get on at school: their parents would read of a drop at the stop.
      alert(
        `${student.student_name || 'This student'} has not been picked up from school.`,
        'Mark as dropped at the stop?',
        [{ text: 'No' }, { text: 'Yes', onPress: finish }],
      )
    },
    pickUpFromSchool(children: { student_id: Id; stop_id: Id }[]) {
      queuePickUpFromSchool(route_id, children)
      sync()
    },
    dropAllAtSchool: () =>
      run(
        async () => {
          queueDropAtSchool(route_id)
          sync()
        },
        {
          ask: {
            title: 'Drop All At School',
            text: 'Students who were not picked up will be marked absent. Continue?',
          },
          loader: false,
        },
      ),
    end: () => ending.run(() => brieflyCovered(endAfterSync()), { ok: reload, loader: false }),
    isEnding: ending.busy,
  }
}
