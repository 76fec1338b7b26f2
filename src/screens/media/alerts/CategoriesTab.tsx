/*
 * Lists the alert categories, each numbered by its place in the list, and lets them be added,
 * edited and deleted. The list is keyed by the round and loads on focus, so a category saved in
 * the form shows up on return. Paging, the menu and the page's frame are shared with the tab of
 * alerts.
 */
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { usePagedList } from '@/components/blocks/usePagedList'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { Space } from '@/shared/space'
import type { Id } from '@/store/records'
import { TabPage, type TabProps, useTabMenu } from './TabPage'

export type InstaCategory = { id: Id; name?: string }

export function CategoriesTab({ navigation, tabs, round }: TabProps) {
  // Apart from the 'alerts' right of the other tab: someone who may not change alerts may still
  // edit categories.
  const access = useAccess('alertCategories')
  const categories = usePagedList<InstaCategory>(Services.getInstaCategoryListAdmin, {
    access,
    key: round,
    when: 'focus',
  })
  const menu = useTabMenu(categories, access, {
    // The name has to travel along, as the form does not load the category and would otherwise
    // start empty.
    edit: ({ id, name }) => navigation.navigate('AddEditCat', { id, name, isSelectionOpen: false }),
    remove: Services.deleteInstaCategoryAdmin,
    question: 'Are you sure want to delete this Category ?',
  })
  return (
    <TabPage
      {...{ navigation, tabs, access }}
      header={menu.header}
      onAdd={() => navigation.navigate('AddEditCat')}
    >
      <PagedList
        list={categories}
        hint={menu.hint}
        joined
        pull
        renderRow={(category, position) => (
          <RowCard {...menu.row(category)} style={{ flexDirection: 'row', gap: Space.medium }}>
            <Text kind="amount" tone="school" style={{ minWidth: Space.huge }}>
              {position + 1}
            </Text>
            <Text kind="name" style={{ flex: 1 }}>
              {category.name}
            </Text>
          </RowCard>
        )}
      />
    </TabPage>
  )
}
