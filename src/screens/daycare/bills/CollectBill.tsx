/*
 * Takes the payment of one approved daycare bill. The bill is loaded by the id from the route; it
 * fills the charges at the top, suggests the receipt number and supplies the total named in a
 * failure message. The rest is typed into the form, which tests it with isIncomplete, sends what
 * requestOf makes of it and goes back on success.
 */
import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { DateField } from '@/components/blocks/DateField'
import { Facts } from '@/components/blocks/Facts'
import { FormPage } from '@/components/blocks/FormPage'
import { joinFilled } from '@/components/blocks/isFilled'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { dateLimits } from '@/components/dates/dateLimits'
import { Header } from '@/components/headers/Header'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Colors } from '@/shared/colors'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import type { Choice } from '@/store/records'
import { type BillToCollect, emptyCollection, isByCheque, isIncomplete, requestOf } from './collection'

/** An approved bill is paid at the school's desk. */
export function CollectBill({ navigation, route }: StaffScreen<'CollectBill'>) {
  // The name is needed besides the id because a failure message has to say whose bill it was, even
  // if the bill itself never loaded.
  const { student_day_care_bill_id: id, student_name } = route.params.item
  const modes = useOptions<Choice>(Services.getFeePaymentModeDropdown)
  const bill = useStored<BillToCollect>(Services.studentGenerateBillShowAdmin, { id })
  const form = useForm({
    start: emptyCollection,
    stored: bill,
    // Nothing else of the loaded bill goes into the form; the charges are for reading only.
    from: ({ receipt_no }) => ({ receipt_no }),
    tests: [['Please fill all the details', isIncomplete]],
    // The id is added here because it is not one of the form's values.
    save: values => Services.collectStudentDaycareBillAdmin(requestOf(values, id)),
    ok: () => navigation.goBack(),
    // Whoever has left reads it over the next child's bill.
    fail: {
      title: 'Something Went Wrong!',
      text: joinFilled([student_name, price(bill.data?.total)], ', '),
    },
    wait: 0,
  })
  const { values, set } = form
  // Builds the props that tie a text field to one value. A null or undefined value becomes '', so
  // the field stays controlled by the form. The union of names keeps out values that are not text.
  const text = (name: 'receipt_no' | 'cheque_no' | 'bank_name' | 'remark') => ({
    value: values[name] ?? '',
    onChangeText: (typed: string) => set({ [name]: typed }),
  })
  // The same for dates, with the limits for daycare bills. They are spread first, so the
  // properties after them win if names clash. The value is a time in seconds.
  const day = (name: 'collected_date' | 'cheque_date') => ({
    ...dateLimits('daycareBills'),
    startOfDay: true,
    value: values[name],
    onChange: (seconds: number) => set({ [name]: seconds }),
  })

  // Cheque fields appear only while the picked mode is a cheque. Changing the mode hides them but
  // does not clear what was typed, so it is back when the user returns to cheque. The mode is
  // stored as the whole choice, not just its id, and isByCheque judges the values that hold it.
  return (
    <FormPage
      form={form}
      header={<Header isBack title="Pay Daycare Bill" onBack={navigation.goBack} />}
      above={bill.data && <Charges bill={bill.data} />}
    >
      <TextField required label="Receipt Number" keyboardType="numeric" {...text('receipt_no')} />
      <DateField
        required
        label="Collection Date"
        placeholder="Select Collection Date"
        {...day('collected_date')}
      />
      <PickerField
        required
        label="Payment Mode"
        placeholder="Select Payment Mode"
        options={modes}
        value={values.mode?.id}
        onPick={mode => set({ mode })}
      />
      {isByCheque(values) && (
        <>
          <TextField
            required
            label="Cheque Number"
            placeholder="Enter Cheque Number"
            keyboardType="numeric"
            {...text('cheque_no')}
          />
          <DateField required label="Cheque Date" placeholder="Select Cheque Date" {...day('cheque_date')} />
          <TextField required label="Bank Name" placeholder="Enter Bank Name" {...text('bank_name')} />
        </>
      )}
      <TextField multiline label="Remark" placeholder="Enter remarks..." {...text('remark')} />
      <SubmitButton title="Pay Bill" isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}

/**
 * The discount can arrive as the word 'null', which would otherwise be printed. That, a real null,
 * an empty text and the number 0 all read '0.0', while '50' stays '50'. A missing total shows
 * '--'.
 */
const Charges = ({ bill }: { bill: BillToCollect }) => (
  <Card>
    <View style={styles.line}>
      <Text kind="caption">CATEGORY NAME</Text>
      <Text kind="caption">AMOUNT</Text>
    </View>
    <Facts
      layout="end"
      blank="--"
      style={styles.charges}
      lines={[
        ['Basic', bill.month_charge],
        ['Extra Charge', bill.extra_charge],
        ['Meal Charge', bill.meal_charge],
        ['Pickup Charge', bill.pickup_charge],
        ['Discount', bill.discount && bill.discount !== 'null' ? bill.discount : '0.0'],
      ]}
    />
    <View style={styles.line}>
      <Text kind="name">Total Payable Amount</Text>
      <Text kind="amount">{bill.total ?? '--'}</Text>
    </View>
  </Card>
)

/**
 * The two borders set the charges off from the headings above and the total below.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.medium },
  charges: {
    paddingVertical: Space.medium,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.lineColor,
  },
})
