import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Text, TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale, textH } from '@/shared/frame'

type Passed = 'placeholder' | 'value' | 'onChangeText' | 'editable' | 'keyboardType' | 'returnKeyType'

interface Props extends Pick<TextInputProps, Passed | 'contextMenuHidden'> {
  label?: string
  /** The first text, for a screen that doesn't hold the text itself. */
  defultValue?: string
  /** 0 sets no limit. */
  maxLength?: number
  /** Adds room under the label; the field takes several lines in any case. */
  multiline?: boolean
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
}

/** An underlined field under its label, which grows with its text. */
export function AppInput(props: Props) {
  const { label, defultValue, maxLength, multiline, style, containerStyle, ...input } = props
  return (
    <View style={[styles.field, input.editable === false && styles.off, containerStyle]}>
      <Text style={[styles.label, multiline && styles.roomy]}>{label}</Text>
      <TextInput
        accessibilityLabel={label}
        {...input}
        multiline
        defaultValue={defultValue}
        maxLength={maxLength || undefined}
        style={[styles.input, style]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { borderBottomWidth: 1, borderBottomColor: '#DFDFDF' },
  off: { opacity: 0.6 },
  label: {
    marginTop: h(1.5),
    color: Colors.TextColorFirst,
    fontSize: moderateScale(13),
    letterSpacing: 0.6,
  },
  roomy: { marginBottom: 10 },
  input: {
    minHeight: 40,
    paddingHorizontal: 0,
    paddingVertical: 8,
    fontFamily: Fonts.Medium,
    fontSize: textH(1.9),
    letterSpacing: 0.6,
  },
})
