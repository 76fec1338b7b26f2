/*
 * Slides a banner in when the store raises its flag, and out again after a fixed time. The flag
 * alone decides whether anything is drawn: once the banner has slid out, hide lowers it in the
 * store, and the parent passes that back as a prop.
 */
import { useEffect, useRef } from 'react'
import { Animated, StatusBar, StyleSheet } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'
import { ToastWindow } from '@/components/base/topLayer'
import { useInsets } from '@/components/base/useInsets'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { frame, h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { send } from '@/store'
import type { Banner } from '@/store/common'

const stays = 3000
const above = -h(40)
const hide = () => send({ type: 'SHOWERROR', isAlert: false, responseObject: {} })

interface Props {
  isAlert: boolean
  responseObject: Banner
}

/** A message that drops in from the top and leaves by itself; each one has its full time. */
export function ErrorComponent({ isAlert, responseObject }: Props) {
  const insets = useInsets()
  // Kept across renders, so that a redraw doesn't throw the banner back up. It ends at the place
  // where the next message starts.
  const place = useRef(new Animated.Value(above)).current
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new message starts its own time
  useEffect(() => {
    if (!isAlert) return
    Animated.spring(place, { toValue: 0, friction: 7, useNativeDriver }).start()
    // A message that comes during the slide out starts the spring on the same value, which ends
    // this animation with finished false. Hiding then would take the new message away.
    const timer = setTimeout(
      () =>
        Animated.timing(place, { toValue: above, duration: 200, useNativeDriver }).start(
          ({ finished }) => finished && hide(),
        ),
      stays,
    )
    // A message at 2500 ms stops the timer of the one before, which would otherwise send it off
    // after 500 ms.
    return () => clearTimeout(timer)
  }, [isAlert, responseObject, place])
  // Stands below the hooks, which have to run in every render.
  if (!isAlert) return null

  const { type, title, message } = responseObject
  const ground = type === 'error' ? StatusColors.bad.ink : Colors.themeColor
  // Chosen to be read on the ground; the status bar takes its style from the same ink.
  const ink = { color: inkOn(ground) }
  return (
    <ToastWindow>
      <Animated.View
        role="alert"
        accessibilityLiveRegion="assertive"
        style={[
          styles.banner,
          {
            paddingTop: insets.top + Space.large,
            backgroundColor: ground,
            transform: [{ translateY: place }],
          },
        ]}
      >
        <StatusBar barStyle={ink.color === Colors.white ? 'light-content' : 'dark-content'} />
        {!!title && (
          <Text kind="heading" style={ink}>
            {title}
          </Text>
        )}
        <Text kind="body" style={ink}>
          {message}
        </Text>
      </Animated.View>
    </ToastWindow>
  )
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    maxHeight: frame.height / 2,
    paddingHorizontal: Space.large,
    paddingBottom: Space.large,
    gap: Space.tiny,
  },
})
