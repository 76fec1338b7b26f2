/*
 * Shows the students passed in the route's params as a numbered list that can't be changed. It
 * makes no request, and uses the same paged list and rows as the screen that assigns students,
 * without the filter and the tick boxes.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { listOf } from '@/shared/replies'
import type { AssignedStudent } from '../records'
import { NoStudents, StudentRow } from './StudentRow'

/**
 * Kept outside the component, so it is the same function on every render. Positions count from 0
 * and the numbers shown from 1.
 */
const renderStudent = (student: AssignedStudent, at: number) => (
  <StudentRow student={student} number={at + 1} />
)

/** The students for whom a line of the school's cart is meant. */
export function ListAssignedStudents({ navigation, route }: StaffScreen<'ListAssignedStudents'>) {
  const data = listOf(route.params?.alreadySelected)
  // The students are already at hand, so the loader just wraps them as a successful reply.
  const students = usePagedList<AssignedStudent>(async () => ({ status: 'success', data }))
  return (
    <Page>
      <HeaderWithCart isBack title="Assign Students" onBack={navigation.goBack} />
      <PagedList
        joined
        list={students}
        header={<TextBoxWithFilter hideFilter />}
        empty={<NoStudents />}
        renderRow={renderStudent}
      />
    </Page>
  )
}
