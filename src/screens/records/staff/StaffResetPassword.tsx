import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { strings } from '@/shared/strings'

/** The service has no call for this yet, so what is typed goes nowhere. */
export const StaffResetPassword = ({ navigation }: StaffScreen<'StaffResetPassword'>) => (
  <FormPage header={<SimpleHeader isBack title="Reset Password" onBack={navigation.goBack} />}>
    <TextField secureTextEntry autoCapitalize="none" label="Reset Passwod" placeholder="Enter New Password" />
    <SubmitButton title={strings.save} disabled={false} />
  </FormPage>
)
