/*
 * Slides a panel up from the bottom edge over a tinted backdrop and lets it be dragged down to
 * close. Its layout is measured first, and only then does the opening run. Two animated values add
 * up to its offset: `shown` goes from 0 to 1 and also fades the backdrop, while `dragged` follows
 * the finger. The owner holds `open`; presses and drags only ask through `onClose`, and `onGone`
 * tells when the panel has slid away and may be unmounted.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Animated, PanResponder, Pressable, StyleSheet, View, type ViewStyle } from 'react-native'
import { FieldScrollView, KeyboardAvoidingView } from '@/platform/keyboard'
import { useLatest } from '@/platform/useLatest'
import { Colors } from '@/shared/colors'
import { frame, h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { useNativeDriver } from './motion'
import { useInsets } from './useInsets'

export interface SheetPanelProps {
  open: boolean
  /**
   * Without it the sheet is as high as its content, which scrolls when it is higher than `maxHeight`. A sheet
   * with a height in points holds a list of its own.
   */
  height?: number | 'content'
  maxHeight?: number
  /** The colour of what the sheet covers. */
  tint?: string
  onClose?: () => void
  onOpened?: () => void
  style?: ViewStyle
  children: ReactNode
}

/** A panel that slides up from the bottom edge over its darkened surroundings. */
export function SheetPanel(props: SheetPanelProps & { onGone?: () => void }) {
  const { open, height = 'content', maxHeight = h(90), tint = Colors.veil, style, children } = props
  const insets = useInsets()
  const latest = useLatest(props)
  const [panelHeight, setPanelHeight] = useState(0)
  const shown = useRef(new Animated.Value(0)).current
  const dragged = useRef(new Animated.Value(0)).current
  const isMeasured = panelHeight > 0

  // Waits for the measured height, which is the distance to slide. `dragged` is reset only on
  // opening: a sheet let go 100 points down closes from there and doesn't jump up first.
  useEffect(() => {
    if (!isMeasured) return
    if (open) dragged.setValue(0)
    Animated.timing(shown, {
      toValue: open ? 1 : 0,
      duration: open ? 220 : 180,
      useNativeDriver,
    }).start(({ finished }) => {
      // A sheet opened again while it closes stops the first animation, which then reports
      // `finished` as false, so `onGone` isn't called for a sheet in use.
      if (finished) latest.current[open ? 'onOpened' : 'onGone']?.()
    })
  }, [open, isMeasured, shown, dragged, latest])

  const drag = useRef(
    PanResponder.create({
      // A touch that nobody claims at its start belongs to the modal window, which never gives it back.
      onStartShouldSetPanResponder: () => true,
      // Upward movement counts as 0, so the panel can't be lifted off the bottom edge.
      onPanResponderMove: (_event, { dy }) => dragged.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_event, { dy, vy }) => {
        // A drag beyond 70 points closes, and so does a short flick faster than 0.6 points per
        // millisecond. Without `onClose` the sheet springs back from either.
        if ((dy > 70 || vy > 0.6) && latest.current.onClose) return latest.current.onClose()
        Animated.spring(dragged, { toValue: 0, useNativeDriver, bounciness: 0 }).start()
      },
      // When something else takes over the touch no release follows, so the offset has to be
      // cleared here.
      onPanResponderTerminate: () => dragged.setValue(0),
    }),
  ).current

  // Until the height is known, the frame's height keeps the panel out of sight. At a height of
  // 400, `shown` at 0 gives an offset of 400, at 0.5 one of 200 and at 1 none.
  const slide = shown.interpolate({ inputRange: [0, 1], outputRange: [panelHeight || frame.height, 0] })
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: tint, opacity: shown }]}>
        <Pressable accessibilityLabel="Close" style={styles.fill} onPress={props.onClose} />
      </Animated.View>
      <KeyboardAvoidingView behavior="padding" pointerEvents="box-none" style={styles.area}>
        <Animated.View
          accessibilityViewIsModal={open}
          onLayout={event => setPanelHeight(event.nativeEvent.layout.height)}
          style={[
            styles.panel,
            {
              maxHeight,
              paddingBottom: Space.large + insets.bottom,
              transform: [{ translateY: Animated.add(slide, dragged) }],
            },
            height !== 'content' && { height },
            style,
          ]}
        >
          <View {...drag.panHandlers} style={styles.edge}>
            <View style={styles.handle} />
          </View>
          {height === 'content' ? (
            <FieldScrollView
              style={styles.content}
              keyboardShouldPersistTaps="handled"
              bounces={false}
              showsVerticalScrollIndicator={false}
            >
              {children}
            </FieldScrollView>
          ) : (
            children
          )}
        </Animated.View>
      </KeyboardAvoidingView>
    </>
  )
}

/**
 * Panel and content may both shrink, so when the keyboard takes room the content scrolls within
 * what is left. With no growth, a short content keeps the sheet low.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  area: { flex: 1, justifyContent: 'flex-end' },
  content: { flexGrow: 0, flexShrink: 1 },
  panel: {
    flexShrink: 1,
    paddingHorizontal: Space.large,
    overflow: 'hidden',
    backgroundColor: Colors.white,
    borderTopLeftRadius: Radius.sheet,
    borderTopRightRadius: Radius.sheet,
  },
  // A mouse that begins to drag here selects no text.
  edge: { alignItems: 'center', paddingVertical: Space.medium, userSelect: 'none' },
  handle: { width: 40, height: 4, borderRadius: Radius.round, backgroundColor: Colors.BorderColorFirst },
})
