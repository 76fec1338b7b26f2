import type { StaffScreen } from '@/app/routes'
import { NameForm } from '@/components/blocks/NameForm'
import { Services } from '@/services'

export function UpdateEnquirySource({ navigation, route }: StaffScreen<'UpdateEnquirySource'>) {
  const { id = null, data, hasUpdateAccess } = route.params ?? {}
  const send = id ? Services.updateEnquirySourcesAdmin : Services.addEnquirySourcesAdmin
  return (
    <NameForm
      title={id ? 'Update Enquiry Source' : 'Add Enquiry Source'}
      label="Source Name"
      placeholder="Enquiry source name"
      name={data?.name}
      whenEmpty="Can not leave empty"
      isLocked={!!id && !hasUpdateAccess}
      save={source_name => send({ source_name, status: 'Active', id })}
      onBack={navigation.goBack}
    />
  )
}
