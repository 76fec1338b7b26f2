import type { Ref } from 'react'
import { type TextInput as NativeTextInput, StyleSheet, View, type ViewStyle } from 'react-native'
import { TextInput } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { Glyph } from './Glyph'

interface Props {
  placeholder?: string
  /** Without it the field keeps its own text. */
  value?: string
  onChangeText?: (text: string) => void
  autoFocus?: boolean
  style?: ViewStyle
  ref?: Ref<NativeTextInput>
}

/** A plain field to search in what a menu or a page offers. */
export function SearchBox({ style, placeholder, ...input }: Props) {
  return (
    <View style={[styles.box, style]}>
      <Glyph name="search" size={18} color={Colors.borderColorFifth} />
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

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#DFDFDF',
    borderRadius: h(1),
    backgroundColor: Colors.white,
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 8, fontFamily: Fonts.Medium, fontSize: textH(1.85) },
})
