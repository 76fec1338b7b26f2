/*
 * Gives the two fee reports one common form, so that a single list can show either. Each loader
 * passes the page parameters to its own service call, waits for the reply and has asEntries turn
 * the raw rows into entries with that report's mapper. The right named beside the loader travels
 * with it, so the list cannot pair one report's data with the other's right.
 */
import type { Fact } from '@/components/blocks/Facts'
import type { Value } from '@/components/blocks/isFilled'
import { joinFilled } from '@/components/blocks/isFilled'
import { type PageLoad, rowsOf } from '@/components/blocks/pages'
import { type Reply, Services } from '@/services'
import type { Right } from '@/shared/modules'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'
import { type CollectionReportRow, linesOf } from '../student/receipts'

/** What a student still owes in a year. */
interface PendingReportRow {
  avatar?: string
  name?: string
  class?: string
  section?: string
  phone?: string
  total?: Amount
  total_collect_amount?: Amount
  pending?: Amount
}

/** What a report's row shows, and what it adds when it is opened. */
export interface Entry {
  /** Pending rows have none. */
  id?: Id
  name?: string
  picture?: string
  lines: Value[]
  amount: Amount
  details: Fact[]
}

export interface Report {
  right: Right
  load: PageLoad<Entry>
}

/**
 * Only data is replaced; the other fields of the reply are kept as they came.
 */
const asEntries = <Row>(reply: Reply<Row[]>, entryOf: (row: Row) => Entry) => ({
  ...reply,
  data: rowsOf(reply).map(entryOf),
})

/**
 * The opened details reuse the facts that linesOf builds for receipts, so their labels are not
 * written a second time here.
 */
function collected(row: CollectionReportRow): Entry {
  const { number, date, amount, mode } = linesOf(row)
  return {
    id: row.student_fee_id,
    name: row.student_name,
    picture: row.avatar,
    lines: [row.class_name, row.status],
    amount: row.total_collect_amount,
    details: [number, date, amount, mode],
  }
}

/**
 * The word Pending is fixed text, not a status read from the row, and class and section share one
 * line.
 */
const owed = (row: PendingReportRow): Entry => ({
  name: row.name,
  picture: row.avatar,
  lines: [joinFilled([row.class, row.section]), 'Pending'],
  amount: row.pending,
  details: [
    ['Mobile: ', row.phone],
    ['Total: ', row.total],
    ['Collection: ', row.total_collect_amount],
    ['Pending: ', row.pending],
  ],
})

export const collectionReport: Report = {
  right: 'feeCollectionReport',
  load: async params =>
    asEntries(await Services.getStudentFeeCollectionReportAdmin<CollectionReportRow[]>(params), collected),
}

export const pendingReport: Report = {
  right: 'feePendingReport',
  load: async params =>
    asEntries(await Services.getStudentFeePendingReportAdmin<PendingReportRow[]>(params), owed),
}
