/*
 * Adds an expense, or changes the one whose id comes with the route. For a change, the row that
 * the list passed along fills most fields, and a request by id brings the type's id and the
 * remark. The id alone decides the title and which service call the save makes.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { ExpenseFields } from '../expenses/ExpenseFields'
import { type ExpenseRecord, isIncomplete, noExpense } from '../expenses/expense'
import { useExpenseChoices } from '../expenses/useExpenseChoices'

const words = {
  name: { label: 'Name', placeholder: 'Enter name' },
  type: { label: 'Category', placeholder: 'Select Expense Type' },
  mode: { label: 'Payment Type', placeholder: 'Select Payment Mode' },
  amount: { label: 'Amount', placeholder: 'Enter amount' },
}

/** The fee setup's short form of an expense. */
export function AddExpensesFee({ navigation, route }: StaffScreen<'AddExpencesFee'>) {
  const { id, data: row } = route.params ?? {}
  const choices = useExpenseChoices()
  // A new expense has no id to ask for, hence null in place of the request's parameters.
  const stored = useStored<ExpenseRecord>(Services.editExpensesAdmin, id ? { id } : null)
  const form = useForm({
    start: noExpense,
    stored,
    // Only the type's id is read from the reply; the other fields come from the row that was
    // tapped.
    from: ({ expenses_type_id }: ExpenseRecord) => ({
      expenses_type_id,
      name: row?.name,
      amount: row?.amount,
      payment_type: row?.payment_type,
      payment_date: row?.payment_date,
    }),
    tests: [['Please fill all details', isIncomplete]],
    save: values => {
      // The mode and the date are sent as numbers whatever form the fields hold them in: "3"
      // becomes 3.
      const expense = {
        ...values,
        payment_type: Number(values.payment_type),
        payment_date: Number(values.payment_date),
      }
      // This form has no field for the remark, and an update without it would wipe it.
      return id
        ? Services.updateExpensesAdmin({ ...expense, id, remark: stored.data?.remark })
        : Services.addExpensesAdmin({ ...expense, id: '' })
    },
    ok: navigation.goBack,
  })
  const title = id ? 'Edit Expense' : 'Add Expense'
  return (
    <FormPage
      header={<Header isBack title={title} onBack={navigation.goBack} />}
      form={form}
      beside={[choices.types, choices.modes]}
    >
      <ExpenseFields startOfDay form={form} words={words} {...choices} />
      <SubmitButton title={title} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
