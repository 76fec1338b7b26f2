/*
 * Adds or renames an event category through a shared one-field form; an id in the route turns the
 * title and the service from add to update.
 */
import type { StaffScreen } from '@/app/routes'
import { NameForm } from '@/components/blocks/NameForm'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function AddEventsCategory({ navigation, route }: StaffScreen<'AddEventsCategory'>) {
  // CategoriesTab opens this screen without params to add, so the empty object keeps the
  // destructuring from throwing.
  const { id, data } = route.params ?? {}
  return (
    <NameForm
      title={id ? strings.edit_category : strings.add_category}
      label={strings.category}
      placeholder="Enter Category"
      name={data?.name}
      whenEmpty="Category can not be empty !"
      save={name =>
        id ? Services.updateEventCategoryAdmin({ name, id }) : Services.addEventCategoryAdmin({ name })
      }
      onBack={navigation.goBack}
    />
  )
}
