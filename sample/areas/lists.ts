import { type Ask, done, found, nextId, type Params, type Rows, refuse, remove } from '../ask'
import type { School } from '../school'
import { type List, type ListRow, openLists } from '../school/lists'
import { now } from '../school/time'
import { idsIn } from './pickers'

const rowsOf = (list: string): Record<string, (ask: Ask) => unknown> => ({
  [`get ${list}-table-data`]: ({ school, page }) => page(school.lists[list].rows),
  [`get ${list}-edit`]: ({ school, params }) => [found(school.lists[list].rows, params.id)],
  [`post ${list}-store`]: ({ school, params }) => {
    const { rows } = school.lists[list]
    const id = nextId(rows)
    rows.unshift({ ...params, id, name: nameIn(params, school.lists[list]), created_at: now() })
    return done('Saved successfully.')
  },
  [`post ${list}-update`]: ({ school, params }) => {
    const row = found(school.lists[list].rows, params.id)
    Object.assign(row, params, { id: row.id, name: nameIn(params, school.lists[list], row) })
    return done('Updated successfully.')
  },
  [`post ${list}-destroy`]: ({ school, params }) => {
    const { rows } = school.lists[list]
    for (const id of idsIn(params.id)) remove(rows, id)
    return done('Deleted successfully.')
  },
})

function nameIn(params: Params, { rows, sentAs, mayRepeat }: List, own?: ListRow) {
  const name = params[sentAs]?.trim()
  if (!name) refuse('The name field is required.')
  const isTaken = rows.some(row => row !== own && row.name.toLowerCase() === name.toLowerCase())
  if (isTaken && !mayRepeat) refuse('The name has already been taken.')
  return name
}

/** Expenses name their type, which may have been renamed since. */
function expensesOf({ lists }: School): ListRow[] {
  const types = lists['expenses-type'].rows
  return lists.expenses.rows.map(expense => ({
    ...expense,
    expenses_type: types.find(({ id }) => String(id) === String(expense.expenses_type_id))?.name ?? '',
  }))
}

/** The school's own lists: shown, added to, changed and shortened in one way. */
export const lists: Rows = {
  ...Object.fromEntries(Object.keys(openLists()).flatMap(list => Object.entries(rowsOf(list)))),
  'get expenses-table-data': ({ school, page }) => page(expensesOf(school)),
  'get expenses-report-data': ({ school, params, page }) => {
    const { start_date, end_date, payment_type, expenses_type_id } = params
    return page(
      expensesOf(school).filter(
        expense =>
          (!start_date || expense.created_at >= Number(start_date)) &&
          (!end_date || expense.created_at <= Number(end_date) + 86_400) &&
          (!payment_type || String(expense.payment_type) === payment_type) &&
          (!expenses_type_id || String(expense.expenses_type_id) === expenses_type_id),
      ),
    )
  },
}
