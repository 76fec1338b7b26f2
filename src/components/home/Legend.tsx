import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { textH } from '@/shared/frame'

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
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 1.5 },
  label: { flex: 1, minWidth: 0, color: Colors.TextColorFirst, fontSize: textH(1.65), textAlign: 'left' },
  value: { fontFamily: Fonts.Bold, fontSize: textH(1.75) },
})
