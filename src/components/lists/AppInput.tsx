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
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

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
      <Text kind="detail" style={multiline && styles.roomy}>
        {label}
      </Text>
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
  field: { borderBottomWidth: 1, borderBottomColor: Colors.borderLineColor },
  off: { opacity: 0.6 },
  roomy: { marginBottom: Space.tiny },
  input: {
    ...TextKinds.name,
    minHeight: Math.max(h(6), 44),
    paddingHorizontal: 0,
    paddingVertical: Space.medium,
  },
})
