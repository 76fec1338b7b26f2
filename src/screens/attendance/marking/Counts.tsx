import { StyleSheet } from 'react-native'
import { AppShadowView } from '@/components/base/AppShadowView'
import { Text } from '@/components/Text'
import { Radius, Space } from '@/shared/space'
import { has, type RegisterRow } from './register'

/** How a register stands. Whoever is neither present nor absent counts as not taken. */
export function Counts({ rows }: { rows: RegisterRow[] }) {
  const present = rows.filter(row => has(row, '1')).length
  const absent = rows.filter(row => has(row, '2')).length
  const counts = { 'Present: ': present, 'Absent: ': absent, 'Not taken: ': rows.length - present - absent }
  return (
    <AppShadowView style={styles.card}>
      {Object.entries(counts).map(([label, count]) => (
        <Text key={label} kind="detail">
          {label}
          <Text kind="amount" tone="school">
            {count}
          </Text>
        </Text>
      ))}
    </AppShadowView>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    marginHorizontal: Space.large,
    marginTop: Space.medium,
    marginBottom: Space.tiny,
    paddingHorizontal: Space.large,
    paddingVertical: Space.medium,
    borderRadius: Radius.card,
  },
})
