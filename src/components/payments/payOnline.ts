import { money, paise, rupees } from '@/components/blocks/money'
import { openEasebuzz, openRazorpay } from '@/platform/checkouts'
import { isDevelopmentBuild } from '@/sdk/config'
import { failureText, type Params, type Reply, Services } from '@/services'
import { Colors } from '@/shared/colors'
import { store } from '@/store'
import type { Id } from '@/store/records'
import type { Choice, Payment } from './payment'
import { confirmNow, endRun, forget, keep, mayOrder, note, settle, tell } from './unsettled'
import { covered, pause, soon } from './waiting'

export interface Failure {
  isCancelled: boolean
  /** The checkout's own words. */
  description?: string
  /** The service's answer to the report of the failure. */
  message?: string
}

export type Outcome =
  | { end: 'paid' }
  /** No order was made, and no money moved. */
  | { end: 'refused'; message: string }
  | { end: 'failed'; failure: Failure }
  /** Money may have moved, and the family has been told how it stands. */
  | { end: 'unsettled' }

/** How a checkout ended: with the reference of a payment, or without. */
interface Ended {
  reference?: string
  isCancelled?: boolean
  /** Nobody knows whether money moved. */
  isUnknown?: boolean
  description?: string
  /** What the report of the failure names. */
  id?: Id
}

interface Order {
  /** The checkout's own name for the order. */
  order_id: Id
  /** The service's. */
  record_id: Id
}

let isRunning = false

/** One payment at a time in the whole app, from the press to the last word: another press does nothing. */
export async function alone(run: () => Promise<unknown>) {
  if (isRunning) return
  isRunning = true
  try {
    await run()
  } finally {
    isRunning = false
  }
}

/** The payment of one fee by a chosen method: order, checkout, and the report of how it ended. */
export async function payOnline(payment: Payment, choice: Choice): Promise<Outcome> {
  const { userId } = store.getState().UserReducer
  const { module_id, record_id, amount, name, confirm } = payment
  const { payment_gateway_id, payment_mode } = choice.gateway
  const isRazorpay = (payment.checkout ?? gateways[String(payment_gateway_id)]) === 'razorpay'

  if (!(paise(amount) > 0)) return { end: 'refused', message: 'There is no amount to pay.' }
  if (!(await mayOrder({ userId, moduleId: module_id, recordId: record_id }))) return { end: 'unsettled' }

  let order: Order
  try {
    const request = Services[payment.order ?? 'paymentOrderStore']<Order>({
      record_id,
      module_id,
      payment_gateway_id,
      amount: money(amount),
      payment_mode: isRazorpay ? undefined : (payment.payment_mode ?? payment_mode),
    })
    order = (await covered(soon(request))).data
    if (!order?.order_id) throw undefined
  } catch (reason) {
    return { end: 'refused', message: failureText(reason) }
  }

  const orderId = order.record_id ?? order.order_id
  const unsettled = {
    userId,
    orderId,
    moduleId: module_id,
    recordId: record_id,
    amount: rupees(amount),
    name,
    confirm,
  }
  await keep(unsettled)
  try {
    await pause(500)
    const ended = await (isRazorpay ? razorpay : easebuzz)(order, choice)
    // Reports of Razorpay name the order as the checkout does.
    const order_id = isRazorpay ? order.order_id : orderId

    if (ended.reference) {
      const report = { razorpay_payment_id: ended.reference, order_id, ...payment.report?.(order_id) }
      const left = await confirmNow(await note(unsettled, { report }))
      if (!left) return { end: 'paid' }
      await tell(left)
      return { end: 'unsettled' }
    }

    const { isCancelled = false, isUnknown, id } = ended
    if (isUnknown) await note(unsettled, { isTold: true })
    else await forget(unsettled)
    const answer = await reportFailure(payment, { razorpay_payment_id: id, order_id })
    const doubt = isUnknown ? `${brokenOff} ${orderId}.` : undefined
    const description = doubt ?? ended.description
    return { end: 'failed', failure: { isCancelled, description, message: doubt ?? answer } }
  } finally {
    endRun(unsettled)
    // A report that nobody waited for any longer may still get its answer.
    settle()
  }
}

const gateways: Record<string, Payment['checkout']> = { 1: 'razorpay' }

/** The checkout may have ended after the bank had taken the money. */
const brokenOff =
  'The payment page gave no answer. If your bank has taken the money, please don’t pay again: the school finds it by the order number'

async function easebuzz({ order_id }: Order, { gateway }: Choice): Promise<Ended> {
  const id = gateway.payment_gateway_id
  try {
    const { result, payment_response } = await openEasebuzz({
      access_key: String(order_id),
      pay_mode: isDevelopmentBuild ? 'test' : 'production',
      api_key: gateway.api_key,
    })
    if (result === 'payment_successfull') return { reference: JSON.stringify(payment_response) }
    return { id, isCancelled: result === 'user_cancelled' }
  } catch {
    return { id, isUnknown: true }
  }
}

async function razorpay({ order_id }: Order, { gateway, method, hide }: Choice): Promise<Ended> {
  const { school_logo, school_name, email, mobile } = store.getState().UserReducer.userData
  try {
    const { razorpay_payment_id } = await openRazorpay({
      image: school_logo || '',
      key: gateway.api_key ?? '',
      name: school_name,
      order_id: String(order_id),
      prefill: { email, contact: mobile, method },
      theme: { color: Colors.themeColor },
      config: { display: { hide } },
    })
    return { reference: razorpay_payment_id }
  } catch (reason) {
    const description = failureText(reason)
    const { payment_id: id } = reason as { payment_id?: string }
    return { id, description, isCancelled: /cancel/i.test(description) }
  }
}

/** Tells the service that an order was not paid; gives what it says to that. */
async function reportFailure({ fail = 'processPaymentFail' }: Payment, report: Params) {
  try {
    const reply: Reply & { messsage?: string } = await covered(soon(Services[fail](report)))
    return reply.messsage || reply.message
  } catch (reason) {
    return reason ? failureText(reason) : undefined
  }
}
