/*
 * Keeps a panel at the bottom edge that moves between a low and a high height. The parent owns
 * `open`: presses and drags only call `onOpen` or `onClose`, and the changed property then starts
 * the animation. Drag and animation share one animated height, so a movement goes on from where
 * the finger left it.
 */
import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, PanResponder, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { Press } from './Press'
import { shadow } from './shadow'
import { useInsets } from './useInsets'

interface Props {
  open: boolean
  /** The heights of the closed and of the open panel. */
  peek: number
  height: number
  onOpen: () => void
  onClose: () => void
  onOpened?: () => void
  style?: ViewStyle
  children: ReactNode
}

/** A panel that never goes away wholly: its content can be scrolled at both of its heights. */
export function PeekPanel(props: Props) {
  const { open, peek, height, onOpen, onClose, style, children } = props
  const insets = useInsets()
  // The drag handlers are made once, at the first render, and would keep that render's properties;
  // they read the current ones here.
  const latest = useLatest(props)
  const shown = useRef(new Animated.Value(open ? height : peek)).current

  // Also runs at mount and when a height changes, so `onOpened` can come again while the panel
  // stays open. An animation cut short reports `finished` as false and calls nothing. The native
  // driver can't animate a height.
  useEffect(() => {
    Animated.timing(shown, { toValue: open ? height : peek, duration: 220, useNativeDriver: false }).start(
      ({ finished }) => finished && open && latest.current.onOpened?.(),
    )
  }, [open, height, peek, shown, latest])

  const drag = useRef(
    PanResponder.create({
      // Up to 6 points of movement stay a press on the handle, and mostly sideways drags are left
      // to others.
      onMoveShouldSetPanResponder: (_event, { dx, dy }) => Math.abs(dy) > 6 && Math.abs(dy) > Math.abs(dx),
      onPanResponderMove: (_event, { dy }) => {
        const { peek, height, open } = latest.current
        // Upwards `dy` is negative, so subtracting it raises the panel. Closed at 200 with a
        // height of 600, a `dy` of -150 gives 350, and one of -500 stops at 600.
        shown.setValue(Math.max(peek, Math.min(height, (open ? height : peek) - dy)))
      },
      onPanResponderRelease: (_event, { dy }) => {
        const { open, peek, height, onOpen, onClose } = latest.current
        // Past 50 points only the callback runs, and the parent must change `open` for the panel
        // to move on. A shorter drag springs back.
        if (open && dy > 50) onClose()
        else if (!open && dy < -50) onOpen()
        else Animated.spring(shown, { toValue: open ? height : peek, useNativeDriver: false }).start()
      },
    }),
  ).current

  return (
    <Animated.View style={[styles.panel, { height: shown, paddingBottom: insets.bottom }, style]}>
      <View {...drag.panHandlers}>
        <Press name={open ? 'Show less' : 'Show more'} style={styles.edge} onPress={open ? onClose : onOpen}>
          <View style={styles.handle} />
        </Press>
      </View>
      <View style={styles.content}>{children}</View>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    // Heights are shares of the window, and a screen has less.
    maxHeight: '100%',
    zIndex: 1000,
    backgroundColor: Colors.white,
    borderTopLeftRadius: Radius.sheet,
    borderTopRightRadius: Radius.sheet,
    ...shadow,
    elevation: 20,
  },
  edge: { alignItems: 'center', paddingVertical: Space.medium, userSelect: 'none' },
  handle: { width: 40, height: 4, borderRadius: Radius.round, backgroundColor: Colors.BorderColorFirst },
  content: { flex: 1 },
})
