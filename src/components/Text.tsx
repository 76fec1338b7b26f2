import type { ReactNode } from 'react'
import {
  // biome-ignore lint/style/noRestrictedImports: this is what the others use
  Text as NativeText,
  TextInput as NativeTextInput,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextProps,
  type TextStyle,
} from 'react-native'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { inkFor, type TextKind, TextKinds, type Tone } from '@/shared/textKinds'

const ink = { color: Colors.blackColor, fontFamily: Fonts.Regular }

const matches = (text: ReactNode, script: RegExp): boolean =>
  typeof text === 'string'
    ? script.test(text)
    : Array.isArray(text) && text.some(part => matches(part, script))

// Urdu is read from the right, also when it begins with a name or a number in Latin script; its letters join.
const urdu = /[\u0600-\u06ff]/
const fromRight = { writingDirection: 'rtl', letterSpacing: 0 } as const
// The layout itself runs from the left: a label stays beside what it names, only whole sentences change sides.
const beside = { textAlign: 'left' } as const
const isLabel = (text: ReactNode) =>
  [text].flat().reduce<number>((sum, part) => sum + (typeof part === 'string' ? part.length : 0), 0) < 40
// A number goes with the Urdu before it, and would part from its month: "Dec, 2026 28".
const joined = (text: ReactNode): ReactNode =>
  typeof text === 'string'
    ? text.replace(/\d[\d:]* (?=[A-Z])/g, '\u200e$&')
    : Array.isArray(text)
      ? text.map(joined)
      : text

// In a browser the system's own face for these scripts has to be told how heavy it should be.
const indian = /[\u0600-\u06ff\u0900-\u0dff]/
function weightOf(style: StyleProp<TextStyle>) {
  const { fontFamily } = StyleSheet.flatten(style) ?? {}
  return {
    fontWeight: fontFamily === Fonts.Bold ? '700' : fontFamily === Fonts.Medium ? '500' : '400',
  } as const
}

interface Props extends TextProps {
  /** What the text is for, which settles face, size and ink. Inside another text, one without it keeps that size. */
  kind?: TextKind
  /** Another ink than the kind's. */
  tone?: Tone
  align?: 'center' | 'right'
}

/** Every text of the app. The phone's text size never enlarges it: the layouts are drawn for their sizes. */
export function Text({ kind, tone, align, style, ...rest }: Props) {
  const text = rest.children
  const look = [
    kind && TextKinds[kind],
    tone && { color: inkFor(tone) },
    align && { textAlign: align },
    style,
  ]
  const isUrdu = matches(text, urdu)
  return (
    <NativeText
      allowFontScaling={false}
      {...rest}
      style={[
        ink,
        isUrdu && isLabel(text) && beside,
        look,
        isUrdu && fromRight,
        Platform.OS === 'web' && matches(text, indian) && weightOf(look),
      ]}
    >
      {isUrdu ? joined(text) : text}
    </NativeText>
  )
}

/** A browser's field of several lines would keep its height; a phone's grows with its text by itself. */
const growing = Platform.OS === 'web' && ({ fieldSizing: 'content', resize: 'none' } as object)

/** A phone lets nobody change a text that is longer than its field takes, not even make it shorter. */
const roomIn = ({ maxLength, value, defaultValue }: TextInputProps) =>
  maxLength && Math.max(maxLength, (value ?? defaultValue ?? '').length)

export function TextInput({ style, ...rest }: TextInputProps & { ref?: React.Ref<NativeTextInput> }) {
  const isUrdu = matches(rest.value || rest.placeholder, urdu)
  return (
    <NativeTextInput
      allowFontScaling={false}
      placeholderTextColor={Colors.borderColorSixth}
      {...rest}
      maxLength={roomIn(rest)}
      style={[ink, rest.multiline && growing, style, isUrdu && fromRight]}
    />
  )
}
