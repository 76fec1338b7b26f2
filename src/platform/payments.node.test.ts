import { runInNewContext } from 'node:vm'
import { easebuzzPage, razorpayFailure, readMessage, readReturn } from './payments'

/**
 * Would end the script element early, close a string literal and leave a stray backslash and line
 * separator if it went into the page unescaped.
 */
const hostile = '</script><script>steal()</script>"\\\u2028'

/** Runs the page's scripts as a browser would cut them out, with the gateway's own replaced by `Checkout`. */
function runPage(page: string, Checkout?: unknown) {
  const messages: string[] = []
  // Only bare script tags match, so the gateway's own, which has a src, is left out. The match
  // stops at the first closing tag, even one inside a string, as a browser does.
  const scripts = [...page.matchAll(/<script>([\s\S]*?)<\/script>/g)].map(([, script]) => script)
  // Without a Checkout the name stays undeclared, so the page's "new" throws and its catch posts
  // "failed".
  const world = {
    ReactNativeWebView: { postMessage: (text: string) => messages.push(text) },
    ...(Checkout ? { EasebuzzCheckout: Checkout } : {}),
  }
  // Joined into one program, because the second script uses the order and the function that the
  // first declares.
  runInNewContext(scripts.join('\n'), world)
  return { messages, count: scripts.length }
}

test('an order reaches the gateway letter for letter, whatever it holds', () => {
  const seen: unknown[] = []
  function Checkout(key: string, mode: string) {
    return {
      initiatePayment({
        access_key,
        onResponse,
      }: {
        access_key: string
        onResponse: (response: object) => void
      }) {
        seen.push(key, mode, access_key)
        onResponse({ status: 'success', txnid: 'T1' })
      },
    }
  }
  const page = easebuzzPage({ access_key: hostile, api_key: hostile, pay_mode: 'production' }, 'ticket')
  const { messages, count } = runPage(page, Checkout)
  // A closing tag let through from the order would cut the scripts differently and change this
  // count.
  expect(count).toBe(2)
  expect(seen).toEqual([hostile, 'prod', hostile])
  expect(readMessage(messages[0], 'ticket')).toEqual({
    result: 'payment_successfull',
    payment_response: { status: 'success', txnid: 'T1' },
  })
})

test('a gateway that does not load is a checkout that cannot open', () => {
  const { messages } = runPage(easebuzzPage({ access_key: 'a', api_key: 'k', pay_mode: 'test' }, 't'))
  expect(readMessage(messages[0], 't')).toBe('failed')
})

const paid = { end: 'answered', response: { status: 'success' } }
// The ticket is compared first, so a wrong or absent one gives undefined even for a success. After
// that only a known status decides: a missing response becomes an empty object and a list has no
// status, so both stay pending.
test.each([
  ['another page', { ...paid, ticket: 'guessed' }, undefined],
  ['a page without a ticket', paid, undefined],
  ['a refused payment', { ticket: 't', end: 'answered', response: { status: 'failure' } }, 'payment_failed'],
  ['a bank that waits', { ticket: 't', end: 'answered', response: { status: 'pending' } }, 'payment_pending'],
  ['an answer without content', { ticket: 't', end: 'answered' }, 'payment_pending'],
  ['a list for an answer', { ticket: 't', end: 'answered', response: ['success'] }, 'payment_pending'],
  ['null', null, undefined],
])('a message of %s is not a payment', (_case, message, result) => {
  const answer = readMessage(JSON.stringify(message), 't')
  expect(typeof answer === 'object' ? answer.result : answer).toBe(result)
})

test('text that is no message is passed over', () => expect(readMessage('paid!', 't')).toBeUndefined())

/**
 * One host has "success" in its name, to show that only the path is searched for words.
 */
const servers = [
  'https://success.example/api/v2',
  'https://school.example/api/v2',
  'https://node.school.example/api/v2',
]
// The host must equal a listed one in full, and the query is cut off before the search. Capitals
// split words, so "paymentUnSuccessful" is read as "payment Un Successful" and fails; "successor"
// is no whole word and stays pending. Failure is looked for first, so it wins over a success in
// the same path.
test.each([
  ['https://school.example/payment/success?id=1', 'payment_successfull'],
  ['https://node.school.example/payment/failed', 'payment_failed'],
  ['https://school.example/payment/failed?was=success', 'payment_failed'],
  ['https://school.example/payment/unsuccessful', 'payment_failed'],
  ['https://school.example/paymentUnSuccessful', 'payment_failed'],
  ['https://school.example/payment/not-successful', 'payment_failed'],
  ['https://school.example/success/payment_failure', 'payment_failed'],
  ['https://school.example/paymentSuccess', 'payment_successfull'],
  ['https://school.example/successor', 'payment_pending'],
  ['https://success.example/payment/cancel', 'user_cancelled'],
  ['https://success.example/payment/done', 'payment_pending'],
  ['https://school.example/api/v2', undefined],
  ['https://bank.example/success', undefined],
  ['https://school.example.evil.example/success', undefined],
  ['https://evil.example/?https://school.example/success', undefined],
  ['http://school.example/success', undefined],
])('the return to %s', (url, result) => expect(readReturn(url, servers)?.result).toBe(result))

const refusal = { error: { description: 'Your bank refused it', metadata: { payment_id: 'pay_1' } } }
// The text "null" parses, but reading its error throws, so the plain description is kept. An
// absent description and the text "undefined" both count as silence, where code 0 alone means
// cancelled.
test.each([
  [{ code: 1, description: JSON.stringify(refusal) }, 'Your bank refused it', 'pay_1'],
  [{ code: 1, description: 'Refused', details: refusal.error }, 'Refused', 'pay_1'],
  [{ code: 2, description: 'Payment Cancelled' }, 'Payment Cancelled', undefined],
  [{ code: 0, description: 'undefined' }, 'Payment cancelled', undefined],
  [{ code: 1, description: 'null' }, 'null', undefined],
  [{}, 'The payment was not made.', undefined],
])('Razorpay says %j', (reason, message, payment_id) =>
  expect(razorpayFailure(reason)).toMatchObject({ message, payment_id }),
)
