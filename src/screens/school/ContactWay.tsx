import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'

export interface Way {
  icon: IconName
  caption: string
  text?: string
  onPress: () => void
}

/** One of the ways to reach a school; a press takes it. */
export const ContactWay = ({ icon, caption, text, onPress, isFirst }: Way & { isFirst: boolean }) => (
  <Press name={`${caption}: ${text}`} style={[styles.way, !isFirst && styles.divided]} onPress={onPress}>
    <AppSvgIcon name={icon} fill={inkOf()} />
    <View style={styles.texts}>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  </Press>
)

const styles = StyleSheet.create({
  way: { flexDirection: 'row', alignItems: 'center', gap: h(2), paddingVertical: h(1.8) },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  texts: { flex: 1, gap: 3 },
  caption: { color: Colors.TextColorFirst, fontSize: textH(1.6) },
  text: { fontFamily: Fonts.Medium, fontSize: textH(1.97) },
})
