/*
 * Edits a subscription plan that came with the route, or creates one when none came. The form
 * starts from the plan's values as text, and the same three fields serve both cases. A successful
 * save returns to the previous screen.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

/**
 * The names are also the form's keys; as const keeps them literal, so values[name] type-checks.
 */
const fields = [
  { name: 'name', label: 'Plan Name', placeholder: 'Enter Plan Name' },
  { name: 'rate', label: 'Rate', placeholder: 'Enter Plan Rate' },
  { name: 'days', label: 'Total Days', placeholder: 'Enter Total Days' },
] as const

export function AddSubscription({ navigation, route }: StaffScreen<'AddSubscription'>) {
  const plan = route.params?.data
  const id = plan?.id ?? ''
  // Numbers are turned into text for the inputs, and ?? lets a rate of 0 show as "0" where ||
  // would blank it.
  const { values, set, submit, busy } = useForm({
    start: { name: plan?.name ?? '', rate: `${plan?.rate ?? ''}`, days: `${plan?.days ?? ''}` },
    tests: [['Can not leave empty', typed => Object.values(typed).includes('')]],
    // The id chooses between update and add, and is sent along in either case.
    save: typed => (id ? Services.updatePackDataAdmin : Services.addPackDataAdmin)({ ...typed, id }),
    ok: () => navigation.goBack(),
  })
  return (
    <FormPage header={<Header isBack title={strings.create_plan} onBack={navigation.goBack} />}>
      {fields.map(({ name, ...words }) => (
        <TextField
          required
          key={name}
          {...words}
          value={values[name]}
          onChangeText={text => set({ [name]: text })}
        />
      ))}
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
