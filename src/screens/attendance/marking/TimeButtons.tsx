import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'
import type { StudentRow } from './register'
import type { TimeKind } from './times'

const prompts = [
  ['in', 'In Time'],
  ['out', 'Out Time'],
] as const

/** When a student came, and when the student left. */
export const TimeButtons = ({ row, onPress }: { row: StudentRow; onPress(kind: TimeKind): void }) => (
  <View style={styles.line}>
    {prompts.map(([kind, prompt]) => {
      const time = row[`${kind}Time`]
      return (
        <Press
          key={kind}
          name={`${row.name ?? ''}: ${prompt} ${time ?? ''}`.trim()}
          hitSlop={2}
          style={styles.button}
          onPress={() => onPress(kind)}
        >
          <Text kind="label" tone={time ? 'plain' : 'quiet'}>
            {time || prompt}
          </Text>
          <Glyph name="down" size={16} />
        </Press>
      )
    })}
  </View>
)

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: Space.small },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Space.tiny,
    minHeight: 40,
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
})
