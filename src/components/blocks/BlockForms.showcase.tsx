/*
 * Feeds the form blocks with fixed data and timed promises, and exports the results as named
 * states. In a form, a field reports its new value, `set` merges that part into the values, and
 * the submit button starts the form's tests and then its save. The samples share nothing but the
 * constants at module level, so input in one doesn't reach another.
 */
import { useState } from 'react'
import type { Option } from '@/components/base/options'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { EnquiryField } from '@/components/enquiry/EnquiryField'
import type { PickedFile } from '@/components/files/pickedFiles'
import { useDownload } from '@/components/files/useDownload'
import { ChoiceField } from '@/components/menus/ChoiceField'
import { useCheckout } from '@/components/payments/useCheckout'
import { pause } from '@/shared/pause'
import type { Id } from '@/store/records'
import { AttachmentField, LIMIT_15MB } from './AttachmentField'
import { AttributeFields } from './AttributeFields'
import type { Attribute } from './attributes'
import { DateField } from './DateField'
import { DocumentsField, type RecordDocument } from './DocumentsField'
import { Footer } from './Footer'
import { FormFields } from './FormFields'
import { FormSection } from './FormSection'
import { PickerField } from './PickerField'
import { RadioField } from './RadioField'
import { SpanFields } from './SpanFields'
import { TextField } from './TextField'
import { useAction } from './useAction'
import { filled, useForm } from './useForm'
import { useOptions } from './useOptions'

/**
 * The position becomes the id: Nursery is 0, Class 1 is 1, Class 2 is 2. As 0 is a real id here, a
 * plain truthiness test would take Nursery for no choice.
 */
const classes = ['Nursery', 'Class 1', 'Class 2'].map((name, id) => ({ id, name }))
const modes = ['Cash', 'Cheque', 'UPI'].map((name, id) => ({ id, name }))

/**
 * What is optional stays absent until the user picks it. The lists start empty instead, because
 * the attachment fields read `value.length` and map over it at once.
 */
interface Values {
  name: string
  payment_mode?: number
  receipt_date?: number
  class_ids: Id[]
  files: PickedFile[]
  /**
   * An array although it holds one file at most: without `many`, the attachment field keeps the
   * first file of a pick and replaces the earlier one.
   */
  cheque: PickedFile[]
}
const start: Values = { name: '', class_ids: [], files: [], cheque: [] }

function Receipt() {
  // A test pairs a message with a condition that is true when the form is wrong, hence the
  // negation: the message applies while the name or the payment mode is not filled.
  const { values, set, submit, busy } = useForm({
    start,
    tests: [['Please select require fields', receipt => !filled(receipt, 'name', 'payment_mode')]],
    // Sends nothing. The promise only takes time, so that `busy` can be seen on the button.
    save: () => pause(1500),
    ok: { title: 'Successful', text: 'Fee collected successfully!' },
  })
  // The loader resolves to a reply with a status and data, not to the bare array.
  const options = useOptions(async () => ({ status: 'success', data: modes }))
  // Rejects on every call, which puts the Bank field in its failed state. The type has to be
  // written out, since a rejection has no data to infer it from.
  const banks = useOptions<Option>(() => Promise.reject('The school could not be reached.'))
  return (
    <>
      <TextField required label="Paid by" value={values.name} onChangeText={name => set({ name })} />
      <PickerField
        required
        label="Payment Mode"
        options={options}
        value={values.payment_mode}
        onPick={({ id }) => set({ payment_mode: id })}
      />
      <PickerField label="Bank" placeholder="Select Bank" options={banks} onPick={() => {}} />
      <ChoiceField
        label="Classes"
        options={classes}
        chosen={values.class_ids}
        onChange={class_ids => set({ class_ids })}
      />
      <DateField
        startOfDay
        label="Receipt Date"
        placeholder="Select Date"
        max={new Date()}
        value={values.receipt_date}
        onChange={receipt_date => set({ receipt_date })}
      />
      <AttachmentField many limit={LIMIT_15MB} value={values.files} onChange={files => set({ files })} />
      <AttachmentField
        joinsPictures
        max={1}
        label="Attach Cheque"
        value={values.cheque}
        onChange={cheque => set({ cheque })}
      />
      <SubmitButton title="Save" isLoading={busy} onPr={submit} />
    </>
  )
}

function Actions() {
  // `run` takes a function, not a promise, so the work need not begin before a question is
  // answered.
  const { run } = useAction()
  const download = useDownload('File Downloaded Successfully')
  const { pay } = useCheckout<number>({
    gateways: ['UPI', 'Credit Card'].map(name => ({ name, payment_gateway_id: '2' })),
    // Builds the request from whatever `pay` was given: `pay(1200)` yields record 1 of module "6"
    // with an amount of 1200.
    payment: amount => ({ module_id: '6', record_id: 1, amount, confirm: 'processFeePayment' }),
    paid: () => {},
  })
  // Goes with the first button only; the one that is refused passes no question.
  const ask = { title: 'Delete', text: 'Are you sure want to delete this Test ?', yes: 'Yes', no: 'NO' }
  return (
    <>
      <SubmitButton title="Ask, then delete" onPr={() => run(() => pause(800), { ask, ok: 'Deleted' })} />
      <SubmitButton title="Be refused" onPr={() => run(() => Promise.reject('The year is closed.'))} />
      <SubmitButton title="Download" onPr={() => download('/files/receipt.pdf')} />
      <SubmitButton title="Pay" onPr={() => pay(1200)} />
    </>
  )
}

function Radios() {
  // The start value 0 equals the key of the first option, so "Instant" is chosen from the
  // beginning. Nothing here submits, so `save` only completes the arguments.
  const { values, set } = useForm({ start: { type: 0 }, save: () => pause(0) })
  return (
    <RadioField
      label="Schedule Type :"
      options={[
        [0, 'Instant'],
        [1, 'Schedule'],
      ]}
      value={values.type}
      onChange={type => set({ type })}
    />
  )
}

/**
 * `as const` keeps the keys as the literals "name" and "birthday" instead of any string, so that
 * they can be checked against the values of the form.
 */
const rows = [
  { key: 'name', label: 'Name', required: true },
  { key: 'birthday', label: 'Birthday', kind: 'date' },
] as const

/**
 * The values live in three places: the rows in `form`, the attributes and the documents each in a
 * state of their own. Submitting the form therefore doesn't pass the latter two to `save`.
 */
function Section() {
  // Without an `attribute_value` the field starts with an empty text. Typing "Red" replaces the
  // entry with a copy that has `attribute_value: 'Red'`.
  const [attributes, setAttributes] = useState<Attribute[]>([
    { attribute_name: 'House', attribute_type: 'text' },
  ])
  const [documents, setDocuments] = useState<RecordDocument[]>([])
  const form = useForm({ start: { name: '', birthday: '' }, save: () => pause(800), ok: 'Saved' })
  return (
    <>
      <FormSection title="Personal details" startsOpen>
        <FormFields rows={rows} form={form} />
        <AttributeFields value={attributes} onChange={setAttributes} />
        <DocumentsField value={documents} onChange={setDocuments} onOpen={() => {}} />
      </FormSection>
      <Footer>
        <SubmitButton title="Save" onPr={form.submit} />
      </Footer>
    </>
  )
}

/**
 * A state is a component, not an element, so its hooks run only once it is rendered. Where
 * `onChange` is empty, nothing keeps what the field reports.
 */
export const showcase = {
  title: 'Blocks of forms',
  states: {
    'a form': Receipt,
    'one of a few': Radios,
    'the days of a filter': () => <SpanFields value={{}} onChange={() => {}} />,
    actions: Actions,
    'a section of a long form, with the school’s own fields': Section,
    'a field of an enquiry': () => (
      <EnquiryField
        field={{ field_name: 'class', label: 'Class', field_type: '1', required: '1' }}
        value=""
        options={classes}
        onChange={() => {}}
      />
    ),
  },
}
