/*
 * Loads one enquiry into a form and sends it back changed. The row tables at the top drive most of
 * it: they give the form its empty start, pick the fields out of the stored record, name what is
 * required and select what is sent. The classes and enquiry sources are loaded separately for the
 * two pickers and handed to the page beside the form. All fields meet in `form.values`, whether
 * FormFields draws them or the screen does so itself.
 */
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormFields, type FormRow, paramsOf, requiredIn, startOf } from '@/components/blocks/FormFields'
import { LongFormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useClasses } from '@/components/blocks/useClasses'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { accessMessage } from '@/shared/rights'
import { strings } from '@/shared/strings'
import { isId } from '@/store/records'
import type { EnquiryRecord, EnquirySourceRecord } from './enquiry'

/**
 * Each key is the title of a card and its rows are the fields on it, both drawn in the order
 * written here.
 */
const people: Record<string, FormRow[]> = {
  'Student Information': [
    { key: 'student_name', label: 'Name', required: true },
    { key: 'dob', label: 'Birthday', kind: 'date', placeholder: 'Select Date', required: true },
    { key: 'sex', label: 'Gender', kind: ['Male', 'Female'], required: true },
  ],
  'Father’s Information': [
    { key: 'father_name', label: 'Name', required: true },
    { key: 'father_occupation', label: 'Occupation' },
    { key: 'father_mobile', label: 'Mobile Number', kind: 'phone', required: true },
    { key: 'father_email', label: 'Email ID', kind: 'email', placeholder: 'Enter Email', required: true },
  ],
  'Mother’s Information': [
    { key: 'mother_name', label: "Mother's Name" },
    { key: 'mother_occupation', label: "Mother's Occupation" },
    { key: 'mother_mobile', label: 'Mobile Number', kind: 'phone' },
    { key: 'mother_email', label: 'Email ID', kind: 'email', placeholder: 'Enter Email' },
  ],
}
/**
 * Kept apart from `people` because it is drawn on the follow-up card, below the date.
 */
const comment: FormRow[] = [{ key: 'comments', label: 'Comment', placeholder: 'This is my Comment' }]
/**
 * Every field of the form, including `class_id`, `source_id` and `next_followup`, which the screen
 * draws with its own controls. A field that is drawn but not listed here would be left out when
 * the record is read and when it is sent.
 */
const rows: FormRow[] = [
  { key: 'class_id', label: 'Class', required: true },
  { key: 'source_id', label: 'Enquiry Source', required: true },
  ...Object.values(people).flat(),
  { key: 'next_followup', label: 'Next Followup', kind: 'date' },
  ...comment,
]

/** Changes an enquiry on a form that is the same in every school. */
export function EditEnquiry({ navigation, route }: StaffScreen<'EditEnquiry'>) {
  // Only the id is taken from the enquiry in the route; the field values come from the record
  // loaded next.
  const { data, hasUpdateAccess } = route.params
  // The follow-up date also reads this record, to format a date differently while it still equals
  // the stored one. `Number` lets a stored date given as text match, and `?.` covers the time
  // before the record arrives.
  const stored = useStored<EnquiryRecord>(Services.editEnquiryAdmin, { id: data.id })
  const classes = useClasses()
  const sources = useOptions<EnquirySourceRecord>(Services.getEnquirySourceDropdown)
  // The test is true, and so shows its message, when a required value is empty or when either
  // picker holds something that `isId` does not accept. A class that is filled in but is no id
  // fails as well.
  const form = useForm({
    start: startOf(rows, {}),
    stored,
    // Uses the same rows as `start`, so the loaded values have the same keys as the empty form.
    from: (enquiry: EnquiryRecord) => startOf(rows, enquiry),
    tests: [
      [
        'Please fill require details',
        enquiry =>
          requiredIn(rows).some(key => !enquiry[key]) || ![enquiry.class_id, enquiry.source_id].every(isId),
      ],
    ],
    // The id stands last so that nothing from the form can replace it.
    save: enquiry => Services.updateEnquiryAdmin({ ...paramsOf(rows, enquiry), id: data.id }),
    ok: () => navigation.goBack(),
  })
  const { values, set } = form
  // Takes the place of `submit` on the button for a user without the right to update: the form can
  // be read and the button pressed, but the press only brings up the message.
  const refuse = () => accessMessage("Sorry! You don't have the permission to update.")
  return (
    <LongFormPage
      header={<Header isBack title="Edit Enquiry" onBack={navigation.goBack} />}
      form={form}
      beside={[classes, sources]}
    >
      <TitledCard title="Necessary Information">
        <PickerField
          label="Class"
          required
          placeholder="Select Class"
          options={classes}
          value={values.class_id}
          onPick={({ id }) => set({ class_id: id })}
        />
        <PickerField
          label="Enquiry Source"
          required
          placeholder="Select Source"
          options={sources}
          value={values.source_id}
          onPick={({ id }) => set({ source_id: id })}
        />
      </TitledCard>
      {Object.entries(people).map(([title, fields]) => (
        <TitledCard key={title} title={title}>
          <FormFields rows={fields} form={form} />
        </TitledCard>
      ))}
      <TitledCard title="Follow Up">
        <DateField
          label="Next Followup"
          placeholder="Select Date"
          mode="datetime"
          text={seconds =>
            UnixToDate(seconds, seconds === Number(stored.data?.next_followup) ? undefined : 'dat')
          }
          value={values.next_followup}
          onChange={next_followup => set({ next_followup })}
        />
        <FormFields rows={comment} form={form} />
        <SubmitButton
          title={strings.save}
          isLoading={form.busy}
          onPr={hasUpdateAccess ? form.submit : refuse}
        />
      </TitledCard>
    </LongFormPage>
  )
}
