import * as storage from '@/platform/storage'
import type { Params } from '@/sdk/http'
import { isOn } from '@/shared/flags'
import { type Action, store } from '@/store'
import { type Id, sameId } from '@/store/records'
import { StorageKeys } from '@/store/storageKeys'
import { readReport, removeReport, writeReport } from './keptReports'
import { type Confirmation, confirmations, type Fee } from './payment'

/** A payment that lies on the phone from the moment at which money may move until the service has booked it. */
export interface Unsettled extends Fee {
  userId?: Id
  /** Whose fee it is: a child may have several accounts on this phone. */
  studentId?: Id
  /** The service's own number of the order. */
  orderId: Id
  /** When it was ordered, in ms. */
  since: number
  /** As people read it. */
  amount: string
  name?: string
  confirm: Confirmation
  whenBooked?: Action[]
  /** The checkout has said that the payment was made. */
  isTaken?: boolean
  /** The confirmation's parameters, once the money is taken; missing when secure storage has lost them. */
  report?: Params
  /** The service's words, once it has refused the confirmation. */
  refusal?: string
  /** What the family has been told, by its title. */
  told?: string
}

/** Fees and kits count their orders apart, and so do schools: the number alone names no payment. */
export const keyOf = ({ confirm, orderId, since }: Unsettled) => `${confirm}.${orderId}.${since}`

/** Holds the payments when the phone's storage takes nothing more. */
let unwritten: Unsettled[] | undefined
let turns: Promise<unknown> = Promise.resolve()

/** The payments as they were last seen. */
let seen: Unsettled[] = []
const watchers = new Set<() => void>()

function show(list: Unsettled[]) {
  seen = list
  for (const tell of watchers) tell()
  return list
}
export const openPayments = () => seen
export function watchPayments(watcher: () => void) {
  watchers.add(watcher)
  return () => void watchers.delete(watcher)
}

/** Storage that fails to answer is not empty: taken for that, the next change would erase every payment. */
async function readStored(): Promise<Unsettled[] | null> {
  try {
    return JSON.parse((await storage.get(StorageKeys.PAYMENTS)) ?? '[]')
  } catch {
    return seen
  }
}

async function read() {
  const list = unwritten ?? (await readStored())
  if (!Array.isArray(list)) return []
  return Promise.all(list.filter(payment => Object.hasOwn(confirmations, payment?.confirm)).map(withReport))
}

/** The report is written first, so it counts even where the app ended before the list could say so. */
async function withReport(payment: Unsettled): Promise<Unsettled> {
  const report = payment.report ?? (await readReport(keyOf(payment)))
  return report ? { ...payment, report, isTaken: true } : payment
}

async function write(list: Unsettled[], before: Unsettled[]) {
  for (const payment of list) if (payment.report) await writeReport(keyOf(payment), payment.report)
  const inTheClear = list.map(({ report: _secret, ...rest }) => rest)
  try {
    await storage.set(StorageKeys.PAYMENTS, JSON.stringify(inTheClear))
    unwritten = undefined
  } catch {
    unwritten = list
    return
  }
  for (const payment of before) if (!list.some(isSame(payment))) await removeReport(keyOf(payment))
}

/** Readings and changes follow one another, each ended before the next. */
function inTurn(step: () => Promise<Unsettled[]>) {
  const turn = turns.then(step).then(show)
  turns = turn.catch(() => {})
  return turn
}

export const payments = () => inTurn(read)

const change = (edit: (list: Unsettled[]) => Unsettled[]) =>
  inTurn(async () => {
    const before = await read()
    const next = edit(before)
    await write(next, before)
    return next
  })

type Payer = Pick<Unsettled, 'userId' | 'studentId'>

export function payerInUse(): Payer {
  const { userId, userData } = store.getState().UserReducer
  return { userId, studentId: userData.student_id }
}

/** Whether two payers are one account, or accounts of the same child. For staff the service may name it 0 or "". */
const isOneFamily = (one: Payer, other: Payer) =>
  sameId(one.userId, other.userId) || (isOn(one.studentId) && sameId(one.studentId, other.studentId))

/** Whether a payment concerns the account in use: it paid, or another account of the same child did. */
export const isOurs = (payer: Payer) => isOneFamily(payer, payerInUse())

const isSame = (one: Unsettled) => (other: Unsettled) => keyOf(one) === keyOf(other)

export const keep = (payment: Unsettled) => change(list => [...list, payment])
export const forget = (payment: Unsettled) => change(list => list.filter(each => !isSame(payment)(each)))

/** Notes what has become known; a payment that was settled in the meantime stays settled. */
export async function note(payment: Unsettled, news: Partial<Unsettled>): Promise<Unsettled> {
  await change(list => list.map(each => (isSame(payment)(each) ? { ...each, ...news } : each)))
  return { ...payment, ...news }
}

export const isFor = (fee: Fee) => (payment: Fee) =>
  payment.moduleId === fee.moduleId && sameId(payment.recordId, fee.recordId)

/** What the school has booked since the app started, oldest first. */
const booked: (Fee & Payer)[] = []

/**
 * How many payments the school has booked since the app started. What was asked for as of an earlier number may still
 * show as due what has been paid, and must not offer to pay it.
 */
export const bookings = () => booked.length

const isInstalment = ({ moduleId }: Fee) => moduleId === '6'

/** Whether a booking since then has touched a fee. An instalment may be paid in advance, with the one before. */
export const isBookedSince = (asOf: number, fee: Fee) =>
  booked
    .slice(asOf)
    .some(each => isOurs(each) && (isFor(fee)(each) || (isInstalment(fee) && isInstalment(each))))

export const isWaiting = ({ report, refusal }: Unsettled) => Boolean(report) && !refusal

/** Whether the family has paid a fee, though the school has not recorded that yet. */
export const isPaid = (fee: Fee) => (payment: Unsettled) =>
  isWaiting(payment) && isOurs(payment) && isFor(fee)(payment)

interface Settled extends Fee, Payer {
  since: number
}

/**
 * A family that has ordered again has made up its mind about the checkouts that gave no result before. Money that is
 * known to be taken stays until it is booked itself.
 */
const isOldDoubt = (settled: Settled) => (payment: Unsettled) =>
  isFor(settled)(payment) &&
  isOneFamily(settled, payment) &&
  !payment.isTaken &&
  payment.since <= settled.since

export const forgetDoubts = (ordered: Settled) =>
  change(list => list.filter(payment => !isOldDoubt(ordered)(payment)))

export function forgetBooked(payment: Unsettled) {
  const { moduleId, recordId, userId, studentId } = payment
  booked.push({ moduleId, recordId, userId, studentId })
  return change(list => list.filter(each => !isSame(payment)(each) && !isOldDoubt(payment)(each)))
}
