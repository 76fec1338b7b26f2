/*
 * Draws a class picker and a section picker, where the chosen class decides which sections are
 * loaded. The component keeps no choice itself: a pick goes to the parent, whose new `value` then
 * drives both fields.
 */
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { type Choice, type Id, isId } from '@/store/records'
import { PickerField } from './PickerField'
import { useClasses } from './useClasses'
import { useOptions } from './useOptions'

export interface ClassSection {
  class_id?: Id
  section_id?: Id
}

interface Props {
  /**
   * The parent has to merge each reported part into this, not replace it: a picked section comes
   * without its class, and replacing would lose the class.
   */
  value: ClassSection
  /** A new class comes with an empty section. */
  onChange(part: ClassSection): void
  required?: boolean
}

/** Two fields: a class, and one of its sections. */
export function ClassSectionFields({ value: { class_id, section_id }, onChange, required }: Props) {
  const classes = useClasses()
  // Without a class there is nothing to ask for, so null takes the place of the arguments and the
  // field explains that a class comes first.
  const sections = useOptions<Choice>(Services.getsectionDropdown, isId(class_id) ? { class_id } : null)
  return (
    <>
      <PickerField
        label={strings.class}
        placeholder={strings.select_class}
        required={required}
        options={classes}
        value={class_id}
        onPick={({ id }) => onChange({ class_id: id, section_id: '' })}
      />
      <PickerField
        label={strings.section}
        placeholder={sections.loading ? 'Getting Sections' : strings.select_section}
        required={required}
        options={sections}
        value={section_id}
        onPick={({ id }) => onChange({ section_id: id })}
        emptyText={isId(class_id) ? undefined : 'Please select class first'}
      />
    </>
  )
}
