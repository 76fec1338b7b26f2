/*
 * Turns one child's daycare bills and visits into the rows of three tables. The two bill tables
 * come from one factory and differ only by status. The visit table filters by period, measures
 * each stay against the hours the child's category covers, and sends the summed excess beside the
 * page.
 */
import { about, type FamilyAsk, type Rows } from '../ask'
import type { DaycareBill, DaycareVisit } from '../school/daycare'
import { sum } from '../school/money'
import { billRow, visitRow } from './daycare'

const A_DAY = 86_400

/** 1 for a month, 2 for a quarter, and none for a bill over some days. */
function frequencyOf({ from, to }: DaycareBill) {
  // Dates are in seconds: a bill from the 1st to the 31st spans 30 days and gives 1, a span of 90
  // days gives 2, and a week gives null.
  const days = (to - from) / A_DAY
  return days > 80 ? 2 : days > 25 ? 1 : null
}

const billsThatAre =
  (status: DaycareBill['status']) =>
  ({ school, child, page }: FamilyAsk) =>
    page(
      about(child, school.daycare.bills)
        .filter(bill => bill.status === status)
        .map(bill => ({
          ...billRow(school, bill),
          bill_no: bill.receiptNumber,
          bill_type: frequencyOf(bill),
          month: new Date(bill.to * 1000).toLocaleDateString('en-US', { month: 'long', year: 'numeric' }),
          due_date: bill.due,
        })),
    )

/**
 * A visit without `leftAt` counts as 0 minutes, because its end falls back to the arrival.
 */
const minutesOf = ({ cameAt, leftAt = cameAt }: DaycareVisit) => Math.round((leftAt - cameAt) / 60)
const hoursText = (minutes: number) =>
  `${Math.floor(minutes / 60)} h ${String(minutes % 60).padStart(2, '0')} min`

/** A child's own visits to the daycare, and its bills once the office has approved them. */
export const familyDaycareBills: Rows<FamilyAsk> = {
  'get student/daycare-bill-pending-table-data': billsThatAre('approved'),
  'get student/daycare-bill-paid-table-data': billsThatAre('paid'),
  'get student/daycare-table-data': ({ school, child, params, page }) => {
    const [from, to] = [Number(params.start_date) || 0, Number(params.end_date) || Number.POSITIVE_INFINITY]
    // The added day keeps visits that begin during the last day, as `to` marks its start. Without
    // an end date the limit stays infinite.
    const visits = about(child, school.daycare.visits).filter(
      ({ cameAt }) => cameAt >= from && cameAt < to + A_DAY,
    )
    // The category's unit is in hours. A child whose category isn't found has nothing covered, so
    // the whole stay is extra.
    const covered =
      Number(school.daycare.categories.find(({ name }) => name === child.daycare)?.unit ?? 0) * 60
    // With 240 minutes covered, a stay of 275 gives 35. A shorter stay gives 0, so it can't offset
    // the excess of another visit.
    const extraOf = (visit: DaycareVisit) => Math.max(0, minutesOf(visit) - covered)
    const extra = sum(visits.map(extraOf))
    return page(
      visits.map(visit => ({
        ...visitRow(school, visit),
        hour: hoursText(extraOf(visit)),
        total_hour: hoursText(minutesOf(visit)),
      })),
      { total_hour: extra ? hoursText(extra) : '' },
    )
  },
}
