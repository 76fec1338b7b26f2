import type { StaffScreen } from '@/app/routes'
import { FormPage } from '@/components/blocks/FormPage'
import { sameValues } from '@/components/blocks/isFilled'
import { useForm } from '@/components/blocks/useForm'
import { ResetButton } from '@/components/buttons/ResetButton'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import type { PickedFile } from '@/components/files/pickedFiles'
import { viewerOf } from '@/components/files/viewerOf'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { accessMessage } from '@/shared/rights'
import { sameId } from '@/store/records'
import { ButtonPair } from '../ButtonPair'
import { DesignationField, useDesignations } from './form/DesignationField'
import { fields } from './form/fields'
import { StaffFields } from './form/StaffFields'
import {
  allTexts,
  failureOf,
  incomplete,
  mayNotUpdate,
  plain,
  type StaffRecord,
  type StaffValues,
  saveStaff,
  useStoredStaff,
} from './form/staffValues'

const rows = fields.map(field => ({ ...field, required: true }))
const untouched = { ...allTexts(null), image: null }

/** The stricter editor of a member of the staff: every field needs a value, be it an erased one. */
export function Editstaff({ navigation, route }: StaffScreen<'Editstaff'>) {
  const { id, hasUpdateAccess } = route.params
  const designations = useDesignations()
  const stored = useStoredStaff(id)
  const isComplete = (values: StaffValues) =>
    fields.every(({ key }) => values[key] !== null) &&
    designations.some(each => sameId(each.id, values.designation)) &&
    Boolean(values.image)

  const form = useForm<StaffValues, StaffRecord>({
    start: { ...untouched, picked: [] },
    stored,
    from: plain,
    tests: [[incomplete, values => !isComplete(values)]],
    save: values => saveStaff(id, values, values.image),
    ok: () => navigation.goBack(),
    fail: failureOf(id),
  })
  const { values, set } = form
  const submit = () =>
    id && isComplete(values) && !hasUpdateAccess ? accessMessage(mayNotUpdate) : form.submit()
  const onOpen = (document: PickedFile) => {
    const viewer = viewerOf(document)
    if (viewer) navigation.navigate(...viewer)
  }

  return (
    <FormPage
      form={form}
      beside={[designations]}
      header={<SimpleHeader isBack title="Edit Staff" onBack={navigation.goBack} />}
    >
      <StaffFields needsPhoto form={form} rows={rows} saved={stored.data?.documents} onOpen={onOpen}>
        <DesignationField
          required
          options={designations}
          value={values.designation}
          onChange={designation => set({ designation })}
        />
      </StaffFields>
      <ButtonPair>
        <ResetButton isEmpty={sameValues(untouched, values)} onPr={() => set(untouched)} />
        <SubmitButton title="Update" isLoading={form.busy} onPr={submit} />
      </ButtonPair>
    </FormPage>
  )
}
