import { useState } from 'react'
import { isFilled } from '@/components/blocks/isFilled'
import { paise } from '@/shared/money'
import type { FeePlan } from './collection'

/**
 * The number that the form goes out under. A free one follows when another family's payment has taken it. Once something
 * has been booked for this student it stays: that may be the same cash, which the school then refuses by its number.
 */
export function useReceiptNo(plan?: FeePlan) {
  const [kept, keep] = useState(plan)
  const owesAsMuch = isFilled(plan?.pending_fee) && paise(plan.pending_fee) === paise(kept?.pending_fee)
  if (plan && plan !== kept && (!kept || owesAsMuch)) keep(plan)
  return `${kept?.receipt_no ?? ''}`
}
