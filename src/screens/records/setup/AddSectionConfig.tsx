/*
 * Adds a section to a class, or edits the one whose id the route brings. `useForm` holds the
 * values, checks them and calls `save`; `TeachersForm` draws the frame around the name and the
 * class picker.
 */
import type { StaffScreen } from '@/app/routes'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { type Id, isId } from '@/store/records'
import { incomplete, TeachersForm } from './TeachersForm'

/**
 * The cast lets `class_id` hold any `Id` later. Without it the type would be inferred as string
 * from the empty start value.
 */
const noSection = { section_name: '', teacher_id: '', class_id: '' as Id }
type SectionRecord = typeof noSection

export function AddSectionConfig({ navigation, route }: StaffScreen<'AddSectionConfig'>) {
  // The section's id. The `id` inside `onPick` below hides this one and belongs to the chosen
  // class.
  const { id } = route.params ?? {}
  const classes = useClasses()
  // The class is tested with `isId`, not for truthiness like the two texts.
  const form = useForm({
    start: noSection,
    stored: useStored<SectionRecord>(Services.editSectionAdmin, id ? { id } : null),
    tests: [
      [
        incomplete,
        ({ section_name, teacher_id, class_id }) => !section_name || !teacher_id || !isId(class_id),
      ],
    ],
    save({ section_name, teacher_id, class_id }) {
      // Names its fields one by one, so anything else among the values isn't sent.
      const request = { section_name, teacher_id, class_id }
      // The promise is returned so that the form can wait for it and see a failure.
      return id ? Services.updateSectionAdmin({ ...request, id }) : Services.addSectionAdmin(request)
    },
    ok: {
      title: 'Successful',
      text: id ? 'Section updated sucessfully!' : 'Section added sucessfully!',
      after: navigation.goBack,
    },
  })
  return (
    <TeachersForm title={id ? 'Edit Section' : 'Add Section'} form={form} onBack={navigation.goBack}>
      <TextField
        required
        label="Section Name"
        placeholder="Enter Section Name"
        returnKeyType="done"
        value={form.values.section_name}
        onChangeText={section_name => form.set({ section_name })}
      />
      <PickerField
        required
        label={strings.class}
        placeholder={strings.select_class}
        options={classes}
        value={form.values.class_id}
        onPick={({ id }) => form.set({ class_id: id })}
      />
    </TeachersForm>
  )
}
