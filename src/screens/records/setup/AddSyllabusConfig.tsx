/*
 * Shows a form with a single field, the name of a designation, and saves it as new or under its
 * existing id. The outer component only sets a key from the route's parameters, and a changed key
 * makes React mount the inner form afresh with new start values.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

type Props = StaffScreen<'AddSyllabusConfig'>

/** Adds a designation, or renames one. Other parameters begin another form. */
export const AddSyllabusConfig = (props: Props) => (
  <DesignationForm key={JSON.stringify(props.route.params)} {...props} />
)

function DesignationForm({ navigation, route }: Props) {
  // With id 7 and the name "Sports Coach" the form opens filled in and updates 7. Without
  // parameters it opens empty and adds.
  const { id, name } = route.params ?? {}
  const { values, set, submit, busy } = useForm({
    start: { designation_name: name ?? '' },
    tests: [['Please enter name!', ({ designation_name }) => !designation_name]],
    // These `values` are the ones that the form hands over, and they hide the outer ones.
    save: values =>
      id ? Services.updateDesignationAdmin({ ...values, id }) : Services.addDesignationAdmin(values),
    ok: {
      title: 'Success',
      text: id ? 'Designation Updated successfully' : 'Designation added successfully',
      after: navigation.goBack,
    },
  })
  return (
    <FormPage
      header={
        <HeaderWithCart
          isBack
          title={id ? 'Edit Designation' : 'Add Designation'}
          onBack={navigation.goBack}
        />
      }
    >
      <TextField
        label={strings.designation}
        placeholder="Enter Designation Name"
        value={values.designation_name}
        onChangeText={designation_name => set({ designation_name })}
      />
      <SubmitButton title={id ? 'Update' : strings.add} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
