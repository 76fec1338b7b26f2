/*
 * Lets families pay online in two steps. First an order is opened for something payable, once the
 * amount fits what is due; then the confirmation of the checkout settles that order and, for an
 * applicant, completes the admission. The table of payables joins the two steps: its accepts is
 * asked at the opening and again at the confirmation, because the debt may have changed in
 * between. A failed checkout closes an order that is still open.
 */
import { about, done, type FamilyAsk, found, type Rows, refuse, reply, required } from '../ask'
import { netOf } from '../school/daycare'
import { balanceOf, type Due } from '../school/fees'
import { paiseOf } from '../school/money'
import type { Payable } from '../school/orders'
import { now } from '../school/time'
import { cameraPlan } from './familyCameras'

/**
 * Gateway '1' gets the first key and any other id the second, so adding a third gateway means
 * extending this choice.
 */
const method = (name: string, payment_gateway_id: string, ...modes: string[]) => ({
  name,
  payment_gateway_id,
  api_key: payment_gateway_id === '1' ? 'rzp_test_sample' : 'easebuzz_sample',
  payment_mode: modes.map(mode => ({ name: mode })),
})
export const methods = [
  method('UPI', '2', 'UPI'),
  method('Credit Card', '2', 'CC'),
  method('Debit card', '2', 'DC'),
  method('Net Banking', '2', 'NB'),
  method('Wallet', '1', 'wallet'),
]

/**
 * Keyed by the module_id of the request. Each entry finds the debt among the child's own records
 * and returns two functions: accepts looks at the state at the time it is called and changes
 * nothing, book writes the payment down.
 */
const payables: Record<string, (ask: FamilyAsk) => Payable> = {
  6: ({ school: { fees }, child, params }) => {
    const due = found(about(child, fees.instalments), params.record_id)
    return {
      // An instalment may be paid in part, up to what is payable now, but not while an earlier one
      // is unpaid.
      accepts: amount => !fees.unpaidBefore(due) && amount <= fees.payableNow(due),
      book: (amount, reference) => fees.payInstalment(due, amount, { reference }),
    }
  },
  121: ask => inFull(ask, ask.school.fees.additional),
  245: ask => inFull(ask, ask.school.fees.bills),
  4: ({ school, child, params }) => {
    const bill = found(about(child, school.daycare.bills), params.record_id)
    return {
      // A daycare bill takes the exact net amount and needs the office's approval. Booking moves
      // it to 'paid', so accepts turns down a second order for the same bill.
      accepts: amount => bill.status === 'approved' && amount === netOf(bill),
      book: () => Object.assign(bill, { status: 'paid', payment: { date: now(), mode: '3' } }),
    }
  },
  8: cameraPlan,
  12: ({ school, child, params }) => {
    const offer = found(about(child, school.confirmations), params.record_id)
    return {
      // The receipt serves as the mark of payment: once book has set it, the offer accepts nothing
      // more.
      accepts: amount => amount === offer.amount && !offer.receiptFile,
      book: () => {
        offer.status = '2'
        offer.receiptFile = `/files/receipt/${offer.id}.pdf`
      },
    }
  },
}

/**
 * For dues that can't be split: the amount must equal the whole balance, so after a payment
 * elsewhere the old amount no longer fits.
 */
function inFull({ school: { fees }, child, params }: FamilyAsk, dues: Due[]): Payable {
  const due = found(about(child, dues), params.record_id)
  return {
    accepts: amount => amount === balanceOf(due),
    book: (amount, reference) => fees.pay(due, amount, { reference }),
  }
}

/** Whichever fee an applicant pays confirms the seat. */
function admit({ school, child, account }: FamilyAsk) {
  // Makes the call harmless for children who are already admitted, so process can run it after
  // every payment and a repeat adds no second entry to the students.
  if (child.status !== 'Pre-Admission') return
  // The code must be set on the child first, as the account's user copies it on the next line.
  // Child 57 gets ALP57.
  Object.assign(child, { status: 'Active', code: `ALP${child.id}`, admitted: now() })
  Object.assign(account.user, { status: 'Active', pre_admission: false, student_code: child.code })
  school.students.push(child)
  for (const offer of about(child, school.confirmations)) offer.status = '2'
}

function orderOf({ account, school, params }: FamilyAsk) {
  return school.orders.find(account.user.user_id, params.order_id) ?? refuse('This order is not known.')
}

/**
 * One handler serves all the kinds of fee, because the order already holds its payable.
 */
function process(ask: FamilyAsk) {
  const { razorpay_payment_id } = required(ask.params, 'razorpay_payment_id', 'order_id')
  // A paid order skips accepts below, since its own booking has changed what accepts looks at. A
  // phone that sends its confirmation twice is therefore not told off here.
  const order = orderOf(ask)
  // Two phones may have been at the checkout at once, or the office has taken cash since.
  if (order.status !== 'paid' && !order.payable.accepts(order.amount)) refuse('This has been paid already.')
  ask.school.orders.settle(order, razorpay_payment_id)
  admit(ask)
  return done('Payment received.')
}

/** Paying online: the order, its confirmation or its failure. */
export const payments: Rows<FamilyAsk> = {
  'get payment-gateway-list': () => methods,
  'get payment-gateway-detail': () => ({ rzp_key: 'rzp_test_sample' }),

  /** A success forbids: an earlier instalment comes first. A refusal lets the payment go on. */
  'get fee-payment-cheeck-past-installment': ({ school: { fees }, child, params }) => {
    const due = fees.instalments.find(
      ({ id, studentId }) => String(id) === params.student_fee_schedule_id && studentId === child.id,
    )
    // An id that belongs to no instalment of this child leaves earlier undefined and ends in the
    // same refusal as having nothing overdue.
    const earlier = due && fees.unpaidBefore(due)
    if (!earlier) refuse('No earlier installment is due.')
    return done(`Please pay ${earlier.name} first.`)
  },

  'post payment-order-store': ask => {
    const { module_id, amount } = required(
      ask.params,
      'record_id',
      'module_id',
      'payment_gateway_id',
      'amount',
    )
    // A module without an entry in payables is refused before the amount is looked at.
    const payable = payables[module_id]?.(ask) ?? refuse('This can’t be paid online.')
    const paise = paiseOf(amount)
    // Written as a negation so that an amount that isn't a number is refused too: NaN > 0 is
    // false.
    if (!(paise > 0) || !payable.accepts(paise)) refuse('This amount doesn’t match what is due.')
    const order = ask.school.orders.open(ask.account.user.user_id, payable, paise)
    // The app hands order_id back when it confirms or reports a failure, and orderOf looks the
    // order up by it.
    return { order_id: order.key, record_id: order.id }
  },
  'post process-fee-payment': process,
  'post process-additonal-fee-payment': process,
  'post process-bill-fee-payment': process,
  'post process-daycare-payment': process,
  'post process-cctv-payment': process,
  'post process-admission-payment': process,
  'post process-payment-fail': ask => {
    const order = orderOf(ask)
    // A late report of failure can't undo an order that has been paid, as just an open one
    // changes.
    if (order.status === 'open') order.status = 'failed'
    // The service's own spelling.
    return reply([], { messsage: 'The payment has failed.' })
  },
}
