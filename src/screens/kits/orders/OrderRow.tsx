import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isFilled } from '@/components/blocks/isFilled'
import { RowCard } from '@/components/blocks/RowCard'
import { Text } from '@/components/Text'
import { price } from '@/shared/money'
import { Space } from '@/shared/space'
import type { KitOrderRow } from '../records'
import { orderNumber } from './orderRows'

interface Props {
  order: KitOrderRow
  /** When it was placed, as it is written. */
  when: string
  onPress(): void
  /** Its tags. */
  children: ReactNode
}

/** An order in the list of either side. */
export const OrderRow = ({ order, when, onPress, children }: Props) => (
  <RowCard onPress={onPress} style={styles.row}>
    <View style={styles.texts}>
      <Text kind="name">{`Order Id : ${orderNumber(order.order_id)}`}</Text>
      {isFilled(order.title) && <Text kind="body">{order.title}</Text>}
      <Text kind="detail">{`Amount : ${price(order.total_amount)}`}</Text>
      <Text kind="detail">{when}</Text>
    </View>
    <View style={styles.tags}>{children}</View>
  </RowCard>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.small },
  texts: { flex: 1, gap: Space.tiny },
  tags: { alignItems: 'flex-end', gap: Space.small },
})
