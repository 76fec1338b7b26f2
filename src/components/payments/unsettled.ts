import { alert } from '@/platform/dialogs'
import type { Params } from '@/sdk/http'
import { failureText, getToken } from '@/services'
import { store } from '@/store'
import { type Id, sameId } from '@/store/records'
import { readRecord, StorageKeys, setDataInStorage } from '@/store/storageKeys'
import { type Confirmation, confirmations, type Unbooked } from './payment'
import { covered, pause, soon } from './waiting'

// How money stays in sight. From the moment at which it may move until the service has booked it, a payment lies
// on the phone, so that the app can end at any point and still tell the truth when it starts again:
//
// - Before the order, and while it is made, no money can move: nothing is kept.
// - Before the checkout opens, the payment is kept without a report. Phones often end an app while its user is in
//   the bank's own. Nobody can ask a gateway how a checkout ended, so the family is told that the result is
//   unknown, and asked before the same fee is ordered again. It is not reported as failed: it may have been paid.
// - When the checkout says "paid", its answer is kept as the report, and only then sent. The service books an order
//   once, however often it is reported, so the report is sent until there is an answer.
// - "Booked" ends the matter. A refusal ends the sending: the family gets the service's words and the number by
//   which the school finds the money, and is asked before paying again.
// - When the checkout says that nothing was paid, nothing is kept.

export interface Unsettled {
  userId?: Id
  /** The service's own number of the order. */
  orderId: Id
  moduleId: string
  recordId: Id
  /** As people read it. */
  amount: string
  name?: string
  confirm: Confirmation
  /** The confirmation's parameters; there once the checkout has said that the payment was made. */
  report?: Params
  /** The service's words, once it has refused the confirmation. */
  refusal?: string
  /** The family knows how it stands. */
  isTold?: boolean
}

let kept: Promise<Unsettled[]> | undefined

const read = async () => {
  const list = await readRecord<Unsettled[]>(StorageKeys.PAYMENTS)
  return Array.isArray(list) ? list.filter(payment => Object.hasOwn(confirmations, payment?.confirm)) : []
}

/** Changes follow one another, each written before the next. Without storage they hold as long as the app runs. */
async function change(edit: (list: Unsettled[]) => Unsettled[]) {
  kept = (kept ?? read()).then(async list => {
    const next = edit(list)
    await setDataInStorage(StorageKeys.PAYMENTS, JSON.stringify(next))
    return next
  })
  await kept
}

type Fee = Pick<Unsettled, 'userId' | 'moduleId' | 'recordId'>
const isFor = (fee: Fee) => (payment: Unsettled) =>
  sameId(payment.userId, fee.userId) &&
  payment.moduleId === fee.moduleId &&
  sameId(payment.recordId, fee.recordId)

const isOrder = (id: Id) => (payment: Unsettled) => sameId(payment.orderId, id)

/** Orders whose payment still runs: what there is to say about them is said when it ends. */
const underway = new Set<Id>()
export const endRun = ({ orderId }: Unsettled) => underway.delete(orderId)

export function keep(payment: Unsettled) {
  underway.add(payment.orderId)
  return change(list => [...list, payment])
}
export const forget = ({ orderId }: Unsettled) =>
  change(list => list.filter(payment => !isOrder(orderId)(payment)))

/** Notes what has become known; a payment that was settled in the meantime stays settled. */
export async function note(payment: Unsettled, news: Partial<Unsettled>): Promise<Unsettled> {
  await change(list => list.map(each => (isOrder(payment.orderId)(each) ? { ...each, ...news } : each)))
  return { ...payment, ...news }
}

/** The account whose token is in force: while accounts change, one is chosen before its token is. */
function accountInUse() {
  const { userId, userData } = store.getState().UserReducer
  const token = getToken()
  return token && (userData.authentication_key ?? token) === token ? userId : undefined
}

async function paymentsOf(userId?: Id) {
  kept ??= read()
  return (await kept).filter(payment => sameId(payment.userId, userId))
}

const isWaiting = ({ report, refusal }: Unsettled) => Boolean(report) && !refusal

const sending = new Map<Id, Promise<Unsettled | undefined>>()

/** Reports a payment to the service; gives what is still open about it, and nothing once it is booked. */
export function confirm(payment: Unsettled) {
  const sent = sending.get(payment.orderId) ?? send(payment).finally(() => sending.delete(payment.orderId))
  sending.set(payment.orderId, sent)
  return sent
}

async function send(payment: Unsettled): Promise<Unsettled | undefined> {
  for (const wait of [0, 1000, 2000]) {
    await pause(wait)
    if (!sameId(accountInUse(), payment.userId)) break
    try {
      await confirmations[payment.confirm](payment.report)
      await forget(payment)
      // A family that has paid again has made up its mind about what was in doubt before.
      await change(list => list.filter(each => isWaiting(each) || !isFor(payment)(each)))
      return undefined
    } catch (reason) {
      const { isRefusal, message } = reason as Unbooked
      if (isRefusal) return note(payment, { refusal: failureText(message), isTold: false })
    }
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
      `${nameOf(payment)} went through, but the school did not record it: ${refusal}\n\nShow the school the order number ${orderId}.`,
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

/** Says how a payment stands. It counts as told only when the family has answered. */
export async function tell(payment: Unsettled) {
  await new Promise<void>(resolve => alert(...wordsOf(payment), [{ text: 'Ok', onPress: resolve }]))
  await note(payment, { isTold: true })
}

const screens = new Set<() => void>()

/** For screens that show fees: calls back when one was booked that had been waiting. */
export function onBooked(reload: () => void) {
  screens.add(reload)
  return () => void screens.delete(reload)
}

async function tellBooked(payment: Unsettled) {
  for (const reload of [...screens]) reload()
  await new Promise<void>(resolve =>
    alert('Payment recorded', `${nameOf(payment)} has been recorded by the school.`, [
      { text: 'Ok', onPress: resolve },
    ]),
  )
}

let settling: Promise<void> | undefined

/** Reports what the service doesn't know yet, and tells the family what it doesn't know yet. */
export function settle(): Promise<void> {
  settling ??= settleAll().finally(() => {
    settling = undefined
  })
  return settling
}

async function settleAll() {
  const user = accountInUse()
  if (user === undefined) return
  for (const { orderId } of await paymentsOf(user)) {
    // Each may have been settled while the one before it was reported.
    const payment = (await paymentsOf(user)).find(isOrder(orderId))
    if (!payment || underway.has(orderId)) continue
    const left = isWaiting(payment) ? await confirm(payment) : payment
    if (!left) await tellBooked(payment)
    else if (!left.isTold && sameId(accountInUse(), user)) await tell(left)
  }
}

/** Whether a fee may be ordered: nobody pays twice without knowing it. */
export async function mayOrder(fee: Fee): Promise<boolean> {
  const earlier = (await paymentsOf(fee.userId)).filter(isFor(fee))
  const waiting = earlier.find(isWaiting)
  if (waiting) {
    const left = await confirmNow(waiting)
    await (left ? tell(left) : tellBooked(waiting))
    return false
  }
  const doubtful = earlier.at(-1)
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
