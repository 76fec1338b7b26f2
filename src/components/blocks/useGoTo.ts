import { type RefObject, useEffect, useRef } from 'react'
import type { FlatList } from 'react-native'
import { useLatest } from '@/platform/useLatest'

/**
 * Scrolls a list to one of its lines, once for each `wish`, as soon as the line is there; until then `index` is -1.
 * Gives what the list does about a line that it has never drawn.
 */
export function useGoTo<Item>(list: RefObject<FlatList<Item> | null>, index: number, wish?: object) {
  const latest = useLatest(index)
  const go = () => {
    if (latest.current >= 0)
      list.current?.scrollToIndex({ index: latest.current, viewPosition: 0.2, animated: false })
  }
  const followed = useRef<object>(undefined)
  const tries = useRef(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: a line that moves isn't followed
  useEffect(() => {
    if (!wish || index < 0 || followed.current === wish) return
    followed.current = wish
    tries.current = 0
    go()
  }, [wish, index])
  return ({ index, averageItemLength }: { index: number; averageItemLength: number }) => {
    tries.current += 1
    if (tries.current > 10) return
    // Near it the list draws the lines, and learns their heights.
    list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false })
    setTimeout(go, 100)
  }
}
