import { type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing } from 'react-native'

const moments = Array.from({ length: 25 }, (_, step) => step / 24)
const swing = {
  inputRange: moments,
  outputRange: moments.map(moment => `${(14 * Math.sin(2 * Math.PI * moment)).toFixed(2)}deg`),
}

/** Draws the eye to the alerts: back and forth without end. */
export function Swing({ children }: { children: ReactNode }) {
  const turn = useRef(new Animated.Value(0)).current
  useEffect(() => {
    // One animation, as the phone's drawing thread can't repeat a sequence by itself. Lists wait for interactions.
    const loop = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: 1600,
        easing: Easing.linear,
        useNativeDriver: true,
        isInteraction: false,
      }),
    )
    loop.start()
    return () => loop.stop()
  }, [turn])
  const rotate = turn.interpolate(swing)
  return <Animated.View style={{ transform: [{ rotate }] }}>{children}</Animated.View>
}
