import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { type Option, parseIds } from '@/components/base/options'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { Services } from '@/services'
import { h } from '@/shared/frame'

/** A new meeting room: its name, its teachers and the first message. */
export function AddGroup({ navigation, route }: StaffScreen<'AddGroup'>) {
  const teachers = useOptions<Option>(Services.getTeacherDropdown)
  const { values, set, submit } = useForm({
    start: { name: '', staff_id: '', msg: '', files: [] as PickedFile[] },
    tests: [
      [
        'Please fill all details!',
        ({ name, staff_id, msg }) => !name || !msg.trim() || parseIds(staff_id).length === 0,
      ],
    ],
    save: ({ name, files, msg, staff_id }) =>
      Services.meetingRoomStoreAdmin({ name, document_file: files[0] ?? null, msg: msg.trim(), staff_id }),
    ok: () => navigation.goBack(),
  })

  return (
    <FormPage
      header={
        <SimpleHeader isBack title={route.params?.title || 'Create group'} onBack={navigation.goBack} />
      }
    >
      <TextField
        required
        label="Group name"
        placeholder="Enter group name"
        value={values.name}
        onChangeText={name => set({ name })}
      />
      <AllInOneDropDown
        required
        label="Select teachers"
        data={teachers}
        onItemChange={staff_id => set({ staff_id })}
        customStyle={styles.teachers}
      />
      <TextField
        multiline
        required
        label="Comment"
        placeholder="Write a comment here..."
        value={values.msg}
        onChangeText={msg => set({ msg })}
        style={styles.comment}
      />
      <AttachmentField
        label="Add Attachment"
        max={1}
        limit={LIMIT_15MB}
        value={values.files}
        onChange={files => set({ files })}
      />
      <SubmitButton title="Create group" onPr={submit} />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  teachers: { marginTop: 0 },
  comment: { minHeight: h(13), textAlignVertical: 'top' },
})
