import { useEffect, useLayoutEffect, useRef } from 'react'
import type { FlatList, FlatListProps } from 'react-native'
import type { Paged } from './usePagedList'

/** The end is in sight when it lies within this share of the window's height below the window. */
const reach = 0.5
/** The time that new rows get to be drawn and measured, in ms. */
const settling = 150

/**
 * The properties by which a `FlatList` asks for further pages. By itself it tells of its end once for each height
 * of its content, and so never after a page that leaves the window unfilled or adds nothing to be seen.
 */
export function useListEnd<Item>({ rows, busy, nextPage, failure, next }: Paged<unknown>, isBlank: boolean) {
  const ref = useRef<FlatList<Item>>(null)
  const view = useRef({ height: 0, content: 0, offset: 0, check: () => {} }).current
  const mayAsk = nextPage > 0 && !busy && !failure

  // biome-ignore lint/correctness/useExhaustiveDependencies: each page that has come is a reason to look again
  useEffect(() => {
    if (!mayAsk) return
    if (isBlank) return next()
    let timer: ReturnType<typeof setTimeout>
    view.check = () => {
      clearTimeout(timer)
      timer = setTimeout(() => {
        if (view.height > 0 && view.content - view.offset <= view.height * (1 + reach)) next()
      }, settling)
    }
    view.check()
    return () => {
      clearTimeout(timer)
      view.check = () => {}
    }
  }, [mayAsk, isBlank, rows, next, view])

  // A reload leaves one page. Far down the list its end would be in sight again and again, and a failure unseen.
  const isReloading = busy === 'reload'
  useLayoutEffect(() => {
    if (!isReloading) return
    const toTop = () => {
      view.offset = 0
      ref.current?.scrollToOffset({ offset: 0, animated: false })
    }
    toTop()
    return toTop
  }, [isReloading, view])

  const watching: Partial<FlatListProps<Item>> = {
    onEndReached: mayAsk ? next : undefined,
    onEndReachedThreshold: reach,
    onLayout: ({ nativeEvent }) => {
      view.height = nativeEvent.layout.height
      view.check()
    },
    onContentSizeChange: (_width, height) => {
      view.content = height
      view.check()
    },
    onScroll: ({ nativeEvent }) => {
      view.offset = nativeEvent.contentOffset.y
      view.check()
    },
  }
  return { ref, ...watching }
}
