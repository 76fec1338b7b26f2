import type { StaffScreen } from '@/app/routes'
import { LongFormPage } from '@/components/blocks/FormPage'
import { TitledCard } from '@/components/blocks/TitledCard'
import { useAccess } from '@/components/blocks/useAccess'
import { SubmitButton } from '@/components/buttons/SubmitButton'
import { Header } from '@/components/headers/Header'
import { strings } from '@/shared/strings'
import { OfficeField } from './OfficeField'
import { isDrawn, isEnquiryDate, keyOf } from './officeForm'
import { Programmes } from './Programmes'
import { useEnquiryForm } from './useEnquiryForm'

/** The office takes an enquiry, or changes one, on the form that the school has set up. */
export function AddEnquiry({ navigation, route }: StaffScreen<'AddEnquiry'>) {
  const id = route.params?.data?.id
  const access = useAccess('enquiries')
  const form = useEnquiryForm(id, navigation.goBack)
  const { values, set } = form
  const save = id ? form.submit : () => access.guard('hasAddAccess', form.submit)
  return (
    <LongFormPage
      header={<Header isBack title={id ? 'Edit Enquiry' : 'Add Enquiry'} onBack={navigation.goBack} />}
      form={form}
      beside={form.beside}
      footer={<SubmitButton title={strings.save} isLoading={form.busy} onPr={save} />}
    >
      {form.sections.map(({ section_name, section_data }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two sections may bear one name, and none ever moves
        <TitledCard key={position} title={section_name}>
          {section_data
            .filter(field => isDrawn(field, !!id))
            .map(field => (
              <OfficeField
                key={field.field_name}
                field={field}
                value={values[isEnquiryDate(field) ? 'enquiry_date' : keyOf(field)]}
                options={form.optionsOf(field)}
                set={set}
              />
            ))}
          {position === 0 && (
            <Programmes
              ticked={form.programmes}
              onTick={form.setProgrammes}
              classId={values.class_id}
              onClass={class_id => set({ class_id })}
            />
          )}
        </TitledCard>
      ))}
    </LongFormPage>
  )
}
