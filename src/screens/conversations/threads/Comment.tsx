/*
 * A form in which a staff member picks a class, a section and students, writes a comment and may
 * attach one file. useForm holds the values, the test and the save call. The choices build on one
 * another: the student options are queried by class and section, so a change higher up clears
 * everything chosen below it.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { type Id, parseIds } from '@/components/base/options'
import { useKeyboardShown } from '@/components/base/useKeyboardShown'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { filled, useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { ClassSectionDropdown } from '@/components/menus/ClassSectionDropdown'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

const asOptions = (students: { student_id: Id; student_name: string }[]) =>
  students.map(({ student_id, student_name }) => ({ value: student_id, label: student_name }))

/** A member of the staff begins a conversation with some students of one section. */
export function Comment({ navigation }: StaffScreen<'Comment'>) {
  // A test returns true when something is missing. `student_id` is one string that stands for
  // several students, so the test counts the ids that parseIds finds in it. Files are not tested
  // and remain optional.
  const { values, set, submit } = useForm({
    start: {
      class_id: '' as Id,
      section_id: '' as Id,
      student_id: '',
      comment: '',
      files: [] as PickedFile[],
    },
    tests: [
      [
        'Please fill all details !',
        values =>
          !filled(values, 'class_id', 'section_id', 'comment') || parseIds(values.student_id).length === 0,
      ],
    ],
    // `whom` is what remains: class_id, section_id and student_id. The service takes a single
    // document, so the first file is sent, or null when there is none.
    save: ({ files, comment, ...whom }) =>
      Services.addTeacherCommentAdmin({ ...whom, comment: comment.trim(), document_file: files[0] ?? null }),
    ok: () => navigation.goBack(),
  })
  const { class_id, section_id } = values
  // The query is null until a section is chosen, and it changes with class and section, so the
  // options follow both.
  const students = useOptions(
    Services.getStudentList,
    section_id ? { class_id, section_id } : null,
    asOptions,
  )
  // While the keyboard is up, the attachment field's maximum is 0 and the send button is not
  // rendered.
  const isKeyboardVisible = useKeyboardShown()

  const open = (file: PickedFile) => {
    // viewerOf returns the arguments for navigate, or nothing for a file without a viewer; a tap
    // on such a file does nothing.
    const viewer = viewerOf(file)
    if (viewer) navigation.navigate(...viewer)
  }

  // Two things keep students and section together: `set` empties student_id along with the
  // section, and the key remounts the dropdown, which discards the ticks it holds itself. With
  // only one of them, the ticks on screen and the ids in the form could differ.
  return (
    <FormPage header={<SimpleHeader isBack title={strings.add_comment} onBack={navigation.goBack} />}>
      <View style={styles.whom}>
        <ClassSectionDropdown
          setClassID={class_id => set({ class_id, section_id: '', student_id: '' })}
          setSectionID={section_id => set({ section_id, student_id: '' })}
        />
        <AllInOneDropDown
          // No tick outlasts its section: a child's matter must never reach another family.
          key={`${class_id} ${section_id}`}
          required
          label="Students"
          data={students}
          onItemChange={student_id => set({ student_id })}
        />
      </View>
      <TextField
        multiline
        required
        label="Comment"
        placeholder="Write a comment here..."
        value={values.comment}
        onChangeText={comment => set({ comment })}
        style={styles.comment}
      />
      <AttachmentField
        joinsPictures
        label={strings.add_attachment}
        max={isKeyboardVisible ? 0 : 1}
        limit={LIMIT_15MB}
        value={values.files}
        onChange={files => set({ files })}
        onOpen={open}
      />
      {!isKeyboardVisible && <SubmitButton title={strings.send} onPr={submit} />}
    </FormPage>
  )
}

/**
 * Android centres the text of a tall input vertically unless textAlignVertical is "top".
 */
const styles = StyleSheet.create({
  // These pickers bring their own room above.
  whom: { marginTop: -Space.large },
  comment: { minHeight: h(13), textAlignVertical: 'top' },
})
