/*
 * Animates the width of a bar inside a track towards a clamped share. It fills from 0 at mount,
 * and later changes start from the width shown at that moment.
 */
import { useEffect, useRef } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'

/** A thin bar that fills to a share. Above 100 it is full. */
export function ProgressBar({ percent, color = Colors.lightGreen }: { percent: number; color?: string }) {
  // `percent || 0` catches NaN, which `Math.max` would pass on. 130 becomes 100, and -5 becomes 0.
  const share = Math.min(100, Math.max(0, percent || 0))
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // Not counted as an interaction, so work that waits for interactions to end isn't held up by
    // it.
    const filling = Animated.timing(shown, {
      toValue: share,
      duration: 600,
      useNativeDriver: false,
      isInteraction: false,
    })
    filling.start()
    return filling.stop
  }, [share, shown])
  const width = shown.interpolate({ inputRange: [0, 100], outputRange: ['0%', '100%'] })
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { width, backgroundColor: color }]} />
    </View>
  )
}

const styles = StyleSheet.create({
  track: {
    alignSelf: 'stretch',
    height: 6,
    borderRadius: Radius.round,
    backgroundColor: Colors.borderLineColor,
  },
  fill: { height: 6, borderRadius: Radius.round },
})
