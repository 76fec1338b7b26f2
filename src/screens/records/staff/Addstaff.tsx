import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { AttributeFields } from '@/components/blocks/AttributeFields'
import { FormPage } from '@/components/blocks/FormPage'
import { Retry } from '@/components/blocks/Retry'
import { ResetButton } from '@/components/buttons/ResetButton'
import { StuSta } from '@/components/buttons/StuSta'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { CsvImport } from '@/components/files/CsvImport'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import { strings } from '@/shared/strings'
import { ButtonPair } from '../ButtonPair'
import { DesignationField } from './form/DesignationField'
import { fields } from './form/fields'
import { StaffFields } from './form/StaffFields'
import { useStaffForm } from './form/useStaffForm'

/** Adds members of the staff, by hand or from a file, or changes one. */
export function Addstaff({ navigation, route }: StaffScreen<'Addstaff'>) {
  const params = route.params ?? {}
  const goBack = () => navigation.goBack()
  const form = useStaffForm(params, goBack)
  const { designation, asked } = form
  const [isForm, setForm] = useState(true)
  const [file, setFile] = useState<PickedFile>()

  const header = <SimpleHeader isBack title={params.id ? 'Edit Staff' : 'Add Staff'} onBack={goBack} />
  const tabs = !params.id && (
    <StuSta text1="Form" text2="Import" isTabSelect={isForm} onSelectTab={tab => setForm(tab === 1)} />
  )
  const designationField = (
    <DesignationField
      required
      options={form.designations}
      value={designation ?? null}
      onChange={form.choose}
    />
  )
  if (!isForm)
    return (
      <FormPage header={header} above={tabs}>
        {designationField}
        <CsvImport
          template={async () => (await Services.staffGenerateImportCsvAdmin()).data}
          file={file}
          onFile={setFile}
          isReady={designation !== undefined}
          send={userfile => Services.staffImportAdmin({ designation, userfile })}
          onDone={goBack}
        />
      </FormPage>
    )

  const onOpen = (document: PickedFile) => {
    const viewer = viewerOf(document)
    if (viewer) navigation.navigate(...viewer)
  }
  return (
    <FormPage form={form} beside={[form.designations]} header={header} above={tabs}>
      <StaffFields form={form} rows={fields} saved={form.saved} onOpen={onOpen}>
        {designationField}
        <AttributeFields value={form.attributes} onChange={answers => form.set({ answers })} />
        {asked.state === 'failed' && <Retry reason={asked.failure} onPress={asked.reload} />}
      </StaffFields>
      <ButtonPair>
        <ResetButton isEmpty={form.isEmpty} onPr={form.reset} />
        <SubmitButton title={strings.save} isLoading={form.busy} onPr={form.submit} />
      </ButtonPair>
    </FormPage>
  )
}
