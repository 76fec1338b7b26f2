/*
 * Lets 22 pieces of paper fall over a strip of the given height. A single animated value runs from
 * 0 to 1 again and again, and each piece derives its place and its turn from it with a head start
 * of its own, so one loop moves them all.
 */
import { useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'

/**
 * The pieces take these in turn, so the one at position 6 has the first colour again.
 */
const colours = ['#FF6B6B', '#FFC93C', '#4ECDC4', '#6C8EF5', '#B07CE8', '#FF9F5A']
// Spread evenly without a pattern that the eye would find.
const pieces = Array.from({ length: 22 }, (_, position) => ({
  color: colours[position % colours.length],
  left: `${(position * 56.98) % 100}%` as const,
  start: (position * 0.7549) % 1,
  size: 7 + (position % 3) * 3,
  turns: position % 2 ? 2 : -3,
}))

/** Coloured paper that falls without end. */
export function Confetti({ height, seconds }: { height: number; seconds: number }) {
  // Kept in a ref, so that a new drawing goes on with the same value and the fall doesn't jump.
  const time = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // Linear, because any easing would make all pieces slow down together at the end of each
    // round.
    const fall = Animated.loop(
      Animated.timing(time, {
        toValue: 1,
        duration: seconds * 1000,
        easing: Easing.linear,
        useNativeDriver,
        isInteraction: false,
      }),
    )
    fall.start()
    // Also runs when seconds changes, before a loop of the new length starts.
    return () => fall.stop()
  }, [time, seconds])

  return (
    <View pointerEvents="none" style={[styles.sky, { height }]}>
      {pieces.map(({ color, left, start, size, turns }) => {
        // Wraps round at 1: with a start of 0.75 and the time at 0.5, the sum of 1.25 puts the
        // piece at 0.25 of its way. When the time falls from 1 back to 0, the result stays the
        // same.
        const way = Animated.modulo(Animated.add(time, start), 1)
        // Begins and ends out of sight, so the jump back to the top isn't seen. A piece of size 7
        // goes from -14 to 7 below the strip.
        const translateY = way.interpolate({ inputRange: [0, 1], outputRange: [-size * 2, height + size] })
        // Counted in half turns: 2 gives 360 degrees, and -3 gives 540 the other way.
        const rotate = way.interpolate({ inputRange: [0, 1], outputRange: ['0deg', `${turns * 180}deg`] })
        return (
          <Animated.View
            key={left}
            style={[
              styles.piece,
              { left, width: size, height: size * 1.6, backgroundColor: color },
              { transform: [{ translateY }, { rotate }] },
            ]}
          />
        )
      })}
    </View>
  )
}

/**
 * The sky has to clip, or pieces would show above and below the strip.
 */
const styles = StyleSheet.create({
  sky: { overflow: 'hidden' },
  piece: { position: 'absolute', borderRadius: 2, opacity: 0.75 },
})
