/*
 * One looping value, `beat`, runs from 0 to 1 in 1100 ms, and each dot reads its own opacity from
 * it through `wave`. The dots therefore keep their distance without timers of their own.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Radius, Space } from '@/shared/space'

const dots = [0, 1, 2, 3, 4]

/** A light that runs along a row of dots. */
export function Dots({ color }: { color: string }) {
  const beat = useRef(new Animated.Value(0)).current
  useEffect(() => {
    const loop = Animated.loop(
      Animated.timing(beat, {
        toValue: 1,
        duration: 1100,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    )
    loop.start()
    return () => loop.stop()
  }, [beat])
  return (
    <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.dots}>
      {dots.map(dot => (
        <Animated.View key={dot} style={[styles.dot, { backgroundColor: color }, wave(beat, dot)]} />
      ))}
    </View>
  )
}

/** Each dot lights up a little after the one before it. */
function wave(beat: Animated.Value, dot: number) {
  const peak = 0.2 + dot * 0.15
  // The points must never decrease. The small steps part the equal zeros of dot 0, giving 0,
  // 0.0001, 0.2002, 0.4003, 1; the cap keeps dot 4, whose peak is 0.8, from passing 1.
  const inputRange = [0, peak - 0.2, peak, peak + 0.2, 1].map((at, i) => Math.min(1, at + i * 1e-4))
  return { opacity: beat.interpolate({ inputRange, outputRange: [0.3, 0.3, 1, 0.3, 0.3] }) }
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: Space.small },
  dot: { width: 8, height: 8, borderRadius: Radius.round },
})
