import { alert } from '@/platform/dialogs'
import { failureText } from '@/services'
import { store } from '@/store'
import { type Id, sameId } from '@/store/records'
import {
  type Fee,
  forgetBooked,
  isFor,
  isOurs,
  isPaid,
  isWaiting,
  keep,
  note,
  payments,
  type Unsettled,
} from './keptPayments'
import { confirmations, type Unbooked } from './payment'
import { covered, pause, soon } from './waiting'

// How money stays in sight. From the moment at which it may move until the service has booked it, a payment lies
// on the phone, so that the app can end at any point and still tell the truth when it starts again:
//
// - Before the order, and while it is made, no money can move: nothing is kept.
// - Before the checkout opens, the payment is kept without a report. Phones often end an app while its user is in
//   the bank's own. Nobody can ask a gateway how a checkout ended, so the family is told that the result is
//   unknown, and asked before the same fee is ordered again. It is not reported as failed: it may have been paid.
// - When the checkout says "paid", its answer is kept as the report, and only then sent. The service books an order
//   once, however often it is reported, so the report is sent until there is an answer, in the name of the account
//   that paid: another one may be in use by then.
// - "Booked" ends the matter. A refusal ends the sending: the family gets the service's words and the number by
//   which the school finds the money, and is asked before paying again.
// - When the checkout says that nothing was paid, nothing is kept.

/** Orders whose payment still runs: what there is to say about them is said when it ends. */
const underway = new Set<Id>()

export function startRun(payment: Unsettled) {
  underway.add(payment.orderId)
  return keep(payment)
}
export const endRun = ({ orderId }: Unsettled) => underway.delete(orderId)

const sending = new Map<Id, Promise<Unsettled | undefined>>()

/** Reports a payment to the service; gives what is still open about it, and nothing once it is booked. */
function confirm(payment: Unsettled) {
  const sent = sending.get(payment.orderId) ?? send(payment).finally(() => sending.delete(payment.orderId))
  sending.set(payment.orderId, sent)
  return sent
}

function tokenOf(userId?: Id) {
  const { userGroups } = store.getState().UserReducer
  return userGroups.find(({ userData }) => sameId(userData.user_id, userId))?.userData.authentication_key
}

async function send(payment: Unsettled): Promise<Unsettled | undefined> {
  for (const wait of [0, 1000, 2000]) {
    await pause(wait)
    const token = tokenOf(payment.userId)
    if (!token) break
    try {
      await confirmations[payment.confirm](payment.report, token)
    } catch (reason) {
      const { isRefusal, message } = reason as Unbooked
      if (isRefusal) return note(payment, { refusal: failureText(message) })
      continue
    }
    await forgetBooked(payment)
    sayBooked(payment)
    return undefined
  }
  return payment
}

/** The same, while the family waits. */
export const confirmNow = (payment: Unsettled) => covered(soon(confirm(payment)).catch(() => payment))

const nameOf = ({ amount, name }: Unsettled) => `Your payment of ₹${amount}${name ? ` for ${name}` : ''}`

function wordsOf(payment: Unsettled): [title: string, text: string] {
  const { orderId, report, refusal } = payment
  if (refusal)
    return [
      'Payment not recorded',
      `${nameOf(payment)} went through, but the school did not confirm it: ${refusal}\n\nShow the school the order number ${orderId}.`,
    ]
  if (report)
    return [
      'Payment received',
      `${nameOf(payment)} went through. The school has not recorded it yet; the app keeps reporting it. Please don’t pay again.\n\nOrder number ${orderId}`,
    ]
  return [
    'Payment without a result',
    `${nameOf(payment)} ended without an answer. If your bank has taken the money, please don’t pay again: the school finds it by the order number ${orderId}.`,
  ]
}

/** What has been said since the app started, answered or not. */
const said = new Map<Id, string>()
const isTold = (payment: Unsettled) => (said.get(payment.orderId) ?? payment.told) === wordsOf(payment)[0]

/** Says how a payment stands. The next start says it again unless the family has answered. */
export async function tell(payment: Unsettled) {
  const [title, text] = wordsOf(payment)
  said.set(payment.orderId, title)
  await new Promise<void>(resolve => alert(title, text, [{ text: 'Ok', onPress: resolve }]))
  await note(payment, { told: title })
}

const screens = new Set<() => void>()

/** For screens that show fees: calls back when a payment was booked. */
export function onBooked(reload: () => void) {
  screens.add(reload)
  return () => void screens.delete(reload)
}
export function reloadScreens(but?: () => void) {
  for (const reload of [...screens]) if (reload !== but) reload()
}

function sayBooked(payment: Unsettled) {
  const wasOpen = said.delete(payment.orderId)
  // Whoever still waits for the answer says so.
  if (underway.has(payment.orderId) && !wasOpen) return
  reloadScreens()
  if (isOurs(payment))
    alert('Payment recorded', `${nameOf(payment)} has been recorded by the school.`, [{ text: 'Ok' }])
}

/** Reports what the service doesn't know yet, and tells the family what it doesn't know yet. */
export async function settle(): Promise<void> {
  const open = (await payments()).filter(({ orderId }) => !underway.has(orderId))
  await Promise.all(
    open.map(async payment => {
      const left = isWaiting(payment) ? await confirm(payment) : payment
      if (left && isOurs(left) && !isTold(left)) await tell(left)
    }),
  )
}

/** Whether a fee may be ordered: nobody pays twice without knowing it. */
export async function mayOrder(fee: Fee): Promise<boolean> {
  const open = await payments()
  const waiting = open.find(isPaid(fee))
  if (waiting) {
    const left = await confirmNow(waiting)
    if (left) await tell(left)
    // The answer may still be on its way.
    settle()
    return false
  }
  const doubtful = open.findLast(payment => isOurs(payment) && isFor(fee)(payment))
  return !doubtful || wantsToPayAgain(doubtful)
}

function wantsToPayAgain(payment: Unsettled) {
  const [title, text] = wordsOf(payment)
  return new Promise<boolean>(resolve =>
    alert(title, text, [
      { text: 'Cancel', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Pay again', onPress: () => resolve(true) },
    ]),
  )
}
