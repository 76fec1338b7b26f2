import { type ReactNode, useRef, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'

interface Props<Row> {
  rows: readonly Row[]
  renderPage(row: Row, position: number): ReactNode
  /** Round marks below the pages. */
  dots?: boolean
  /** Buttons that leaf through the pages, where there is more than one. */
  arrows?: boolean
}

/** Pages side by side, one in view, to be leafed through with a finger. All are as high as the highest. */
export function Pager<Row>({ rows, renderPage, dots, arrows }: Props<Row>) {
  const view = useRef<ScrollView>(null)
  const [width, setWidth] = useState(0)
  const [reached, setReached] = useState(0)
  // The last page may have gone since.
  const page = Math.min(reached, rows.length - 1)
  const turnTo = (next: number) => view.current?.scrollTo({ x: next * width, animated: true })

  const isMany = rows.length > 1
  const hasArrows = arrows && isMany
  return (
    <View>
      <View style={styles.row}>
        {hasArrows && <Arrow isBack isEnd={page === 0} onPress={() => turnTo(page - 1)} />}
        <View
          testID="pages"
          style={styles.window}
          onLayout={event => setWidth(event.nativeEvent.layout.width)}
        >
          {width === 0 ? (
            // The first page alone takes the room that all of them will have.
            rows.length > 0 && renderPage(rows[0], 0)
          ) : (
            <ScrollView
              ref={view}
              horizontal
              pagingEnabled
              scrollEnabled={isMany}
              showsHorizontalScrollIndicator={false}
              scrollEventThrottle={32}
              onScroll={event => setReached(Math.round(event.nativeEvent.contentOffset.x / width))}
            >
              {rows.map((row, position) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a page is its position
                <View key={position} style={{ width }}>
                  {renderPage(row, position)}
                </View>
              ))}
            </ScrollView>
          )}
        </View>
        {hasArrows && <Arrow isEnd={page === rows.length - 1} onPress={() => turnTo(page + 1)} />}
      </View>
      {dots && (
        <View style={styles.dots}>
          {rows.map((_row, position) => (
            <Press
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
              key={position}
              name={`Page ${position + 1} of ${rows.length}`}
              accessibilityState={{ selected: position === page }}
              hitSlop={{ top: 14, bottom: 14, left: 4, right: 4 }}
              onPress={() => turnTo(position)}
              style={[styles.dot, { backgroundColor: position === page ? inkOf() : Colors.offColor }]}
            />
          ))}
        </View>
      )}
    </View>
  )
}

const Arrow = ({ isBack, isEnd, onPress }: { isBack?: boolean; isEnd: boolean; onPress(): void }) => (
  <Press
    name={isBack ? 'Previous' : 'Next'}
    disabled={isEnd}
    hitSlop={6}
    style={[styles.arrow, isEnd && styles.off]}
    onPress={onPress}
  >
    <Glyph name={isBack ? 'back' : 'forward'} size={20} />
  </Press>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  window: { flex: 1, overflow: 'hidden' },
  arrow: { width: 32, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.2 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: Space.small, paddingBottom: Space.medium },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
