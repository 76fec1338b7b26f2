import type { Amount } from '@/shared/money'
import { type Choice, type Id, isId, sameId } from '@/store/records'

export interface ExpenseRecord {
  id: Id
  name?: string
  expenses_type_id?: Id
  /** The type's name, in lists and reports. */
  expenses_type?: string
  amount?: Amount
  /** The id of a payment mode. */
  payment_type?: Id
  /** In seconds, like `created_at`. */
  payment_date?: number | string
  remark?: string | null
  created_at?: number | string
}

/** What both forms of an expense ask for. */
export interface ExpenseValues {
  name: string
  expenses_type_id: Id
  payment_type: Id
  payment_date: number | string
  amount: string
}

export const noExpense: ExpenseValues = {
  name: '',
  expenses_type_id: '',
  payment_type: '',
  payment_date: '',
  amount: '',
}

export const isIncomplete = ({ name, expenses_type_id, payment_type, payment_date, amount }: ExpenseValues) =>
  [name, amount].includes('') || ![expenses_type_id, payment_type].every(isId) || !Number(payment_date)

const usualModes: Record<Id, string> = { 1: 'Cash', 2: 'Cheque' }

/** The school's own word for how an expense was paid; the usual one where its modes don't tell. */
export const modeOf = ({ payment_type = '' }: ExpenseRecord, modes: Choice[]) =>
  modes.find(({ id }) => sameId(id, payment_type))?.name || (usualModes[payment_type] ?? 'NEFT')
