/*
 * Loads one student by the id in the route, lays the record into a form and sends the whole form
 * back on Update. The hook useForm holds the values: they start as noStudent, are filled from the
 * stored record through fromStudent, and go out through save. The page draws one section for each
 * entry of groups, with the photos and the year picker put into the sections they belong to. A
 * successful save returns to the page that opened this one.
 */
import type { StaffScreen } from '@/app/routes'
import { FormFields, paramsOf } from '@/components/blocks/FormFields'
import { FormPage } from '@/components/blocks/FormPage'
import { FormSection } from '@/components/blocks/FormSection'
import { PickerField } from '@/components/blocks/PickerField'
import { useForm } from '@/components/blocks/useForm'
import { useOptions } from '@/components/blocks/useOptions'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Services } from '@/services'
import type { Choice } from '@/store/records'
import { fields, groups, photoNames, photos } from './form/fields'
import { Photos } from './form/Photos'
import { fromStudent, noStudent } from './form/studentValues'
import { useStoredStudent } from './useStoredStudent'

/**
 * Both the drawn rows and the sent parameters come from this list, so the admission number is
 * neither shown nor sent as one of the fields.
 */
const plainFields = fields.filter(({ key }) => key !== 'admission_number')

/** The plainer editor of a student: it knows no settings and no checks, and class and section are its opener's. */
export function Edit_Student({ navigation, route }: StaffScreen<'Edit_Student'>) {
  // The class and section come from the route and not from the form. StudentView passes the ones
  // picked in its Change Division sheet.
  const { id, class_id, section_id } = route.params
  const years = useOptions<Choice>(Services.academicYearDropdownAdmin)
  const form = useForm({
    start: noStudent,
    stored: useStoredStudent(Services.editStudentModuleListAdmin, id),
    from: fromStudent,
    // The order of the spreads matters. The opener's class_id and section_id are laid over the
    // form's values before paramsOf reads them, so the new division wins over the stored one.
    // Photos are sent under their sendAs names, which may differ from their keys in the form.
    save: values =>
      Services.updateStudentModuleListAdmin({
        id,
        ...paramsOf(plainFields, { ...values, class_id, section_id }),
        ...Object.fromEntries(photoNames.map(name => [photos[name].sendAs, values[name]])),
        year: values.year,
      }),
    ok: () => navigation.goBack(),
    fail: { title: 'Error' },
  })
  return (
    <FormPage
      form={form}
      beside={[years]}
      header={<SimpleHeader isBack title="Edit Student" onBack={navigation.goBack} />}
    >
      <Photos unlimited names={['image']} form={form} />
      {Object.entries(groups).map(([group, title], position) => (
        <FormSection key={group} title={title} startsOpen={position < 3}>
          {group === 'family' && <Photos unlimited names={['father_photo', 'mother_photo']} form={form} />}
          {group === 'school' && (
            <PickerField
              label="Academic Year"
              placeholder="Select Academic Year"
              options={years}
              value={form.values.year}
              onPick={({ id }) => form.set({ year: id })}
            />
          )}
          <FormFields rows={plainFields.filter(field => field.group === group)} form={form} />
        </FormSection>
      ))}
      <SubmitButton title="Update" isLoading={form.busy} onPr={form.submit} />
    </FormPage>
  )
}
