import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { Text } from '@/components/Text'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

interface Props extends Partial<RowMarks> {
  /** A serial number or an initial. */
  badge?: string
  name?: string
  /** The grey lines below the name; empty ones are left out. */
  lines?: Value[]
  end?: ReactNode
  /** A button at the end of a row that takes presses itself. */
  control?: ReactNode
  onPress?: () => void
}

export const initialOf = (text?: string | null) => [...String(text ?? '')][0] ?? ''

/** A row that begins with a small square in the school's colour. */
export const BadgeRow = ({ badge, name, lines = [], end, control, ...card }: Props) => (
  <RowCard {...card} end={control} style={styles.row}>
    <View style={[styles.badge, { backgroundColor: Colors.themeColor }]}>
      <Text kind="amount" tone="onSchool">
        {badge}
      </Text>
    </View>
    <View style={styles.texts}>
      <Text kind="name">{name}</Text>
      {lines.filter(isFilled).map((line, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two lines may read the same
        <Text key={place} kind="detail">
          {line}
        </Text>
      ))}
    </View>
    {end}
  </RowCard>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  badge: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.medium,
  },
  texts: { flex: 1, gap: 2 },
})
