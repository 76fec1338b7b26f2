/*
 * Puts students into a daycare category or takes them out again, on two tabs. The shown tab
 * decides which access right applies, which list is skipped and which cards are drawn.
 * StudentCards keeps track of the chosen cards and hands their ids as JSON text to renderActions;
 * the button there calls allocate or deallocate. Both go through one shared action and pass the
 * reload of the list the ids came from as the step after success.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { type ClassSection, ClassSectionFields } from '@/components/blocks/ClassSectionFields'
import { FilterSheet } from '@/components/blocks/FilterSheet'
import { Page } from '@/components/blocks/Page'
import { PickerField } from '@/components/blocks/PickerField'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { useFilter } from '@/components/blocks/useFilter'
import { useOptions } from '@/components/blocks/useOptions'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useTab } from '@/components/blocks/useTab'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { TopTabs } from '@/components/buttons/TopTabs'
import { Header } from '@/components/headers/Header'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'
import { type StudentCard, StudentCards } from './StudentCards'

/**
 * A student on the first tab is known by student_id, and the request for allocating sends that
 * same id.
 */
type Student = StudentCard & { student_id: Id; status?: string }
/**
 * Here the row has an id of its own, which is what deallocate sends. Don't mix it with the
 * student_id of the other tab.
 */
type Allocation = StudentCard & { id: Id; category?: string }

export function AssignStudent({ navigation }: StaffScreen<'AssignStudent'>) {
  const tab = useTab()
  const isAllocating = tab.shown === 1
  // One hook call with a changing argument serves both tabs, so the hook order stays the same
  // whichever tab is shown.
  const access = useAccess(isAllocating ? 'studentsToAllocate' : 'studentsToDeallocate')
  const categories = useOptions<Choice>(Services.daycareDropdownCategoryAdmin)
  // The two filters are separate states, one for each list: a class and section on the first tab,
  // a category on the second.
  const byClass = useFilter<ClassSection>({})
  const byCategory = useFilter<{ category_id?: Id }>({})
  const students = usePagedList<Student>(Services.getAllocateStudentAdmin, {
    access,
    filter: byClass,
    when: 'answer',
    key: tab.key,
    skip: !isAllocating,
    // These rows carry no id field, so the list has to be told where the id is. StudentCards reads
    // it back through list.idOf.
    id: student => student.student_id,
  })
  // Its skip is the opposite of the one above, so exactly one of the two lists is skipped at a
  // time.
  const allocations = usePagedList<Allocation>(Services.getdeAllocateStudentAdmin, {
    access,
    filter: byCategory,
    when: 'answer',
    key: tab.key,
    skip: isAllocating,
  })

  // Both buttons show the same busy flag.
  const { run, busy } = useAction()
  // Starts undefined, and nothing in this component clears it: a picked category is still set
  // after a refused request, so a second press of Allocate sends the same one.
  const [category_id, setCategory] = useState<Id>()
  // Without a category it only alerts and sends nothing. The test is for undefined and not for
  // falsy, so an id of 0 would count as picked. With category "12" and the cards 3 and 7, the
  // request carries category_id "12" and student_id "[3,7]", one text for the whole group.
  const allocate = (student_id: string) =>
    category_id === undefined
      ? alert('Please select atleast one pack')
      : run(() => Services.addAllocateStudentAdmin({ category_id, student_id }), {
          leave: true,
          ok: students.reload,
        })
  const deallocate = (id: string) =>
    run(() => Services.deleteDeAllocateStudentAdmin({ id }), { leave: true, ok: allocations.reload })

  // Both branches put the same component in the same place. Their different keys make React mount
  // it anew on a change of tab, so the marks of one list are not carried into the other.
  // Allocating asks for the add right once more, because StudentCards also lets a user with just
  // the update right choose cards.
  return (
    <Page>
      <Header isBack title={strings.assign_student} onBack={navigation.goBack} />
      <TopTabs text1={strings.allocate} text2={strings.deallocate} {...tab.bar} />
      {isAllocating ? (
        <StudentCards
          key="students"
          list={students}
          access={access}
          refusal="Sorry! You don't have the permission to allocate student."
          stateOf={student => student.status}
          filter={byClass.button}
          renderActions={ids =>
            access.may('hasAddAccess') && (
              <View style={styles.actions}>
                <View style={styles.category}>
                  <PickerField
                    placeholder="Category Name"
                    options={categories}
                    value={category_id}
                    onPick={({ id }) => setCategory(id)}
                  />
                </View>
                <SubmitButton
                  title="Allocate"
                  minWidth="30%"
                  height={44}
                  isLoading={busy}
                  onPr={() => allocate(ids)}
                />
              </View>
            )
          }
        />
      ) : (
        <StudentCards
          key="allocations"
          list={allocations}
          access={access}
          refusal="Sorry! You don't have the permission to deallocate student."
          stateOf={allocation => allocation.category}
          filter={byCategory.button}
          renderActions={ids => (
            <SubmitButton title="Deallocate" height={44} isLoading={busy} onPr={() => deallocate(ids)} />
          )}
        />
      )}
      <FilterSheet filter={byClass}>
        <ClassSectionFields value={byClass.draft} onChange={byClass.set} />
      </FilterSheet>
      <FilterSheet filter={byCategory}>
        <PickerField
          label="Category Name"
          options={categories}
          value={byCategory.draft.category_id}
          onPick={({ id }) => byCategory.set({ category_id: id })}
        />
      </FilterSheet>
    </Page>
  )
}

/**
 * The picker takes the width that the button leaves in the row.
 */
const styles = StyleSheet.create({
  actions: { flexDirection: 'row', alignItems: 'center', gap: Space.large },
  category: { flex: 1 },
})
