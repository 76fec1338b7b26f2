import { StyleSheet } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Colors, inkOf, inkOn } from '@/shared/colors'
import { textH } from '@/shared/frame'

interface Props {
  checked?: boolean
  onPress?: () => void
  /** What is ticked, for screen readers. */
  name?: string
  /** One choice of several, drawn as a ring. */
  radio?: boolean
  size?: number
  disabled?: boolean
}

/** The box that is ticked. It takes presses around it too, being small. */
export function TickBox({ checked = false, onPress, name, radio, size = textH(2.6), disabled }: Props) {
  const color = Colors.themeColor
  return (
    <Press
      name={name}
      // In a row that is ticked as a whole it is but a picture.
      accessibilityRole={!onPress && !name ? undefined : radio ? 'radio' : 'checkbox'}
      accessibilityState={{ checked, disabled }}
      disabled={disabled}
      hitSlop={12}
      onPress={onPress}
      style={[
        { width: size, height: size },
        !radio && styles.box,
        !radio && checked && { backgroundColor: color, borderColor: inkOf(color) },
        disabled && styles.off,
      ]}
    >
      {radio ? (
        <Glyph
          name={checked ? 'dot' : 'ring'}
          size={size}
          color={checked ? inkOf() : Colors.borderColorNine}
        />
      ) : (
        checked && <Glyph name="check" size={size - 4} color={inkOn(color)} />
      )}
    </Press>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colors.borderColorNine,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  off: { opacity: 0.4 },
})
