/*
 * Adds an expense, or edits one when the route brings an `id`. The id decides three things:
 * whether a stored record is loaded, which service operation saves, and which success text shows.
 * The shared fields and the remark write into one form state, which is checked by `isIncomplete`
 * before it is sent.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { ExpenseFields } from './ExpenseFields'
import { type ExpenseRecord, isIncomplete, noExpense } from './expense'
import { useExpenseChoices } from './useExpenseChoices'

export function AddExpance({ navigation, route }: StaffScreen<'AddExpance'>) {
  // Only the id is read from the params, even when the list passes a whole expense; the other
  // values come from the service.
  const id = route.params?.id
  const choices = useExpenseChoices()
  // A new expense passes null in place of a request, as there is no record to ask for.
  const stored = useStored<ExpenseRecord>(Services.editExpensesAdmin, id ? { id } : null)
  const form = useForm({
    start: { ...noExpense, remark: '' },
    stored,
    // Picks just the fields that the form edits, so that `id`, `created_at` and the type's name
    // don't travel back with the values.
    from: ({ name, expenses_type_id, amount, payment_type, payment_date, remark }: ExpenseRecord) => ({
      name,
      expenses_type_id,
      amount,
      payment_type,
      payment_date,
      remark,
    }),
    tests: [['Please select require fields', isIncomplete]],
    // The id isn't among the form's values, so an update adds it here. The remark may stay empty,
    // since `isIncomplete` doesn't look at it.
    save: expense =>
      id ? Services.updateExpensesAdmin({ ...expense, id }) : Services.addExpensesAdmin({ ...expense }),
    ok: {
      title: 'Successful',
      text: id ? 'Expense updated successfully!' : 'Expense added successfully!',
      after: navigation.goBack,
    },
    fail: { title: 'Error' },
  })
  return (
    <FormPage
      header={<HeaderWithCart isBack title="Add Expense" onBack={navigation.goBack} />}
      form={form}
      beside={[choices.types, choices.modes]}
    >
      <ExpenseFields
        form={form}
        {...choices}
        words={{
          name: { label: 'Expense Name', placeholder: 'Enter Expense Name' },
          type: { label: strings.category, placeholder: 'Select Category' },
          mode: { label: 'Payment Type', placeholder: 'Select Payment Type' },
          amount: { label: 'Amount', placeholder: 'Enter Amount' },
        }}
      />
      <TextField
        label="Remarks"
        placeholder="Enter Remark"
        value={form.values.remark}
        onChangeText={remark => form.set({ remark })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
