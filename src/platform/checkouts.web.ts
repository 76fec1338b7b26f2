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

export async function easebuzzScript(order: EasebuzzOrder): Promise<EasebuzzAnswer> {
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

export async function runRazorpay(order: RazorpayOrder): Promise<RazorpayAnswer> {
  await load(scripts.razorpay)
  return new Promise((resolve, reject) =>
    new gateways.Razorpay({
      ...order,
      handler: resolve,
      modal: { ondismiss: () => reject(new Error('Payment cancelled')) },
    }).open(),
  )
}
