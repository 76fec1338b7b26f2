import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { Circle, G, Svg } from '@/platform/svg'
import { Colors, pSBC } from '@/shared/colors'
import { textH } from '@/shared/frame'

type ArcProps = ComponentProps<typeof Circle> & { collapsable?: boolean; style?: unknown }

// A browser's circle knows nothing of what every animated view is given.
const Arc = ({ collapsable, style, ...circle }: ArcProps) => <Circle {...circle} />
const AnimatedArc = Animated.createAnimatedComponent(Arc)

interface Props {
  /** Above 100 the ring is full. */
  percent: number
  /** From edge to edge. */
  size?: number
  /** The width of its line; about a tenth of the size suits a small ring. */
  line?: number
  /** Of the filled part; the school's unless said. */
  color?: string
  /** Of the rest; a light shade of `color` unless said. */
  track?: string
  /** What stands in the middle. */
  children?: ReactNode
}

/** A ring that fills to a share. */
export function Ring({
  percent,
  size = textH(15),
  line = 10,
  color = Colors.themeColor,
  track,
  children,
}: Props) {
  const share = Math.min(1, Math.max(0, percent / 100 || 0))
  const shown = useRef(new Animated.Value(0)).current
  useEffect(() => {
    Animated.timing(shown, {
      toValue: share,
      duration: 700,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: false,
      isInteraction: false,
    }).start()
  }, [share, shown])

  // The edge stays clear of the picture's, which cuts it.
  const [middle, radius] = [size / 2, (size - line - 1) / 2]
  const length = 2 * Math.PI * radius
  const circle = { cx: middle, cy: middle, r: radius, strokeWidth: line, fill: 'none' }
  return (
    <View style={{ width: size, height: size }}>
      <Svg width={size} height={size}>
        {/* It fills from the top. */}
        <G transform={`rotate(-90 ${middle} ${middle})`}>
          <Circle {...circle} stroke={track ?? pSBC(0.7, color) ?? Colors.inactiveProgress} />
          {share > 0 && (
            <AnimatedArc
              {...circle}
              stroke={color}
              strokeLinecap="round"
              strokeDasharray={[length, length]}
              strokeDashoffset={shown.interpolate({ inputRange: [0, 1], outputRange: [length, 0] })}
            />
          )}
        </G>
      </Svg>
      <View style={[styles.middle, { padding: line + 2 }]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
})
