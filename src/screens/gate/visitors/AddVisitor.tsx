/*
 * Takes a new visitor or edits a stored one, on the same form. An id in the route decides: with it
 * the entry is loaded, turned into form values and saved through the update service; without it
 * the form begins empty and goes to the store service. Saving leads back to the screen before.
 */
import type { StaffScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { FormPage } from '@/components/blocks/FormPage'
import { TextField } from '@/components/blocks/TextField'
import { useForm } from '@/components/blocks/useForm'
import { useStored } from '@/components/blocks/useRecord'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import type { VisitorEntry } from './VisitorRow'

/**
 * Lists the fields of the form. Each begins as '' because the check for missing input looks for
 * exactly that, so a field added here becomes required as well.
 */
const start = { name: '', to_meet: '', in_time: '', phone: '', reason: '', total_visitors: '' }

export function AddVisitor({ navigation, route }: StaffScreen<'AddVisitor'>) {
  const id = route.params?.id ?? null
  const stored = useStored<VisitorEntry>(Services.visitorRegisterEditAdmin, id ? { id } : null)
  const form = useForm({
    start,
    stored,
    // A time that is zero or not a number becomes '', so the check asks for it again: 'null' gives
    // NaN and '0' gives 0, and both end up empty.
    from: ({ name, to_meet, in_time, phone, reason, total_visitors }) => ({
      name,
      to_meet,
      in_time: Number(in_time) ? in_time : '',
      phone,
      reason,
      total_visitors,
    }),
    tests: [['Please fill required fields!', values => Object.values(values).includes('')]],
    save: values =>
      (id ? Services.visitorRegisterUpdateAdmin : Services.visitorRegisterStoreAdmin)({
        ...values,
        // The time of leaving is entered in the register, and outlives an edit.
        out_time: stored.data?.out_time ?? null,
        id,
      }),
    ok: () => navigation.goBack(),
  })
  // Binds a text input to one form value by its key in start, so a misspelt name fails to compile.
  // The time is not bound this way, since its field reports seconds as a number.
  const field = (name: keyof typeof start) => ({
    required: true,
    value: form.values[name],
    onChangeText: (text: string) => form.set({ [name]: text }),
  })
  return (
    <FormPage
      form={form}
      header={<Header isBack title={strings.visitor_register} onBack={navigation.goBack} />}
    >
      <TextField label="Name" placeholder="Enter Name" {...field('name')} />
      <TextField label="To Meet" placeholder="Enter Meeting Person" {...field('to_meet')} />
      <DateField
        required
        mode="time"
        label="In Time"
        placeholder="Select in time"
        value={form.values.in_time}
        onChange={seconds => form.set({ in_time: `${seconds}` })}
      />
      <TextField
        label="Mobile Number"
        placeholder="Enter Mobile Number"
        keyboardType="numeric"
        {...field('phone')}
      />
      <TextField label="Reason" placeholder="Enter Reason" multiline {...field('reason')} />
      <TextField
        label="Total Visitors"
        placeholder="Enter Total Visitors"
        keyboardType="numeric"
        {...field('total_visitors')}
      />
      <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
