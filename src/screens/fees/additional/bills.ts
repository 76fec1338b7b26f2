import type { Payment } from '@/payments/payment'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'

/** An additional fee or a bill that is still to be paid. */
export interface PendingFee {
  id: Id
  amount: Amount
  fee_name?: string | null
  start_date?: number | string | null
  due_date?: number | string | null
  /** "billing" for a bill. */
  fee_type?: string
}

export interface PaidFee {
  id: Id
  amount: Amount
  fee_name?: string | null
  bill_date?: number | string | null
  receipt_date?: number | string | null
  download_link?: string | null
}

export const nameOf = ({ fee_name }: PendingFee) => fee_name || 'Billing'

export const moduleOf = ({ fee_type }: PendingFee) => (fee_type === 'billing' ? '245' : '121')

/** Bills and additional fees are counted apart by the service, so an id alone may come twice. */
export const keyOf = (fee: PendingFee) => `${moduleOf(fee)} ${fee.id}`

export const paymentOf = (fee: PendingFee, counter: number): Payment => ({
  module_id: moduleOf(fee),
  record_id: fee.id,
  amount: fee.amount,
  name: nameOf(fee),
  confirm: fee.fee_type === 'billing' ? 'processBillFeePayment' : 'feeProcessAdditionalFeePayment',
  whenBooked: [{ type: 'REMOVE_COUNTERS', payload: { type: 'fees', counter } }],
})
