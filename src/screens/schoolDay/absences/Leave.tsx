/*
 * Sets up the shared leave form for a family by giving it the service to send to, the wording and
 * one extra field for the applicant's name; values and sending are left to the form.
 */
import type { ParentScreen } from '@/app/routes'
import { LeaveForm } from '@/components/attendance/LeaveForm'
import { TextField } from '@/components/blocks/TextField'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

/**
 * Uses the same words as the caption and as the prompt of a date box, so the two cannot drift
 * apart.
 */
const box = (words: string) => ({ caption: words, prompt: words })

/** A family tells the school that the child will stay away. */
export const Leave = ({ navigation }: ParentScreen<'Leave'>) => (
  <LeaveForm
    goBack={navigation.goBack}
    send={Services.postAbsentFormParent}
    words={{
      dates: { start: box(strings.start_date), end: box(strings.end_date) },
      details: strings.more_information,
      attach: strings.add_attachment,
    }}
  >
    {({ values, set }) => (
      <TextField
        required
        label="Applicant's Name"
        placeholder="Enter Applicant's Name"
        value={values.name}
        onChangeText={name => set({ name })}
      />
    )}
  </LeaveForm>
)
