import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { Animated, Keyboard, Pressable, StyleSheet, View } from 'react-native'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { h, w } from '@/shared/frame'
import { Layer } from './Layer'
import { useNativeDriver } from './motion'
import { type Box, placeMenu } from './place'
import { shadow } from './shadow'
import { useWindowInsets } from './useInsets'

export interface PopupMenuHandle {
  show(): void
  hide(): void
}

interface PanelProps {
  width: number
  maxHeight?: number
  radius?: number
  /** How far the control goes on above and below its anchor: the menu leaves it in sight. */
  reach?: number
  /** Rows that may be more than `maxHeight` holds scroll by themselves: a `ScrollView` or a `FlatList`. */
  children: ReactNode
}

interface PopupMenuProps extends PanelProps {
  /** What the menu opens at. */
  anchor: ReactNode
  /** Called after every hide, whatever caused it. */
  onHidden?: () => void
  ref?: Ref<PopupMenuHandle>
}

/** A menu that opens at its anchor and closes by a press outside, the back button or Escape. */
export function PopupMenu({ anchor, onHidden, ref, ...panel }: PopupMenuProps) {
  const anchorView = useRef<View>(null)
  const shown = useRef(new Animated.Value(0)).current
  const [open, setOpen] = useState(false)
  const hidden = useLatest(onHidden)

  const hide = () =>
    Animated.timing(shown, { toValue: 0, duration: 120, useNativeDriver }).start(
      ({ finished }) => finished && setOpen(false),
    )
  useImperativeHandle(ref, () => ({
    show() {
      Keyboard.dismiss()
      shown.stopAnimation()
      if (open) fadeIn(shown)
      setOpen(true)
    },
    hide,
  }))

  const wasOpen = useRef(false)
  useEffect(() => {
    if (wasOpen.current && !open) hidden.current?.()
    wasOpen.current = open
  }, [open, hidden])

  return (
    <>
      <View ref={anchorView} collapsable={false}>
        {anchor}
      </View>
      {open && <Panel {...panel} anchor={anchorView} shown={shown} hide={hide} />}
    </>
  )
}

const fadeIn = (shown: Animated.Value) =>
  Animated.timing(shown, { toValue: 1, duration: 140, useNativeDriver }).start()

interface OpenProps extends PanelProps {
  anchor: React.RefObject<View | null>
  shown: Animated.Value
  hide: () => void
}

function Panel({
  anchor,
  shown,
  hide,
  width,
  maxHeight = h(50),
  radius = 15,
  reach = 0,
  children,
}: OpenProps) {
  const layer = useRef<View>(null)
  const [room, setRoom] = useState<{ anchor: Box; frame: Box }>()
  const [height, setHeight] = useState(0)

  const isPlaced = Boolean(room && height)
  useEffect(() => {
    if (isPlaced) fadeIn(shown)
  }, [isPlaced, shown])

  // The layer's own place is taken away: in a wide browser window it doesn't start at the window's edge.
  const measure = () =>
    layer.current?.measureInWindow((left, top, frameWidth, frameHeight) =>
      anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) =>
        setRoom({
          frame: { x: 0, y: 0, width: frameWidth, height: frameHeight },
          anchor: { x: x - left, y: y - top - reach, width: anchorWidth, height: anchorHeight + 2 * reach },
        }),
      ),
    )

  const windowInsets = useWindowInsets()
  const size = { width: Math.min(width, w(100) - 16), height }
  const place = room && placeMenu(room.anchor, size, room.frame, windowInsets.top, windowInsets.bottom)
  const scale = shown.interpolate({ inputRange: [0, 1], outputRange: [0.96, 1] })

  return (
    <Layer ref={layer} onLayout={measure} onClose={hide}>
      <Pressable accessibilityLabel="Close menu" style={StyleSheet.absoluteFill} onPress={hide} />
      <Animated.View
        accessibilityRole="menu"
        onLayout={event => setHeight(event.nativeEvent.layout.height)}
        style={[
          styles.panel,
          { width: size.width, borderRadius: radius, opacity: shown, transform: [{ scale }] },
          isPlaced ? place : styles.unplaced,
        ]}
      >
        <View style={{ maxHeight, borderRadius: radius, overflow: 'hidden' }}>{children}</View>
      </Animated.View>
    </Layer>
  )
}

const styles = StyleSheet.create({
  panel: { position: 'absolute', backgroundColor: Colors.white, ...shadow },
  // While it is measured it is unseen, and must take no press.
  unplaced: { top: -10_000, left: 0 },
})
