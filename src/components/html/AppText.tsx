import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Text } from '@/components/Text'
import { openPage } from '@/platform/inAppBrowser'
import { Colors, inkOf } from '@/shared/colors'
import { Space } from '@/shared/space'
import { TextKinds } from '@/shared/textKinds'

interface Props {
  children?: ReactNode
  style?: StyleProp<TextStyle>
  /** Puts `title` before the text. */
  withLable?: boolean
  title?: string
  lableStyle?: StyleProp<TextStyle>
  lableWrapper?: StyleProp<TextStyle>
}

const links = /(https?:\/\/\S+)/

/** A text that can be copied and whose web addresses open on a press. */
export function AppText({ children, style, withLable, title, lableStyle, lableWrapper }: Props) {
  const linkStyle = [styles.link, { color: inkOf() }, !Array.isArray(style) && style]
  // With a group in the pattern, every second part is a link.
  const parts =
    typeof children === 'string'
      ? children.split(links).map((part, position) =>
          position % 2 === 0 ? (
            part
          ) : (
            <Text
              // biome-ignore lint/suspicious/noArrayIndexKey: the parts of one text
              key={position}
              accessibilityRole="link"
              suppressHighlighting
              style={linkStyle}
              onPress={() => openPage(part, Colors.themeColor)}
            >
              {part}
            </Text>
          ),
        )
      : children
  if (withLable)
    return (
      <Text style={[styles.plain, styles.line, lableWrapper, styles.text, styles.open]}>
        <Text selectable kind="label" style={lableStyle}>
          {title ? `${title} : ` : ''}
        </Text>
        {parts}
      </Text>
    )
  return (
    <Text selectable style={[styles.plain, styles.text, style, typeof children !== 'string' && styles.open]}>
      {parts}
    </Text>
  )
}

const styles = StyleSheet.create({
  plain: { fontSize: TextKinds.body.fontSize },
  line: { marginTop: Space.tiny },
  text: { flexShrink: 1, width: '100%' },
  open: { lineHeight: 25 },
  link: { lineHeight: 25, textDecorationLine: 'underline' },
})
