/*
 * Puts a label above a native text input and passes the props it doesn't use itself, `ref` among
 * them, straight on to that input.
 */
import type { Ref } from 'react'
import { type TextInput as NativeTextInput, StyleSheet, type TextInputProps, View } from 'react-native'
import { FieldLabel } from '@/components/base/FieldLabel'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

interface Props extends TextInputProps {
  label: string
  /** Stands in red behind the label. */
  required?: boolean
  ref?: Ref<NativeTextInput>
}

/** A labelled line of text in a form. */
export function TextField({ label, required, style, ...input }: Props) {
  // The spread follows `accessibilityLabel`, so a caller's own one wins. `style` is kept out of
  // the spread and stands last in the list: it adds to the field's look instead of replacing it.
  return (
    <View>
      <FieldLabel required={required}>{label}</FieldLabel>
      <TextInput
        accessibilityLabel={label}
        {...input}
        style={[styles.input, input.multiline && styles.long, style]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  input: {
    ...TextKinds.name,
    minHeight: Math.max(h(6), 44),
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
  },
  long: { paddingVertical: Space.medium },
})
