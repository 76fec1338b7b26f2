import { isFilled, joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { price } from '@/shared/money'
import type { Id } from '@/store/records'

/** What a student is to pay in a year, has paid and still owes. */
export interface StudentFeeRow {
  student_id: Id
  student_name: string
  class_name: string
  section_name: string
  /** The admission number; none while it is empty, absent or the text "null". */
  student_code?: string | null
  avatar?: string
  parent_name?: string
  email?: string
  total_fee: number | string
  paid_fee: number | string
  pending_fee: number | string
}

/** A notification tells only who the student is. */
export type KnownStudent = Pick<StudentFeeRow, 'student_id'> & Partial<StudentFeeRow>

export const FeeRow = ({ student, onPress }: { student: StudentFeeRow; onPress(): void }) => (
  <RowCard onPress={onPress}>
    <PersonRow
      name={student.student_name}
      picture={student.avatar}
      besideName={
        <Text kind="amount" tone="school">
          {price(student.total_fee)}
        </Text>
      }
      lines={[
        joinFilled([student.class_name, student.section_name]),
        isFilled(student.student_code) && `Admission No - ${student.student_code}`,
      ]}
    />
  </RowCard>
)
