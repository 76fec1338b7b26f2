/*
 * Adds or renames an expense type through the shared name form, with the presence of an `id`
 * choosing the title, button, operation and message.
 */
import type { StaffScreen } from '@/app/routes'
import { NameForm } from '@/components/blocks/NameForm'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function ExpenseTypeForm({ navigation, route }: StaffScreen<'AddExtType'>) {
  // The list opens this screen without params for a new type, hence the empty object.
  const { id, name } = route.params ?? {}
  return (
    <NameForm
      title={id ? 'Edit Expense Type' : 'Add Expense Type'}
      label="Expense Type"
      placeholder="Enter Expense Type"
      button={id ? 'Update' : strings.add}
      name={name}
      save={name =>
        id ? Services.updateExpensesTypeAdmin({ name, id }) : Services.addExpensesTypeAdmin({ name })
      }
      saved={id ? 'Expense type Updated successfully' : 'Expense type added successfully'}
      whenEmpty="Please enter name!"
      onBack={navigation.goBack}
    />
  )
}
