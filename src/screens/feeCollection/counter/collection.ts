import { isFilled } from '@/components/blocks/isFilled'
import { type Amount, paise, price, rupees } from '@/shared/money'
import { listOf } from '@/shared/replies'
import type { Choice, Id } from '@/store/records'

/** A student's fee plan of one year. */
export interface FeePlan {
  arr_class_fee_type?: ({ fee_type_id: Id; class_fee_config_id?: Id } | null)[] | null
  scheduledata?: (Choice | null)[] | null
  receipt_no?: Id | null
  student_id?: Id | null
  pending_fee?: Amount
}

export interface ScheduledFee {
  fee_type?: string | null
  amount?: Amount
}

/** What the service has said of the schedule, the date and the amount that are now in the form. */
export interface Answers {
  plan?: FeePlan
  schedule?: { scheduledFee: ScheduledFee[]; fee_discount_amount?: Amount }
  late?: { fineAmount?: Amount; installment_amount?: Amount; balance_amount?: Amount }
  advance?: {
    instalments: { advance_amount?: Amount; total_amount?: Amount }[]
    pending_fee?: Amount
    /** The amount was above the pending fee that the form knew when it asked. */
    isCapped: boolean
  }
}

/** What stands in the form. Its dates are in seconds. */
export interface Entry {
  receipt_no: string
  receipt_date?: number
  schedule?: Choice
  mode?: Choice
  cheque_no: string
  cheque_date?: number
  bank: string
  referenceNo: string
  /** Only once it was typed; until then the service's counts. */
  late_fee?: string
  amount: string
  due_date?: number
  remark?: string
  admin_remark?: string
}

export const schedulesOf = (plan?: FeePlan) =>
  listOf(plan?.scheduledata).filter(({ id }) => typeof id === 'string' && id !== '')

export const isCheque = (mode?: Choice) => mode?.name === 'Cheque'
export const hasReference = (mode?: Choice) => mode?.name === 'Online' || mode?.name === 'Debit/Credit card'

const counted = (amount: Amount) => paise(amount) || 0

/** In paise. Whatever is no plain number counts as nothing: a sign, a comma, a word. */
export const typedAmount = (text: string) => (/^\d*\.?\d*$/.test(text.trim()) ? counted(text) : 0)

/** The sums of the form in paise; there are none until the schedule's amounts and its late fee have both come. */
export function figuresOf(entry: Entry, { schedule, late, advance }: Answers) {
  if (!schedule || !late) return undefined
  const lateFee =
    entry.late_fee === undefined
      ? counted(late.fineAmount)
      : Math.max(0, Number.parseInt(entry.late_fee, 10) || 0) * 100
  const discount = counted(schedule.fee_discount_amount)
  const due = Math.max(0, counted(late.balance_amount) + lateFee - discount)
  const typed = typedAmount(entry.amount)
  const isAdvance = typed > due
  const reached = isAdvance ? advance : undefined
  /** Nothing while an advance waits for the service's word. */
  const collected =
    isAdvance && !reached ? undefined : reached?.isCapped ? Math.max(0, counted(reached.pending_fee)) : typed
  return {
    lateFee,
    discount,
    paid: Math.max(0, counted(late.installment_amount) - counted(late.balance_amount)),
    due,
    isAdvance,
    collected,
    isPart: Boolean(collected && collected < due),
    balance: Math.max(0, due - (collected ?? typed)),
    advance: (reached?.instalments ?? [])
      .filter(({ advance_amount }) => counted(advance_amount) !== 0)
      .reduce((sum, { total_amount }) => sum + counted(total_amount), 0),
  }
}

export type Figures = NonNullable<ReturnType<typeof figuresOf>>

const incomplete = 'Please fill all the details'

/** A cheque pays no advance: how much it may be, once it is above that. */
export const chequeLimitOf = ({ mode }: Entry, { collected = 0, due }: Figures) =>
  isCheque(mode) && collected > due ? `A cheque may be ${price(rupees(due / 100))} at most.` : undefined

/** Why the collection can't be sent yet. */
export function refusalOf(entry: Entry, answers: Answers) {
  const { mode } = entry
  const { plan } = answers
  const figures = figuresOf(entry, answers)
  if (hasReference(mode) && !entry.referenceNo)
    return 'Please enter reference number for online/debit card payment'

  const needed = [
    entry.receipt_no,
    Number(plan?.student_id),
    entry.receipt_date,
    mode?.id,
    entry.schedule,
    listOf(plan?.arr_class_fee_type).length,
    figures?.collected,
  ]
  const ofCheque = isCheque(mode) ? [entry.cheque_no, entry.cheque_date, entry.bank] : []
  if (![...needed, ...ofCheque].every(Boolean)) return incomplete
  const limit = figures && chequeLimitOf(entry, figures)
  if (limit) return `${incomplete}\n${limit}`
  return figures?.isPart && !entry.due_date ? 'Please select due date!' : undefined
}

/** The service books its own late fee, whatever was typed: a typed one only changes what is asked of the family. */
const serviceFine = ({ late }: Answers) => late?.fineAmount || 0

/** Asks which later instalments an amount reaches. */
export const advanceRequestOf = (entry: Entry, answers: Answers, pending: Amount, year: Id) => {
  const typed = typedAmount(entry.amount)
  const isCapped = isFilled(pending) && typed > paise(pending)
  const request = {
    student_id: Number.parseInt(`${answers.plan?.student_id}`, 10),
    installment_id: Number.parseInt(`${entry.schedule?.id}`, 10),
    fine_amount: serviceFine(answers),
    collect_amount: isCapped ? pending : typed / 100,
    receipt_date: `${entry.receipt_date}`,
    year,
  }
  return { request, isCapped }
}

export function requestOf(entry: Entry, answers: Answers, year: Id) {
  const { plan, schedule } = answers
  // What was typed for a cheque stays in the form, and out of any other receipt.
  const cheque = isCheque(entry.mode) ? entry : undefined
  return {
    student_id: plan?.student_id,
    receipt_no: entry.receipt_no,
    receipt_date: entry.receipt_date,
    payment_mode: entry.mode?.id,
    cheque_no: cheque?.cheque_no ?? '',
    cheque_date: cheque?.cheque_date,
    bank_name: cheque?.bank ?? '',
    fine_amount: serviceFine(answers),
    print_next_schedule_and_amount: false,
    total_collect_amount: (figuresOf(entry, answers)?.collected ?? 0) / 100,
    part_due_date: entry.due_date ?? '',
    class_fee_schedule_id: entry.schedule?.id,
    class_fee_config_id: '[]',
    fee_type_id: JSON.stringify(listOf(plan?.arr_class_fee_type).map(({ fee_type_id }) => fee_type_id)),
    collect_amount: JSON.stringify(schedule?.scheduledFee.map(({ amount }) => amount) ?? []),
    remark: entry.remark,
    discount: schedule?.fee_discount_amount || 0,
    admin_remark: entry.admin_remark,
    year,
    reference_no: hasReference(entry.mode) ? entry.referenceNo : '',
  }
}
