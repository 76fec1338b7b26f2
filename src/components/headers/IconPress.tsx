import type { ReactNode } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'

interface Props {
  name: string
  onPress?: () => void
  disabled?: boolean
  style?: ViewStyle
  children: ReactNode
}

/** A small control of a header bar, with room for a thumb around its icon. */
export function IconPress({ style, ...rest }: Props) {
  return <Press fade={0.5} style={[styles.slot, style]} {...rest} />
}

const styles = StyleSheet.create({
  slot: { minWidth: 44, minHeight: 44, margin: -2, alignItems: 'center', justifyContent: 'center' },
})
