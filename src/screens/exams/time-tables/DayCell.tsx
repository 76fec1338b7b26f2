/*
 * Shows one day with its subject as a single pressable row and leaves the choosing to the caller.
 * Without a subject, the prompt takes its place in a quiet tone and also in the name read out by
 * screen readers.
 */
import { StyleSheet, View } from 'react-native'
import { Glyph } from '@/components/base/Glyph'
import { Press } from '@/components/base/Press'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

/** The subject that a period has on one day. */
export const DayCell = ({ day, subject, onPress }: { day: string; subject?: string; onPress(): void }) => (
  <Press name={`${day} ${subject ?? 'Select Subject'}`} style={styles.cell} onPress={onPress}>
    <View style={[styles.day, { backgroundColor: Colors.themeColor }]}>
      <Text kind="label" tone="onSchool">
        {day}
      </Text>
    </View>
    <Text kind="label" tone={subject ? undefined : 'quiet'} style={styles.subject}>
      {subject ?? 'Select Subject'}
    </Text>
    <Glyph name="down" size={20} />
  </Press>
)

/**
 * The day's strip stretches to the cell's full height, and the hidden overflow clips its square
 * corners to the cell's rounded ones.
 */
const styles = StyleSheet.create({
  cell: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.medium,
    minHeight: 44,
    paddingRight: Space.medium,
    overflow: 'hidden',
    borderRadius: Radius.small,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  day: { width: '42%', alignSelf: 'stretch', justifyContent: 'center', paddingLeft: Space.medium },
  subject: { flex: 1 },
})
