/*
 * Draws a pressable square in a shade mixed from one colour, with a round dot of the full colour
 * in its middle and the glyph on that dot. The ink of the glyph is chosen for the dot, so a caller
 * gives just one colour.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Glyph, type GlyphName } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { inkOn, pSBC } from '@/shared/colors'
import { h, textH } from '@/shared/frame'
import { Radius } from '@/shared/space'

interface Props {
  name: string
  glyph: GlyphName
  color: string
  onPress?: () => void
  style?: ViewStyle
}

/** The small square button beside a repeatable row of a form. */
export const SmallButton = ({ name, glyph, color, onPress, style }: Props) => (
  <Press
    name={name}
    fade={0.8}
    hitSlop={6}
    onPress={onPress}
    style={[styles.square, { backgroundColor: pSBC(0.5, color) }, style]}
  >
    <View style={[styles.dot, { backgroundColor: color }]}>
      <Glyph name={glyph} size={textH(2)} color={inkOn(color)} />
    </View>
  </Press>
)

/**
 * Worked out once, when the module loads. Where `h(4.5)` gives 30, the side is 36 and the dot 36 *
 * 0.65 = 23.4.
 */
const side = Math.max(h(4.5), 36)
const styles = StyleSheet.create({
  square: {
    width: side,
    height: side,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
  },
  dot: {
    width: side * 0.65,
    height: side * 0.65,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.round,
  },
})
