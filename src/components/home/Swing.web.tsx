import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'

/** The browser swings it by itself; `Animated` would draw it anew at every frame, under other screens too. */
export const Swing = ({ children }: { children: ReactNode }) => <View style={styles.swing}>{children}</View>

const styles = StyleSheet.create({
  swing: {
    animationKeyframes: { from: { transform: 'rotate(-14deg)' }, to: { transform: 'rotate(14deg)' } },
    animationDuration: '800ms',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
    animationIterationCount: 'infinite',
  } as ViewStyle,
})
