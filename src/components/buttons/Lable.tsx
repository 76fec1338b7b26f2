import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { ownStyle } from '@/components/base/options'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { textH } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

export const LableStyles = StyleSheet.create({
  mainView: {
    width: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.medium,
  },
  Text1: { ...TextKinds.title, flexShrink: 1 },
  Text2: TextKinds.label,
})

interface Props extends ViewStyle {
  Lable?: string
  /** Shown when there is no `Lable`. */
  placeholder?: string
  fontProps?: StyleProp<TextStyle>
  isRightLable?: boolean
  RightLable?: string
  onRightPress?: () => void
  isRightLableWithPlus?: boolean
  onPress?: () => void
  isRightLableWithMinus?: boolean
  onPressX?: () => void
}

/** The heading of a section, with a link or a round button at its end. */
export function Lable(props: Props) {
  const { Lable: label = props.placeholder, fontProps, RightLable } = props
  return (
    <View style={[LableStyles.mainView, ownStyle(props)]}>
      <Text accessibilityRole="header" style={[LableStyles.Text1, fontProps]}>
        {label}
      </Text>
      {props.isRightLable && (
        <Press hitSlop={8} onPress={props.onRightPress}>
          <Text style={[LableStyles.Text2, { color: inkOf() }]}>{RightLable}</Text>
        </Press>
      )}
      {props.isRightLableWithPlus && (
        <Round name="Add" glyph="plus" color={Colors.themeColor} onPress={props.onPress} />
      )}
      {props.isRightLableWithMinus && (
        <Round name="Remove" glyph="minus" color={Colors.red} onPress={props.onPressX} />
      )}
    </View>
  )
}

const Round = (p: { name: string; glyph: GlyphName; color: string; onPress?: () => void }) => (
  <Press name={p.name} hitSlop={6} onPress={p.onPress} style={[styles.round, { backgroundColor: p.color }]}>
    <Glyph name={p.glyph} size={textH(3)} color={inkOn(p.color)} />
  </Press>
)

const styles = StyleSheet.create({
  round: {
    width: textH(5),
    height: textH(5),
    borderRadius: Radius.round,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
