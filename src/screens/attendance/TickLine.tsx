import { StyleSheet } from 'react-native'
import { Press } from '@/components/base/Press'
import { TickBox } from '@/components/buttons/TickBox'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

/** Words with a box at the end of their line. The whole line takes the press. */
export const TickLine = ({ text, checked, onPress }: { text: string; checked: boolean; onPress(): void }) => (
  <Press
    name={text}
    accessibilityRole="checkbox"
    aria-checked={checked}
    style={styles.line}
    onPress={onPress}
  >
    <Text kind="label" style={styles.text}>
      {text}
    </Text>
    <TickBox checked={checked} />
  </Press>
)

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 44,
    paddingHorizontal: Space.large,
  },
  text: { flex: 1 },
})
