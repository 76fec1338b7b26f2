import { tell } from '@/components/blocks/notes'
import { allPages } from '@/components/blocks/pages'
import { useAction } from '@/components/blocks/useAction'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { isOn } from '@/shared/flags'
import { type Id, sameId } from '@/store/records'
import { brieflyCovered } from '../brieflyCovered'
import { type DifferentStop, type MarkCandidate, tellMarked } from '../MarkQuestion'
import type { BusRoute, BusRouteStop, JourneyKind } from '../records'
import { firstTime, isAbsent, isMarked, stateOf } from '../stops'
import { useStopStatus } from '../useStopStatus'
import { dropAtSchoolText, endText } from './questions'
import { madeOn, maker, queueDropAtSchool, queueMark, queuePickUpFromSchool, waitingOf } from './queue'
import { scanned } from './scanned'
import { failureOf, sendDue, sync } from './sync'
import type { useJourney } from './useJourney'

const stillWaiting = 'Some marks have not reached the school yet. End the journey once they have.'

/**
 * Starts or ends a route's journey. It may stand as wished though the call has failed: an answer was lost, or another
 * phone was faster.
 */
async function change(route_id: Id, call: () => Promise<unknown>, isDone: (route: BusRoute) => boolean) {
  try {
    await call()
  } catch (reason) {
    const routes = await allPages<BusRoute>(Services.getBusRouteTableDataAdmin).catch(() => undefined)
    const route = routes?.data.find(({ id }) => sameId(id, route_id))
    if (!route || !isDone(route)) throw reason
  }
}

/** What the crew does on a journey. Marks and hand-overs are stored first, and never wait for the network. */
export function useJourneySteps(
  route_id: Id,
  journey_type: JourneyKind,
  { journey, reload, goOn }: Pick<ReturnType<typeof useJourney>, 'journey' | 'reload' | 'goOn'>,
) {
  const { run } = useAction()
  const ending = useAction()
  const changeStatus = useStopStatus(route_id, journey_type, reload)
  const whileShown = useWhileShown()
  const isPickUp = journey_type === '1'

  const mark = (student_id: Id, stop_id: Id, different_stop: DifferentStop) => {
    queueMark(isPickUp ? 'pickUp' : 'drop', { student_id, route_id, stop_id, different_stop })
    sendDue()
  }
  const endAfterSync = async () => {
    await sync()
    const left = waitingOf(maker()).filter(madeOn(route_id, '2'))
    if (left.some(entry => !failureOf(entry)?.isAnswered)) throw new Error(stillWaiting)
    await change(
      route_id,
      () => Services.BusJourneyEndAdmin({ route_id, journey_type: '2' }),
      ({ is_journey }) => !sameId(is_journey, '2'),
    )
  }
  /** The call may have arrived all the same. */
  const fail = (reason: unknown) => {
    reload()
    tell(failureText(reason))
  }

  return {
    async start() {
      const call = () => Services.BusJourneystore({ route_id, journey_type })
      const isRunning = ({ is_journey }: BusRoute) => sameId(is_journey, journey_type)
      const hasStarted = await run(() => change(route_id, call, isRunning), {
        ok: { title: '', text: 'Your journey has started.. have a great journey!', after: reload },
        fail,
      })
      if (hasStarted) goOn('running')
    },
    changeStatus,
    markTapped({ stop, student }: MarkCandidate, different_stop: DifferentStop) {
      mark(student.student_id, stop.stop_id, different_stop)
      setTimeout(
        whileShown(() => tellMarked(isPickUp, student)),
        500,
      )
    },
    markScanned(text: string, stops: BusRouteStop[]) {
      const found = scanned(text, stops)
      if (!found) return
      if (found === 'invalid') return alert('Invalid Qr code!')
      const { id, stop, student } = found
      const wasAbsent = isAbsent(student)
      const isDone = !wasAbsent && (isPickUp ? isMarked(student) : firstTime(student.time, student.drop_time))
      const finish = () => {
        if (!isDone) mark(id, stop.stop_id, stateOf(stop) === 'current' ? '0' : '1')
        tellMarked(isPickUp, student)
      }
      // Some scan the children as they get on at school: their parents would read of a drop at the stop.
      const isTooEarly = !isPickUp && !isDone && !isOn(student.pickup_time)
      if (!wasAbsent && !isTooEarly) return finish()
      alert(
        wasAbsent
          ? 'This student has been marked absent.'
          : `${student.student_name || 'This student'} has not been picked up from school.`,
        isPickUp ? 'Mark as picked up?' : 'Mark as dropped at the stop?',
        [{ text: 'No' }, { text: 'Yes', onPress: finish }],
      )
    },
    pickUpFromSchool(children: { student_id: Id; stop_id: Id }[]) {
      queuePickUpFromSchool(route_id, children)
      sendDue()
    },
    dropAllAtSchool: () =>
      run(
        async () => {
          queueDropAtSchool(route_id)
          sendDue()
        },
        {
          ask: { title: 'Drop All At School', text: dropAtSchoolText(journey?.stops) },
          loader: false,
        },
      ),
    end: () =>
      ending.run(() => brieflyCovered(endAfterSync()), {
        ask: { title: 'End Journey', text: endText(journey?.stops) },
        ok: () => {
          goOn('over')
          reload()
        },
        fail,
        loader: false,
      }),
    isEnding: ending.busy,
  }
}
