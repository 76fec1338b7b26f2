import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import Svg, { Circle } from 'react-native-svg'
import { Colors, pSBC } from '@/shared/colors'
import { textH } from '@/shared/frame'

// A browser knows nothing of the property that phones get with every animated view.
const Arc = ({ collapsable, ...circle }: ComponentProps<typeof Circle> & { collapsable?: boolean }) => (
  <Circle {...circle} />
)
const AnimatedArc = Animated.createAnimatedComponent(Arc)

interface Props {
  /** Above 100 the ring is full. */
  percent: number
  size?: number
  /** What stands in the middle. */
  children?: ReactNode
}

const line = 10

/** A ring that fills to a share, in the school's colour. */
export function Ring({ percent, size = textH(15), children }: Props) {
  const share = Math.min(1, Math.max(0, percent / 100 || 0))
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, {
      toValue: share,
      duration: 700,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
    }).start()
  }, [share, shown])

  // The edge stays clear of the picture's, which cuts it.
  const [middle, radius] = [size / 2, (size - line - 1) / 2]
  const length = 2 * Math.PI * radius
  const circle = { cx: middle, cy: middle, r: radius, strokeWidth: line, fill: 'none' }
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size} style={styles.fromTop}>
        <Circle {...circle} stroke={pSBC(0.7, Colors.themeColor)} />
        {share > 0 && (
          <AnimatedArc
            {...circle}
            stroke={Colors.themeColor}
            strokeLinecap="round"
            strokeDasharray={[length, length]}
            strokeDashoffset={shown.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
          />
        )}
      </Svg>
      <View style={styles.middle}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  fromTop: { transform: [{ rotate: '-90deg' }] },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', padding: line + 2 },
})
