import { detailsOf, type InstalmentDetails } from '@/components/payments/instalmentDetails'
import { Services } from '@/services'
import { type Amount, paise } from '@/shared/money'
import { listOf } from '@/shared/replies'
import type { Id } from '@/store/records'

export interface FeeHead {
  fee_type: string
  amount: Amount
}

export interface Instalment {
  student_fee_schedule_id: Id
  installment_no: Id
  installment_amount: Amount
  total_installment_amount?: Amount
  student_discount_amount?: Amount
  schedule_deduct?: FeeHead[] | null
  /** In seconds; the service writes "null" for none. */
  due_date?: number | string | null
  part_due_date?: number
  status?: string
  paid_amount?: Amount
  total_amount?: Amount
  fee_discount_amount?: Amount
  late_fee?: Amount
  net_due?: Amount
  /** Missing where the service gave none. */
  partPayments?: InstalmentDetails
}

export interface Receipt {
  payment_mode?: string
  total_collect_amount: Amount
  receipt_date?: number
  receipt_file?: string | null
}

/** A child's fees of one academic year. */
export interface FeeRecord {
  total?: Amount
  discount?: Amount
  paid?: Amount
  pending?: Amount
  late_fee?: Amount
  fee_structure_web?: FeeHead[] | null
  schedule?: Instalment[] | null
  fee_receipt?: Receipt[] | null
  /** The instalments in their order, with their details. */
  fee_schedule: Instalment[]
}

/** Whole rupees; 0 for what is no amount. */
export const whole = (amount: Amount) => Math.trunc(paise(amount) / 100) || 0

/** An instalment whose details don't come is still due. */
const withDetails = async (instalment: Instalment): Promise<Instalment> => ({
  ...instalment,
  partPayments: await detailsOf(instalment.student_fee_schedule_id),
})

/** Nothing for a year without fees, which the service answers with a list. */
export async function loadFeeRecord(year?: Id): Promise<FeeRecord | undefined> {
  const { data } = await Services.parentFeeListView<FeeRecord | unknown[] | null>({ year })
  if (!data || Array.isArray(data)) return undefined
  const instalments = await Promise.all(listOf(data.schedule).map(withDetails))
  instalments.sort((one, other) => Number(one.installment_no) - Number(other.installment_no))
  return { ...data, fee_schedule: instalments }
}

export const isSettled = ({ status }: Instalment) => status === 'paid'

/** In whole percent. */
export function sharePaid(instalment: Instalment) {
  if (isSettled(instalment)) return 100
  const share = Math.round((paise(instalment.paid_amount) * 100) / paise(instalment.total_amount))
  return Number.isFinite(share) ? share : 0
}

export const rowNumber = (position: number) => `0${position + 1}`
