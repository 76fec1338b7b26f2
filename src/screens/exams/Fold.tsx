/*
 * Draws a title row that can be pressed and, while open, the children in a padded body below it.
 * It keeps no state: the parent passes `isOpen` and has to change it in `onToggle`. Folding
 * unmounts the children, so whatever they hold in their own state is lost and must live higher up
 * if it is to survive.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'
import type { TextKind, Tone } from '@/shared/textKinds'

interface Props {
  title?: string
  kind?: TextKind
  tone?: Tone
  /**
   * Closed when left out. If it is true without `onToggle`, the body shows under a title that has
   * no arrow and cannot fold it.
   */
  isOpen?: boolean
  /** Without it the title stands alone. */
  onToggle?(): void
  children?: ReactNode
}

/** A title that opens to what lies under it. Only what is open is drawn. */
export const Fold = ({ title, kind = 'name', tone, isOpen = false, onToggle, children }: Props) => (
  <>
    <Press accessibilityState={{ expanded: isOpen }} style={styles.head} onPress={onToggle}>
      <Text kind={kind} tone={tone} style={styles.title}>
        {title}
      </Text>
      {onToggle && <Glyph name={isOpen ? 'up' : 'down'} size={22} />}
    </Press>
    {isOpen && <View style={styles.body}>{children}</View>}
  </>
)

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.small,
    minHeight: 52,
    paddingVertical: Space.small,
    paddingHorizontal: Space.large,
  },
  title: { flex: 1 },
  body: { gap: Space.small, paddingHorizontal: Space.medium, paddingBottom: Space.medium },
})
