import { useState } from 'react'
import { tell } from '@/components/blocks/notes'
import { failureText, Services } from '@/services'
import { sameId } from '@/store/records'
import { withOrWithout } from '../withOrWithout'
import type { TestRecord } from './TestRow'

/**
 * The service flips a leaderboard rather than setting it. The switch moves at once, and a failure flips it once more.
 * Flips belong to the rows as they were loaded, so they mean nothing to a list that was loaded anew.
 */
export function useLeaderboards() {
  const [flipped, setFlipped] = useState<TestRecord[]>([])
  const turn = (test: TestRecord) => setFlipped(old => withOrWithout(old, test))
  return {
    isOn: (test: TestRecord) => sameId(test.leaderboard_status, '1') !== flipped.includes(test),
    flip(test: TestRecord) {
      turn(test)
      Services.testReportChangeLeaderboardStatusAdmin({ id: test.id }).catch(reason => {
        turn(test)
        tell(failureText(reason))
      })
    },
  }
}
