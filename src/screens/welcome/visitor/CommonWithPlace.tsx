/*
 * Wraps the app's `TextInput` in a filled box whose placeholder is also its accessibility label,
 * as there is no separate label to read out. A screen either holds the text through `value` or
 * gives `defultValue` and listens to `onChangeText`.
 */
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

/**
 * Other props of the input are refused by the type, so its style and capitalization stay the same
 * wherever it is used.
 */
type Passed = 'placeholder' | 'onChangeText' | 'multiline' | 'editable' | 'value' | 'secureTextEntry'

interface Props extends Pick<TextInputProps, Passed> {
  /** The first text, for a screen that doesn't hold the text itself. */
  defultValue?: string
  containerStyle?: StyleProp<ViewStyle>
}

/** A filled field that says within itself what belongs there. */
export const CommonWithPlace = ({ defultValue, containerStyle, ...input }: Props) => (
  <View style={containerStyle}>
    <TextInput
      accessibilityLabel={input.placeholder}
      autoCapitalize="none"
      {...input}
      defaultValue={defultValue}
      style={[styles.input, input.multiline && styles.tall]}
    />
  </View>
)

/**
 * If `h(6)` came to 40, the field would still be 44 high.
 */
const styles = StyleSheet.create({
  input: {
    ...TextKinds.name,
    minHeight: Math.max(h(6), 44),
    paddingHorizontal: Space.large,
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  tall: { minHeight: h(15), paddingVertical: Space.medium, textAlignVertical: 'top' },
})
