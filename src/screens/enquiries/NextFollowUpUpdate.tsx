/*
 * Sets the date and time of an enquiry's next follow-up, with a comment. Both fields write into
 * one form state, and `submit` sends it together with the enquiry's id from the route. After the
 * success message the screen goes back.
 */
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { startOfDay } from '@/shared/dates'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'

/** When the school calls a family next, and about what. */
export function NextFollowUpUpdate({ navigation, route }: StaffScreen<'NextFollowUpUpdate'>) {
  // Zero stands for no date yet: the test treats it like an empty comment, so both fields have to
  // be filled. The picker's lower limit is the start of the day, not the present moment.
  const { values, set, submit, busy } = useForm({
    start: { comment: '', next_followup: 0 },
    tests: [['Please fill require details!', followUp => !followUp.comment || !followUp.next_followup]],
    // The spread adds just `comment` and `next_followup`, so the id from the route stays as it is.
    save: followUp => Services.followupUpdateEnquiryAdmin({ id: route.params.id, ...followUp }),
    ok: { title: 'Sucessfull', text: 'Next followup updated successfully!', after: navigation.goBack },
  })
  return (
    <FormPage header={<SimpleHeader isBack title="Update Followup" onBack={navigation.goBack} />}>
      <DateField
        label="Next Follow Up"
        required
        placeholder="Select date"
        mode="datetime"
        min={startOfDay()}
        value={values.next_followup}
        onChange={next_followup => set({ next_followup })}
      />
      <TextField
        label="Comment"
        required
        placeholder="Add comments here...."
        multiline
        textAlignVertical="top"
        style={{ minHeight: h(20) }}
        value={values.comment}
        onChangeText={comment => set({ comment })}
      />
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
