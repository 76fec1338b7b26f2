import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'

interface Props {
  icon?: string
  label: string
  /** Lies over the icon. */
  badge?: ReactNode
  /** The mark at the end of the row. */
  mark?: GlyphName
  isFirst?: boolean
  onPress(): void
}

/** A row of a card that leads somewhere. */
export const IconRow = ({ icon, label, badge, mark = 'forward', isFirst, onPress }: Props) => (
  <Press style={[styles.row, !isFirst && styles.divided]} onPress={onPress}>
    <View style={styles.icon}>
      <AppSvgIcon name={icon} fill={inkOf()} />
      {badge}
    </View>
    <Text numberOfLines={2} style={styles.label}>
      {label}
    </Text>
    <Glyph name={mark} size={18} color={Colors.borderColorFifth} />
  </Press>
)

const side = moderateScale(44)
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: h(2), minHeight: Math.max(h(8), 60) },
  divided: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  icon: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  label: { flex: 1, fontFamily: Fonts.Medium, fontSize: textH(2) },
})
