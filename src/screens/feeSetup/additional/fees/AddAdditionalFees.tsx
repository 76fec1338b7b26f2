import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { RadioField } from '@/components/blocks/RadioField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice } from '@/store/records'
import { type AdditionalFee, durations, noFee, RECURRING, tests, valuesOf } from './additionalFee'

const feeTypes = [
  ['1', 'One Time'],
  [RECURRING, 'Recurring'],
] as const
const answers = [
  ['yes', 'Yes'],
  ['no', 'No'],
] as const
const receiptTypes = [
  [1, 'New reciept'],
  [2, 'Default reciept'],
] as const

export function AddAdditionalFees({ navigation, route }: StaffScreen<'AddAdditionalFees'>) {
  const id = route.params?.id
  const categories = useOptions<Choice>(Services.additionalFeeCategoryDropdownAdmin)
  const stored = useStored<AdditionalFee>(Services.additionalFeeEditAdmin, id ? { id } : null)
  const form = useForm({
    start: noFee,
    stored,
    from: valuesOf,
    tests,
    save: fee =>
      id
        ? Services.additionalFeeUpdateAdmin({ ...fee, id })
        : Services.additionalFeeStoreAdmin({ ...fee, id: '' }),
    ok: {
      title: 'Successful',
      text: id ? 'Fee updated successfully!' : 'Fee added successfully!',
      after: navigation.goBack,
    },
    fail: { title: 'Error' },
  })
  const { values, set } = form
  return (
    <FormPage
      header={<HeaderWithCart isBack title="Add Fee" onBack={navigation.goBack} />}
      form={form}
      beside={[categories]}
    >
      <TextField
        required
        label="Fees Name"
        placeholder="Enter Additional Fees Name"
        value={values.fee_name}
        onChangeText={fee_name => set({ fee_name })}
      />
      <PickerField
        required
        label={strings.category}
        placeholder="Select Category"
        options={categories}
        value={values.category_id}
        onPick={({ id }) => set({ category_id: id })}
      />
      {values.fee_type_id === RECURRING && (
        <PickerField
          required
          label="Duration"
          placeholder="Select Duration"
          options={durations}
          value={values.duration}
          onPick={({ id }) => set({ duration: id })}
        />
      )}
      <DateField
        required
        label={strings.start_date}
        placeholder={strings.select_date}
        min={new Date()}
        value={values.start_date}
        onChange={start_date => set({ start_date })}
      />
      <TextField
        required
        label="Amount"
        placeholder="Enter Amount"
        keyboardType="numeric"
        value={values.amount}
        onChangeText={amount => set({ amount })}
      />
      <TextField
        multiline
        label="Message"
        placeholder="Enter Message"
        value={values.message}
        onChangeText={message => set({ message })}
      />
      <RadioField
        required
        label="Select Fee Type"
        options={feeTypes}
        value={values.fee_type_id}
        onChange={fee_type_id => set({ fee_type_id })}
      />
      <RadioField
        required
        label="Generate Receipt"
        options={answers}
        value={values.generate_receipt}
        onChange={generate_receipt => set({ generate_receipt })}
      />
      {values.generate_receipt === 'yes' && (
        <RadioField
          required
          label="Reciept Type"
          options={receiptTypes}
          value={values.new_receipt}
          onChange={new_receipt => set({ new_receipt })}
        />
      )}
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
