import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '@/shared/colors'
import { Radius } from '@/shared/space'
import { ownStyle } from './options'
import { shadow } from './shadow'

interface Props extends ViewStyle {
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The white card that stands off from the screen. Style entries given as properties win over its own look. */
export function AppShadowView({ style, children, ...rest }: Props) {
  return <View style={[styles.card, ownStyle(rest), style]}>{children}</View>
}

const styles = StyleSheet.create({
  card: { backgroundColor: Colors.white, borderRadius: Radius.card, ...shadow },
})
