/*
 * Draws the sample student list that the message screens share.
 */
import { SameRows } from '../parts/Card'
import { SampleRow } from '../parts/rows'
import { nothing } from '../parts/Sketch'

interface Props {
  /** The line below the phone number. */
  detail?: string
  /**
   * Called for a press on whichever row; left out, the press does nothing.
   */
  onPress?: () => void
}

export const RegisteredStudents = ({ detail = 'Nursery | A', onPress = nothing }: Props) => (
  <SameRows times={6}>
    <SampleRow lines={['98765 43210', detail]} onPress={onPress} />
  </SameRows>
)
