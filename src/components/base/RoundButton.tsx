import type { ReactNode } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Press } from './Press'
import { shadow } from './shadow'
import { useInsets } from './useInsets'

interface Props {
  name: string
  onPress?: () => void
  style?: ViewStyle
  children: ReactNode
}

/** The floating button at a screen's lower right corner, clear of the phone's own bar. */
export function RoundButton({ name, onPress, style, children }: Props) {
  const insets = useInsets()
  return (
    <Press
      name={name}
      fade={0.8}
      onPress={onPress}
      style={[styles.button, { bottom: h(2) + insets.bottom, backgroundColor: Colors.themeColor }, style]}
    >
      {children}
    </Press>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: h(2),
    zIndex: 100,
    width: h(8),
    height: h(8),
    borderRadius: 100,
    alignItems: 'center',
    justifyContent: 'center',
    ...shadow,
    elevation: 10,
  },
})
