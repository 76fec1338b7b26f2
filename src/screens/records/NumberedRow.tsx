import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { RowCard } from '@/components/blocks/RowCard'
import type { RowMarks } from '@/components/blocks/useRowMenu'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Space } from '@/shared/space'

interface Props extends Partial<RowMarks> {
  /** Counts from 0. */
  position: number
  name?: string
  detail?: string
  /** A control beside the row's press; what is only read is a child. */
  end?: ReactNode
  children?: ReactNode
  onPress?(): void
}

/** A row that begins with its serial number. */
export const NumberedRow = ({ position, name, detail, children, ...card }: Props) => (
  <RowCard {...card} style={styles.row}>
    <IndexNumberComponent index={position + 1} />
    <View style={styles.texts}>
      <Text kind="name">{name}</Text>
      {!!detail && <Text kind="detail">{detail}</Text>}
    </View>
    {children}
  </RowCard>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.medium, paddingVertical: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
