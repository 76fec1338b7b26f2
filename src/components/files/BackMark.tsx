import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { h } from '@/shared/frame'
import { Space } from '@/shared/space'

/** The way back from the black pages of pictures and videos. */
export const BackMark = ({ title, onPress }: { title?: string; onPress(): void }) => (
  <Press name="Back" style={styles.mark} onPress={onPress}>
    <Glyph name="back" size={h(4)} color="white" />
    {!!title && (
      <Text numberOfLines={2} kind="name" tone="white" style={styles.title}>
        {title}
      </Text>
    )}
  </Press>
)

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minWidth: 44, minHeight: 50 },
  title: { flexShrink: 1 },
})
