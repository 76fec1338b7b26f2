import { useSyncExternalStore } from 'react'
import { bookings, isPaid, openPayments, watchPayments } from '@/payments/keptPayments'
import type { Fee } from '@/payments/payment'

/** Tells of a fee whether it has been paid though the school has not recorded that yet: it is not offered again. */
export function usePaid() {
  const open = useSyncExternalStore(watchPayments, openPayments, openPayments)
  return (fee: Fee) => open.some(isPaid(fee))
}

/** How many payments are booked by now: a record that was asked for as of an earlier number offers none. */
export const useBookings = () => useSyncExternalStore(watchPayments, bookings, bookings)
