import { EasebuzzCheckout } from './EasebuzzCheckout'
import { present } from './overlays'
import {
  cannotOpen,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  type RazorpayAnswer,
  type RazorpayOrder,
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

interface RazorpayFailure {
  description?: string
  details?: { metadata?: { payment_id?: string } }
}

/** Answers a payment that was made; rejects when the payer turned back, the payment failed or nothing opened. */
export async function openRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payRazorpay(order)
  const { default: Razorpay } = await import('react-native-razorpay')
  try {
    return await Razorpay.open(order)
  } catch (reason) {
    const { description, details } = (reason ?? {}) as RazorpayFailure
    const failure = new Error(description || 'The payment was not made.')
    throw Object.assign(failure, { payment_id: details?.metadata?.payment_id })
  }
}
