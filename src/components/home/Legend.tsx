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
        <View
          style={[
            styles.dot,
            { borderColor: color },
            (drawn === undefined || drawn === label) && { backgroundColor: color },
          ]}
        />
        <Text numberOfLines={2} kind="detail" style={styles.label}>
          {label}
        </Text>
        <Text kind="label" style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: Space.medium },
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.small },
  dot: { width: 10, height: 10, borderRadius: Radius.round, borderWidth: 1.5 },
  label: { flex: 1, minWidth: 0, textAlign: 'left' },
  value: { fontFamily: Fonts.Bold },
})
