/*
 * Takes a parent through two steps on one screen: a list of teachers, then a form for the message.
 * The chosen teacher is the only switch between them, and its id goes out with the form. A
 * successful save leaves the screen; after a failure the form stays and can be sent again.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { AttachmentField } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { PersonRow } from '@/components/blocks/PersonRow'
import { onlyPage } from '@/components/blocks/pages'
import { RowCard } from '@/components/blocks/RowCard'
import { TextField } from '@/components/blocks/TextField'
import { filled, useForm } from '@/components/blocks/useForm'
import { usePagedList } from '@/components/blocks/usePagedList'
import type { PickedFile } from '@/components/files/pickedFiles'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'
import type { Id } from '@/store/records'
import { SubmitButtonWithDisable } from './SubmitButtonWithDisable'

interface Teacher {
  id: Id
  label?: string
}

/** A family chooses one of the class teachers and writes the first message. */
export function StartConversation({ navigation }: ParentScreen<'StartConversation'>) {
  // The service returns all teachers in one answer, and onlyPage fits that answer to a list that
  // expects pages.
  const teachers = usePagedList<Teacher>(() => onlyPage(Services.classTeacherDropdownParent<Teacher[]>()))
  // Undefined until a row's Start is pressed. Nothing sets it back, so the header's back button
  // leaves the screen from the form too and doesn't return to the list.
  const [teacher, setTeacher] = useState<Teacher>()
  // Stands above the early return below because hooks must run in the same order on each render. A
  // test names the message to show and returns true when the values are at fault.
  const { values, set, submit, busy } = useForm({
    start: { comment: '', files: [] as PickedFile[] },
    tests: [['please enter message', values => !filled(values, 'comment')]],
    // Only the first file is sent, or null when there is none. The comment goes out as typed, with
    // its outer spaces. The form is drawn only once a teacher is chosen, so the id is there by the
    // time of a save.
    save: ({ comment, files }) =>
      Services.classTeacherCommentStoreParent({
        teacher_id: teacher?.id,
        document_file: files[0] ?? null,
        comment,
      }),
    ok: () => navigation.goBack(),
  })
  const header = <HeaderWithCart isBack title="Add Comment" onBack={navigation.goBack} />

  if (!teacher)
    return (
      <Page>
        {header}
        <PagedList
          joined
          list={teachers}
          renderRow={each => (
            <RowCard>
              <PersonRow size="small" name={each.label} end={<Start onPress={() => setTeacher(each)} />} />
            </RowCard>
          )}
        />
      </Page>
    )
  return (
    <FormPage header={header}>
      <PersonRow size="small" name={teacher.label} />
      <TextField
        multiline
        required
        label="Message"
        placeholder="Enter Message"
        value={values.comment}
        onChangeText={comment => set({ comment })}
        style={styles.message}
      />
      <AttachmentField
        joinsPictures
        label="Add Attachment"
        value={values.files}
        onChange={files => set({ files })}
      />
      <SubmitButtonWithDisable title="Add" disabled={busy} onPr={submit} />
    </FormPage>
  )
}

const Start = ({ onPress }: { onPress(): void }) => (
  <Press style={[styles.start, { backgroundColor: Colors.themeColor }]} onPress={onPress}>
    <AppSvgIcon name="Chat" customsize size={18} fill={inkFor('onSchool')} />
    <Text kind="label" tone="onSchool">
      Start
    </Text>
  </Press>
)

const styles = StyleSheet.create({
  message: { minHeight: h(10), textAlignVertical: 'top' },
  start: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.large,
    borderRadius: Radius.medium,
  },
})
