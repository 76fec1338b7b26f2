/*
 * Offers a dialog for choosing students by class and section. The draft lives in its own state,
 * and the shared form loads the students and does the saving. The choices build on each other:
 * classes, then sections, then students, and a change to one clears those that come after it.
 */
import { useState } from 'react'
import { parseIds } from '@/components/base/options'
import { Sheet } from '@/components/base/Sheet'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { h } from '@/shared/frame'
import {
  newSelection,
  type Selection,
  SelectionForm,
  type SelectionProps,
  type Student,
} from './SelectionForm'

interface ClassSelection extends Selection {
  /** JSON texts of ids. */
  classId: string
  /**
   * Refers to the classes in `classId`, so a change of classes resets it to an empty string.
   */
  sectionId: string
}

interface Props extends SelectionProps<ClassSelection> {
  /**
   * Gets the ids as JSON text, just as the draft holds them, not as arrays.
   */
  onFetchStudents?(classId: string, sectionId: string, id: number): Promise<Student[]>
}

/** Chooses students of some classes and sections. Its caller hides it, also after "Save". */
export const StudentSelectionModal = (props: Props) => (
  <Sheet open={props.isVisible} maxHeight={h(80)} onClose={props.onCancel}>
    <Inside key={props.initialData?.id} {...props} />
  </Sheet>
)

function Inside({ initialData, onFetchStudents, onSave, onCancel }: Props) {
  // Read once at mounting. Data with another id starts afresh through the `key` above, and a new
  // selection starts without class and section.
  const [selection, setSelection] = useState(
    () => initialData ?? { ...newSelection(), classId: '', sectionId: '' },
  )
  // Works on the latest draft, so a class change and a section change in quick succession do not
  // undo each other.
  const set = (part: Partial<ClassSelection>) => setSelection(old => ({ ...old, ...part }))
  const { id, classId, sectionId } = selection
  // With classes "[1]" and an empty section text this is false. The group is then null, so no
  // students are shown and saving brings up the message.
  const isChosen = [classId, sectionId].every(ids => parseIds(ids).length > 0)
  return (
    <SelectionForm
      title={initialData ? 'Edit Student Selection' : 'Add Student Selection'}
      whenIncomplete="Please select class, section, and at least one student"
      selection={selection}
      onStudents={studentId => set({ studentId })}
      group={isChosen ? { classId, sectionId } : null}
      load={() => onFetchStudents?.(classId, sectionId, id)}
      onSave={onSave}
      onCancel={onCancel}
    >
      <AllInOneDropDown
        isClassSection
        label="Class & Section"
        defaultClasses={initialData?.classId}
        defaultSections={initialData?.sectionId}
        onClassChange={ids => set({ classId: ids, sectionId: '', studentId: [] })}
        onSectionChange={ids => set({ sectionId: ids, studentId: [] })}
      />
    </SelectionForm>
  )
}
