/*
 * Draws a download glyph beside underlined text and calls `onPress` when either is pressed; what
 * then happens to the file is up to the caller.
 */
import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

export const FileLink = ({ text, onPress }: { text: string; onPress(): void }) => (
  <Press style={styles.link} onPress={onPress}>
    <Glyph name="download" size={20} />
    <Text kind="label" tone="school" style={styles.text}>
      {text}
    </Text>
  </Press>
)

/**
 * Both the row and its text may shrink, so a long text wraps instead of pushing past its
 * container.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44, flexShrink: 1 },
  text: { flexShrink: 1, textDecorationLine: 'underline' },
})
