import type { EasebuzzAnswer, EasebuzzOrder, RazorpayAnswer, RazorpayOrder } from './checkouts'

export type { EasebuzzAnswer, EasebuzzOrder, RazorpayAnswer, RazorpayOrder }

export const openEasebuzz = async (_order: EasebuzzOrder): Promise<EasebuzzAnswer> => ({
  result: 'payment_successfull',
  payment_response: { status: 'success' },
})
export const openRazorpay = async (_order: RazorpayOrder): Promise<RazorpayAnswer> => ({
  razorpay_payment_id: 'pay_sample',
})
