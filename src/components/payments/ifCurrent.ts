import type { Paged } from '@/components/blocks/usePagedList'

type Listed = Pick<Paged<unknown>, 'busy' | 'failure' | 'isStale' | 'retry'>

/**
 * Opens what takes the money of a bill, but only from rows that are up to date: in older ones a bill may read as open
 * that was just collected. Where the rows could not be loaded anew, the press tries that again.
 */
export function ifCurrent({ busy, failure, isStale, retry }: Listed, open: () => void) {
  if (failure && isStale) retry()
  else if (!busy || busy === 'next') open()
}
