import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Press } from './Press'
import { shadow } from './shadow'
import { useInsets } from './useInsets'

interface Props {
  name: string
  onPress?: () => void
  color?: string
  children: ReactNode
}

/** The large round button that floats over a screen. */
export const RoundButton = ({ name, onPress, color = Colors.themeColor, children }: Props) => (
  <Press name={name} fade={0.8} onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
    {children}
  </Press>
)

/** Holds what floats at a screen's lower right corner, clear of the phone's own bar. */
export function Corner({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const insets = useInsets()
  return <View style={[styles.corner, { bottom: h(2) + insets.bottom }, style]}>{children}</View>
}

const side = Math.max(h(8), 56)
const styles = StyleSheet.create({
  corner: { position: 'absolute', right: h(2), zIndex: 100, elevation: 10 },
  button: {
    width: side,
    height: side,
    borderRadius: side / 2,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow,
    elevation: 10,
  },
})
