import { allPages } from '@/components/blocks/pages'
import { useRecord } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { type Id, sameId } from '@/store/records'
import type { KnownStudent, StudentFeeRow } from '../FeeRow'

/**
 * The student's row as it stands now: what came with the route is old after a collection or a bounced cheque.
 * The service finds rows only by name; without one what is known stays. After a `failure` its sums may be wrong.
 */
export function useStudentFigures(given: KnownStudent, year?: Id) {
  const { student_name, student_id } = given
  const { data, failure, reload } = useRecord(
    () => allPages<StudentFeeRow>(Services.addStudentFeeListAdmin, { student_name, year }),
    {
      when: 'focus',
      key: student_id,
      skip: !student_name || year === undefined,
    },
  )
  return { student: data?.find(row => sameId(row.student_id, student_id)) ?? given, failure, reload }
}
