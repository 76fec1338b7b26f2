import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { TextField } from '@/components/blocks/TextField'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Services } from '@/services'
import { CardList, type Holder, hasCard } from './CardList'

interface Student extends Holder {
  class_name?: string
  section_name?: string
}

/** The students' door cards. */
export function RFIDAdmin({ navigation }: StaffScreen<'RFIDAdmin'>) {
  const filter = useFilter<ClassSection & { search?: string }>({})
  const students = usePagedList<Student>(Services.rfidStudentTableData, { filter })
  return (
    <CardList
      people={students}
      factsOf={student => [
        ['Class : ', student.class_name],
        ['Section : ', student.section_name],
      ]}
      titleOf={student => (hasCard(student) ? 'Update Card' : 'Assign Card')}
      store={({ id }, card) => Services.rfidStudentStore({ student_id: id, ...card })}
      filter={filter.button}
      goBack={navigation.goBack}
    >
      <FilterSheet filter={filter} title="Filter Students:" apply="Search">
        <TextField
          label="Name"
          placeholder="Enter Student Name"
          value={filter.draft.search ?? ''}
          onChangeText={search => filter.set({ search })}
        />
        <ClassSectionFields
          value={filter.draft}
          onChange={part => filter.set({ ...part, section_id: part.section_id || undefined })}
        />
      </FilterSheet>
    </CardList>
  )
}
