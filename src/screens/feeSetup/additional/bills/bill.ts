import type { Test } from '@/components/blocks/useForm'
import { type Amount, paise } from '@/shared/money'
import { type Id, sameId } from '@/store/records'

/** One student's bill of one additional fee. Its times are in seconds. */
export interface AdditionalFeeBill {
  id: Id
  fee_name?: string
  category?: string | null
  created_at?: number | string
  due_date?: number | string | null
  amount?: Amount
  /** Set once it is collected. */
  fee_paid?: Id | boolean | null
  receipt_date?: number | string | null
  receipt_no?: Id | null
  description?: string | null
  /** The address of the receipt's file. */
  receipt?: string | null
}

/** What the service proposes for collecting a bill. */
export interface CollectionDetails {
  /** What the payment is booked against; it need not be the bill's. */
  id: Id
  receipt_no?: Id | null
  amount?: Amount
}

export const noPayment = {
  payment_mode: '' as Id,
  receipt_date: undefined as number | undefined,
  receipt_no: '',
  cheque_no: '',
  bank_name: '',
  cheque_date: undefined as number | undefined,
  reference_no: '',
  remark: '',
  amount: '',
}

type Payment = typeof noPayment

export const isCheque = ({ payment_mode }: Payment) => sameId(payment_mode, 2)
export const hasReference = ({ payment_mode }: Payment) => sameId(payment_mode, 3)

export const tests: Test<Payment>[] = [
  [
    'Please select account details!',
    payment => isCheque(payment) && !(payment.cheque_no && payment.bank_name && payment.cheque_date),
  ],
  ['Please enter reference number.', payment => hasReference(payment) && !payment.reference_no],
  [
    'Please select require fields',
    ({ receipt_date, payment_mode, amount, receipt_no }) =>
      !receipt_date || payment_mode === '' || !paise(amount) || !receipt_no,
  ],
]

/** What was typed for another mode stays in the form, and out of the receipt. The amount is the bill's own. */
export const requestOf = (payment: Payment, id?: Id) => ({
  receipt_no: payment.receipt_no,
  receipt_date: payment.receipt_date,
  payment_mode: payment.payment_mode,
  cheque_no: isCheque(payment) ? payment.cheque_no : '',
  cheque_date: isCheque(payment) ? payment.cheque_date : null,
  bank_name: isCheque(payment) ? payment.bank_name : null,
  reference_no: hasReference(payment) ? payment.reference_no : null,
  remark: payment.remark,
  id,
})
