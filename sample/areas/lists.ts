/*
 * Gives the school's plain lists one common set of calls, generated by rowsOf for the names that
 * openLists returns. What differs between lists, such as the field that carries the name or an
 * amount, is read from the list itself at the time of the call. Expenses add a report and a table
 * of their own, which is spread in after the generated calls and so wins over one of the same
 * name.
 */
import { type Ask, done, found, nextId, type Params, type Rows, refuse, remove, reply } from '../ask'
import type { School } from '../school'
import { type List, type ListRow, openLists } from '../school/lists'
import { paiseOf } from '../school/money'
import { now } from '../school/time'
import { idsIn } from './pickers'

/** Whoever names no size of a page gets the whole list. */
const pageOrAll = ({ params, page }: Ask, rows: ListRow[]) =>
  params.perPage ? page(rows) : reply(rows, { page: 0 })

const rowsOf = (list: string): Record<string, (ask: Ask) => unknown> => ({
  [`get ${list}-table-data`]: ask => pageOrAll(ask, ask.school.lists[list].rows),
  [`get ${list}-edit`]: ({ school, params }) => [found(school.lists[list].rows, params.id)],
  [`post ${list}-store`]: ({ school, params }) => {
    const { rows, fresh } = school.lists[list]
    const id = nextId(rows)
    checkAmount(params, school.lists[list])
    // The order of the spreads decides who wins: the form overrides the list's defaults, while id,
    // name and created_at come last and cannot be set by the form.
    rows.unshift({ ...fresh, ...params, id, name: nameIn(params, school.lists[list]), created_at: now() })
    return done('Saved successfully.')
  },
  [`post ${list}-update`]: ({ school, params }) => {
    const row = found(school.lists[list].rows, params.id)
    checkAmount(params, school.lists[list])
    // Setting the id again keeps the stored one, which the form's text would otherwise replace.
    Object.assign(row, params, { id: row.id, name: nameIn(params, school.lists[list], row) })
    return done('Updated successfully.')
  },
  [`post ${list}-destroy`]: ({ school, params }) => {
    const { rows } = school.lists[list]
    // One call can delete several rows, as the id field may name more than one.
    for (const id of idsIn(params.id)) remove(rows, id)
    return done('Deleted successfully.')
  },
})

function checkAmount(params: Params, { amountIn }: List) {
  if (amountIn && Number.isNaN(paiseOf(params[amountIn]))) refuse(`The ${amountIn} must be a number.`)
}

/**
 * Names are trimmed and compared without regard to case, so "Bus " clashes with "bus". On an
 * update the row itself is skipped, or saving it under an unchanged name would be refused.
 */
function nameIn(params: Params, { rows, sentAs, mayRepeat }: List, own?: ListRow) {
  const name = params[sentAs]?.trim()
  if (!name) refuse('The name field is required.')
  const isTaken = rows.some(row => row !== own && row.name.toLowerCase() === name.toLowerCase())
  if (isTaken && !mayRepeat) refuse('The name has already been taken.')
  return name
}

/** Expenses name their type, which may have been renamed since. */
function expensesOf({ lists }: School): ListRow[] {
  // Both ids are compared as text, because an id that came in with a form is text while a type's
  // own id may be a number.
  const types = lists['expenses-type'].rows
  return lists.expenses.rows.map(expense => ({
    ...expense,
    expenses_type: types.find(({ id }) => String(id) === String(expense.expenses_type_id))?.name ?? '',
  }))
}

/** The school's own lists: shown, added to, changed and shortened in one way. */
export const lists: Rows = {
  ...Object.fromEntries(Object.keys(openLists()).flatMap(list => Object.entries(rowsOf(list)))),
  'get expenses-table-data': ask => pageOrAll(ask, expensesOf(ask.school)),
  'get expenses-report-data': ({ school, params, page }) => {
    const { start_date, end_date, payment_type, expenses_type_id } = params
    // A filter left empty lets all expenses pass, and both dates belong to the period.
    return page(
      expensesOf(school).filter(
        expense =>
          (!start_date || expense.created_at >= Number(start_date)) &&
          (!end_date || expense.created_at <= Number(end_date)) &&
          (!payment_type || String(expense.payment_type) === payment_type) &&
          (!expenses_type_id || String(expense.expenses_type_id) === expenses_type_id),
      ),
    )
  },
}
