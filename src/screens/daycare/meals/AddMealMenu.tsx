import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function AddMealMenu({ navigation, route }: StaffScreen<'AddMealMenu'>) {
  const { id, name = '' } = route.params ?? {}
  const { values, set, submit, busy } = useForm({
    start: { name },
    tests: [['Menu name is required', menu => menu.name === '']],
    save: menu => (id ? Services.updateMenuNameAdmin({ ...menu, id }) : Services.addMenuNameAdmin(menu)),
    ok: () => navigation.goBack(),
  })
  return (
    <FormPage
      header={<SimpleHeader isBack title={id ? 'Edit Menu' : 'Add Menu'} onBack={navigation.goBack} />}
    >
      <TextField
        label="Menu Name "
        placeholder="Enter Menu Name"
        value={values.name}
        onChangeText={text => set({ name: text })}
      />
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
