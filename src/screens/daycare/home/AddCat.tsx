/*
 * Adds a daycare category, or edits one when the route brings an `id`. The `fields` table drives
 * both the inputs and the copying of the stored record, so the two can't drift apart. Saving
 * passes through a check of the update right before `form.submit` runs the form's own test and the
 * request that fits the case.
 */
import type { StaffScreen } from '@/app/routes'
import { backSaying } from '@/components/blocks/backWithNews'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { accessMessage } from '@/shared/rights'
import { strings } from '@/shared/strings'
import type { DaycareCategory } from './CategoryCard'

/**
 * Each `name` has to be a key of the form's `start` and of `DaycareCategory`, since it is used to
 * read from both.
 */
const fields = [
  { name: 'name', label: 'Category Name', placeholder: 'Enter Category Name', keyboardType: 'default' },
  { name: 'rate', label: 'Rate Per Month', placeholder: 'Enter Rate Per Month', keyboardType: 'numeric' },
  { name: 'extra_charge', label: 'Extra Charge', placeholder: 'Enter Extra Charge', keyboardType: 'numeric' },
  { name: 'unit', label: 'Hour(s) per day', placeholder: 'Enter Hours', keyboardType: 'numeric' },
] as const

/**
 * Looks for the exact empty string, so "0" and a blank count as filled in.
 */
const isIncomplete = (category: object) => Object.values(category).includes('')

export function AddCat({ navigation, route }: StaffScreen<'AddCat'>) {
  // The screen can be opened without params; `id` is then undefined, and that means a new category
  // throughout.
  const { id, hasUpdateAccess } = route.params ?? {}
  const form = useForm({
    start: { name: '', rate: '', extra_charge: '', unit: '' },
    stored: useStored<DaycareCategory>(Services.editDaycareCategoryAdmin, id ? { id } : null),
    // Missing and null values become "", which the text fields can show and `isIncomplete` can
    // find.
    from: (category: DaycareCategory) =>
      Object.fromEntries(fields.map(({ name }) => [name, category[name] || ''])),
    tests: [['All Feilds Are Required !', isIncomplete]],
    // The `id` is added last and is not one of the form's values. A new category is sent with `id:
    // null`.
    save: category =>
      id
        ? Services.updateDaycareCategoryAdmin({ ...category, id })
        : Services.addDaycareCategoryAdmin({ ...category, id: null }),
    // A new one comes from a menu over another list.
    ok: () => (id ? navigation.goBack() : backSaying('Saved', navigation.goBack)),
  })
  // An incomplete form goes on to `submit` even without the right, so that the message about empty
  // fields comes first. For a new category the right to update is not asked about.
  const save = () =>
    id && !hasUpdateAccess && !isIncomplete(form.values)
      ? accessMessage("Sorry! You don't have the permission to update.")
      : form.submit()

  return (
    <FormPage
      form={form}
      header={
        <Header isBack title={id ? strings.edit_category : strings.add_category} onBack={navigation.goBack} />
      }
    >
      {fields.map(({ name, ...field }) => (
        <TextField
          required
          key={name}
          {...field}
          value={form.values[name]}
          onChangeText={text => form.set({ [name]: text })}
        />
      ))}
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={save} />
    </FormPage>
  )
}
