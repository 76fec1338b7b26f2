import {
  type EasebuzzAnswer,
  type EasebuzzOrder,
  type RazorpayAnswer,
  type RazorpayOrder,
  razorpayFailure,
} from './payments'

/** A phone has no script of this gateway: the app shows the gateway's page. */
export const easebuzzScript: ((order: EasebuzzOrder) => Promise<EasebuzzAnswer>) | undefined = undefined

export async function runRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  const { default: Razorpay } = await import('react-native-razorpay')
  try {
    return await Razorpay.open(order)
  } catch (reason) {
    throw razorpayFailure(reason as object)
  }
}
