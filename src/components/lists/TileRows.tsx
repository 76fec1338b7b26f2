/*
 * Draws a short menu in one card: a pressable line for each row, with an icon, the name and a
 * forward glyph. It keeps no state, and a press hands the whole row back to the caller, who
 * decides where it leads.
 */
import { StyleSheet, View } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import type { IconName } from '@/shared/icons/icons'
import { Radius, Space } from '@/shared/space'
import { inkFor } from '@/shared/textKinds'

/**
 * `Row` stays the caller's own type, so a row may carry more than `name` and `icon`, and `onPress`
 * gets those fields back.
 */
interface Props<Row> {
  /**
   * Positions serve as keys, so rows that were reordered while shown would inherit each other's
   * views.
   */
  rows: readonly Row[]
  onPress(row: Row): void
}

/** A card of a few fixed ways on, each with its icon on a tile. */
export const TileRows = <Row extends { name: string; icon: IconName }>({ rows, onPress }: Props<Row>) => (
  <AppShadowView style={styles.card}>
    {rows.map((row, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows are fixed, and two may read the same
      <Press key={position} style={[styles.row, position > 0 && styles.divided]} onPress={() => onPress(row)}>
        <View style={styles.tile}>
          <AppSvgIcon name={row.icon} customsize size={26} fill={inkFor('school')} />
        </View>
        <Text kind="name" style={styles.name}>
          {row.name}
        </Text>
        <Glyph name="forward" size={18} color={inkFor('quiet')} />
      </Press>
    ))}
  </AppShadowView>
)

/**
 * Only the name grows, which pushes the glyph to the right edge.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: Space.large, borderRadius: Radius.card },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  divided: { borderTopWidth: 1, borderTopColor: Colors.lineColor },
  tile: { padding: Space.medium, borderRadius: Radius.medium, backgroundColor: Colors.BackGroundColorFirst },
  name: { flex: 1 },
})
