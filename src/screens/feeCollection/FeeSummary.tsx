import { Retry } from '@/components/blocks/Retry'
import { useRecord } from '@/components/blocks/useRecord'
import { FeeListing } from '@/components/lists/FeeListing'
import { Services } from '@/services'
import type { Id } from '@/store/records'

type Figures = Record<'total_fee' | 'collect_fee' | 'pending_fee', number | string>

/** What the whole school was to pay in a year, and what came in. It waits for a year that isn't known yet. */
export function FeeSummary({ year }: { year?: Id }) {
  const summary = useRecord<{ feeData: Figures }>(() => Services.studentFeeStatusAdmin({ year }), {
    key: year ?? undefined,
    skip: year === undefined,
  })
  if (summary.state === 'failed') return <Retry reason={summary.failure} onPress={summary.reload} />
  const { total_fee = 0, collect_fee = 0, pending_fee = 0 } = summary.data?.feeData ?? {}
  return (
    <FeeListing
      total_fee={total_fee}
      paid_fee={collect_fee}
      pending_fee={pending_fee}
      layoutOverrides={{ marginTop: 0, marginBottom: 0 }}
      isGettingFeesStatuses={summary.state !== 'ready'}
    />
  )
}
