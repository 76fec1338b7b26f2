/*
 * Offers a dialog for choosing students by daycare category. It keeps the draft selection in its
 * own state and leaves the student list, the checks and the buttons to the shared form. The
 * category decides which students are fetched, and the caller gets the draft only through
 * `onSave`.
 */
import { useState } from 'react'
import { type Option, parseIds } from '@/components/base/options'
import { Sheet } from '@/components/base/Sheet'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { h } from '@/shared/frame'
import type { Id } from '@/store/records'
import {
  newSelection,
  type Selection,
  SelectionForm,
  type SelectionProps,
  type Student,
} from './SelectionForm'

interface DaycareSelection extends Selection {
  daycareCategoryId: Id
}

interface Props extends SelectionProps<DaycareSelection> {
  daycareCategories: Option[]
  /**
   * When it is left out, the load yields undefined and the form treats that as no students.
   */
  onFetchDaycareStudents?(daycareCategoryId: Id, id: number): Promise<Student[]>
}

/** Chooses students of one daycare category. Its caller hides it, also after "Save". */
export const DaycareStudentSelectionModal = (props: Props) => (
  <Sheet open={props.isVisible} maxHeight={h(80)} onClose={props.onCancel}>
    <Inside key={props.initialData?.id} {...props} />
  </Sheet>
)

function Inside({ initialData, daycareCategories, onFetchDaycareStudents, onSave, onCancel }: Props) {
  // `initialData` is read only when the state is first made. The caller sees changes through the
  // `key` above: data with another id mounts a fresh draft, while new data under the same id is
  // ignored.
  const [selection, setSelection] = useState<DaycareSelection>(
    () => initialData ?? { ...newSelection(), daycareCategoryId: '' },
  )
  // Merges into the latest draft, so fields that are not named survive. Choosing a category names
  // `studentId` too, because students of the former category must not stay chosen.
  const set = (part: Partial<DaycareSelection>) => setSelection(old => ({ ...old, ...part }))
  // An empty category makes `group` null below, which hides the students and blocks saving.
  const { id, daycareCategoryId } = selection
  return (
    <SelectionForm
      title={initialData ? 'Edit Daycare Student Selection' : 'Add Daycare Student Selection'}
      whenIncomplete="Please select daycare category and at least one student"
      selection={selection}
      onStudents={studentId => set({ studentId })}
      group={daycareCategoryId ? { daycareCategoryId } : null}
      load={() => onFetchDaycareStudents?.(daycareCategoryId, id)}
      onSave={onSave}
      onCancel={onCancel}
    >
      <AllInOneDropDown
        single
        label="Daycare Category"
        data={daycareCategories}
        defaultSingleValue={initialData?.daycareCategoryId}
        onItemChange={chosen => set({ daycareCategoryId: parseIds(chosen)[0] ?? chosen, studentId: [] })}
      />
    </SelectionForm>
  )
}
