import type { ParentScreen } from '@/app/routes'
import { DateField } from '@/components/blocks/DateField'
import { Footer } from '@/components/blocks/Footer'
import { FormPage } from '@/components/blocks/FormPage'
import { Page } from '@/components/blocks/Page'
import { PickerField } from '@/components/blocks/PickerField'
import { Retry } from '@/components/blocks/Retry'
import { TextField } from '@/components/blocks/TextField'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { CompanionPhoto } from '../passes/CompanionPhoto'
import { companions, OTHER } from '../passes/companions'
import { MobileNumberField } from '../passes/MobileNumberField'
import { usePassRequest } from './usePassRequest'

export function RequestGatePass({ navigation }: ParentScreen<'RequestGatePass'>) {
  const form = usePassRequest(navigation.goBack)
  const { values, set } = form
  const field = (name: 'purpose' | 'remarks' | 'accompanied_name' | 'accompanied_relation') => ({
    value: values[name],
    onChangeText: (text: string) => set({ [name]: text }),
  })
  return (
    <Page>
      <FormPage header={<Header isBack title="Request Gatepass" onBack={navigation.goBack} />}>
        {!!form.failure && <Retry reason={form.failure} onPress={form.retry} />}
        <TextField
          required
          multiline
          label="Purpose"
          placeholder="Write Purpose here"
          {...field('purpose')}
        />
        <TextField multiline label="Remarks (optional)" {...field('remarks')} />
        <PickerField
          required
          label="Accompanied By"
          placeholder="Select accompined by"
          options={companions}
          value={values.accompanied_id}
          onPick={({ id }) => form.choose(id)}
        />
        <MobileNumberField phone={form.phone} phoneError={values.phoneError} onChange={set} />
        <DateField
          label="Issued Date"
          placeholder="Select Issued Date"
          value={values.issued_on}
          onChange={issued_on => set({ issued_on })}
        />
        {values.accompanied_id === OTHER && (
          <>
            <TextField required label="Name" {...field('accompanied_name')} />
            <TextField required label="Relatonship" {...field('accompanied_relation')} />
          </>
        )}
        {form.companion && (
          <CompanionPhoto
            required={form.needsPhoto}
            companion={form.companion}
            picked={values.photo}
            onPick={photo => set({ photo })}
          />
        )}
      </FormPage>
      <Footer>
        <SubmitButton title="Generate Gate Pass" isLoading={form.busy} onPr={form.submit} />
      </Footer>
    </Page>
  )
}
