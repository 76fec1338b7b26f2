import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOn } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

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
      <Text style={[styles.title, { color }, lableStyle]}>{title}</Text>
    </Press>
  )
}

const styles = StyleSheet.create({
  button: {
    width: '100%',
    minHeight: Math.max(h(6), 44),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: h(1.5),
  },
  title: { textAlign: 'center', fontFamily: Fonts.Medium, fontSize: textH(2.3) },
})
