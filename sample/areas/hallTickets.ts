/*
 * Lists the school's hall tickets, split at `day(0)` into archived and current, where one that
 * ends exactly then is still current. It hands out a ticket's download path unless its `hold`
 * stands in the way.
 */
import { done, type FamilyAsk, found, type Rows, refuse } from '../ask'
import { day } from '../school/time'

export const hallTickets: Rows<FamilyAsk> = {
  'get parent/exam-management-hallticket-table-data': ({ school, params, page }) =>
    page(
      school.hallTickets
        .filter(({ to }) => (params.type === 'archive' ? to < day(0) : to >= day(0)))
        .map(({ id, exam, category, from, to }) => ({
          id,
          exam_name: exam,
          category_name: category,
          start_date: from,
          end_date: to,
        })),
    ),
  'post parent/exam-management-hallticket-generate': ({ school, params }) => {
    const { id, hold } = found(school.hallTickets, params.id)
    if (hold === 'open fees') refuse('Please pay the open fees to get this hall ticket.')
    // Unlike open fees this is no refusal: the family gets a message with null in place of the
    // download.
    if (hold === 'not ready') return done('This hall ticket is not ready yet.', null)
    return { download: `/files/document/hall-ticket-${id}.pdf` }
  },
}
