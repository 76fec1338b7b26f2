/*
 * Shows one form for adding a test and for changing one, and the id in the params decides which.
 * With an id, loadTest fills the form from the service and the listed row; without one, it starts
 * from emptyTest. The pickers hang on one another: the class decides the sections, and class and
 * section decide the subjects. On submit isIncomplete has to pass before anything is saved, and a
 * saved test leads back to the screen before.
 */
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useRecord } from '@/components/blocks/useRecord'
import { OnOffSwitch } from '@/components/buttons/OnOffSwitch'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { addTest, emptyTest, isIncomplete, loadTest } from './testForm'

export function AddTest({ navigation, route }: StaffScreen<'AddTest'>) {
  // Opened from the plus menu there are no params at all, hence the empty object; id and listed
  // are then both undefined.
  const { id, data: listed } = route.params ?? {}
  // Loading is skipped without an id, so a new test doesn't ask for a record. With one, the listed
  // row goes along, because loadTest takes the class name, date and total from it.
  const form = useForm({
    start: emptyTest,
    stored: useRecord(() => loadTest(id, listed), { when: 'answer', key: id, skip: !id }),
    tests: [['Please fill mandatory details!', isIncomplete]],
    // An update sends the form's values with the id added. The two calls answer with different
    // types, which the wider Promise type covers.
    save: (test): Promise<unknown> => (id ? Services.testsUpdateAdmin({ ...test, id }) : addTest(test)),
    ok: () => navigation.goBack(),
  })
  const { values, set } = form
  // These four drive the pickers below. Picking a class clears section and subject, and picking a
  // section clears the subject, so the form can't keep a section of another class. A new field
  // that depends on one of them must be cleared in the same set call.
  const { class_id, section_id, subject_id, exam_type } = values
  const classes = useOptions<Choice>(Services.getClassDropdown, { withAll: 0 })
  // No class is the empty text, which is falsy, so null takes the place of the parameters until
  // one is picked.
  const sections = useOptions<Choice>(Services.getsectionDropdown, class_id ? { class_id, withAll: 0 } : null)
  // This service takes lists, so the single ids are wrapped and sent as JSON text: class 3 goes
  // out as "[3]". Testing the section alone is enough, as a change of class empties it.
  const subjects = useOptions<Choice>(
    Services.getSubjectDropdown,
    section_id ? { class_id: JSON.stringify([class_id]), section_id: JSON.stringify([section_id]) } : null,
  )
  // Exam types depend on no other field, so they are asked for without parameters.
  const types = useOptions<Choice>(Services.examTypeDropdownAdmin)

  // A stored choice that is not on offer shows the name that the list had for it.
  return (
    <FormPage
      form={form}
      header={<Header isBack title={id ? 'Edit Test' : 'Add Test'} onBack={navigation.goBack} />}
    >
      <PickerField
        required
        label="Class "
        placeholder={(class_id && listed?.class_name) || 'Select Class'}
        options={classes}
        value={class_id}
        onPick={picked => set({ class_id: picked.id, section_id: '', subject_id: '' })}
      />
      <PickerField
        required
        label="Section "
        placeholder={(section_id && listed?.section_name) || 'Select Section'}
        options={sections}
        value={section_id}
        emptyText={class_id ? undefined : 'Please select Class first'}
        onPick={picked => set({ section_id: picked.id, subject_id: '' })}
      />
      <PickerField
        required
        label="Subject "
        placeholder={(subject_id && listed?.subject_name) || 'Select Subject'}
        options={subjects}
        value={subject_id}
        emptyText={class_id ? 'No subject found' : 'Please select Class first'}
        onPick={picked => set({ subject_id: picked.id })}
      />
      <DateField
        required
        label="Exam Date"
        placeholder="DD/MM/YY"
        value={values.exam_date}
        onChange={exam_date => set({ exam_date })}
      />
      <PickerField
        required
        label="Exam Type"
        placeholder={(exam_type && listed?.exam_type) || 'Select Exam Type'}
        options={types}
        value={exam_type}
        onPick={picked => set({ exam_type: picked.id })}
      />
      <TextField
        required
        label="Total Marks"
        placeholder="Enter Total Marks"
        keyboardType="numeric"
        value={values.total_marks}
        onChangeText={total_marks => set({ total_marks })}
      />
      <OnOffSwitch
        label="Leaderboard"
        isOn={values.leaderboard_status === '1'}
        onChange={isOn => set({ leaderboard_status: isOn ? '1' : '0' })}
      />
      <SubmitButton
        title={id ? strings.edit_test : strings.add_test}
        isLoading={form.busy}
        onPr={form.submit}
      />
    </FormPage>
  )
}
