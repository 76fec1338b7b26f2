import * as storage from '@/platform/storage'
import type { Params } from '@/sdk/http'
import { store } from '@/store'
import { type Id, sameId } from '@/store/records'
import { readRecord, StorageKeys } from '@/store/storageKeys'
import { type Confirmation, confirmations } from './payment'

/** A payment that lies on the phone from the moment at which money may move until the service has booked it. */
export interface Unsettled {
  userId?: Id
  /** Whose fee it is: a child may have several accounts on this phone. */
  studentId?: Id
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
  /** What the family has been told, by its title. */
  told?: string
}

/** Holds the payments when the phone's storage takes nothing more. */
let unwritten: Unsettled[] | undefined
let changes = Promise.resolve()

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

async function read() {
  const list = unwritten ?? (await readRecord<Unsettled[]>(StorageKeys.PAYMENTS))
  return Array.isArray(list) ? list.filter(payment => Object.hasOwn(confirmations, payment?.confirm)) : []
}

/** Changes follow one another, each written before the next. */
function change(edit: (list: Unsettled[]) => Unsettled[]) {
  changes = changes.then(async () => {
    const next = edit(await read())
    unwritten = await storage.set(StorageKeys.PAYMENTS, JSON.stringify(next)).then(
      () => undefined,
      () => next,
    )
    show(next)
  })
  return changes
}

export async function payments() {
  await changes
  return show(await read())
}

/** Whether a payment concerns the account in use: it paid, or another account of the same child did. */
export function isOurs({ userId, studentId }: Pick<Unsettled, 'userId' | 'studentId'>) {
  const { UserReducer } = store.getState()
  return sameId(userId, UserReducer.userId) || sameId(studentId, UserReducer.userData.student_id)
}

const isOrder = (id: Id) => (payment: Unsettled) => sameId(payment.orderId, id)

export const keep = (payment: Unsettled) => change(list => [...list, payment])
export const forget = ({ orderId }: Unsettled) =>
  change(list => list.filter(payment => !isOrder(orderId)(payment)))

/** Notes what has become known; a payment that was settled in the meantime stays settled. */
export async function note(payment: Unsettled, news: Partial<Unsettled>): Promise<Unsettled> {
  await change(list => list.map(each => (isOrder(payment.orderId)(each) ? { ...each, ...news } : each)))
  return { ...payment, ...news }
}

export type Fee = Pick<Unsettled, 'moduleId' | 'recordId'>
export const isFor = (fee: Fee) => (payment: Unsettled) =>
  payment.moduleId === fee.moduleId && sameId(payment.recordId, fee.recordId)

export const isWaiting = ({ report, refusal }: Unsettled) => Boolean(report) && !refusal

/** Whether the family has paid a fee, though the school has not recorded that yet. */
export const isPaid = (fee: Fee) => (payment: Unsettled) =>
  isWaiting(payment) && isOurs(payment) && isFor(fee)(payment)

/** A family that has paid again has made up its mind about what was in doubt before. */
export const forgetBooked = (booked: Unsettled) =>
  change(list =>
    list.filter(payment => {
      const isDoubt = !isWaiting(payment) && isFor(booked)(payment) && sameId(payment.userId, booked.userId)
      return !isOrder(booked.orderId)(payment) && !isDoubt
    }),
  )
