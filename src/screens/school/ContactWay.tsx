import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Space } from '@/shared/space'

export interface Way {
  icon: IconName
  caption: string
  /**
   * Optional because a way is built before its text is known to exist; waysTo filters out the
   * empty ones before they are drawn.
   */
  text?: string
  onPress: () => void
}

/** One of the ways to reach a school; a press takes it. */
export const ContactWay = ({ icon, caption, text, onPress, isFirst }: Way & { isFirst: boolean }) => (
  <Press name={`${caption}: ${text}`} style={[styles.way, !isFirst && styles.divided]} onPress={onPress}>
    <AppSvgIcon name={icon} fill={inkOf()} />
    <View style={styles.texts}>
      <Text kind="detail">{caption}</Text>
      <Text kind="name">{text}</Text>
    </View>
  </Press>
)

/**
 * The line lies above each row but the first, so three rows have two lines between them.
 */
const styles = StyleSheet.create({
  way: { flexDirection: 'row', alignItems: 'center', gap: Space.large, paddingVertical: Space.large },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  texts: { flex: 1, gap: Space.tiny },
})
