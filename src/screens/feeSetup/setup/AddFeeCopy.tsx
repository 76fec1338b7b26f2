/*
 * Edits a fee type's name and order number in one short form. It starts from the row in the
 * route's params and requests nothing first; the id decides between update and add.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

/** Adds a fee type, or changes one. */
export function AddFeeCopy({ navigation, route }: StaffScreen<'AddFeeCopy'>) {
  const { id, data } = route.params ?? {}
  // The order number is turned into text for its field, so 1 becomes "1" and a missing one "". As
  // text, even "0" passes the test below, which refuses only empty fields.
  const { values, set, submit, busy } = useForm({
    start: { fee_type_name: data?.name ?? '', order_no: `${data?.order_no ?? ''}` },
    tests: [["This field can't be empty", type => !type.fee_type_name || !type.order_no]],
    // The id is no part of the form's values, so an update has to add it.
    save: type => (id ? Services.updateFeeTypeAdmin({ ...type, id }) : Services.addFeeTypeAdmin(type)),
    ok: navigation.goBack,
  })
  const title = id ? 'Edit Fee Type' : 'Add Fee Type'
  return (
    <FormPage header={<Header isBack title={title} onBack={navigation.goBack} />}>
      <TextField
        required
        label="Fee Type"
        placeholder={title}
        value={values.fee_type_name}
        onChangeText={fee_type_name => set({ fee_type_name })}
      />
      <TextField
        required
        label="Order No"
        placeholder={id ? 'Edit Order No.' : 'Add Order No.'}
        value={values.order_no}
        onChangeText={order_no => set({ order_no })}
      />
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
