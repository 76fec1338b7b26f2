import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'

const hint = 'name@example.com'

/** The form for a link to a relative. The service has no call for it yet. */
export const AddLink = ({ navigation }: StaffScreen<'AddLink'>) => (
  <FormPage header={<Header isBack title="Add New Link" onBack={navigation.goBack} />}>
    <TextField label="Write Your Relation" placeholder={hint} />
    <TextField label="Enter Link" placeholder={hint} />
    <SubmitButton title="Continue" />
  </FormPage>
)
