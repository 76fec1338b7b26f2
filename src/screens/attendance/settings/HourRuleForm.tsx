/*
 * Asks for a rule made of two comparisons joined by OR or AND, and stores it. The `fields` table
 * drives the whole form: the rows drawn, the starting values, the keys of the stored record's type
 * and the parameters sent. useForm keeps the values, runs the check and the save, and is given
 * goBack for success.
 */
import { FormFields, type FormRow, paramsOf, startOf } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Id } from '@/store/records'

// The service stores each choice as it reads here.
const operators = [
  '= ( Equal To )',
  '> ( Greater Than )',
  '< ( Less Than )',
  '>= ( Greater Than Or Equal To )',
  '<= ( Less Than Or Equal To )',
]
/**
 * `as const` keeps the keys as literal types, from which StoredRule is built, and `satisfies`
 * checks the rows against FormRow without widening them. A row added here reaches the form, the
 * check and the request together. As `kind`, a list gives the choices.
 */
const fields = [
  { key: 'day_type', label: 'Day Type ', placeholder: 'Select Day Type', kind: ['Half Day'] },
  { key: 'operator_1', label: 'Operator ', placeholder: 'Select Operator', kind: operators },
  { key: 'value_1', label: 'Value ', placeholder: 'Enter Value', kind: 'number' },
  { key: 'join_cod', label: 'Join ', placeholder: 'Select Join', kind: ['|| ( OR )', '&& ( AND )'] },
  { key: 'operator_2', label: 'Operator ', placeholder: 'Select Second Operator', kind: operators },
  { key: 'value_2', label: 'Value ', placeholder: 'Enter Value', kind: 'number' },
] as const satisfies FormRow[]

type StoredRule = { id?: Id } & Partial<Record<(typeof fields)[number]['key'], string>>

/** Which hours make half a day. With an `id` it changes that rule, and then asks for no field. */
export function HourRuleForm({ id, goBack }: { id?: Id; goBack(): void }) {
  const isNew = id === undefined
  const stored = useStored<StoredRule>(Services.getEditHourSettingsAdmin, isNew ? null : { id })
  const form = useForm({
    start: startOf(fields, {}),
    stored,
    // Uses the same table as the empty start, so the stored values land under the same keys.
    from: rule => startOf(fields, rule),
    tests: [['Please select required fields', rule => isNew && Object.values(rule).includes('')]],
    // A changed rule goes out under the id of its loaded record, or the one passed in if the
    // record has none. The check above covers new rules only, so a field cleared while editing is
    // sent as ''.
    save: rule =>
      isNew
        ? Services.addHourSettingsAdmin(paramsOf(fields, rule))
        : Services.updateEditHourSettingsAdmin({ id: stored.data?.id ?? id, ...paramsOf(fields, rule) }),
    ok: goBack,
    fail: isNew ? undefined : { title: 'Error' },
  })
  return (
    <FormPage
      header={<Header isBack title={isNew ? 'Hour Setting' : 'Edit hour settings'} onBack={goBack} />}
      form={form}
      footer={<SubmitButton title={strings.save} onPr={form.submit} />}
    >
      <FormFields rows={fields.map(field => ({ ...field, required: isNew }))} form={form} />
    </FormPage>
  )
}
