import { useState } from 'react'
import { tell } from '@/components/blocks/notes'
import type { Paged } from '@/components/blocks/usePagedList'
import { useLatest } from '@/platform/useLatest'
import { failureText, isUnanswered, Services } from '@/services'
import { sameId } from '@/store/records'
import { withOrWithout } from '../withOrWithout'
import type { TestRecord } from './TestRow'

const loadsAnew = ({ busy }: Paged<TestRecord>) => busy !== null && busy !== 'next'

/**
 * The service flips a leaderboard rather than setting it. The switch moves at once, and a failure flips it once more.
 * Flips belong to the rows as they were loaded, so they mean nothing to a list that was loaded anew.
 */
export function useLeaderboards(tests: Paged<TestRecord>) {
  const latest = useLatest(tests)
  const [flipped, setFlipped] = useState<TestRecord[]>([])
  const turn = (test: TestRecord) => setFlipped(old => withOrWithout(old, test))
  return {
    isOn: (test: TestRecord) => sameId(test.leaderboard_status, '1') !== flipped.includes(test),
    async flip(test: TestRecord) {
      let isUnsure = loadsAnew(latest.current)
      turn(test)
      try {
        await Services.testReportChangeLeaderboardStatusAdmin({ id: test.id })
      } catch (reason) {
        turn(test)
        tell(failureText(reason))
        isUnsure ||= isUnanswered(reason)
      }
      // A list that came meanwhile, or is still to come, may tell of the time before the flip or after it.
      const { rows, pull } = latest.current
      if (isUnsure || loadsAnew(latest.current) || !rows.includes(test)) pull()
    },
  }
}
