import { isFilled, type Value } from '@/components/blocks/isFilled'
import { UnixToDate } from '@/shared/dates'
import type { Right } from '@/shared/modules'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'
import type { ExpenseRecord } from '../expenses/expense'

export interface FeeType {
  id: Id
  name?: string
  order_no?: string | number
  status?: string
  /** In seconds. */
  created_at?: number | string
}

export interface FeeFine {
  id: Id
  /** With "Percentage" the fine is a share; with any other it is in rupees. */
  fine_type?: string
  fine?: Amount
  /** "Applicable" or "Not Applicable". */
  status?: string
}

/** What a form of the setup is opened with to change a row. */
export interface Edited<Row> {
  id: Id
  data: Row
  hasUpdateAccess?: boolean
}

/** A row of any of the three lists. */
export type SetupRecord = FeeType & FeeFine & ExpenseRecord

/** What a row reads. */
interface RowWords {
  name: Value
  lines: Value[]
  end?: Value
}

export interface SetupTab {
  heading: string
  right: Right
  load: 'getFeeTypeListAdmin' | 'getFeeFineListAdmin' | 'getExpensesListAdmin'
  remove: 'deleteFeeTypeAdmin' | 'deleteFeeFineAdmin' | 'deleteExpensesAdmin'
  question: string
  form: 'AddFeeCopy' | 'AddFineFee' | 'AddExpencesFee'
  /** "Edit" takes the mark off its row even where it is refused. */
  unmarksAtEdit?: boolean
  wordsOf(row: SetupRecord): RowWords
}

const inRupees = (amount: Amount) => isFilled(amount) && `₹ ${amount}`

function fineText({ fine_type, fine }: FeeFine) {
  const share = Number.parseFloat(`${fine}`)
  return fine_type === 'Percentage' ? isFilled(share) && `${share}%` : inRupees(fine)
}

export const feeTypesTab: SetupTab = {
  heading: 'Fee Type',
  right: 'feeTypes',
  load: 'getFeeTypeListAdmin',
  remove: 'deleteFeeTypeAdmin',
  question: 'Are you sure want to delete this Fee Type ?',
  form: 'AddFeeCopy',
  wordsOf: ({ name, status, created_at }) => ({ name, lines: [status, UnixToDate(created_at, 'dat')] }),
}

export const finesTab: SetupTab = {
  heading: 'Fine Configuration',
  right: 'fines',
  load: 'getFeeFineListAdmin',
  remove: 'deleteFeeFineAdmin',
  question: 'Are you sure want to delete this Fine Configuration ?',
  form: 'AddFineFee',
  wordsOf: fine => ({ name: fine.fine_type, lines: [fineText(fine)], end: fine.status }),
}

export const expensesTab: SetupTab = {
  heading: 'Add Expense',
  right: 'expenses',
  load: 'getExpensesListAdmin',
  remove: 'deleteExpensesAdmin',
  question: 'Are you sure want to delete this Add Experience ?',
  form: 'AddExpencesFee',
  unmarksAtEdit: true,
  wordsOf: ({ expenses_type, amount }) => ({ name: expenses_type, lines: [inRupees(amount)] }),
}
