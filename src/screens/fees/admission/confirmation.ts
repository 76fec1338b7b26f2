import { isFilled } from '@/components/blocks/isFilled'
import { rowsOf } from '@/components/blocks/pages'
import type { Badge } from '@/components/blocks/StatusBadge'
import { Services } from '@/services'
import type { Amount } from '@/shared/money'
import { type Id, sameId } from '@/store/records'

/** An offer of the school that a parent accepts, rejects or pays. */
export interface AdmissionConfirmation {
  id: Id
  name?: string
  /** "1" pending, "2" accepted, anything else rejected. */
  admission_status?: Id
  allow_payment?: string
  pay_btn?: unknown
  amount?: Amount
  /** Once the payment is recorded. */
  receipt_file?: string | null
  added_by?: string
  message?: string | null
  start_date?: number | string
  end_date?: number | string
  description?: string | null
}

/** In the order of the list. */
const standings = [
  { text: 'Pending', status: 'waiting' },
  { text: 'Accepted', status: 'good' },
  { text: 'Rejected', status: 'bad' },
] satisfies Badge[]

const rankOf = ({ admission_status }: AdmissionConfirmation) =>
  sameId(admission_status, 1) ? 0 : sameId(admission_status, 2) ? 1 : 2

export const badgeOf = (offer: AdmissionConfirmation): Badge =>
  isFilled(offer.receipt_file) ? { text: 'Confirmed', status: 'good' } : standings[rankOf(offer)]

export const isPending = (offer: AdmissionConfirmation) => rankOf(offer) === 0

/** It is accepted by paying. */
export const awaitsPayment = (offer: AdmissionConfirmation) =>
  offer.allow_payment === 'yes' && !isFilled(offer.receipt_file)

export async function loadConfirmations() {
  const reply = await Services.studentGetParentAdmissionDetail<AdmissionConfirmation[]>()
  return { ...reply, page: 0, data: rowsOf(reply).sort((one, other) => rankOf(one) - rankOf(other)) }
}
