import { filled } from '@/components/blocks/useForm'
import type { Amount } from '@/shared/money'
import type { Choice, Id } from '@/store/records'

/** A bill as the desk gets it. Its `total` may hold charges that have no field here. */
export interface BillToCollect {
  month_charge?: Amount
  extra_charge?: Amount
  meal_charge?: Amount
  pickup_charge?: Amount
  discount?: Amount
  total?: Amount
  receipt_no?: Id | null
}

interface Collection {
  receipt_no: string
  collected_date?: number
  mode?: Choice
  cheque_no: string
  cheque_date: number | null
  bank_name: string
  remark: string | null
}

const noCheque = { cheque_no: '', cheque_date: null, bank_name: '' }

export const emptyCollection: Collection = { receipt_no: '', ...noCheque, remark: null }

export const isByCheque = ({ mode }: Collection) => mode?.name === 'Cheque'

export const isIncomplete = (values: Collection) =>
  !filled(values, 'receipt_no', 'collected_date', 'mode') ||
  (isByCheque(values) && !filled(values, 'cheque_no', 'cheque_date', 'bank_name'))

/** The form keeps a cheque's details when another mode is chosen, but they don't go along then. */
export function requestOf(values: Collection, bill_id: Id) {
  const { cheque_no, cheque_date, bank_name } = isByCheque(values) ? values : noCheque
  return {
    receipt_no: values.receipt_no,
    collected_date: values.collected_date,
    payment_mode: values.mode?.id,
    cheque_no,
    cheque_date,
    bank_name,
    remark: values.remark,
    discount: 0,
    bill_id,
  }
}
