import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { h, moderateScale } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Radius, Space } from '@/shared/space'

interface Props {
  icon?: string
  label: string
  /** Lies over the icon. */
  badge?: ReactNode
  /** The mark at the end of the row. */
  mark?: GlyphName
  onPress(): void
}

/** A card of such rows, with lines between them whichever of them show. */
export const RowsCard = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <AppShadowView style={style}>
    <View style={styles.rows}>{children}</View>
  </AppShadowView>
)

/** A row of a card that leads somewhere. */
export const IconRow = ({ icon, label, badge, mark, onPress }: Props) => (
  <Press style={styles.row} onPress={onPress}>
    <View style={styles.icon}>
      <AppSvgIcon name={icon} fill={inkOf()} />
      {badge}
    </View>
    <Text numberOfLines={2} kind="name" style={styles.label}>
      {label}
    </Text>
    {mark && <Glyph name={mark} size={18} color={Colors.borderColorSixth} />}
  </Press>
)

const side = moderateScale(44)
const styles = StyleSheet.create({
  rows: { marginHorizontal: Space.large, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.large,
    minHeight: Math.max(h(8), 60),
    // The line above the first row lies outside the card.
    marginTop: -1,
    borderTopWidth: 1,
    borderTopColor: Colors.borderLineColor,
  },
  icon: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  label: { flex: 1 },
})
