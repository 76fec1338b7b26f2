import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddIfAllowed } from '@/components/buttons/AddIfAllowed'
import { SimpleHeader } from '@/components/headers/SimpleHeader'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'
import { deleting } from './deleting'

interface MenuNameRecord {
  id: Id
  name?: string | null
  created_at?: number | string
}

/** The names of the menus that the kitchen cooks. */
export function AddMealCalender({ navigation }: StaffScreen<'AddMealCalender'>) {
  const access = useAccess('mealMenus')
  const names = usePagedList<MenuNameRecord>(Services.getMenuNameAdmin, { when: 'focus', access })
  const { run } = useAction()
  const menu = useRowMenu(names, [
    {
      name: 'Edit',
      offered: access.may('hasEditAccess'),
      run: ({ id, name }) => navigation.navigate('AddMealMenu', { id, name: name ?? '' }),
    },
    {
      name: 'Delete',
      offered: access.may('hasDeleteAccess'),
      run: ({ id }) =>
        run(() => Services.deleteMenuNameAdmin({ id }), {
          ...deleting('Are you sure want to delete this Meal Item ?'),
          ok: () => names.drop(id),
        }),
    },
  ])

  return (
    <Page>
      <SimpleHeader isBack title="Meal Menu" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={names}
        hint={menu.hint}
        renderRow={record => (
          <RowCard {...menu.row(record)} onPress={menu.marked.length > 0 ? menu.unmark : undefined}>
            <Text kind="name">{record.name}</Text>
            <Text kind="detail">{UnixToDate(record.created_at)}</Text>
          </RowCard>
        )}
      />
      <AddIfAllowed access={access} go={() => navigation.navigate('AddMealMenu')} />
    </Page>
  )
}
