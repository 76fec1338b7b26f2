/*
 * Lets staff edit what is printed on daycare receipts: two yes/no flags, a prefix, the school's
 * name and two pictures. `useForm` owns the values: the stored record comes in through `from`,
 * every field writes its own key back with `set`, and `submit` leads to the tests and then to
 * `save`. After a save the screen goes back with the news "Saved".
 */
import type { StaffScreen } from '@/app/routes'
import { backSaying } from '@/components/blocks/backWithNews'
import { FormPage } from '@/components/blocks/FormPage'
import { RadioField } from '@/components/blocks/RadioField'
import { TextField } from '@/components/blocks/TextField'
import { filled, useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { h } from '@/shared/frame'
import { strings } from '@/shared/strings'
import { type ReceiptImage, ReceiptPicture } from './ReceiptPicture'

/**
 * The casts widen the two blank pictures to `ReceiptImage`. Without them `Settings`, which is
 * derived from this object, would take plain strings alone, and a picked file could not be set.
 */
const start = {
  daycare_receipt: 'no',
  discount_daycare_receipt: 'no',
  daycare_receipt_prefix: '',
  daycare_signature: '' as ReceiptImage,
  receipt_logo: '' as ReceiptImage,
  school_name: '',
}
/**
 * A new setting needs its key in `start` and also its line in `from`, or its stored value never
 * reaches the form.
 */
type Settings = typeof start

/**
 * Each pair holds the value that is saved, then the label that is shown.
 */
const answers = [
  ['yes', 'Yes'],
  ['no', 'No'],
] as const
/**
 * Anything but the exact text "yes" becomes "no", be it an empty string, null or "Yes". So one of
 * the two options is chosen for whatever was stored, and the next save writes that answer back.
 */
const answerOf = (stored: unknown) => (stored === 'yes' ? 'yes' : 'no')

/** What the daycare's receipts show. */
export function SeetingDaycare({ navigation }: StaffScreen<'SeetingDaycare'>) {
  const form = useForm({
    start,
    stored: useStored<Partial<Settings>>(Services.daycareSettingsShowAdmin),
    // The keys are picked by hand, so whatever else the stored record holds stays out of the
    // values and out of the request. The flags are brought to "yes" or "no" here; the rest is
    // passed on as it came.
    from: stored => ({
      daycare_receipt: answerOf(stored.daycare_receipt),
      discount_daycare_receipt: answerOf(stored.discount_daycare_receipt),
      daycare_receipt_prefix: stored.daycare_receipt_prefix,
      daycare_signature: stored.daycare_signature,
      receipt_logo: stored.receipt_logo,
      school_name: stored.school_name,
    }),
    tests: [
      [
        'Please fill all details',
        settings =>
          !filled(settings, 'daycare_receipt_prefix', 'school_name', 'daycare_signature', 'receipt_logo'),
      ],
    ],
    // The settings go out whole, not just what was changed. A picture that was left alone goes
    // back as its stored address, and a replaced one as the picked file.
    save: settings => Services.daycareSettingsUpdateAdmin(settings),
    ok: () => backSaying('Saved', navigation.goBack),
    wait: 0,
  })
  const { values, set } = form

  return (
    <FormPage
      form={form}
      header={<Header isBack title={`${strings.daycare} ${strings.setting}`} onBack={navigation.goBack} />}
    >
      <RadioField
        label="Daycare Receipt On App"
        options={answers}
        value={values.daycare_receipt}
        onChange={daycare_receipt => set({ daycare_receipt })}
      />
      <RadioField
        label="Show Discount Daycare Receipt"
        options={answers}
        value={values.discount_daycare_receipt}
        onChange={discount_daycare_receipt => set({ discount_daycare_receipt })}
      />
      <TextField
        required
        label="Daycare Receipt Prefix"
        placeholder="Enter Daycare Receipt Prefix"
        value={values.daycare_receipt_prefix}
        onChangeText={daycare_receipt_prefix => set({ daycare_receipt_prefix })}
      />
      <TextField
        multiline
        required
        label="School Name"
        placeholder="Enter School Name"
        value={values.school_name}
        onChangeText={school_name => set({ school_name })}
      />
      <ReceiptPicture
        label="Receipt Signature"
        height={100}
        note="Note : Signature dimension must be 200 x 80"
        value={values.daycare_signature}
        onPick={daycare_signature => set({ daycare_signature })}
      />
      <ReceiptPicture
        label="Receipt Logo"
        height={h(10)}
        value={values.receipt_logo}
        onPick={receipt_logo => set({ receipt_logo })}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
