import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Couter } from '@/components/headers/Couter'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { h, moderateScale, textH } from '@/shared/frame'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { getTransaltedModuleName } from '@/shared/text'
import { useStore } from '@/store'
import type { CommonState } from '@/store/common'

/** Reads a count off the store's counters. */
export type UnreadOf = (counters: CommonState) => number

interface Props {
  id: string
  name: string
  icon?: string
  unread?: UnreadOf
  isFirst: boolean
  onPress(id: string): void
}

/** A module of the menu. A search draws only the rows anew that come or go. */
export const ModuleRow = memo(({ id, name, icon, unread, isFirst, onPress }: Props) => (
  <Press style={[styles.row, !isFirst && styles.divided]} onPress={() => onPress(id)}>
    <View style={styles.icon}>
      <AppSvgIcon name={icon} fill={inkOf()} />
      {unread && <Unread of={unread} />}
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {getTransaltedModuleName(name)}
    </Text>
    <Glyph name="forward" size={18} color={Colors.borderColorFifth} />
  </Press>
))

function Unread({ of }: { of: UnreadOf }) {
  const count = useStore(state => of(state.CommonCMPTReducer))
  return count > 0 && <Couter cnt={count} top={-5} left={moderateScale(30)} />
}

const side = moderateScale(44)
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: h(2), minHeight: h(8) },
  divided: { borderTopWidth: 1, borderTopColor: Colors.borderLineColor },
  icon: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  name: { flex: 1, fontFamily: Fonts.Medium, fontSize: textH(2) },
})
