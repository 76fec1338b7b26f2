import type { StaffScreen } from '@/app/routes'
import { TextField } from '@/components/blocks/TextField'
import { strings } from '@/shared/strings'
import { LeaveForm } from './LeaveForm'

/** A member of the staff asks for leave, for whoever is named. */
export const Leave = ({ navigation }: StaffScreen<'StudentLeaveForm'>) => (
  <LeaveForm goBack={navigation.goBack}>
    {({ values, set }) => (
      <TextField
        label={strings.applicant_name}
        placeholder="Enter your name"
        value={values.name}
        onChangeText={name => set({ name })}
      />
    )}
  </LeaveForm>
)
