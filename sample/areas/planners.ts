/*
 * Shows the planners that the school has sent, by category and as filtered tables, to families and
 * to staff. The function records builds the table handler for either side, with isWanted choosing
 * the planners and isUnseen marking the new ones. What an account hasn't seen is held in
 * account.unseen, which is read here but not changed.
 */
import { type Ask, found, type Rows } from '../ask'
import { type Planner, plannerCategories, plannerModuleOf } from '../school/planners'
import { dayText } from '../school/time'

/**
 * The unseen ids are kept per module of the account. Without a set for that module the result is
 * undefined, so the planner counts as seen.
 */
const isUnseen = ({ account }: Ask, { id }: Planner) => account.unseen[plannerModuleOf(account)]?.has(id)
const filesOf = ({ files }: Planner) => files.map(file_name => ({ file_name }))

/** The bounds of the period count as whole days. */
function isWanted({ params }: Ask, { category, subCategory, subject, at }: Planner) {
  // Each filter that is left out lets everything pass; the search falls back to an empty text,
  // which every subject contains. Ids arrive as texts, so the planner's own are turned into text
  // to compare.
  const { category_id, sub_category_id, search = '', start_date, end_date } = params
  return (
    (!category_id || category_id === String(category.id)) &&
    (!sub_category_id || sub_category_id === String(subCategory.id)) &&
    subject.toLowerCase().includes(search.toLowerCase()) &&
    (!start_date || dayText(at) >= dayText(Number(start_date))) &&
    (!end_date || dayText(at) <= dayText(Number(end_date)))
  )
}

/** The two sides get the names of the categories in different fields. */
const records = (category: string, subCategory: string) => (ask: Ask) => {
  const rows = ask.school.planners
    .filter(planner => isWanted(ask, planner))
    .map(planner => ({
      id: planner.id,
      subject_name: planner.subject,
      [category]: planner.category.name,
      [subCategory]: planner.subCategory.name,
      created_at: planner.at,
      view_status: isUnseen(ask, planner) ? 0 : 1,
      attachment: filesOf(planner),
    }))
  // A request without perPage gets the bare list of rows, one with it gets a page.
  return ask.params.perPage ? ask.page(rows) : rows
}

/**
 * Built once on loading, as the categories are fixed; the counts of unseen planners are added per
 * request.
 */
const categoryRows = plannerCategories.map(({ id, name }) => ({ category_id: id, category_name: name }))

export const planners: Rows = {
  'get communication-category-folder': ask =>
    categoryRows.map(row => ({
      ...row,
      read_count: ask.school.planners.filter(
        each => each.category.id === row.category_id && isUnseen(ask, each),
      ).length,
    })),
  'get communication-category-list': ({ page }) => page(categoryRows),
  'get communication-sub-category-list': ({ params }) =>
    found(plannerCategories, params.category_id).subCategories.map(({ id, name }) => ({
      sub_category_id: id,
      sub_category_name: name,
    })),
  'get parent/communication-table-data': records('category_name', 'sub_category_name'),
  'get parent/communication-show': ({ school, params }) => {
    // The lookup covers all planners, and the first member of the staff is named as the sender of
    // each.
    const planner = found(school.planners, params.id)
    return [
      {
        subject_name: planner.subject,
        category: planner.category.name,
        sub_category: planner.subCategory.name,
        added_by: school.staff[0].name,
        message: planner.message,
        attachment: filesOf(planner),
        download_status: planner.downloadStatus,
        download_role: planner.downloadRole,
      },
    ]
  },
}

export const staffPlanners: Rows = {
  'get communication-table-data': records('category', 'sub_category'),
  'get staff/communication-table-data': records('category', 'sub_category'),
}
