import type { Ref } from 'react'
import { type TextInput as NativeTextInput, StyleSheet, type TextInputProps, View } from 'react-native'
import { Text, TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'

interface Props extends TextInputProps {
  label: string
  /** Stands in red behind the label. */
  required?: boolean
  ref?: Ref<NativeTextInput>
}

/** A labelled line of text in a form. */
export function TextField({ label, required, style, ...input }: Props) {
  return (
    <View>
      <Text style={styles.label}>
        {label}
        {required && <Text style={styles.star}> *</Text>}
      </Text>
      <TextInput
        accessibilityLabel={label}
        {...input}
        style={[styles.input, input.multiline && styles.long, style]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  label: { color: Colors.TextColorFirst, fontSize: textH(1.65), letterSpacing: 0.6 },
  star: { color: Colors.red },
  input: {
    minHeight: Math.max(h(6), 44),
    borderBottomWidth: 1,
    borderBottomColor: Colors.lineColor,
    fontFamily: Fonts.Medium,
    fontSize: textH(1.97),
    letterSpacing: 0.6,
  },
  long: { paddingVertical: h(1.7) },
})
