import { type ReactNode, useState } from 'react'
import { StyleSheet } from 'react-native'
import { AppImage } from '@/components/lists/AppImage'
import { Gallery, GestureHandlerRootView, ResumableZoom } from '@/platform/zoom'

interface Props {
  urls: string[]
  initial?: number
  onIndex?: (position: number) => void
  onSwipeDown?: () => void
}

/** Pictures to leaf through and to zoom with two fingers or a double tap. */
export function ZoomPager({ urls, initial = 0, onIndex, onSwipeDown }: Props) {
  const [size, setSize] = useState<{ width: number; height: number }>()
  return (
    <GestureHandlerRootView
      style={styles.fill}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size && (
        <Gallery
          // The pager keeps the sizes that it has measured first; the phone may be turned.
          key={`${size.width} ${size.height}`}
          data={urls}
          keyExtractor={(url, position) => `${position} ${url}`}
          initialIndex={initial}
          onIndexChange={onIndex}
          onSwipe={onSwipeDown && (direction => direction === 'down' && onSwipeDown())}
          renderItem={url => <AppImage url={url} resizeMode="contain" style={size} />}
        />
      )}
    </GestureHandlerRootView>
  )
}

/** What lies in it is zoomed the same way, without leafing. */
export function ZoomFrame({ children }: { children: ReactNode }) {
  return (
    <GestureHandlerRootView style={styles.fill}>
      <ResumableZoom style={styles.fill}>{children}</ResumableZoom>
    </GestureHandlerRootView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 } })
