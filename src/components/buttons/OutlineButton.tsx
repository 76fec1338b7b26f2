import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'

interface Props {
  title?: string
  onPress?: () => void
  activeOpacity?: number
  style?: StyleProp<ViewStyle>
  lableStyle?: StyleProp<TextStyle>
}

/** An outlined button for grounds in the school's colour. */
export function OutlineButton({ title, onPress, activeOpacity, style, lableStyle }: Props) {
  const color = inkOn(Colors.themeColor)
  return (
    <Press fade={activeOpacity} style={[styles.button, { borderColor: color }, style]} onPress={onPress}>
      <Text kind="name" tone="onSchool" align="center" style={lableStyle}>
        {title}
      </Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: Math.max(h(6), 44),
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Space.medium,
    borderWidth: 2,
    borderRadius: Radius.medium,
  },
})
