import { useSyncExternalStore } from 'react'
import { isPaid, openPayments, watchPayments } from '@/payments/keptPayments'
import type { Fee } from '@/payments/payment'

/** Tells of a fee whether it has been paid though the school has not recorded that yet: it is not offered again. */
export function usePaid() {
  const open = useSyncExternalStore(watchPayments, openPayments, openPayments)
  return (fee: Fee) => open.some(isPaid(fee))
}
