import type { Params } from '@/sdk/http'
import { operation, operations, type Reply } from '@/services/operation'
import type { Action } from '@/store'
import type { Id } from '@/store/records'

/** One way to pay that a school offers, as the service lists it. */
export interface Gateway {
  name: string
  /** "1" is Razorpay; every other gateway is reached through Easebuzz. */
  payment_gateway_id: Id
  api_key?: string
  payment_mode?: unknown
}

/** What the payer has chosen. */
export interface Choice {
  gateway: Gateway
  /** The methods that were not chosen, for a checkout that would show them all. */
  hide: { method: string }[]
  method: string
}

export interface Payment {
  /** The module that the fee belongs to, and the fee's own record in it. */
  module_id: string
  record_id: Id
  /** What is paid for, where `record_id` doesn't tell: a cart's changes with its lines, or is always 0. */
  knownAs?: string
  /** In rupees, as the service gave it. */
  amount: unknown
  /**
   * The same as it stands right before the order, after any question. It gives nothing where the payer has to look
   * again, and has said so then.
   */
  amountNow?(): Promise<unknown>
  /** The order carries the amount as a plain number, not with two decimals. */
  isAmountPlain?: boolean
  /** What the family calls it. */
  name?: string
  /** The operation by which the service books it. */
  confirm: Confirmation
  /** What the confirmation carries beside the checkout's answer. */
  report?(order: Id): Params
  /**
   * What the store hears once the payment is booked: a counter drops, a cart's flag rises. It is kept with the
   * payment, and so follows a booking that comes after the screen has closed or the app has ended.
   */
  whenBooked?: Action[]
  /** Sent with the order in place of the gateway's own modes. */
  payment_mode?: unknown
  /** The checkout that opens, where it doesn't follow from the gateway. */
  checkout?: 'easebuzz' | 'razorpay'
  /** The report of a failed checkout names the order where it would name the gateway. */
  isFailureByOrder?: boolean
  /** Kits have orders and failures of their own. */
  order?: OrderOperation
  fail?: FailOperation
}

/** What is paid for, as the phone knows it: nobody pays for one of these twice without being asked. */
export interface Fee {
  moduleId: string
  /** The payment's `knownAs`, or else its `record_id`. */
  recordId: Id
}
export const feeOf = ({ module_id, record_id, knownAs }: Payment): Fee => ({
  moduleId: module_id,
  recordId: knownAs ?? record_id,
})

type OrderOperation =
  | 'paymentOrderStore'
  | 'parentCreateProductOrder'
  | 'parentCreateKitOrder'
  | 'schoolOrderCreateProductOrder'
  | 'schoolPaymentOrderStoreAdmin'
type FailOperation =
  | 'processPaymentFail'
  | 'parentProductPayementFail'
  | 'parentKitPayementFail'
  | 'schoolProcessPaymentFailAdmin'

/** What a confirmation rejects with: the service has refused it, or has not answered. */
export interface Unbooked {
  isRefusal: boolean
  message?: string
}

/** Makes an operation reject with an `Unbooked`. */
const telling = {
  reason: ({ failure, reply, status }: { failure?: unknown; reply?: Reply; status?: number }): Unbooked => ({
    isRefusal: Boolean(reply) || status === 400 || status === 409,
    message: (reply ?? (failure as Reply | undefined))?.message,
  }),
}

/** The operations that book a payment. A payment kept on the phone names its own. */
export const confirmations = {
  ...operations(
    'Payment',
    [
      'processFeePayment',
      'feeProcessAdditionalFeePayment',
      'processBillFeePayment',
      'processDaycarePayment',
      'schoolAdmissionProcessPayment',
      'parentProcessProductPayement',
      'parentProcessKitPayement',
      'schoolProcessKitOrderingPaymentAdmin',
    ],
    telling,
  ),
  cctvProcessPaymentParent: operation('Cctv', 'cctvProcessPaymentParent', telling),
}
export type Confirmation = keyof typeof confirmations
