/*
 * Shows the school's expenses and is the way into adding one, managing the types and opening the
 * report. The rights from `access` go to the list loader and decide on the edit and delete entries
 * and on the plus button. The row menu feeds the header, the hint and each row, and a deletion
 * reloads the list.
 */
import type { StaffScreen } from '@/app/routes'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { useAccess } from '@/components/blocks/useAccess'
import { useAction } from '@/components/blocks/useAction'
import { usePagedList } from '@/components/blocks/usePagedList'
import { useRowMenu } from '@/components/blocks/useRowMenu'
import { CommonPlusWithMenu } from '@/components/buttons/CommonPlusWithMenu'
import { HeaderWithCart } from '@/components/headers/HeaderWithCart'
import { Services } from '@/services'
import { ExpenseRow } from './ExpenseRow'
import type { ExpenseRecord } from './expense'

/**
 * `as const` keeps the screen names as literal types instead of widening them to `string`. Each
 * must be a registered route.
 */
const addMenu = [
  { name: 'Add Expense', navigation: 'AddExpance' },
  { name: 'Expense Type', navigation: 'ListExType' },
  { name: 'Report', navigation: 'ListReport' },
] as const

export function ListExManager({ navigation }: StaffScreen<'ListExManager'>) {
  const access = useAccess('expenses')
  const expenses = usePagedList<ExpenseRecord>(Services.getExpensesListAdmin, { when: 'focus', access })
  const { run } = useAction()
  const menu = useRowMenu(expenses, [
    {
      name: 'Edit',
      offered: access.may('hasUpdateAccess'),
      // The whole expense goes along, but the form uses its `id` alone and loads the record
      // afresh.
      run: expense => navigation.navigate('AddExpance', { ...expense }),
    },
    { name: 'Delete', offered: access.may('hasDeleteAccess'), run: expense => remove(expense) },
  ])
  // Set after the menu is built, which works because the Delete entry calls it from within an
  // arrow.
  const remove = ({ id }: ExpenseRecord) =>
    run(() => Services.deleteExpensesAdmin({ id }), {
      ask: { title: 'Delete', text: 'Are you sure want to delete this expense?' },
      ok: { title: 'Success', text: 'Expense deleted successfully', after: expenses.reload },
    })

  // Without the right to add, the whole plus menu is absent, and with it this screen's links to
  // the types and the report.
  return (
    <Page>
      <HeaderWithCart isBack title="Expense Manager" onBack={navigation.goBack} {...menu.header} />
      <PagedList
        list={expenses}
        hint={menu.hint}
        renderRow={expense => <ExpenseRow expense={expense} {...menu.row(expense)} />}
      />
      {access.may('hasAddAccess') && <CommonPlusWithMenu menu={addMenu} navigation={navigation} />}
    </Page>
  )
}
