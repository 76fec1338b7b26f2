/*
 * Shows a family the fees of its child and records its answers to admission offers. One list of
 * the year's instalments feeds the schedule, the receipts, the totals and the fee heads, while
 * other bills are split into an open and a paid table by whether a balance is left. Sums are made
 * on numbers, and amounts become text only when a row is built. The admission handlers look up an
 * offer for the child and change that record directly.
 */
import { about, done, type FamilyAsk, found, type Rows, reply } from '../ask'
import {
  balanceOf,
  counts,
  type Due,
  type Instalment,
  type Payment,
  paidOf,
  receiptsOf,
  totalsOf,
} from '../school/fees'
import { amountText, paiseOf, sum } from '../school/money'
import { now } from '../school/time'

/**
 * The path is built from the payment's id, not from its receipt number.
 */
export const receiptOf = ({ id }: Payment) => `/files/receipt/${id}.pdf`
/**
 * The year asked for comes first, then that of the account's user, then the school's current one.
 * `||` also passes over 0 and NaN, so an unreadable year falls through to the next choice.
 */
const yearOf = ({ params, account, school }: FamilyAsk) =>
  Number(params.year) || Number(account.user.year) || school.currentYear

/**
 * `amount` already holds the fine and has the discount taken off, so the bare instalment is found
 * by undoing both: 1,050 with a fine of 100 and a discount of 50 gives 1,000. The row's
 * `total_amount` keeps the 1,050.
 */
const scheduleRow = (due: Instalment) => ({
  student_fee_schedule_id: due.id,
  installment_no: due.number,
  installment_amount: amountText(due.amount - due.fine + due.discount),
  total_installment_amount: amountText(due.amount),
  due_date: due.dueDate,
  status: balanceOf(due) ? 'pending' : 'paid',
  paid_amount: paidOf(due) ? amountText(paidOf(due)) : '',
  balance_amount: amountText(balanceOf(due)),
  total_amount: amountText(due.amount),
  fee_discount_amount: amountText(due.discount),
  student_discount_amount: amountText(due.discount),
  late_fee: amountText(due.fine),
  net_due: amountText(balanceOf(due)),
  part_due_date: due.dueDate + 30 * 86_400,
  schedule_deduct: due.heads,
})

/** The same fee heads of all instalments, added up. */
function structureOf(dues: Instalment[]) {
  // A Set keeps the order of first appearance, so the heads are listed as the instalments first
  // name them, each once.
  const names = [...new Set(dues.flatMap(({ heads }) => heads.map(({ fee_type }) => fee_type)))]
  return names.map(fee_type => {
    // Head amounts are texts, so they go through `paiseOf` before they are added. A head of 500 in
    // two instalments becomes one line of 1,000.
    const parts = dues.flatMap(({ heads }) => heads).filter(head => head.fee_type === fee_type)
    return { fee_type, amount: amountText(sum(parts.map(({ amount }) => paiseOf(amount)))) }
  })
}

/**
 * Both additional tables draw on this list and test the same balance in opposite ways, so a due
 * appears in exactly one of them. It moves to the paid table once its balance reaches 0.
 */
const additionalOf = (ask: FamilyAsk) =>
  [...ask.school.fees.bills, ...ask.school.fees.additional].filter(
    ({ studentId, yearId }) => studentId === ask.child.id && yearId === yearOf(ask),
  )
/**
 * Takes the last entry as the latest, so it relies on payments being kept in the order they were
 * made. The due needs at least one payment, since an empty list gives undefined.
 */
const lastPaymentOf = ({ payments }: Due) => payments[payments.length - 1]

/** A child's own fees. */
export const familyFees: Rows<FamilyAsk> = {
  'get student/fee': ask => {
    // The schedule, receipts, totals and structure below all rest on this one list, so they speak
    // of the same child and year.
    const dues = ask.school.fees.instalmentsOf(ask.child.id, yearOf(ask))
    // A year without instalments is answered with an empty list instead of an object full of
    // zeros.
    if (!dues.length) return []
    const { collect_fee, pending_fee, discount, late_fee } = totalsOf(dues)
    return {
      // The service keeps no order here.
      schedule: [...dues.slice(0, 2).reverse(), ...dues.slice(2)].map(scheduleRow),
      fee_receipt: receiptsOf(dues)
        .filter(counts)
        .map(payment => ({
          payment_mode: payment.mode,
          total_collect_amount: amountText(payment.amount),
          receipt_date: payment.date,
          receipt_file: receiptOf(payment),
        })),
      // Late fees stand beside the total, not in it.
      total: amountText(sum(dues.map(({ amount, fine }) => amount - fine))),
      paid: collect_fee,
      pending: pending_fee,
      discount,
      late_fee,
      fee_structure_web: structureOf(dues),
    }
  },
  'get student/fee-installment-details': ({ school: { fees }, child, params }) => {
    // The id is looked up in what `about` gives for this child, not in the whole ledger, so the
    // search has to stay on `own`.
    const own = about(child, fees.instalments)
    const due = found(own, params.student_fee_schedule_id)
    return [
      {
        fee_advance: [],
        late_fee: amountText(due.fine),
        is_part_allowed: true,
        total_amount: amountText(due.amount),
        balance_amount: amountText(balanceOf(due)),
        pending_fee: amountText(fees.payableNow(due)),
      },
    ]
  },
  'get student/fee-advance-installment-detail': ({ school: { fees }, child, params }) => {
    const own = about(child, fees.instalments)
    // `payableNow` sets the limit here as it does when the office stores a payment, so the family
    // is shown the same limit that the counter applies.
    const due = found(own, params.student_fee_schedule_id)
    return reply([], { pending_fee: amountText(fees.payableNow(due)) })
  },
  'get student/additional-fee-table-data': ask =>
    ask.page(
      additionalOf(ask)
        .filter(balanceOf)
        .map(due => ({
          id: due.id,
          fee_name: due.name,
          amount: amountText(balanceOf(due)),
          start_date: due.dueDate - 14 * 86_400,
          due_date: due.dueDate,
          fee_type: ask.school.fees.bills.includes(due) ? 'billing' : 'additional_fee',
        })),
    ),
  'get student/additional-paid-fee-table-data': ask =>
    ask.page(
      additionalOf(ask)
        .filter(due => !balanceOf(due))
        .map(due => ({
          id: due.id,
          fee_name: due.name,
          amount: amountText(due.amount),
          bill_date: due.dueDate - 14 * 86_400,
          receipt_date: lastPaymentOf(due).date,
          download_link: receiptOf(lastPaymentOf(due)),
        })),
    ),

  'get parent/get-admission-detail': ({ school, child }) =>
    about(child, school.confirmations).map(offer => ({
      id: offer.id,
      name: offer.name,
      header: offer.header,
      description: offer.description,
      message: offer.note ?? '',
      added_by: offer.addedBy,
      allow_payment: offer.amount ? 'yes' : 'no',
      pay_btn: offer.amount > 0 && !offer.receiptFile && offer.startDate <= now(),
      amount: amountText(offer.amount),
      start_date: offer.startDate,
      end_date: offer.endDate,
      receipt_file: offer.receiptFile,
      admission_status: offer.status,
      reminder_date: offer.reminderDate,
      reminder_staus: '',
    })),
  'post parent/admission-update-reminder-date': ({ school, child, params }) => {
    const own = about(child, school.confirmations)
    // The date is written on the offer itself and comes back as `reminder_date` in the admission
    // details.
    found(own, params.id).reminderDate = Number(params.reminder_date)
    return done('We will remind you.')
  },
  'post parent/admission-accept': ({ school, child, params }) => {
    // An accepted offer is kept as the text '2' and a rejected one as '3'. The value goes out
    // unchanged as `admission_status`.
    found(about(child, school.confirmations), params.id).status = '2'
    return done('Thank you for your confirmation.')
  },
  'post parent/admission-reject': ({ school, child, params }) => {
    found(about(child, school.confirmations), params.id).status = '3'
    return done('We have noted your answer.')
  },
}
