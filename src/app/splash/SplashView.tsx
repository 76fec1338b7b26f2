import { useEffect, useRef } from 'react'
import { Animated, Easing, Platform, StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { moderateScale } from '@/shared/frame'

const dots = [0, 1, 2, 3, 4]

/**
 * The school's name on its colour, while the app finds out what to show. It takes over from the system's own
 * start picture without a flash.
 */
export function SplashView({ onLayout }: { onLayout?: () => void }) {
  const beat = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(beat, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        // A browser would play a native loop once only.
        useNativeDriver: Platform.OS !== 'web',
      }),
    )
    loop.start()
    return () => loop.stop()
  }, [beat])

  const ink = inkOn(Colors.themeColor)
  return (
    <View style={[styles.page, { backgroundColor: Colors.themeColor }]} onLayout={onLayout}>
      <Text style={[styles.name, { color: ink }]}>{brand.name}</Text>
      <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.dots}>
        {dots.map(dot => (
          <Animated.View key={dot} style={[styles.dot, { backgroundColor: ink }, wave(beat, dot)]} />
        ))}
      </View>
    </View>
  )
}

/** Each dot lights up a little after the one before it. */
function wave(beat: Animated.Value, dot: number) {
  const peak = 0.2 + dot * 0.15
  const inputRange = [0, peak - 0.2, peak, peak + 0.2, 1].map((at, i) => Math.min(1, at + i * 1e-4))
  return { opacity: beat.interpolate({ inputRange, outputRange: [0.3, 0.3, 1, 0.3, 0.3] }) }
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 28, padding: 24 },
  name: { fontFamily: Fonts.Bold, fontSize: moderateScale(30), textAlign: 'center' },
  dots: { flexDirection: 'row', gap: 10 },
  dot: { width: 8, height: 8, borderRadius: 4 },
})
