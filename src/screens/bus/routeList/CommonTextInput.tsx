/*
 * Stacks an optional label, a text input and an optional error text. A filled `error` both adds
 * the text and recolours the border, so callers need to pass only that one prop. Other `TextInput`
 * props go through to the input itself.
 */
import { StyleSheet, type TextInputProps, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { Text, TextInput } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import { TextKinds } from '@/shared/textKinds'

interface Props extends TextInputProps {
  label?: string
  required?: boolean
  /**
   * An empty text counts as no error.
   */
  error?: string
}

/** A boxed field with its error below it, in the look of `CommonDropdown`. */
export function CommonTextInput({ label, required, error, style, numberOfLines, ...input }: Props) {
  // `{...input}` comes after the defaults, so a caller can replace `autoCapitalize`, for instance.
  // `numberOfLines` is taken out first and counts only with `multiline`; otherwise it is 1. The
  // caller's `style` stands last and wins over the error border.
  return (
    <View style={styles.field}>
      {!!label && <FieldLabel required={required}>{label}</FieldLabel>}
      <TextInput
        accessibilityLabel={label}
        autoCapitalize="none"
        selectionColor={inkOf()}
        numberOfLines={input.multiline ? numberOfLines : 1}
        {...input}
        style={[
          styles.box,
          input.multiline && styles.long,
          input.editable === false && styles.off,
          !!error && styles.wrong,
          style,
        ]}
      />
      {!!error && (
        <Text kind="caption" tone="bad" role="alert">
          {error}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  field: { gap: Space.small },
  box: {
    ...TextKinds.name,
    minHeight: 48,
    paddingHorizontal: Space.medium,
    borderWidth: 1,
    borderColor: Colors.BorderColorFirst,
    borderRadius: Radius.small,
  },
  long: { height: h(15), paddingVertical: Space.medium, textAlignVertical: 'top' },
  off: { backgroundColor: Colors.backColor, color: Colors.borderColorNine },
  wrong: { borderColor: StatusColors.bad.ink },
})
