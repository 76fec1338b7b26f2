/*
 * Offers a picker for the class and one for its section. Neither choice is kept here: the ids come
 * in as props and go back through `onChange` as a part of the caller's values. The class id
 * decides which sections are loaded.
 */
import { memo } from 'react'
import { PickerField } from '@/components/blocks/PickerField'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { Services } from '@/services'
import { listOf } from '@/shared/replies'
import { strings } from '@/shared/strings'
import { useStore } from '@/store'
import { type Choice, type Id, isId, sameId } from '@/store/records'

export const useClassOptions = () => useOptions<Choice>(Services.getClassDropdown, { withAll: 0 })

interface Props {
  classes: Options<Choice>
  classId?: Id
  sectionId?: Id
  onChange(part: { class_id?: Id; section_id: Id }): void
  /** The school's settings may hide or demand either field. */
  isShown?(field: 'class_id' | 'section_id'): boolean
  /**
   * Left out, neither field is demanded. Without `isShown` both appear, since only an explicit
   * false hides one.
   */
  isRequired?(field: 'class_id' | 'section_id'): boolean
}

/** A class and one of its sections. A new class comes with an empty section. */
export const ClassFields = memo(({ classes, classId, sectionId, onChange, isShown, isRequired }: Props) => {
  // Without a class there are no arguments to load sections with, and the section picker asks for
  // a class first.
  const sections = useOptions<Choice>(
    Services.getsectionDropdown,
    isId(classId) ? { class_id: classId } : null,
  )
  const isChosen = ({ id }: Choice) => sameId(id, classId)
  // A record's class may be one that is no longer on offer.
  const known = useStore(state => listOf<Choice>(state.AppDataReducer.classes).find(isChosen))
  // If the store knows class 9 but the loaded options end at 8, it is not offered and gets
  // appended, so that the picker can show it. While the options are empty nothing is appended, and
  // its name serves as the placeholder.
  const isOffered = !known || classes.length === 0 || classes.some(isChosen)
  return (
    <>
      {isShown?.('class_id') !== false && (
        <PickerField
          label={strings.class}
          placeholder={known?.name ?? strings.select_class}
          required={isRequired?.('class_id')}
          options={isOffered ? classes : [...classes, known]}
          value={classId}
          onPick={({ id }) => onChange({ class_id: id, section_id: '' })}
        />
      )}
      {isShown?.('section_id') !== false && (
        <PickerField
          label={strings.section}
          placeholder={strings.select_section}
          required={isRequired?.('section_id')}
          options={sections}
          value={sectionId}
          onPick={({ id }) => onChange({ section_id: id })}
          emptyText={isId(classId) ? undefined : 'Please select class first'}
        />
      )}
    </>
  )
})
