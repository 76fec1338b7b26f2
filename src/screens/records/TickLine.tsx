/*
 * Draws a tick box and its text inside one Press, so the whole line is a single target and a
 * single element for screen readers. It keeps no state: the owner passes checked and changes it
 * when onPress is called. What is not named in the parameters, onPress and name, goes on to Press
 * through the rest.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { TextKind, Tone } from '@/shared/textKinds'

interface Props {
  text: string
  checked: boolean
  /**
   * Gets no new value, so the owner works it out from its own state.
   */
  onPress(): void
  /** For screen readers, where there is no text. */
  name?: string
  /**
   * Changes the role and the box only; keeping one choice per group is the owner's work.
   */
  radio?: boolean
  disabled?: boolean
  kind?: TextKind
  tone?: Tone
  style?: StyleProp<ViewStyle>
}

/** A box with its text; a press on either ticks it. */
export const TickLine = ({
  text,
  checked,
  radio,
  disabled,
  kind = 'label',
  tone,
  style,
  ...press
}: Props) => (
  <Press
    accessibilityRole={radio ? 'radio' : 'checkbox'}
    aria-checked={checked}
    disabled={disabled}
    style={[styles.line, style]}
    {...press}
  >
    <TickBox checked={checked} radio={radio} disabled={disabled} />
    <Text kind={kind} tone={tone} style={styles.text}>
      {text}
    </Text>
  </Press>
)

/**
 * flexShrink lets a long text wrap beside the box instead of running past the edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: Space.small, minHeight: 44 },
  text: { flexShrink: 1 },
})
