import { isFilled } from '@/components/blocks/isFilled'
import { recordIn } from '@/components/blocks/useRecord'
import { soon } from '@/payments/waiting'
import { Services } from '@/services'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'

/** What the school counts of one instalment. */
export interface InstalmentDetails {
  late_fee?: Amount
  is_part_allowed?: unknown
  total_amount: Amount
  balance_amount: Amount
  /** The most that can be paid now, for this instalment and later ones. */
  pending_fee: Amount
}

/** Nothing where the school has none, or gives no answer. */
export async function detailsOf(student_fee_schedule_id: Id) {
  const request = Services.feeInstallmentDetailsParent<InstalmentDetails[]>({ student_fee_schedule_id })
  const reply = await soon(request).catch(() => undefined)
  return recordIn<InstalmentDetails>(reply?.data)
}

/**
 * The details at the moment of a payment. Since the page was loaded, another phone of the family may have paid, or the
 * office taken cash; the service would book a second payment towards the next instalment. What the page knows holds
 * where this gives nothing.
 */
export async function detailsNow(student_fee_schedule_id: Id) {
  const details = await detailsOf(student_fee_schedule_id)
  return isFilled(details?.balance_amount) ? details : undefined
}
