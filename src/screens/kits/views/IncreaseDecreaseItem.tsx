/*
 * Draws a quantity between a minus and a plus button. The number belongs to the caller: a press
 * only calls back, and the new value arrives as `Quantity` on the next render. With a minimum
 * given, the component itself stops the decrease there and says so.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { tell } from '@/components/blocks/notes'
import { Text } from '@/components/Text'
import { Colors, inkOf } from '@/shared/colors'
import type { Amount } from '@/shared/money'
import { Radius, Space } from '@/shared/space'
import { countOf } from '../prices'

interface Props {
  Quantity: number
  /** Without it the caller decides how low the quantity may go. */
  minimumQty?: Amount
  onIncrease(): void
  onDecrease(): void
  disabled?: boolean
}

/** Minus, the quantity, plus. */
export function IncreaseDecreaseItem({ Quantity, minimumQty, onIncrease, onDecrease, disabled }: Props) {
  const color = inkOf()
  // With a minimum of 2, a quantity of 2 is the lowest and 3 is not. `countOf` makes the minimum a
  // number for the comparison.
  const isLowest = minimumQty !== undefined && Quantity <= countOf(minimumQty)
  // At the minimum the button only looks faded and can still be pressed, because the press brings
  // the explanation. `disabled` is what turns both buttons off.
  const decrease = () => (isLowest ? tell({ title: 'This is the minimum quantity' }) : onDecrease())
  return (
    <View style={[styles.pill, disabled && styles.off]}>
      <Press name="Decrease" disabled={disabled} style={styles.button} onPress={decrease}>
        <Glyph name="minus" size={20} color={isLowest ? Colors.borderColorFifth : color} />
      </Press>
      <Text kind="amount" tone="school" align="center" style={styles.quantity}>
        {Quantity}
      </Text>
      <Press name="Increase" disabled={disabled} style={styles.button} onPress={() => onIncrease()}>
        <Glyph name="plus" size={20} color={color} />
      </Press>
    </View>
  )
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    borderRadius: Radius.round,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  off: { opacity: 0.6 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  quantity: { minWidth: Space.huge },
})
