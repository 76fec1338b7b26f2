/*
 * Shows the teachers who have a curriculum assigned and opens the curricula of the one tapped. The
 * loaded rows stay as they are; the search text and the chosen class narrow them at drawing time,
 * through the groups prop. The filter sheet edits a draft while the rows go by the applied choice,
 * so a class that is only in the draft doesn't narrow the list.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { PickerField } from '@/components/blocks/PickerField'
import { RowCard } from '@/components/blocks/RowCard'
import { useClasses } from '@/components/blocks/useClasses'
import { useFilter } from '@/components/blocks/useFilter'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Header } from '@/components/headers/Header'
import { TextBoxWithFilter } from '@/components/lists/TextBoxWithFilter'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'

interface Teacher {
  staff_id: Id
  staff_name?: string
  class_name?: string
  profile?: string
}

/** The teachers who have a curriculum. The service can't search or filter them, so the phone does. */
export function CurriculumTeacherList({ navigation }: StaffScreen<'CurriculumTeacherList'>) {
  // Staff 7 in classes A and B gives the ids "7 A" and "7 B", which keeps the two rows apart. A
  // row without a staff_id gets undefined.
  const teachers = usePagedList<Teacher>(Services.curriculumAssignedTeacherTableData, {
    // A teacher may stand there once for each of her classes.
    id: ({ staff_id, class_name }) => (staff_id == null ? undefined : `${staff_id} ${class_name}`),
  })
  const [search, setSearch] = useState('')
  const classes = useClasses()
  const filter = useFilter<Partial<Choice>>({})
  // Both tests must hold. The search ignores case and outer spaces, so " ann " finds "Joanna", and
  // an empty box finds everyone, even a teacher without a name. The class is compared by its name,
  // as Teacher has no class id, and must match to the letter; with no class applied, that test
  // passes.
  const isFound = ({ staff_name, class_name }: Teacher) =>
    (staff_name ?? '').toLowerCase().includes(search.trim().toLowerCase()) &&
    (!filter.applied.name || filter.applied.name === class_name)
  return (
    <Page>
      <Header isBack title="Teacher Information" onBack={navigation.goBack} />
      <PagedList
        list={teachers}
        header={<TextBoxWithFilter value={search} onTextChange={setSearch} {...filter.button} />}
        groups={rows => [{ rows: rows.filter(isFound) }]}
        renderRow={({ staff_id, staff_name, class_name, profile }) => (
          <RowCard onPress={() => navigation.navigate('CurriculumList', { staffId: staff_id })}>
            <PersonRow name={staff_name} picture={profile} lines={[class_name]} />
          </RowCard>
        )}
      />
      <FilterSheet filter={filter}>
        <PickerField
          label={strings.class}
          placeholder={strings.select_class}
          options={classes}
          value={filter.draft.id}
          onPick={filter.set}
        />
      </FilterSheet>
    </Page>
  )
}
