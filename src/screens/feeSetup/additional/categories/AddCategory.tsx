import type { StaffScreen } from '@/app/routes'
import { NameForm } from '@/components/blocks/NameForm'
import { Services } from '@/services'
import { strings } from '@/shared/strings'

export function AddCategory({ navigation, route }: StaffScreen<'AddCategory'>) {
  const { id, name } = route.params ?? {}
  return (
    <NameForm
      title={id ? 'Edit Category' : 'Add Category'}
      label={strings.category}
      placeholder="Enter Category Name"
      button={id ? 'Update' : 'Add'}
      name={name}
      save={name =>
        id
          ? Services.additionalFeeCategoryUpdateAdmin({ name, id })
          : Services.additionalFeeCategoryStoreAdmin({ name })
      }
      saved={id ? 'Category Updated successfully' : 'Category added successfully'}
      whenEmpty="Please enter name!"
      onBack={navigation.goBack}
    />
  )
}
