import { EasebuzzCheckout } from './EasebuzzCheckout'
import { present } from './overlays'
import {
  cannotOpen,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  type RazorpayAnswer,
  type RazorpayOrder,
  razorpayFailure,
} from './payments'

export type { EasebuzzAnswer, EasebuzzOrder, RazorpayAnswer, RazorpayOrder }

/** Answers how the payment ended; rejects when the checkout can't run. */
export async function openEasebuzz(order: EasebuzzOrder): Promise<EasebuzzAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payEasebuzz(order)
  return new Promise((resolve, reject) => {
    const close = present(
      <EasebuzzCheckout
        order={order}
        onEnd={answer => {
          close()
          if (answer === 'failed') reject(cannotOpen())
          else resolve(answer)
        }}
      />,
    )
  })
}

/** Answers a payment that was made; rejects when the payer turned back, the payment failed or nothing opened. */
export async function openRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payRazorpay(order)
  const { default: Razorpay } = await import('react-native-razorpay')
  try {
    return await Razorpay.open(order)
  } catch (reason) {
    throw razorpayFailure(reason as object)
  }
}
