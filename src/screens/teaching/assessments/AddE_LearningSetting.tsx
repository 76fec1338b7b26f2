/*
 * Edits one band of a grading scale: a range, its grade and a remark. A single table of rows
 * describes the fields, and both the starting values and the drawn inputs come from it, so a new
 * field needs only a new row. An id in the route makes it an update, and `data` brings the values
 * to begin with.
 */
import type { StaffScreen } from '@/app/routes'
import { FormFields, type FormRow, startOf } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { isAnyEmpty } from '../forms'

/**
 * Ten whole numbers as texts: `tenFrom(0)` gives '0' to '9' and `tenFrom(1)` gives '1' to '10'.
 */
const tenFrom = (first: number) => Array.from({ length: 10 }, (_, step) => `${first + step}`)

/**
 * `as const` keeps the keys as exact names for the types, and `satisfies` still checks each row's
 * shape.
 */
const rows = [
  { key: 'from_value', label: 'From Value', placeholder: 'Select From Value', kind: tenFrom(0) },
  { key: 'to_value', label: 'To Value', placeholder: 'Select To Value', kind: tenFrom(1) },
  { key: 'grade', label: 'Grade', placeholder: 'Enter Grade' },
  { key: 'remarks', label: 'Remark', placeholder: 'Enter Remark' },
] as const satisfies FormRow[]
const fields = rows.map(row => ({ ...row, required: true }))

export function AddE_LearningSetting({ navigation, route }: StaffScreen<'AddE_LearningSetting'>) {
  const { id = '', data } = route.params ?? {}
  // Without `data` the spread gives an empty object rather than `undefined`. All values are
  // checked together, so one empty field is enough to stop the save.
  const form = useForm({
    start: startOf(rows, { ...data }),
    tests: [['Reason can not be empty !', band => isAnyEmpty(...Object.values(band))]],
    save: band => (id ? Services.updateResultSettingAdmin : Services.addResultSettingAdmin)({ ...band, id }),
    ok: () => navigation.goBack(),
  })
  const title = id ? strings.edit_result_settings : strings.add_result_settings
  return (
    <FormPage header={<SimpleHeader isBack title={title} onBack={navigation.goBack} />}>
      <FormFields rows={fields} form={form} />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
