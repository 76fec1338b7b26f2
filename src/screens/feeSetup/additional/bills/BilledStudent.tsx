import { Glyph } from '@/components/base/Glyph'
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'

/** A student who has bills of additional fees. */
export interface StudentAdditionalFeeRow {
  /** The student's, where `student_id` is empty. */
  id?: Id
  student_id?: Id | null
  student_name?: string
  class_name?: string
  section_name?: string
  fees?: Amount
  pending_fees?: Amount
}

export const studentIdOf = ({ student_id, id }: StudentAdditionalFeeRow) => student_id || id

interface Props {
  student: StudentAdditionalFeeRow
  /** Stands before the figure of all bills. */
  totalCaption: string
  onPress(): void
}

export const BilledStudent = ({ student, totalCaption, onPress }: Props) => (
  <RowCard onPress={onPress}>
    <PersonRow
      name={student.student_name}
      lines={[
        joinFilled([student.class_name, student.section_name]),
        `${totalCaption}${student.fees ?? '--'}`,
        `Pending Bills : ${student.pending_fees ?? '--'}`,
      ]}
      end={<Glyph name="forward" size={18} />}
    />
  </RowCard>
)
