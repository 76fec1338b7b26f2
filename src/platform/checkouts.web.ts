import {
  cannotOpen,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  easebuzzAnswer,
  modeOf,
  type RazorpayAnswer,
  type RazorpayOrder,
  scripts,
} from './payments'

export type { EasebuzzAnswer, EasebuzzOrder, RazorpayAnswer, RazorpayOrder }

interface Gateways {
  EasebuzzCheckout: new (key: string, mode: string) => { initiatePayment(options: object): void }
  Razorpay: new (options: object) => { open(): void }
}
const gateways = globalThis as unknown as Gateways

/** The gateways run in a browser by a script of their own, loaded when somebody pays. */
const load = (address: string) =>
  new Promise<void>((resolve, reject) => {
    const script = document.createElement('script')
    script.src = address
    script.onload = () => resolve()
    script.onerror = () => reject(cannotOpen())
    document.head.append(script)
  })

export async function openEasebuzz(order: EasebuzzOrder): Promise<EasebuzzAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payEasebuzz(order)
  const { access_key, api_key } = order
  if (!api_key) throw cannotOpen()
  await load(scripts.easebuzz)
  return new Promise(resolve =>
    new gateways.EasebuzzCheckout(api_key, modeOf(order)).initiatePayment({
      access_key,
      onResponse: (response: unknown) => resolve(easebuzzAnswer(response)),
    }),
  )
}

export async function openRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  if (process.env.EXPO_PUBLIC_SAMPLE === '1') return (await import('./SampleCheckout')).payRazorpay(order)
  await load(scripts.razorpay)
  return new Promise((resolve, reject) =>
    new gateways.Razorpay({
      ...order,
      handler: resolve,
      modal: { ondismiss: () => reject(new Error('Payment cancelled')) },
    }).open(),
  )
}
