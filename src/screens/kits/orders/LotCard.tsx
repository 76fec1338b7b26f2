import { StyleSheet, View } from 'react-native'
import { Press } from '@/components/base/Press'
import { Card } from '@/components/blocks/Card'
import { TypeLable } from '@/components/buttons/TypeLable'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { Colors, pSBC } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { Radius, Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Lot } from '../records'

interface Props {
  lot: Lot
  title: string
  number: number
  onPress(): void
}

function progressOf(lot: Lot) {
  const dispatched = `Dispatched Date : ${UnixToDate(lot.dispatch_date, 'dat')}`
  switch (String(lot.order_lot_status)) {
    case '0':
      return { lines: [`Expected Date : ${UnixToDate(lot.date, 'dat')}`] }
    case '1':
      return { lines: [dispatched], tag: { text: 'Dispatched' } }
    case '2':
      return {
        lines: [
          dispatched,
          `Delivered Date : ${UnixToDate(lot.delivered_date, 'dat')}`,
          `Courier Name : ${lot.courier_name ?? '--'}`,
        ],
        tag: { text: 'Delivered', color: StatusColors.good.fill },
      }
    default:
      return { lines: [] }
  }
}

/** One shipment of an order: how far it has come, and what it holds. */
export function LotCard({ lot, title, number, onPress }: Props) {
  const { lines, tag } = progressOf(lot)
  const tint = { backgroundColor: pSBC(0.9, Colors.themeColor) }
  return (
    <Card>
      <Press style={styles.lot} onPress={onPress}>
        <View style={styles.head}>
          <IndexNumberComponent index={number} />
          <Text kind="heading" style={styles.title}>
            {title}
          </Text>
          <View>{tag && <TypeLable ctom {...tag} />}</View>
        </View>
        {lines.map(line => (
          <Text key={line} kind="detail">
            {line}
          </Text>
        ))}
        <Text kind="label">{'Products In Lot : '}</Text>
        {listOf(lot.productArray).map(({ product_name, supply_qty }, at) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a lot's products come without ids
          <View key={at} style={[styles.product, tint]}>
            <Text kind="label">{product_name}</Text>
            <Text kind="detail">{`Quantity : ${supply_qty ?? '--'}`}</Text>
          </View>
        ))}
      </Press>
    </Card>
  )
}

const styles = StyleSheet.create({
  lot: { gap: Space.small },
  head: { flexDirection: 'row', alignItems: 'center', gap: Space.medium },
  title: { flex: 1 },
  product: { gap: Space.tiny, padding: Space.medium, borderRadius: Radius.small },
})
