import { ModalWithCustomButtons } from './ModalWithCustomButtons'
import type { BusRouteStop, BusStopStudent } from './records'
import { isSettled, stateOf } from './stops'

/** A child whose button was pressed. Stop and student stay apart: both have a `status` and times of their own. */
export interface MarkCandidate {
  stop: BusRouteStop
  student: BusStopStudent
  /** Where the bus stands, if anywhere. */
  previousStop?: BusRouteStop
}

/** "1" when the child gets on or off at another stop than the one where the bus stands. */
export type DifferentStop = '0' | '1'

export const candidateOf = (
  stops: BusRouteStop[],
  stop: BusRouteStop,
  student: BusStopStudent,
): MarkCandidate => ({
  stop,
  student,
  previousStop: stops.find(each => stateOf(each) === 'current'),
})

export const markedText = (isPickUp: boolean) =>
  isPickUp ? 'Student picked up!' : 'Student dropped at stop!'

interface Props {
  candidate: MarkCandidate
  isPickUp: boolean
  onMark(different_stop: DifferentStop): void
  /** Without a mark. */
  onClose(): void
}

/** Asked before a child is marked by a tap. */
export function MarkQuestion({
  candidate: { stop, student, previousStop },
  isPickUp,
  onMark,
  onClose,
}: Props) {
  const isElsewhere = previousStop !== undefined && !isSettled(stop)
  const name = `${student.student_name ?? ''}`.trim()
  const place = previousStop?.stop_name || stop.stop_name || ''
  const plain = isPickUp ? `Pickup ${name} from ${place}` : `Drop ${name} at ${place}`
  return (
    <ModalWithCustomButtons
      title={isElsewhere ? `Change Current Stop To ${stop.stop_name ?? ''}?` : plain}
      button1name="Confirm"
      button2name={isElsewhere ? 'Skip' : 'Cancel'}
      onButton1Press={() => onMark(isSettled(stop) ? '0' : '1')}
      onButton2Press={isElsewhere ? () => onMark('0') : onClose}
      closeMoadal={onClose}
    />
  )
}
