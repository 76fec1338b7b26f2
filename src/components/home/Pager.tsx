/*
 * Lays pages of equal width in a horizontal scroll view and keeps track of the one in view. The
 * layout event measures the window; that width sizes the pages and turns a scroll offset into a
 * position, which the dots and arrows read. An arrow only scrolls and sets no state, so the
 * position changes through `onScroll` for a press just as for a finger.
 */
import { type ReactElement, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Colors } from '@/shared/colors'

interface Props<Item> {
  data: readonly Item[]
  /**
   * Must be unique within `data`, as it keys both the pages and the dots.
   */
  keyOf(item: Item): string | number
  renderPage(item: Item, position: number): ReactElement
  /** Round marks below the pages. */
  dots?: boolean
  /** Buttons that leaf through the pages, where there is more than one. */
  arrows?: boolean
}

/** Pages side by side, to be leafed through with a finger. All are as high as the highest. */
export function Pager<Item>({ data, keyOf, renderPage, dots, arrows }: Props<Item>) {
  const pages = useRef<ScrollView>(null)
  // Stays 0 until the first layout. `onScroll` does nothing until then, since 0 / 0 would store
  // NaN as the position.
  const [width, setWidth] = useState(0)
  // The page nearest to the scroll offset. At a width of 300 an offset of 140 rounds to page 0 and
  // 160 to page 1, so the dots change halfway.
  const [reached, setReached] = useState(0)
  // A page may have gone since.
  const position = Math.min(reached, data.length - 1)

  // Counts from the limited `position`, so that after pages have gone a step starts from one that
  // exists.
  const arrow = (step: -1 | 1) => {
    const next = position + step
    // Of three pages, the first gives -1 for the back arrow and the last gives 3 for the forward
    // one; both are out of range and switch the arrow off.
    const isEnd = next < 0 || next >= data.length
    return (
      <Press
        name={step < 0 ? 'Previous' : 'Next'}
        disabled={isEnd}
        hitSlop={6}
        style={[styles.arrow, isEnd && styles.off]}
        onPress={() => pages.current?.scrollTo({ x: next * width, animated: true })}
      >
        <Glyph name={step < 0 ? 'back' : 'forward'} size={20} />
      </Press>
    )
  }

  // A single page neither scrolls nor gets arrows, though its dot still shows when `dots` is set.
  const isMany = data.length > 1
  return (
    <View>
      <View style={styles.row}>
        {arrows && isMany && arrow(-1)}
        <View style={styles.window} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
          <ScrollView
            ref={pages}
            horizontal
            pagingEnabled
            showsHorizontalScrollIndicator={false}
            scrollEnabled={isMany}
            scrollEventThrottle={32}
            onScroll={({ nativeEvent: { contentOffset } }) =>
              width && setReached(Math.round(contentOffset.x / width))
            }
          >
            {data.map((item, index) => (
              <View key={keyOf(item)} style={{ width }}>
                {renderPage(item, index)}
              </View>
            ))}
          </ScrollView>
        </View>
        {arrows && isMany && arrow(1)}
      </View>
      {dots && (
        <View accessibilityLabel={`Page ${position + 1} of ${data.length}`} style={styles.dots}>
          {data.map((item, index) => (
            <View
              key={keyOf(item)}
              style={[
                styles.dot,
                { backgroundColor: index === position ? Colors.themeColor : Colors.offColor },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  )
}

/**
 * The window takes the room the arrows leave, and the width is measured there rather than on the
 * row, so a page fits exactly what is visible.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  window: { flex: 1, overflow: 'hidden' },
  arrow: { width: 32, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.2 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 6, paddingVertical: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
