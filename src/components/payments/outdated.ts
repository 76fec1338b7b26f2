import type { Paged } from '@/components/blocks/usePagedList'

type Listed = Pick<Paged<unknown>, 'busy' | 'failure' | 'isStale' | 'retry'>

/** Whether a list could not be loaded anew: bills may have been paid since, and its totals with them. */
export const isOutdated = ({ failure, isStale }: Pick<Listed, 'failure' | 'isStale'>) =>
  Boolean(failure && isStale)

/**
 * Opens what takes the money of a bill, but only from rows that are up to date: in older ones a bill may read as open
 * that was just collected. Where the rows could not be loaded anew, the press tries that again.
 */
export function ifCurrent(list: Listed, open: () => void) {
  if (isOutdated(list)) list.retry()
  else if (!list.busy || list.busy === 'next') open()
}
