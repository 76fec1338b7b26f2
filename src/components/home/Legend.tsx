import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { Radius, Space } from '@/shared/space'

export interface LegendRow {
  label: string
  value: string | number
  /** The dot's; the school's colour without one. */
  color?: string
}

interface Props {
  rows: LegendRow[]
  /** The one row that a ring fills: the dots of the others are hollow. */
  drawn?: string
}

/** What the parts of a ring or a pie stand for. */
export const Legend = ({ rows, drawn }: Props) => (
  <View style={styles.rows}>
    {rows.map(({ label, value, color = Colors.themeColor }) => (
      <View key={label} accessible accessibilityLabel={`${label}: ${value}`} style={styles.row}>
        <View style={styles.name}>
          <View
            style={[
              styles.dot,
              { borderColor: color },
              (drawn === undefined || drawn === label) && { backgroundColor: color },
            ]}
          />
          <Text kind="detail" style={styles.label}>
            {label}
          </Text>
        </View>
        <Text kind="label" style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: Space.medium },
  // A figure moves below its name before a word of the name would break.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Space.small },
  name: { flexDirection: 'row', alignItems: 'center', gap: Space.small, maxWidth: '100%' },
  dot: { width: 10, height: 10, borderRadius: Radius.round, borderWidth: 1.5 },
  label: { flexShrink: 1, textAlign: 'left' },
  value: { marginLeft: 'auto', fontFamily: Fonts.Bold },
})
