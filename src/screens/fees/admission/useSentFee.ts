import { useEffect, useRef, useState, useSyncExternalStore } from 'react'
import {
  bookings,
  isBookedSince,
  isFor,
  isOurs,
  isWaiting,
  openPayments,
  type Unsettled,
  watchPayments,
} from '@/payments/keptPayments'
import { onBooked } from '@/payments/unsettled'
import { useLatest } from '@/platform/useLatest'
import { feeOf, type PreAdmissionFeeItem } from './seatFee'

/**
 * The payment of one of these fees that the school has yet to record, or has refused to, or that ended without a
 * result. `booked` follows when the school does record one after the payment's own run has ended.
 */
export function useSentFee(fees: PreAdmissionFeeItem[], booked: (payment: Unsettled) => void) {
  const open = useSyncExternalStore(watchPayments, openPayments, openPayments)
  const own = open.filter(payment => isOurs(payment) && fees.some(fee => isFor(feeOf(fee))(payment)))
  const taken = own.filter(({ isTaken }) => isTaken)

  const [opened] = useState(bookings)
  // A payment has left the open ones by the time that its booking is told.
  const last = useRef<Unsettled>(undefined)
  const latest = useLatest(booked)
  useEffect(() => {
    last.current = taken.at(-1) ?? last.current
  })
  useEffect(
    () =>
      onBooked(() => {
        const payment = last.current
        if (payment && isBookedSince(opened, payment)) latest.current(payment)
      }),
    [latest, opened],
  )
  return taken.find(isWaiting) ?? taken.at(-1) ?? own.at(-1)
}
