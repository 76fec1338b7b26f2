/*
 * Lists the students of the report that came with the route and leads to the marks of the one
 * pressed. Only the ids of student and report travel on; the next screen fetches its own record
 * with them.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { onlyPage } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { usePagedList } from '@/components/blocks/usePagedList'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { useStore } from '@/store'
import type { Id } from '@/store/records'

interface Student {
  student_id: Id
  student_name?: string
}

export function SelectStudentForConfigure({ navigation, route }: StaffScreen<'SelectStudentForConfigure'>) {
  const report_id = route.params.item.id
  // Selects the id alone, so other changes in the store don't concern this screen. It is undefined
  // while there is no user data.
  const userId = useStore(state => state.UserReducer.userData?.user_id)
  // `id` has to be given because a student carries `student_id` and no `id`; `key` ties the list
  // to this report.
  const students = usePagedList<Student>(
    // The service takes the one who asks as `student_id`, and answers with the whole class.
    () => onlyPage(Services.progressReportV3DataAdmin<Student[]>({ student_id: userId, report_id })),
    { key: report_id, id: student => student.student_id },
  )
  return (
    <Page>
      <SimpleHeader isBack title="Select Student" onBack={navigation.goBack} />
      <PagedList
        pull
        joined
        list={students}
        renderRow={({ student_id, student_name }) => (
          <RowCard onPress={() => navigation.navigate('SelectStudent', { student_id, report_id })}>
            <PersonRow size="small" name={student_name} />
          </RowCard>
        )}
      />
    </Page>
  )
}
