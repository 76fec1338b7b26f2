/*
 * Lists the expense types and lets them be added, renamed and deleted. The list, the row menu and
 * the deletion share `types`: the menu works on its rows, and a confirmed deletion reloads it.
 * Adding and renaming both lead to the same form, which tells them apart by its params.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { RowCard } from '@/components/blocks/RowCard'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { AddButton } from '@/components/buttons/AddButton'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'

export interface ExpenseType {
  id: number
  name: string
  created_at: number
}

export function ExpenseTypes({ navigation }: StaffScreen<'ListExType'>) {
  // Loading on focus matters because the form is a separate screen: a type added there has to
  // stand in the list on return.
  const types = usePagedList<ExpenseType>(Services.getExpensesTypeListAdmin, { when: 'focus' })
  const { run } = useAction()
  // The arrow around `remove` puts off reading it until the entry is pressed, as the constant is
  // set only after this call.
  const menu = useRowMenu(types, [
    { name: 'Edit', run: type => navigation.navigate('AddExtType', { ...type }) },
    { name: 'Delete', run: type => remove(type) },
  ])
  // Nothing but the id is sent, and the reload waits for the success message to be closed.
  const remove = ({ id }: ExpenseType) =>
    run(() => Services.deleteExpensesTypeAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this expense type ?' },
      ok: { title: 'Success', text: 'Expense type deleted successfully', after: types.reload },
    })

  return (
    <Page>
      <HeaderWithCart isBack title="Expense Type" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={types}
        hint={menu.hint}
        renderRow={type => (
          <RowCard {...menu.row(type)}>
            <Text kind="name">{type.name}</Text>
            <Text kind="detail">{UnixToDate(type.created_at, 'dat')}</Text>
          </RowCard>
        )}
      />
      <AddButton go={() => navigation.navigate('AddExtType')} />
    </Page>
  )
}
