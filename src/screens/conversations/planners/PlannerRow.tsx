/*
 * Lays out a pressable card with a numbered square on the left and the caller's children beside
 * it.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { RowCard } from '@/components/blocks/RowCard'
import { Couter } from '@/components/headers/Couter'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/**
 * `count` goes through Number before it is compared, so null (0), undefined (NaN) and "0" draw no
 * badge, while "3" does.
 */
interface Props {
  number: string | number
  /** Stands on the number's square, when it is above 0. */
  count?: number | string | null
  onPress(): void
  style?: StyleProp<ViewStyle>
  /**
   * Applied after the square's own style, so a background given here replaces the default one.
   */
  squareStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A folder or a record of the planners, behind its number. */
export const PlannerRow = ({ number, count, onPress, style, squareStyle, children }: Props) => (
  <RowCard onPress={onPress} style={[styles.row, style]}>
    <View style={[styles.square, squareStyle]}>
      <Text kind="amount" tone="school">
        {number}
      </Text>
      {Number(count) > 0 && <Couter cnt={count} top={-6} left="auto" right={-8} />}
    </View>
    <View style={styles.texts}>{children}</View>
  </RowCard>
)

/**
 * The texts take the width that the fixed 40 by 40 square leaves, so a long name wraps beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  square: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  texts: { flex: 1, gap: 2 },
})
