import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import type { Fact } from '@/components/blocks/Facts'
import { joinFilled } from '@/components/blocks/isFilled'
import { PersonRow } from '@/components/blocks/PersonRow'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useOptions } from '@/components/blocks/useOptions'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { type Choice, sameId } from '@/store/records'
import { DetailsPage } from '../details/DetailsPage'
import { DocumentsCard } from '../details/DocumentsCard'
import { AttributesCard, FactsCard, factOf } from '../details/FactsCard'
import { StatusButton } from '../StatusButton'
import { fields, groups } from './form/fields'
import { type StudentRecord, useStudentActions } from './student'
import { useStoredStudent } from './useStoredStudent'

const factsOf = (record: StudentRecord, group: string): Fact[] =>
  fields
    .filter(field => field.group === group && !field.key.match(/^(first|middle|last)_name$/))
    .map(field => factOf(field, record[field.stored ?? field.key]))

/** All that the school knows of one student. */
export function StudentView({ navigation, route }: StaffScreen<'StudentView'>) {
  const { item, tab } = route.params
  const { id } = item
  const stored = useStoredStudent(Services.viewStudentModuleAdmin, id)
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const access = useAccess('students')
  const { changeStatus, sendDetails, remove } = useStudentActions()
  const [status, setStatus] = useState(item.status)

  const actions = [
    {
      name: 'Change Status',
      offered: access.may('hasUpdateAccess'),
      run: () => changeStatus({ id, status }, setStatus),
    },
    { name: 'Send Details', offered: access.isAdmin, run: () => sendDetails([id]) },
    {
      name: 'Delete',
      offered: true,
      run: () => access.guard('hasDeleteAccess', () => remove(id, navigation.goBack)),
    },
  ].filter(({ offered }) => offered)

  return (
    <DetailsPage
      record={stored}
      header={
        <Header
          isBack
          title="Student Details"
          onBack={navigation.goBack}
          isMenu={tab === 'List'}
          menuData={actions}
          onMenu={action => action.run()}
        />
      }
    >
      {({ student_data: student, student_document }) => (
        <>
          <RowCard>
            <PersonRow
              size="large"
              name={
                joinFilled([student.first_name, student.middle_name, student.last_name], ' ') || item.name
              }
              picture={`${student.image ?? ''}`}
              lines={[
                joinFilled([
                  student.class_name ?? item.class_name,
                  student.section_name ?? item.section_name,
                ]),
                years.find(year => sameId(year.id, student.year))?.name,
              ]}
            >
              {tab === 'List' && !!status && <StatusButton status={status} />}
            </PersonRow>
          </RowCard>
          {Object.entries(groups).map(([group, title]) => (
            <FactsCard key={group} title={title} lines={factsOf(student, group)} />
          ))}
          <AttributesCard text={student.other_attributes_data} />
          <DocumentsCard documents={student_document} />
        </>
      )}
    </DetailsPage>
  )
}
