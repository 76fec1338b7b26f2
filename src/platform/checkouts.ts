export interface EasebuzzOrder {
  access_key: string
  pay_mode: 'test' | 'production'
  /** The merchant's own key, where the gateway's record has one. */
  api_key?: string
}
export interface EasebuzzAnswer {
  /** Only "payment_successfull" means paid. */
  result: string
  payment_response: Record<string, unknown>
}
export interface RazorpayOrder {
  key: string
  order_id: string
  amount?: string | number
  currency?: string
  name?: string
  description?: string
  image?: string
  prefill?: { name?: string; email?: string; contact?: string; method?: string }
  theme?: { color?: string }
  config?: Record<string, unknown>
}
export interface RazorpayAnswer {
  razorpay_payment_id: string
  razorpay_order_id?: string
  razorpay_signature?: string
}

/** Rejects when the checkout can't run. */
export async function openEasebuzz(_order: EasebuzzOrder): Promise<EasebuzzAnswer> {
  throw new Error('Not yet')
}
/** Rejects when the payer turns back or the payment fails. */
export async function openRazorpay(_order: RazorpayOrder): Promise<RazorpayAnswer> {
  throw new Error('Not yet')
}
