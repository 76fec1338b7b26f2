/*
 * Adds an enquiry reason or renames one, with the id in the route deciding the title, the service
 * call and whether the form can be locked. Both calls send the status `Active`.
 */
import type { StaffScreen } from '@/app/routes'
import { NameForm } from '@/components/blocks/NameForm'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function AddReason({ navigation, route }: StaffScreen<'AddReason'>) {
  // Adding may come without parameters, hence the empty object.
  const { id, data, hasUpdateAccess } = route.params ?? {}
  return (
    <NameForm
      title={id ? 'Edit Reason' : strings.add_reason}
      label={strings.reason}
      placeholder={strings.enter_reason}
      name={data?.name}
      whenEmpty="Reason can not be empty !"
      isLocked={!!id && !hasUpdateAccess}
      save={title =>
        id
          ? Services.updateEnquiryReasonAdmin({ title, status: 'Active', id })
          : Services.addEnquiryReasonAdmin({ title, status: 'Active' })
      }
      onBack={navigation.goBack}
    />
  )
}
