/*
 * Puts a title and a press for the whole list in one row; the title takes the spare width, which
 * keeps the press at the far end. The press's name joins its label with the title, so that several
 * headings on one page have different names.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import { strings } from '@/shared/strings'

interface Props {
  title: string
  onAll(): void
  /**
   * Applied after the heading's own margins, so it can replace them.
   */
  style?: ViewStyle
}

/** The heading of a home's section, with the way to all of it. */
export const SectionHeading = ({ title, onAll, style }: Props) => (
  <View style={[styles.head, style]}>
    <Text accessibilityRole="header" kind="title" style={styles.title}>
      {title}
    </Text>
    <Press name={`${strings.see_all}, ${title}`} hitSlop={12} onPress={onAll}>
      <Text kind="label" tone="school">
        {strings.see_all}
      </Text>
    </Press>
  </View>
)

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    marginHorizontal: Space.large,
    marginTop: Space.small,
  },
  title: { flex: 1 },
})
