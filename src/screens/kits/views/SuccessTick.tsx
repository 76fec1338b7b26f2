/*
 * Draws a check mark on a coloured disc that springs from nothing to full size when it is mounted.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { useNativeDriver } from '@/components/base/motion'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'
import { StatusColors } from '@/shared/status'

/** A tick that grows once. */
export function SuccessTick({ size }: { size: number }) {
  // Made by a function, so the same value lasts from render to render; a new one each time would
  // put the disc back to zero.
  const [scale] = useState(() => new Animated.Value(0))
  useEffect(() => {
    const growing = Animated.spring(scale, { toValue: 1, friction: 5, useNativeDriver })
    growing.start()
    // Ends the spring if the tick is taken away before it has settled.
    return () => growing.stop()
  }, [scale])
  return (
    <Animated.View style={[styles.disc, { width: size, height: size, transform: [{ scale }] }]}>
      <Glyph name="check" size={size * 0.65} color={Colors.white} />
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
    backgroundColor: StatusColors.good.fill,
  },
})
