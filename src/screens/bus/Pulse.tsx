import { type ReactNode, useEffect, useRef } from 'react'
import { Animated } from 'react-native'
import { useNativeDriver } from '@/components/base/motion'

interface Props {
  isOn: boolean
  /** The milliseconds of one beat. */
  beat: number
  children: ReactNode
}

/** Grows and shrinks a little, without end and without drawing anything anew. */
export function Pulse({ isOn, beat, children }: Props) {
  const phase = useRef(new Animated.Value(0)).current
  useEffect(() => {
    if (!isOn) return
    const beating = Animated.loop(
      Animated.timing(phase, { toValue: 1, duration: beat, useNativeDriver, isInteraction: false }),
    )
    beating.start()
    return () => {
      beating.stop()
      phase.setValue(0)
    }
  }, [isOn, beat, phase])
  const scale = phase.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 1.12, 1] })
  return <Animated.View style={{ transform: [{ scale }] }}>{children}</Animated.View>
}
