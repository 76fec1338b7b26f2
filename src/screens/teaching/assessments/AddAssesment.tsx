/*
 * Adds an assessment, or edits one when the route brings an id. The stored record is loaded
 * through `loadAssessment` and turned into form values by `valuesOf`; the form then checks and
 * saves what the fields hold. Sections depend on the chosen class, and materials on class and
 * subject, so a new choice higher up clears the ones that hang on it. A successful save leaves the
 * page.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { AttachmentField, LIMIT_15MB } from '@/components/blocks/AttachmentField'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useClasses } from '@/components/blocks/useClasses'
import { type Form, useForm } from '@/components/blocks/useForm'
import { type Options, useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/DocumentPickerModal'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { type Params, Services } from '@/services'
import { startOfDay, UnixToDate, UnixToDateX } from '@/shared/dates'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'
import { type Choice, type Id, sameId } from '@/store/records'
import { fileFields, isAnyEmpty, oneIdOf, useSubjects } from '../forms'

type Stored = Partial<
  Record<
    'class_id' | 'section_id' | 'subject_id' | 'e_learning_tutorial_id' | 'assessment_time' | 'end_date',
    Id
  >
>

/**
 * The form starts with texts throughout, apart from the files. `endText` is the readable form of
 * `end_date`, kept for the date field only, so the two have to be set together.
 */
const start = {
  class_id: '',
  section_id: '',
  subject_id: '',
  material_id: '',
  assessment_time: '',
  end_date: '',
  endText: '',
  documents: [] as PickedFile[],
}

/**
 * Lifts the record out of its wrapper, so that `data` is the assessment itself; the rest of the
 * reply is passed on as it is. `data` is `undefined` if the reply carries none.
 */
async function loadAssessment(params: Params) {
  const reply = await Services.editAssessmentAdmin<{ assessmentData: Stored }>(params)
  return { ...reply, data: reply.data?.assessmentData }
}

/**
 * Brings the stored names and ids into the shape of the form: the tutorial's id becomes
 * `material_id`. An end date that is missing, 0 or unreadable is left out altogether, so no date
 * is made of it.
 */
const valuesOf = (stored: Stored) => ({
  class_id: oneIdOf(stored.class_id),
  section_id: oneIdOf(stored.section_id),
  subject_id: oneIdOf(stored.subject_id),
  material_id: oneIdOf(stored.e_learning_tutorial_id),
  assessment_time: stored.assessment_time,
  ...(Number(stored.end_date) ? { end_date: stored.end_date, endText: UnixToDate(stored.end_date) } : {}),
})

/** Some lists begin with an entry that only asks for a choice. */
const withoutPlaceholder = (rows: Choice[]) =>
  ['', '0', 'all'].includes(`${rows[0]?.id ?? ''}`) ? rows.slice(1) : rows

/** A stored id that its list turns out to lack is no choice. */
const lacks = (options: Options<Choice>, id: string) =>
  !options.loading && !options.failure && !options.some(each => sameId(each.id, id))

export function AddAssesment({ navigation, route }: StaffScreen<'AddAssesment'>) {
  // An empty id means a new assessment. It decides the record to load, the service that saves and
  // the title.
  const { id = '' } = route.params ?? {}
  // The test reads `sections` and `materials`, which are declared further down, so it may run only
  // once the render has passed them, as on submit. A list that is still loading or has failed
  // proves nothing about an id, and `lacks` lets it pass. The minutes must be a whole number above
  // zero: '45' and '045' pass, while '', '0' and '1.5' don't.
  const form: Form<typeof start> = useForm({
    start,
    stored: useStored<Stored>(loadAssessment, id ? { id } : null),
    from: valuesOf,
    ofClass: ['material_id'],
    tests: [
      [
        'Please fill all details !',
        ({ class_id, section_id, subject_id, material_id, end_date, assessment_time }) =>
          isAnyEmpty(class_id, section_id, subject_id, material_id, end_date) ||
          lacks(sections, section_id) ||
          lacks(materials, material_id) ||
          !/^0*[1-9]\d*$/.test(assessment_time),
      ],
    ],
    // `endText` is taken out because it is only for display, and the files are sent in the form
    // that `fileFields` gives them. The id goes along in both cases, empty for a new assessment.
    save: ({ documents, endText: _, ...assessment }) =>
      (id ? Services.updateAssessmentAdmin : Services.addAssessmentAdmin)({
        ...assessment,
        id,
        ...fileFields(documents),
      }),
    ok: () => navigation.goBack(),
  })
  const { values, set } = form
  const { class_id, subject_id } = values
  const classes = useClasses()
  const subjects = useSubjects()
  // Until a class is chosen there are no parameters to ask with, only `null`. A first row with the
  // id '', '0' or 'all', or with none, is dropped, so it can't be picked as a real section; an
  // empty list stays empty.
  const sections = useOptions<Choice>(
    Services.getsectionDropdown,
    class_id ? { class_id } : null,
    withoutPlaceholder,
  )
  // A subject is needed before materials are asked for. The class goes along in the request, which
  // is why picking another class clears the material but keeps the subject.
  const materials = useOptions<Choice>(
    Services.getLearningTutorialDropdown,
    subject_id ? { class_id, subject_id } : null,
    withoutPlaceholder,
  )

  const title = `${id ? strings.edit : strings.add} ${strings.Assessment}`
  return (
    <FormPage form={form} header={<SimpleHeader isBack title={title} onBack={navigation.goBack} />}>
      <PickerField
        required
        label={strings.class}
        placeholder="Select Class"
        options={classes}
        value={class_id}
        onPick={({ id }) => set({ class_id: `${id}`, section_id: '', material_id: '' })}
      />
      <PickerField
        required
        label="Section"
        placeholder="Select Section"
        options={sections}
        value={values.section_id}
        onPick={({ id }) => set({ section_id: `${id}` })}
      />
      <PickerField
        required
        label="Subject"
        placeholder="Select Subject"
        options={subjects}
        value={subject_id}
        onPick={({ id }) => set({ subject_id: `${id}`, material_id: '' })}
      />
      <PickerField
        required
        label="Material"
        placeholder="Select Material"
        options={materials}
        value={values.material_id}
        onPick={({ id }) => set({ material_id: `${id}` })}
      />
      <DateField
        required
        label="End Date"
        placeholder="Select End Date"
        endOfDay
        min={startOfDay()}
        value={values.end_date}
        text={values.endText}
        onChange={seconds => set({ end_date: `${seconds}`, endText: UnixToDateX(seconds * 1000) })}
      />
      <View>
        <TextField
          required
          label="Title"
          placeholder="Enter Title"
          keyboardType="number-pad"
          returnKeyType="done"
          value={values.assessment_time}
          onChangeText={assessment_time => set({ assessment_time })}
        />
        <Text kind="detail" style={styles.unit}>
          min
        </Text>
      </View>
      <AttachmentField
        many
        label="Choose Files"
        limit={LIMIT_15MB}
        value={values.documents}
        onChange={documents => set({ documents })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

/**
 * The unit lies over the right end of the field. Without `pointerEvents: 'none'` it would catch
 * the taps meant for the input beneath.
 */
const styles = StyleSheet.create({
  unit: { position: 'absolute', right: 0, bottom: Space.large, pointerEvents: 'none' },
})
