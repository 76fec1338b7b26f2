/*
 * Adds a category or edits a stored one, depending on whether the route brings an id. useForm
 * holds the values, fills them from the loaded record, tests them and sends them, and goes back
 * once that succeeds. The chosen class and sections decide which subjects are asked for, so a new
 * choice of sections empties the subject.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { AllInOneDropDown } from '@/components/menus/AllInOneDropDown'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { type Choice, type Id, isId, sameId } from '@/store/records'
import { formStyles, isChosen, useSubjects } from '../forms'

interface Stored {
  class_id?: Id
  subject_id?: Id
  name?: string
}

/** The record names no sections; this leaves them as they are. */
const storedSections = '0'

export function AddCategoryE_Learning({ navigation, route }: StaffScreen<'AddCategoryE_Learning'>) {
  // An empty id means a new category: no record is loaded, the title says add, and the save goes
  // to the add service.
  const { id = '', name } = route.params ?? {}
  const stored = useStored<Stored>(Services.editCategoryAdmin, id ? { id } : null)
  const form = useForm({
    start: { class_id: '', section_id: '', subject_id: '', name: '' },
    stored,
    // A name given by the route wins over the stored one, which is used just when the route has
    // none. The sections start as the '0' marker, which passes the test below, so a category can
    // be renamed without choosing sections again.
    from: ({ class_id, subject_id, name: own }) => ({
      class_id,
      section_id: storedSections,
      subject_id,
      name: name ?? own,
    }),
    tests: [
      [
        'Can not leave empty !',
        ({ name, class_id, section_id, subject_id }) =>
          name === '' || ![class_id, subject_id].every(isId) || !isChosen(section_id),
      ],
    ],
    save: values => (id ? Services.updateCategoryAdmin : Services.addCategoryAdmin)({ ...values, id }),
    ok: () => navigation.goBack(),
  })
  const { values, set } = form
  const { class_id, section_id, subject_id } = values
  // Without chosen sections the query is null, as there is nothing to ask subjects for yet.
  const subjects = useOptions<Choice>(
    Services.getSubjectDropdown,
    isChosen(section_id) ? { class_id, section_id } : null,
  )
  // Looked up among the subjects from useSubjects, not among the options, so the picker can name
  // the stored subject as its placeholder while the options lack it.
  const storedSubject = useSubjects().find(each => sameId(each.id, subject_id))

  const title = `${id ? strings.edit : strings.add} ${strings.category}`
  // The dropdown takes its default as a JSON list, so class 6 becomes "[6]", while an empty class
  // stays empty. Choosing a class sets the class alone; the subject is dropped by the section
  // handler. That way, picking the same class again keeps the '0' marker and the subject.
  return (
    <FormPage form={form} header={<SimpleHeader isBack title={title} onBack={navigation.goBack} />}>
      <AllInOneDropDown
        isClassSection
        // While the stored sections stay, nothing has to be chosen here.
        required={section_id !== storedSections}
        multipleSectionsSingleClass
        customStyle={formStyles.classes}
        defaultClassName="Select Class"
        defaultClasses={class_id && `[${class_id}]`}
        onClassChange={(chosen?: Choice) => set({ class_id: `${chosen?.id ?? ''}` })}
        onSectionChange={ids => set({ section_id: ids, subject_id: '' })}
      />
      <PickerField
        required
        label="Subject"
        placeholder={storedSubject?.name ?? 'Select Subject'}
        options={subjects}
        value={subject_id}
        onPick={subject => set({ subject_id: `${subject.id}` })}
      />
      <TextField
        required
        label="Category Name"
        placeholder="Enter Category Name"
        value={values.name}
        onChangeText={text => set({ name: text })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
