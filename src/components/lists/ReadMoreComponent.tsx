/*
 * Shows a labelled text cut to four lines, with a button that opens and folds it again. The text
 * reports its laid-out height, and the button appears only when that height goes beyond the fold.
 */
import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import { folding } from '@/components/base/folding'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { textH } from '@/shared/frame'
import { Space } from '@/shared/space'

interface Props {
  /** The label before the text. */
  msg: string
  msgStyle?: StyleProp<TextStyle>
  style?: StyleProp<TextStyle>
  children?: ReactNode
}

/**
 * Rounded once and used for both the text and the fold, so that the cut falls between lines. A
 * style with another lineHeight would break that match.
 */
const lineHeight = Math.round(textH(2.6))
const folded = 4 * lineHeight

/** A text of which four lines show until the reader wants more. */
export function ReadMoreComponent({ msg, msgStyle, style, children }: Props) {
  // Starts at 0, so no button shows before the first layout. With a line height of 20 the fold is
  // 80: four lines measure 80 and get no button, five measure 100 and pass the limit of 82. The 2
  // spare units absorb rounding.
  const [height, setHeight] = useState(0)
  const [open, setOpen] = useState(false)
  return (
    <View>
      <View style={!open && styles.folded}>
        <Text
          kind="body"
          style={[styles.text, style]}
          onLayout={event => setHeight(event.nativeEvent.layout.height)}
        >
          <Text kind="label" style={msgStyle}>
            {msg} :{' '}
          </Text>
          {children}
        </Text>
      </View>
      {height > folded + 2 && (
        <Press hitSlop={8} style={styles.more} onPress={() => setOpen(!open)}>
          <Text kind="label" tone="school">
            {open ? 'Read less' : 'Read more'}
          </Text>
        </Press>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  folded: { maxHeight: folded, ...folding },
  text: { lineHeight },
  more: { alignSelf: 'flex-start', paddingVertical: Space.tiny },
})
