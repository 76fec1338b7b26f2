import { easebuzzScript, runRazorpay } from '@/platform/checkouts'
import { present } from '@/platform/overlays'
import {
  cannotOpen,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  type RazorpayAnswer,
  type RazorpayOrder,
} from '@/platform/payments'
import { EasebuzzCheckout } from './EasebuzzCheckout'

export async function openEasebuzz(order: EasebuzzOrder): Promise<EasebuzzAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payEasebuzz(order)
  return (easebuzzScript ?? showEasebuzzPage)(order)
}

export async function openRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payRazorpay(order)
  return runRazorpay(order)
}

const showEasebuzzPage = (order: EasebuzzOrder) =>
  new Promise<EasebuzzAnswer>((resolve, reject) => {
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
