import { useState } from 'react'
import { useRecord } from '@/components/blocks/useRecord'
import { useBookings } from '@/components/payments/usePaid'
import { bookings } from '@/payments/keptPayments'
import type { Gateway } from '@/payments/payment'
import { Services } from '@/services'
import type { Id } from '@/store/records'
import { loadFeeRecord } from './feeRecord'

/**
 * The fees of a year and the ways to pay them. A failed reload leaves the record on show, never that of another year; one
 * from before the last booking can't be paid.
 */
export function useFeeRecord(year?: Id) {
  const [round, setRound] = useState(0)
  const key = `${year} ${round}`
  const { data, state, isOld, failure } = useRecord(
    async () => {
      const asOf = bookings()
      return { status: 'success', data: { year, asOf, record: await loadFeeRecord(year) } }
    },
    { key, keep: true },
  )
  const isOutdated = data?.asOf !== useBookings()
  const gateways = useRecord<Gateway[]>(() => Services.paymentGatewayList({ module_id: '6' }), {
    key,
    keep: true,
  })
  return {
    record: data?.year === year ? data?.record : undefined,
    isLoading: state !== 'failed' && (state === 'loading' || isOld),
    // Without the methods no instalment offers to be paid, and the parent has to know why.
    failure: failure ?? (gateways.data ? undefined : gateways.failure),
    gateways: (!isOutdated && gateways.data) || none,
    reload: () => setRound(old => old + 1),
  }
}

const none: Gateway[] = []
