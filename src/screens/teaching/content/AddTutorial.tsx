/*
 * Adds a tutorial or edits a stored one, with its class, sections, subjects, category, video link
 * and attachments. An id in the route makes useStored load the record, which fieldsOf turns into
 * form values, and sends the save to the update service. Class, sections and subjects stay JSON
 * texts all the way from the record through the dropdowns to the request, whereas the category is
 * a single id. Choices higher up feed the queries for those below them.
 */
import { View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AttachmentField } from '@/components/blocks/AttachmentField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { ClassSectionDropdown } from '@/components/menus/ClassSectionDropdown'
import { SubjectDropdown } from '@/components/menus/SubjectDropdown'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { type Choice, isId, sameId } from '@/store/records'
import { fileFields, formStyles, isAnyEmpty, isChosen, oneIdOf } from '../forms'

/** The first three are JSON texts of ids. */
const blank = {
  class_id: '',
  section_id: '',
  subject_id: '',
  category_id: '',
  name: '',
  video_url: '',
  description: '',
}
type Tutorial = typeof blank

/**
 * Picks the fields by name, so that whatever else the record holds stays out of the form values.
 * The save spreads those values into the request, and extra fields would go out with them.
 */
const fieldsOf = (tutorial: Tutorial) => {
  const { class_id, section_id, subject_id, category_id, name, video_url, description } = tutorial
  return { class_id, section_id, subject_id, category_id, name, video_url, description }
}

/**
 * Lists such as "[6]" are judged by isChosen, a single id such as "1301" by isId. The description
 * isn't tested, nor are the attachments, so a tutorial may be saved without them.
 */
const isIncomplete = ({ class_id, section_id, subject_id, category_id, name, video_url }: Tutorial) =>
  ![class_id, section_id, subject_id].every(isChosen) || !isId(category_id) || isAnyEmpty(name, video_url)

export function AddTutorial({ navigation, route }: StaffScreen<'AddTutorial'>) {
  const { id = '' } = route.params ?? {}
  const stored = useStored<Tutorial>(Services.editTutorialAdmin, id ? { id } : null)
  // The record fills the text fields but not documents, which starts as an empty list and holds
  // the files picked in this form.
  const form = useForm({
    start: { ...blank, documents: [] as PickedFile[] },
    stored,
    from: fieldsOf,
    ofClass: ['category_id'],
    tests: [['Please fill all details !', isIncomplete]],
    // The picked files are taken out of the values and sent as one field per file: two files
    // become documentFile[0] and documentFile[1]. The id follows the tutorial's fields and is
    // empty for a new one.
    save: ({ documents, ...tutorial }) =>
      (id ? Services.updateTutorialAdmin : Services.addTutorialAdmin)({
        ...tutorial,
        id,
        ...fileFields(documents),
      }),
    ok: () => navigation.goBack(),
  })
  const { values, set } = form
  const { class_id, section_id } = values
  // Categories depend on the class alone, so they can be asked for before any section is chosen.
  const categories = useOptions<Choice>(
    Services.getLearningCategoryDropdown,
    isChosen(class_id) ? { class_id } : null,
  )
  // Subjects need the sections too; until some are chosen the query is null.
  const subjects = useOptions<Choice>(
    Services.getSubjectDropdown,
    isChosen(section_id) ? { class_id, section_id } : null,
  )
  // class_id is a JSON text such as "[6]", so its single id has to be taken out before it can be
  // compared with the ids of the classes. While no class matches, the label is undefined.
  const chosenClass = useClasses().find(each => sameId(each.id, oneIdOf(class_id)))

  const title = id ? 'Edit Tutorial' : 'Add Tutorial'
  // A new class empties the category and new sections empty the subjects, in step with what the
  // two queries depend on; otherwise a choice from the old list could be saved. A dropdown that
  // reports no ids gives '', which the form's test refuses.
  return (
    <FormPage form={form} header={<SimpleHeader isBack title={title} onBack={navigation.goBack} />}>
      <View style={formStyles.pickers}>
        <ClassSectionDropdown
          multipleSectionsSingleClass
          lable="Select Class"
          lableX={chosenClass?.name}
          defaultClasses={class_id}
          defaultSections={section_id}
          onSelectClass={ids => set({ class_id: ids ?? '', category_id: '' })}
          onSelectSection={ids => set({ section_id: ids ?? '', subject_id: '' })}
        />
        <SubjectDropdown
          multipleWithCustom
          place="Select Subject"
          customData={subjects}
          defultCustomes={values.subject_id}
          onCustomValueChange={subject_id => set({ subject_id })}
        />
      </View>
      <PickerField
        required
        label="Category"
        placeholder={strings.select_category}
        options={categories}
        value={values.category_id}
        onPick={category => set({ category_id: `${category.id}` })}
      />
      <TextField
        required
        label="Title"
        placeholder="Enter Title"
        returnKeyType="done"
        value={values.name}
        onChangeText={name => set({ name })}
      />
      <TextField
        label="Description"
        placeholder="Enter Description"
        value={values.description}
        onChangeText={description => set({ description })}
      />
      <TextField
        required
        label="Youtube URL"
        placeholder="Enter Video Url"
        returnKeyType="done"
        keyboardType="url"
        autoCapitalize="none"
        autoCorrect={false}
        value={values.video_url}
        onChangeText={video_url => set({ video_url })}
      />
      <AttachmentField
        many
        label="Add Attachments"
        value={values.documents}
        onChange={documents => set({ documents })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
