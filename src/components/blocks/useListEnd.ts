import { useCallback, useEffect, useLayoutEffect, useRef } from 'react'
import type { FlatList, FlatListProps, ViewToken } from 'react-native'
import { useLatest } from '@/platform/useLatest'
import type { Paged } from './usePagedList'

/** The end is near when it lies within this share of the window's height below the window. */
const reach = 0.5

/**
 * The properties by which a `FlatList` of so many lines asks for further pages. By itself it tells of its end once
 * for each height of its content, and so never after a page that leaves the window unfilled or adds nothing to be
 * seen. So it also asks while its last line is in view. The height can't tell that: it lags behind new lines.
 */
export function useListEnd<Item>({ rows, busy, nextPage, failure, next }: Paged<unknown>, lines: number) {
  const ref = useRef<FlatList<Item>>(null)
  const lastInView = useRef<number | null | undefined>(undefined)
  const mayAsk = nextPage > 0 && !busy && !failure
  const look = useLatest(() => {
    if (mayAsk && (lines === 0 || lastInView.current === lines - 1)) next()
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that has come is a reason to look again
  useEffect(() => look.current(), [mayAsk, lines, rows, look])

  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<Item>[] }) => {
      lastInView.current = viewableItems[viewableItems.length - 1]?.index
      look.current()
    },
    [look],
  )

  // A refresh leaves one page. Far down the list its end would be in sight again and again, and a failure unseen.
  const isRefreshing = busy === 'refresh'
  useLayoutEffect(() => {
    if (!isRefreshing) return
    const toTop = () => ref.current?.scrollToOffset({ offset: 0, animated: false })
    toTop()
    return toTop
  }, [isRefreshing])

  const watching: Partial<FlatListProps<Item>> = {
    onEndReached: mayAsk ? next : undefined,
    onEndReachedThreshold: reach,
    onViewableItemsChanged,
  }
  return { ref, ...watching }
}
