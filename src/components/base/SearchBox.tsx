/*
 * Puts a search mark before a text field inside one bordered box. The caller's `style` shapes the
 * box, while the remaining properties, `ref` among them, go to the field itself, so a parent can
 * focus it.
 */
import type { Ref } from 'react'
import { type TextInput as NativeTextInput, StyleSheet, View, type ViewStyle } from 'react-native'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'
import { Glyph } from './Glyph'

interface Props {
  placeholder?: string
  /** Without it the field keeps its own text. */
  value?: string
  onChangeText?: (text: string) => void
  autoFocus?: boolean
  placeholderTextColor?: string
  style?: ViewStyle
  ref?: Ref<NativeTextInput>
}

/** A plain field to search in what a menu or a page offers. */
export function SearchBox({ style, placeholder, ...input }: Props) {
  return (
    <View style={[styles.box, style]}>
      <Glyph name="search" size={18} color={Colors.borderColorSixth} />
      <TextInput
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        autoCorrect={false}
        returnKeyType="search"
        {...input}
        style={styles.input}
      />
    </View>
  )
}

/**
 * `minWidth: 0` lets the field shrink with a narrow box in a browser, where an input otherwise
 * keeps a width of its own.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 44,
    paddingHorizontal: Space.medium,
    borderWidth: 1,
    borderColor: Colors.borderLineColor,
    borderRadius: Radius.medium,
    backgroundColor: Colors.white,
  },
  input: { ...TextKinds.label, flex: 1, minWidth: 0, paddingVertical: Space.small },
})
