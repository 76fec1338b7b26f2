import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function ExpenseTypeForm({ navigation, route }: StaffScreen<'AddExtType'>) {
  const { id, name = '' } = route.params ?? {}
  const { values, set, submit, busy } = useForm({
    start: { name },
    tests: [['Please enter name!', type => !type.name]],
    save: type =>
      id ? Services.updateExpensesTypeAdmin({ ...type, id }) : Services.addExpensesTypeAdmin(type),
    ok: {
      title: 'Success',
      text: id ? 'Expense type Updated successfully' : 'Expense type added successfully',
      after: navigation.goBack,
    },
  })
  return (
    <FormPage
      header={
        <HeaderWithCart
          isBack
          title={id ? 'Edit Expense Type' : 'Add Expense Type'}
          onBack={navigation.goBack}
        />
      }
    >
      <TextField
        label="Expense Type"
        placeholder="Enter Expense Type"
        value={values.name}
        onChangeText={text => set({ name: text })}
      />
      <SubmitButton title={id ? 'Update' : strings.add} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
