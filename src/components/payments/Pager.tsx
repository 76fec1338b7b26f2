import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Colors } from '@/shared/colors'

export interface PagerHandle {
  /** Moves by so many pages. */
  turn(by: number): void
}

interface Props<Row> {
  rows: Row[]
  renderPage(row: Row): ReactNode
  ref?: Ref<PagerHandle>
}

/** Pages side by side, one in view, with a dot for each. */
export function Pager<Row>({ rows, renderPage, ref }: Props<Row>) {
  const view = useRef<ScrollView>(null)
  const [width, setWidth] = useState(0)
  const [shown, setShown] = useState(0)
  const page = Math.min(shown, rows.length - 1)
  const show = (next: number) => view.current?.scrollTo({ x: next * width, animated: true })
  useImperativeHandle(ref, () => ({
    turn: by => show(Math.min(Math.max(page + by, 0), rows.length - 1)),
  }))

  return (
    <View onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      <ScrollView
        ref={view}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={event => width && setShown(Math.round(event.nativeEvent.contentOffset.x / width))}
      >
        {width > 0 &&
          rows.map((row, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two lists of fees may share an id
            <View key={position} style={{ width }}>
              {renderPage(row)}
            </View>
          ))}
      </ScrollView>
      <View style={styles.dots}>
        {rows.map((_row, position) => (
          <Press
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
            key={position}
            name={`Page ${position + 1} of ${rows.length}`}
            accessibilityState={{ selected: position === page }}
            hitSlop={{ top: 12, bottom: 12, left: 4, right: 4 }}
            onPress={() => show(position)}
            style={[styles.dot, { backgroundColor: position === page ? Colors.themeColor : '#D9D9D9' }]}
          />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 12 },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
