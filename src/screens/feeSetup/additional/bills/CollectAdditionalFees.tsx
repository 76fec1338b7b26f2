import { StyleSheet } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { joinFilled } from '@/components/blocks/isFilled'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { price } from '@/shared/money'
import type { Choice } from '@/store/records'
import { type CollectionDetails, hasReference, isCheque, noPayment, requestOf, tests } from './bill'

/** Takes the payment of one bill, whole and with one receipt. */
export function CollectAdditionalFees({ navigation, route }: StaffScreen<'CollectAdditionalFees'>) {
  const { item: bill, student_name } = route.params
  const modes = useOptions<Choice>(Services.getFeePaymentModeDropdown)
  const details = useStored<CollectionDetails>(Services.additionalFeeViewShowAdmin, { id: bill.id })
  const form = useForm({
    start: noPayment,
    stored: details,
    from: ({ receipt_no, amount }: CollectionDetails) => ({ receipt_no, amount }),
    tests,
    save: payment => Services.additionalFeeCollectAdmin(requestOf(payment, details.data?.id)),
    ok: { title: 'Successful', text: 'Fee collected successfully!', after: navigation.goBack },
    // Whoever has left reads it over the next student's bill.
    fail: { title: 'Error', text: joinFilled([student_name, price(details.data?.amount)], ', ') },
  })
  const { values, set } = form
  const line = (name: 'receipt_no' | 'cheque_no' | 'bank_name' | 'reference_no', label: string) => (
    <TextField
      required
      label={label}
      placeholder={`Enter ${label}`}
      returnKeyType="done"
      value={values[name]}
      onChangeText={text => set({ [name]: text })}
    />
  )
  const day = (name: 'receipt_date' | 'cheque_date', label: string) => (
    <DateField
      required
      label={label}
      placeholder={`Select ${label}`}
      min={new Date()}
      value={values[name]}
      onChange={seconds => set({ [name]: seconds })}
    />
  )

  return (
    <FormPage
      header={<HeaderWithCart isBack title={bill.fee_name} onBack={navigation.goBack} />}
      form={form}
      beside={[modes]}
    >
      <PickerField
        required
        label="Payment Mode"
        placeholder="Select Payment Mode"
        options={modes}
        value={values.payment_mode}
        onPick={({ id }) => set({ payment_mode: id })}
      />
      {day('receipt_date', 'Receipt Date')}
      {line('receipt_no', 'Receipt No')}
      {isCheque(values) && (
        <>
          {line('cheque_no', 'Card Number')}
          {line('bank_name', 'Bank Name')}
          {day('cheque_date', 'Cheque Date')}
        </>
      )}
      {hasReference(values) && line('reference_no', 'Reference Number')}
      <TextField
        required
        readOnly
        label="Amount"
        placeholder="Enter Amount"
        keyboardType="numeric"
        value={values.amount}
        style={styles.fixed}
      />
      <TextField
        multiline
        label="Remark"
        placeholder="Enter Remark"
        value={values.remark}
        onChangeText={remark => set({ remark })}
      />
      <SubmitButton title="Collect" isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

const styles = StyleSheet.create({ fixed: { color: Colors.TextColorFirst } })
