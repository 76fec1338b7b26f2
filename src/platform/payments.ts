/** An order as the Easebuzz checkout takes it. */
export interface EasebuzzOrder {
  access_key: string
  pay_mode: 'test' | 'production'
  /** The merchant's own key, from the gateway's record. */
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

export const scripts = {
  easebuzz: 'https://ebz-static.s3.ap-south-1.amazonaws.com/easecheckout/v2.0.0/easebuzz-checkout-v2.min.js',
  razorpay: 'https://checkout.razorpay.com/v1/checkout.js',
}

export const modeOf = (order: EasebuzzOrder) => (order.pay_mode === 'test' ? 'test' : 'prod')
export const cancelled: EasebuzzAnswer = { result: 'user_cancelled', payment_response: {} }
/** No money has moved. */
export const cannotOpen = () =>
  Object.assign(new Error('The payment page could not be opened.'), { isUnopened: true })

/** How a payment ended, by the gateway's own word. Any other word leaves open whether money moves. */
const results = new Map<unknown, string>([
  ['success', 'payment_successfull'],
  ['failure', 'payment_failed'],
  ['bounced', 'payment_failed'],
  ['userCancelled', 'user_cancelled'],
])

/** What the gateway's script answers, in the words that the app reads. */
export function easebuzzAnswer(response: unknown): EasebuzzAnswer {
  const payment_response = (typeof response === 'object' && response ? response : {}) as Record<
    string,
    unknown
  >
  return { result: results.get(payment_response.status) ?? 'payment_pending', payment_response }
}

interface Refusal {
  description?: string
  metadata?: { payment_id?: string }
}

/** The gateway's words for a payment that wasn't made; on Android they come within a JSON text. */
export function razorpayFailure(reason: { code?: number; description?: string; details?: Refusal }) {
  let failure: Refusal = { ...reason.details, description: reason.description }
  try {
    failure = JSON.parse(reason.description ?? '').error ?? failure
  } catch {
    // Plain words.
  }
  const isSilent = !failure.description || failure.description === 'undefined'
  const silent = reason.code === 0 ? 'Payment cancelled' : 'The payment was not made.'
  const message = isSilent ? silent : failure.description
  return Object.assign(new Error(message), { payment_id: failure.metadata?.payment_id })
}

/** A value for a script within a page: nothing in it can end the script. */
const inScript = (value: unknown) => JSON.stringify(value).replace(/</g, '\\u003c')

/**
 * A page that runs the checkout and posts how it ended. The ticket proves that a message comes from this page
 * and not from one that the payer was led to.
 */
export const easebuzzPage = (order: EasebuzzOrder, ticket: string) => `<!doctype html>
<meta name="viewport" content="width=device-width, initial-scale=1">
<script>
  var order = ${inScript({ key: order.api_key, mode: modeOf(order), access_key: order.access_key })}
  function tell(end, response) {
    ReactNativeWebView.postMessage(JSON.stringify({ ticket: ${inScript(ticket)}, end: end, response: response }))
  }
</script>
<script src="${scripts.easebuzz}"></script>
<script>
  try {
    new EasebuzzCheckout(order.key, order.mode).initiatePayment({
      access_key: order.access_key,
      onResponse: function (response) { tell('answered', response) },
    })
  } catch (error) {
    tell('failed')
  }
</script>`

/** How the page says that the checkout ended; nothing for a message that isn't its own. */
export function readMessage(text: string, ticket: string): EasebuzzAnswer | 'failed' | undefined {
  try {
    const message = JSON.parse(text)
    if (message?.ticket !== ticket) return undefined
    return message.end === 'answered' ? easebuzzAnswer(message.response) : 'failed'
  } catch {
    return undefined
  }
}

/** A path that speaks of both is no payment. */
const returns: [RegExp, string][] = [
  [/\b(fail(ed|ure)?|(un|no[nt]?) ?success(full?)?)\b/i, 'failure'],
  [/\bcancel(l?ed)?\b/i, 'userCancelled'],
  [/\bsuccess(full?)?\b/i, 'success'],
]
const wordsOf = (path: string) => path.replace(/([a-z])([A-Z])/g, '$1 $2').replace(/[^a-z]+/gi, ' ')

/**
 * Without the merchant's key the gateway's own page is opened, and only the address on the school's servers to
 * which it returns tells how the payment ended.
 */
export function readReturn(url: string, servers: string[]): EasebuzzAnswer | undefined {
  const [address, host, path] = /^https:\/\/([^/?#]+)([^?#]*)/.exec(url) ?? []
  if (!address || !servers.some(server => server.split('/')[2] === host)) return undefined
  // The page that runs the checkout bears the server's own address.
  if (servers.includes(address.replace(/\/$/, ''))) return undefined
  const status = returns.find(([word]) => word.test(wordsOf(path)))?.[1]
  return easebuzzAnswer({ status, url: address })
}
