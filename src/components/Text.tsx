import type { ReactNode } from 'react'
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  Platform,
  type TextInputProps,
  type TextProps,
} from 'react-native'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'

const ink = { color: Colors.blackColor, fontFamily: Fonts.Regular }

// Urdu is read from the right, also when it begins with a name or a number in Latin script; its letters join.
const fromRight = { writingDirection: 'rtl', letterSpacing: 0 } as const
const isUrdu = (text: ReactNode): boolean =>
  typeof text === 'string' ? /[\u0600-\u06ff]/.test(text) : Array.isArray(text) && text.some(isUrdu)
// The layout itself runs from the left: a label stays beside what it names, only whole sentences change sides.
const isLabel = (text: ReactNode) => typeof text === 'string' && text.length < 40
const beside = { textAlign: 'left' } as const

/** Every text of the app. The phone's text size never enlarges it: the layouts are drawn for their sizes. */
export function Text({ style, ...rest }: TextProps) {
  const text = rest.children
  const urdu = isUrdu(text)
  return (
    <NativeText
      allowFontScaling={false}
      {...rest}
      style={[ink, urdu && isLabel(text) && beside, style, urdu && fromRight]}
    />
  )
}

/** A browser's field of several lines would keep its height; a phone's grows with its text by itself. */
const growing = Platform.OS === 'web' && ({ fieldSizing: 'content', resize: 'none' } as object)

export function TextInput({ style, ...rest }: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={Colors.borderColorFifth}
      {...rest}
      style={[ink, rest.multiline && growing, style, isUrdu(rest.value || rest.placeholder) && fromRight]}
    />
  )
}
