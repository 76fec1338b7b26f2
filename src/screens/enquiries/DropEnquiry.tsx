/*
 * Drops an enquiry for a reason picked from a list that the service supplies. The pick goes into
 * the form's values, and the button hands over to `submit`, which sends the reason's id with the
 * enquiry's. After success the screen goes back.
 */
import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { PickerField } from '@/components/blocks/PickerField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { DropReasonRecord } from './enquiry'

export function DropEnquiry({ navigation, route }: StaffScreen<'DropEnquiry'>) {
  const reasons = useOptions<DropReasonRecord>(Services.getEnquiryRasonsDropdown)
  // Keeps the whole record rather than its id, because the test reads its name and `save` its id.
  // A test pairs a message with a check that is true when the form is not acceptable.
  const { values, set, submit, busy } = useForm<{ reason?: DropReasonRecord }>({
    start: {},
    tests: [['Please select reason!', ({ reason }) => !reason?.name]],
    save: ({ reason }) => Services.dropEnquiryAdmin({ reason_id: reason?.id, id: route.params.eid }),
    ok: { title: 'Success', text: 'Enquiry dropped!', after: navigation.goBack },
    fail: { title: 'Failed' },
    wait: 1000,
  })
  return (
    <FormPage header={<Header isBack title="Drop Enquiry" onBack={navigation.goBack} />}>
      <PickerField
        label="Drop Reason"
        placeholder="Select Drop Reason"
        options={reasons}
        value={values.reason?.id}
        onPick={reason => set({ reason })}
      />
      <SubmitButton title={strings.save} isLoading={busy} onPr={submit} />
    </FormPage>
  )
}
