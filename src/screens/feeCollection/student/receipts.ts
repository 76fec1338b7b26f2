import type { Fact } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { rowsOf } from '@/components/blocks/pages'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Amount } from '@/shared/money'
import { type Id, sameId } from '@/store/records'

/** One collected payment and its receipt. */
export interface CollectionReportRow {
  student_fee_id: Id
  receipt_no?: Id | null
  /** In seconds. */
  receipt_date?: number | string
  total_collect_amount?: Amount
  payment_mode?: string | null
  admin_remark?: string | null
  /** "-" for a payment without a cheque. */
  cheque_no?: Id | null
  /** "pending" or "Pending" while a cheque waits to be cleared. */
  status?: string | null
  receipt_file?: string
  /** These come in the report of the whole school. */
  avatar?: string
  student_name?: string
  class_name?: string
  fine_amount?: Amount
}

export const receiptId = (receipt: CollectionReportRow) => receipt.student_fee_id

const isCheque = ({ cheque_no }: CollectionReportRow) => isFilled(cheque_no) && cheque_no !== '-'
const isPending = ({ status }: CollectionReportRow) => status === 'pending' || status === 'Pending'

export const awaitsClearing = (receipt: CollectionReportRow) => isCheque(receipt) && isPending(receipt)

/** What a receipt says; each screen picks its lines and their order. */
export const linesOf = (receipt: CollectionReportRow, dateStyle?: 'dat') =>
  ({
    number: ['Receipt No:', receipt.receipt_no],
    amount: ['Collect Fee:', receipt.total_collect_amount],
    date: ['Payment Date:', UnixToDate(receipt.receipt_date, dateStyle)],
    mode: ['Pay Mode:', receipt.payment_mode],
    remark: ['Admin remarks:', receipt.admin_remark],
    cheque: ['Cheque Number :', isCheque(receipt) && receipt.cheque_no],
    status: ['Status:', !isPending(receipt) && receipt.status],
  }) satisfies Record<string, Fact>

const chequeOutcomes = { Bounce: '3', Clear: '2' } as const
export type ChequeOutcome = keyof typeof chequeOutcomes

export const settleCheque = ({ student_fee_id }: CollectionReportRow, outcome: ChequeOutcome, year?: Id) =>
  Services.studentFeeChangeChequeStatusAdmin({
    perPage: 10,
    page: 0,
    student_fee_id,
    status: chequeOutcomes[outcome],
    year,
  })

/** The file of one receipt, out of a reply that may hold those of others. */
export async function receiptFileOf({ student_fee_id }: CollectionReportRow) {
  const entries = rowsOf(
    await Services.studentFeeReceiptDataAdmin<Partial<CollectionReportRow>[]>({
      perPage: 10,
      page: 0,
      student_fee_id,
    }),
  )
  const own = entries.find(entry => sameId(entry.student_fee_id, student_fee_id))
  return (own ?? (entries.length === 1 ? entries[0] : undefined))?.receipt_file
}
