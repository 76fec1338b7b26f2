import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddButton } from '@/components/buttons/AddButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'

interface Subject {
  id: Id
  name: string
  class_name?: string | null
  section_name?: string | null
  created_at: number
}

/** The school's subjects, each with its class and section. */
export function SubjectConfig({ navigation }: StaffScreen<'SubjectConfig'>) {
  const subjects = usePagedList<Subject>(Services.getSubjectListAdmin, { when: 'focus' })
  const { run } = useAction()
  const menu = useRowMenu(subjects, [
    { name: 'Edit', run: subject => navigation.navigate('AddSubject', { ...subject }) },
    { name: 'Delete', run: subject => remove(subject) },
  ])
  const remove = ({ id }: Subject) =>
    run(() => Services.deleteSubjectAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this subject?' },
      ok: { title: 'Success', text: 'Subject deleted successfully', after: subjects.reload },
    })

  return (
    <Page>
      <HeaderWithCart isBack title="Subjects" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={subjects}
        hint={menu.hint}
        renderRow={subject => (
          <RowCard {...menu.row(subject)}>
            <Text kind="name">{subject.name}</Text>
            <Text kind="detail">{`Class : ${subject.class_name ?? '--'}`}</Text>
            <Text kind="detail">{`Section : ${subject.section_name ?? '--'}`}</Text>
            <Text kind="caption">{UnixToDate(subject.created_at, 'dat')}</Text>
          </RowCard>
        )}
      />
      <AddButton go={() => navigation.navigate('AddSubject')} />
    </Page>
  )
}
