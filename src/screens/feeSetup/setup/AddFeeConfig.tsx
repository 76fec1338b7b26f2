/*
 * Lets a class and one of its sections be picked above four text fields. Only the two picks are
 * kept in state; the text fields have neither value nor handler here, and both buttons are
 * disabled.
 */
import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { useOptions } from '@/components/blocks/useOptions'
import { QuietButton } from '@/components/buttons/QuietButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { Choice, Id } from '@/store/records'

/**
 * Label first, then placeholder. The label is also the React key, so no two may be the same.
 */
const fields = [
  ['Configuration Amount', 'Enter Configuration Amount'],
  ['Instalment No.', 'Enter Instalment No.'],
  ['Amount', 'Enter Amount'],
  ['Due Date', 'Due Date'],
]

/** The layout of a class's fee configuration. What the service takes for one is not known, so nothing can be sent. */
export function AddFeeConfig({ navigation }: StaffScreen<'AddFeeConfig'>) {
  // Both ids share one state because a section belongs to its class. Picking a class replaces the
  // whole object, which clears the section; picking a section must pass class_id along or it would
  // be lost.
  const [{ class_id, section_id }, choose] = useState<{ class_id?: Id; section_id?: Id }>({})
  const classes = useOptions<Choice>(Services.getClassDropdown, { withAll: 1 })
  // Sections depend on a class, so the parameters are null until one is picked. The comparison
  // with undefined lets an id of 0 count as picked.
  const sections = useOptions<Choice>(
    Services.getsectionDropdown,
    class_id === undefined ? null : { class_id, withAll: 0 },
  )
  return (
    <FormPage header={<Header isBack title="Fee Configuration" onBack={navigation.goBack} />}>
      <PickerField
        label="Class"
        placeholder="Select Class"
        options={classes}
        value={class_id}
        onPick={({ id }) => choose({ class_id: id })}
      />
      <PickerField
        label="Section"
        placeholder="Select Section"
        options={sections}
        value={section_id}
        onPick={({ id }) => choose({ class_id, section_id: id })}
      />
      {fields.map(([label, placeholder]) => (
        <TextField key={label} label={label} placeholder={placeholder} />
      ))}
      <QuietButton disabled title="Add Configuration" marginVertical={0} />
      <SubmitButton disabled title={strings.save} marginVertical={0} />
    </FormPage>
  )
}
