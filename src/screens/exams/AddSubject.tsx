/*
 * A form that adds a subject or, when the route brings an id, edits one. The id decides whether a
 * stored record is fetched, which service saves, what the messages say, and whether class and
 * section are shown. The values live in `useForm`: the fields read them and write partial changes
 * through `set`, and the button submits. When adding, the class comes before the section, because
 * the section options depend on it.
 */
import type { StaffScreen } from '@/app/routes'
import { parseIds } from '@/components/base/options'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'

/**
 * Class and teacher hold a single id, whereas `section_id` holds a JSON list as text, such as
 * '[3,5]', because several sections can be chosen.
 */
const start = { subject_name: '', class_id: '' as Id, section_id: '', teacher_id: '' as Id }

export function AddSubject({ navigation, route }: StaffScreen<'AddSubject'>) {
  const id = route.params?.id
  // A test answers true when something is lacking. Unticking the last section leaves '[]' and not
  // '', so both count as empty.
  const form = useForm({
    start,
    stored: useStored<typeof start>(Services.editSubjectAdmin, id ? { id } : null),
    tests: [
      [
        'Please fill require detail.',
        ({ subject_name, class_id, section_id }) =>
          !subject_name || !class_id || ['', '[]'].includes(section_id),
      ],
    ],
    // Name and teacher are sent twice, as plain fields and inside a JSON list of one. 'Maths' with
    // teacher 7 gives '[{"subject_name":"Maths","teacher_id":7}]'. The id is added only for an
    // update.
    save: ({ subject_name, class_id, section_id, teacher_id }) => {
      const subject_array = JSON.stringify([{ subject_name, teacher_id }])
      const subject = { subject_name, class_id, section_id, teacher_id, subject_array }
      return id ? Services.updateSubjectAdmin({ ...subject, id }) : Services.addSubjectAdmin(subject)
    },
    ok: {
      title: 'Successful',
      text: id ? 'Subject updated sucessfully!' : 'Subject added sucessfully!',
      after: navigation.goBack,
    },
  })
  const { values, set } = form
  const classes = useClasses()
  // Passing null holds the request back until a class is picked, and for good when editing, where
  // the section field is not drawn. Picking a class also empties `section_id`, since the ids
  // chosen before belong to the former class.
  const sections = useOptions<Choice>(
    Services.getsectionDropdown,
    !id && values.class_id ? { class_id: values.class_id } : null,
  )
  const teachers = useOptions<Choice>(Services.getTeacherDropdown)

  return (
    <FormPage
      form={form}
      header={
        <HeaderWithCart isBack title={id ? 'Edit Subject' : 'Add Subject'} onBack={navigation.goBack} />
      }
    >
      <TextField
        required
        label={strings.subject}
        placeholder="Enter Subject Name"
        returnKeyType="done"
        value={values.subject_name}
        onChangeText={subject_name => set({ subject_name })}
      />
      {!id && (
        <>
          <PickerField
            required
            label="Class"
            placeholder="Select"
            options={classes}
            value={values.class_id}
            onPick={picked => set({ class_id: picked.id, section_id: '' })}
          />
          <ChoiceField
            required
            label="Section"
            options={sections}
            chosen={parseIds(values.section_id)}
            onChange={ids => set({ section_id: JSON.stringify(ids) })}
          />
        </>
      )}
      <PickerField
        label="Selet Teacher"
        options={teachers}
        // The service keeps the one teacher now as an id, now as a list.
        value={parseIds(values.teacher_id)[0] ?? values.teacher_id}
        onPick={picked => set({ teacher_id: picked.id })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
