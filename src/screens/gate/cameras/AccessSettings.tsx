/*
 * Loads the school-wide CCTV choices, shows them as two radio fields and saves both together. The
 * reply is first reduced to the codes 1 and 2 that the radio options use. The form then holds the
 * values, and the submit button sends them.
 */
import { FormPage } from '@/components/blocks/FormPage'
import { RadioField } from '@/components/blocks/RadioField'
import { useForm } from '@/components/blocks/useForm'
import { recordIn, useRecord } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { sameId } from '@/store/records'
import type { CCTVAccessSettings } from './records'

/** A school that has never saved its settings has none, which reads as "No" and "Paid". */
async function loadChoices() {
  const reply = await Services.getCCTVsettingsadmin<CCTVAccessSettings>()
  const { cctv_access, default_plan } = recordIn(reply.data) ?? {}
  // Anything but 1 becomes 2: a reply with cctv_access 1 and no default_plan gives 1 and 2, so
  // both fields end up on an existing option.
  const data = { cctv_access: sameId(cctv_access, 1) ? 1 : 2, default_plan: sameId(default_plan, 1) ? 1 : 2 }
  // Only data is replaced, so the rest of the service reply still reaches useRecord.
  return { ...reply, data }
}

export function AccessSettings() {
  // The zeros match neither option, so no answer looks chosen before the stored ones arrive.
  const form = useForm({
    start: { cctv_access: 0, default_plan: 0 },
    stored: useRecord(loadChoices, { when: 'answer' }),
    save: choices => Services.updateCCTVsettingsadmin(choices),
    ok: 'Updated Successfully',
    fail: 'failed to update',
  })
  return (
    <FormPage header={null} form={form}>
      <RadioField
        label="Enable CCTV Access"
        options={[
          [1, 'Yes'],
          [2, 'No'],
        ]}
        value={form.values.cctv_access}
        onChange={cctv_access => form.set({ cctv_access })}
      />
      <RadioField
        label="Default Plan"
        options={[
          [1, 'Free'],
          [2, 'Paid'],
        ]}
        value={form.values.default_plan}
        onChange={default_plan => form.set({ default_plan })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
