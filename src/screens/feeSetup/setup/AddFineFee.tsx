/*
 * Adds a fine or changes the one from the route's params. The picker works with names alone: the
 * offered names and the fine's own go through a Set, so a name appears once, and each name doubles
 * as its id. The checkbox is a boolean in the form and becomes a status text only on save.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { CheckBox } from '@/components/buttons/CheckBox'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import type { Choice } from '@/store/records'

export function AddFineFee({ navigation, route }: StaffScreen<'AddFineFee'>) {
  // Without params data is undefined, and the type list gets "" in place of the fine's own type;
  // filter(Boolean) takes it out again.
  const { id, data } = route.params ?? {}
  // A fine keeps its type by name, also one that is no longer on offer.
  const types = useOptions<Choice, Choice>(Services.getFeeFineTypeDropdown, {}, offered =>
    [...new Set([...offered.map(({ name }) => name), data?.fine_type ?? ''])]
      .filter(Boolean)
      .map(name => ({ id: name, name })),
  )
  // A new fine starts unticked. An existing one starts ticked unless its status is exactly "Not
  // Applicable", so a fine without a status counts as applicable.
  const { values, set, submit, busy } = useForm({
    start: {
      fine_type: data?.fine_type ?? '',
      fine: `${data?.fine ?? ''}`,
      isApplicable: Boolean(id) && data?.status !== 'Not Applicable',
    },
    tests: [['Please fill required details!', ({ fine_type, fine }) => !fine_type || !fine]],
    // isApplicable is split off so that it isn't sent; true goes out as the status "Applicable",
    // false as "Not Applicable".
    save: ({ isApplicable, ...typed }) => {
      const fine = { ...typed, status: isApplicable ? 'Applicable' : 'Not Applicable' }
      return id ? Services.updateFeeFineAdmin({ ...fine, id }) : Services.addFeeFineAdmin(fine)
    },
    ok: navigation.goBack,
  })
  return (
    <FormPage header={<Header isBack title={id ? 'Edit Fine' : 'Add Fine'} onBack={navigation.goBack} />}>
      <PickerField
        required
        label="Fine Type"
        placeholder={values.fine_type || 'Select Fine Type'}
        options={types}
        value={values.fine_type}
        onPick={({ name }) => set({ fine_type: name })}
      />
      <TextField
        required
        label="Fine Amount"
        placeholder="Enter Fine Amount"
        keyboardType="numeric"
        value={values.fine}
        onChangeText={fine => set({ fine })}
      />
      <CheckBox
        right
        justifyContent="flex-start"
        text="Is Applicable"
        isSelectedCheck={values.isApplicable}
        onPress={() => set({ isApplicable: !values.isApplicable })}
      />
      <SubmitButton title={id ? 'Edit Fee Fine' : 'Add Fee Fine'} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
