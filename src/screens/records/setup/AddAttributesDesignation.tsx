/*
 * Lays out two pickers, a text field and a button under a header. None of the fields is bound to a
 * value, and the header's way back is the one handler that does something.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'

/**
 * Shared by both pickers: a single option without a name, and a pick that changes nothing.
 */
const blank = { options: [{ name: '' }], onPick: () => {} }

/** The service has no call for this yet, so the form loads and sends nothing. */
export const AddAttributesDesignation = ({ navigation }: StaffScreen<'AddAttributesDesignation'>) => (
  <FormPage header={<SimpleHeader isBack title="Add Attribute" onBack={navigation.goBack} />}>
    <PickerField label="Designation" placeholder="Select Designation" {...blank} />
    <PickerField label="Type" placeholder="Select Type" {...blank} />
    <TextField label="Attribute" placeholder="Enter Attribute" />
    <SubmitButton title="Add" disabled={false} />
  </FormPage>
)
