/*
 * A form that adds a homework or, when the route brings an id, edits one. `useForm` holds the
 * values, starting from `emptyHomework` or from the stored record turned into form values by
 * `valuesOf`. The subject options are loaded here because two places need them: `AudienceFields`
 * offers them, and `counted` uses them before the values are checked and saved. The attachment is
 * a single file that can be opened from the form.
 */
import type { StaffScreen } from '@/app/routes'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { RadioField } from '@/components/blocks/RadioField'
import { TextField } from '@/components/blocks/TextField'
import { useAccess } from '@/components/blocks/useAccess'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { ShownFile } from '@/components/files/fileKinds'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { _getFileName } from '@/shared/files'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { AudienceFields } from './AudienceFields'
import {
  emptyHomework,
  type HomeworkValues,
  isIncomplete,
  isNone,
  requestOf,
  valuesOf,
  withOfferedSubjects,
} from './homeworkForm'
import { ScheduleFields } from './ScheduleFields'

export function AddHomeWork({ navigation, route }: StaffScreen<'AddHomeWork'>) {
  const id = route.params?.id
  const access = useAccess('homework')
  // Null instead of an id means there is nothing to fetch, so the form begins with
  // `emptyHomework`.
  const stored = useStored<HomeworkValues>(Services.editHomeworkAdmin, id ? { id } : null)
  // `subjects` is declared further down, which works because this function is only called later,
  // when the form is checked or saved. Calling it earlier in the same render would throw.
  const counted = (homework: HomeworkValues): HomeworkValues =>
    withOfferedSubjects(homework, subjects, stored.data)
  // The test and the save both go through `counted`, so the homework that is checked is also the
  // one that is sent.
  const form = useForm({
    start: emptyHomework,
    stored,
    from: valuesOf,
    tests: [['Please fill all details', homework => isIncomplete(counted(homework))]],
    save: homework =>
      (id ? Services.updateHomeworkAdmin : Services.addHomeworkAdmin)(requestOf(counted(homework), id)),
    ok: {
      title: 'Successful',
      text: id ? 'Homework Updated Successfully' : 'Homework Added Successfully',
      after: navigation.goBack,
    },
  })
  const { values, set } = form
  const { class_id, section_id, homework_file: file } = values
  // No subjects are asked for until there is a section. Choosing another class empties
  // `section_id`, which turns this back to null until sections are chosen again.
  const subjects = useOptions<Choice>(
    Services.getSubjectDropdown,
    isNone(section_id) ? null : { class_id, section_id },
  )
  // `viewerOf` returns the arguments for `navigate`, or nothing for a file it has no viewer for;
  // pressing such a file does nothing.
  const show = (shown: ShownFile) => {
    const viewer = viewerOf(shown)
    if (viewer) navigation.navigate(...viewer)
  }

  // `homework_file` is a file name as text, a freshly picked file, or '' for none. A name is
  // wrapped into an object the attachment field can show, and removing the file yields an empty
  // list, which is stored as ''. A new homework is submitted through the `hasAddAccess` guard, an
  // edited one directly.
  return (
    <FormPage
      form={form}
      header={<Header isBack title={id ? 'Edit Homework' : 'Add Homework'} onBack={navigation.goBack} />}
    >
      <RadioField
        required
        label="Homework Type"
        options={[
          ['1', strings.homework],
          ['2', strings.assignment],
        ]}
        value={values.homework_type}
        onChange={homework_type => set({ homework_type })}
      />
      <AudienceFields values={values} set={set} subjects={subjects} />
      <ScheduleFields values={values} set={set} />
      <TextField
        required
        label="Name"
        placeholder="Enter Name"
        value={values.name}
        onChangeText={name => set({ name })}
      />
      <TextField
        multiline
        required
        label={strings.notes}
        placeholder="Enter Notes"
        value={values.notes}
        onChangeText={notes => set({ notes })}
      />
      <AttachmentField<ShownFile>
        joinsPictures
        label="Upload Document"
        max={1}
        limit={LIMIT_15MB}
        value={file ? [typeof file === 'string' ? { file_name: file, name: _getFileName(file) } : file] : []}
        onChange={([picked]) => set({ homework_file: (picked as PickedFile | undefined) ?? '' })}
        onOpen={show}
      />
      <SubmitButton
        title={id ? 'Update Homework' : 'Add Homework'}
        isLoading={form.busy}
        onPr={() => (id ? form.submit() : access.guard('hasAddAccess', form.submit))}
      />
    </FormPage>
  )
}
