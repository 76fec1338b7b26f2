import { type Ask, done, found, type Rows, refuse } from '../ask'
import { openLists } from '../school/lists'
import { now } from '../school/time'

const rowsOf = (list: string): Record<string, (ask: Ask) => unknown> => ({
  [`get ${list}-table-data`]: ({ school, page }) => page(school.lists[list].rows),
  [`get ${list}-show`]: ({ school, params }) => found(school.lists[list].rows, params.id),
  [`get ${list}-edit`]: ({ school, params }) => found(school.lists[list].rows, params.id),
  [`post ${list}-store`]: ({ school, params }) => {
    const { rows, sentAs } = school.lists[list]
    const { id: _none, ...fields } = params
    const name = nameIn(fields, sentAs, rows)
    const id = Math.max(0, ...rows.map(row => row.id)) + 1
    rows.unshift({ ...fields, id, name, created_at: now() })
    return done('Saved successfully.')
  },
  [`post ${list}-update`]: ({ school, params }) => {
    const { rows, sentAs } = school.lists[list]
    const row = found(rows, params.id)
    const name = nameIn(
      params,
      sentAs,
      rows.filter(other => other !== row),
    )
    Object.assign(row, params, { id: row.id, name })
    return done('Updated successfully.')
  },
  [`post ${list}-destroy`]: ({ school, params }) => {
    const { rows } = school.lists[list]
    rows.splice(rows.indexOf(found(rows, params.id)), 1)
    return done('Deleted successfully.')
  },
})

function nameIn(params: Record<string, string>, sentAs: string, others: { name: string }[]) {
  const name = params[sentAs]?.trim()
  if (!name) refuse('The name field is required.')
  if (others.some(other => other.name.toLowerCase() === name.toLowerCase())) {
    refuse('The name has already been taken.')
  }
  return name
}

/** The school's own lists: shown, added to, changed and shortened in one way. */
export const lists: Rows = Object.fromEntries(
  Object.keys(openLists()).flatMap(list => Object.entries(rowsOf(list))),
)
