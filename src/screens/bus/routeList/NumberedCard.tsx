import { StyleSheet, View } from 'react-native'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface Props {
  /** Counts from 0. */
  position: number
  title?: string
  /** One without a value is left out. */
  lines: [label: string, value: Value][]
  onPress?: () => void
}

export const NumberedCard = ({ position, title, lines, onPress }: Props) => (
  <RowCard style={styles.row} onPress={onPress}>
    <IndexNumberComponent index={position + 1} />
    <View style={styles.texts}>
      <Text kind="name">{title}</Text>
      {lines.map(
        ([label, value]) =>
          isFilled(value) && (
            <Text key={label} kind="detail">
              {label}
              <Text tone="plain">{value}</Text>
            </Text>
          ),
      )}
    </View>
  </RowCard>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
