/*
 * Works out what a daycare bill comes to, whether it can be saved, and what is sent for it. The
 * typed values and the service's figures are kept apart and meet here, each time a sum is needed.
 * `requestOf` takes its discount and net amount from `sumsOf`, so a request follows the same
 * limits as sums taken from there for display. Adding is done in paise, and amounts turn back into
 * rupee texts at the end.
 */
import { isFilled } from '@/components/blocks/isFilled'
import { paise, rupees } from '@/shared/money'
import type { Id } from '@/store/records'

type Figure = string | number | null

/** What the service works out for a student and a period. */
export interface BillFigures {
  category_name?: string | null
  /** What is over due. */
  charge?: Figure
  monthly_charge?: Figure
  extra_charge?: Figure
  tax_amount?: Figure
  total_hour?: Figure
  total_minute?: Figure
  extra_hour?: Figure
  extra_mins?: Figure
}

/** The amounts as they stand in their boxes. Until "Over due" is typed in, it holds the service's figure. */
export const untyped = {
  charge: undefined as string | undefined,
  meal_charge: '',
  pickup_charge: '',
  registration_fee: '',
  annual_fee: '',
  discount: '',
}

/**
 * Everything starts as an empty string, which is falsy, and that is how `isIncomplete` notices a
 * day, month or student that was not chosen.
 */
export const emptyBill = {
  ...untyped,
  receipt_no: '',
  student_id: '' as Id,
  month: '' as Id,
  receipt_date: '' as Id,
  from_date: '' as Id,
  to_date: '' as Id,
  schedule: '' as Id,
}

export type BillValues = typeof emptyBill

/** What is no number counts as nothing. */
const counted = (amount: unknown) => (Number.isFinite(paise(amount)) ? paise(amount) : 0)
/**
 * `rupees` is given rupees, so the paise are divided first: 471325 becomes "4713.25", and 0
 * becomes "0".
 */
const textOf = (inPaise: number) => rupees(inPaise / 100)

/** The sums of the seven lines, as texts. The discount lies between 0 and their total. */
export function sumsOf(bill: BillValues, figures: BillFigures = {}) {
  // The `??` matters: an "Over due" that was emptied is "" and counts as 0, while `undefined`
  // falls back to the service's charge. With 150 over due, 120 extra and 4,430.50 a month the
  // total is 4700.50, and 4550.50 once the box is emptied. The tax is not part of the sum.
  const total = [
    bill.charge ?? figures.charge,
    figures.extra_charge,
    figures.monthly_charge,
    bill.meal_charge,
    bill.pickup_charge,
    bill.registration_fee,
    bill.annual_fee,
  ].reduce<number>((sum, line) => sum + counted(line), 0)
  // The upper limit is applied first and 0 last, so a total below 0, which typed minus amounts can
  // cause, gives a discount of 0. A discount of 4700 on a total of 4550.50 is cut to 4550.50 and
  // leaves a net amount of 0.
  const discount = Math.max(0, Math.min(counted(bill.discount), total))
  // A discount within its limits is returned just as it was typed. Otherwise "12." would be
  // rewritten before its decimals could follow.
  return {
    total_charge: textOf(total),
    discount: discount === counted(bill.discount) ? bill.discount : textOf(discount),
    net_amount: textOf(total - discount),
  }
}

/**
 * The last three come from the service, so a bill is incomplete until its figures are there. While
 * they are being fetched `useBillFigures` keeps just the category, which blocks saving too.
 */
export const isIncomplete = (bill: BillValues, figures: BillFigures = {}) =>
  [
    bill.student_id,
    bill.from_date,
    bill.to_date,
    bill.month,
    bill.receipt_date,
    bill.schedule,
    bill.receipt_no,
  ].some(value => !value) ||
  ![figures.monthly_charge, figures.extra_charge, figures.category_name].every(isFilled)

/**
 * Checks nothing itself, so `isIncomplete` has to be asked first.
 */
export function requestOf(bill: BillValues, figures: BillFigures = {}) {
  // Blank or unreadable amounts go out as "0" instead of as they were typed.
  const sent = (amount: unknown) => textOf(counted(amount))
  const { discount, net_amount } = sumsOf(bill, figures)
  return {
    student_id: bill.student_id,
    from_date: bill.from_date,
    to_date: bill.to_date,
    mode: null,
    charge: sent(bill.charge ?? figures.charge),
    total_minute: figures.total_minute,
    total_hour: figures.total_hour,
    receipt_date: bill.receipt_date,
    month: bill.month,
    schedule: bill.schedule,
    monthly_charge: figures.monthly_charge,
    extra_charge: figures.extra_charge,
    discount: sent(discount),
    pickup_charge: sent(bill.pickup_charge),
    transaction_cheque_no: null,
    tax_amount: figures.tax_amount,
    name: null,
    rate: null,
    unit: null,
    meal_charge: sent(bill.meal_charge),
    net_amount,
    receipt_no: bill.receipt_no,
    registration_fee: sent(bill.registration_fee),
    annual_fee: sent(bill.annual_fee),
  }
}
