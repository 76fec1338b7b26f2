/*
 * A form of one field that adds an alert category or renames one. Without an id in the route's
 * params it starts empty and adds; with one it starts from the name that came along, without
 * loading the record, and updates. An empty name is refused before the save, and a successful save
 * goes back.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function AddEditCat({ navigation, route }: StaffScreen<'AddEditCat'>) {
  const id = route.params?.id
  const { values, set, submit, busy } = useForm({
    start: { name: route.params?.name ?? '' },
    tests: [['Category can not be empty !', ({ name }) => !name]],
    // The id alone decides: an edit opened without it would add a second category.
    save: ({ name }) =>
      id ? Services.updateInstaCategoryAdmin({ name, id }) : Services.addInstaCategoryAdmin({ name }),
    ok: () => navigation.goBack(),
  })
  return (
    <FormPage
      header={
        <Header isBack title={id ? strings.edit_category : strings.add_category} onBack={navigation.goBack} />
      }
    >
      <TextField
        label={strings.category}
        placeholder="Enter Category"
        returnKeyType="done"
        value={values.name}
        onChangeText={name => set({ name })}
      />
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
