import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Radius, Space } from '@/shared/space'

const dots = [0, 1, 2, 3, 4]

/** The browser keeps them moving by itself, even while it is busy with the code of the app. */
export const Dots = ({ color }: { color: string }) => (
  <View accessibilityLabel="Loading" accessibilityRole="progressbar" style={styles.dots}>
    {dots.map(dot => (
      <View
        key={dot}
        style={[styles.dot, { backgroundColor: color, animationDelay: `${dot * 165}ms` } as ViewStyle]}
      />
    ))}
  </View>
)

const wave = {
  opacity: 0.3,
  animationKeyframes: { '0%, 40%, 100%': { opacity: 0.3 }, '20%': { opacity: 1 } },
  animationDuration: '1100ms',
  animationIterationCount: 'infinite',
} as ViewStyle

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', gap: Space.small },
  dot: { width: 8, height: 8, borderRadius: Radius.round, ...wave },
})
