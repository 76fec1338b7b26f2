import { tell } from '@/components/blocks/notes'
import type { Paged } from '@/components/blocks/usePagedList'

type Listed = Pick<Paged<unknown>, 'busy' | 'failure' | 'isStale' | 'retry'>

/** Whether a list could not be loaded anew: bills may have been paid since, and its totals with them. */
export const isOutdated = ({ failure, isStale }: Pick<Listed, 'failure' | 'isStale'>) =>
  Boolean(failure && isStale)

/**
 * Opens what takes the money of a bill, but only from rows that are up to date: in older ones a bill may read as open
 * that was just collected. The reason why they could not be loaded anew stands above them, perhaps out of sight.
 */
export function ifCurrent(list: Listed, open: () => void) {
  if (isOutdated(list))
    tell({
      title: 'The bills could not be loaded anew.',
      text: list.failure,
      button: 'Retry',
      after: list.retry,
    })
  else if (list.busy && list.busy !== 'next') tell('The bills are still being loaded.')
  else open()
}
