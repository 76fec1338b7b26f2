import { alert } from '@/platform/dialogs'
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

/** Names the child: whoever has pressed the wrong row reads it while that child still stands there. */
export const tellMarked = (isPickUp: boolean, { student_name }: BusStopStudent) =>
  alert(isPickUp ? 'Student picked up!' : 'Student dropped at stop!', student_name)

/** The bus stands at one stop, and the child's own is still ahead. */
export const isElsewhere = ({ stop, previousStop }: MarkCandidate) =>
  previousStop !== undefined && !isSettled(stop)

interface Props {
  candidate: MarkCandidate
  isPickUp: boolean
  onMark(different_stop: DifferentStop): void
  /** Without a mark. */
  onClose(): void
}

/** Asked before a child is marked by a tap. */
export function MarkQuestion({ candidate, isPickUp, onMark, onClose }: Props) {
  const { stop, student, previousStop } = candidate
  const name = `${student.student_name ?? ''}`.trim()
  const place = previousStop?.stop_name || stop.stop_name || ''
  return (
    <ModalWithCustomButtons
      title={isPickUp ? `Pickup ${name} from ${place}` : `Drop ${name} at ${place}`}
      Description={
        isElsewhere(candidate) && stop.stop_name ? `The student's own stop is ${stop.stop_name}.` : undefined
      }
      button1name="Cancel"
      button2name="Confirm"
      onButton2Press={() => onMark(isSettled(stop) ? '0' : '1')}
      closeMoadal={onClose}
    />
  )
}
