import type { StaffScreen } from '@/app/routes'
import { LeaveForm } from '@/components/attendance/LeaveForm'
import { TextField } from '@/components/blocks/TextField'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

/** A member of the staff asks for leave, for whoever is named. */
export const Leave = ({ navigation }: StaffScreen<'StudentLeaveForm'>) => (
  <LeaveForm goBack={navigation.goBack} send={Services.staffAbsenteeFormAdmin}>
    {({ values, set }) => (
      <TextField
        required
        label={strings.applicant_name}
        placeholder="Enter your name"
        value={values.name}
        onChangeText={name => set({ name })}
      />
    )}
  </LeaveForm>
)
