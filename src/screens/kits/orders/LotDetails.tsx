import { StyleSheet, View } from 'react-native'
import type { StaffScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Page } from '@/components/blocks/Page'
import { TypeLable } from '@/components/buttons/TypeLable'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { IndexNumberComponent } from '@/components/lists/IndexNumberComponent'
import { Text } from '@/components/Text'
import { UnixToDate } from '@/shared/dates'
import { listOf } from '@/shared/replies'
import { Space } from '@/shared/space'
import { sameId } from '@/store/records'
import { SchoolShopHeader } from '../views/SchoolShopHeader'
import { VariantLines } from '../views/VariantLines'

/** The products of one shipment. */
export function LotDetails({ navigation, route }: StaffScreen<'LotDetails'>) {
  const { item: lot, lotname } = route.params
  const products = listOf(lot.productArray)
  const isDispatched = sameId(lot.order_lot_status, 1)
  return (
    <Page>
      <SchoolShopHeader title={lotname} navigation={navigation} />
      <Column>
        <Card>
          {products.length === 0 && <EmptyComponent />}
          {products.map((product, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a lot's products come without ids
            <View key={at} style={styles.row}>
              <IndexNumberComponent index={at + 1} />
              <View style={styles.texts}>
                <Text kind="name">{product.product_name}</Text>
                {isDispatched && <TypeLable ctom text="Dispatched" />}
                <Text kind="detail">{`Quantity : ${product.supply_qty ?? '--'}`}</Text>
                {isDispatched && (
                  <Text kind="detail">{`Dispatched Date : ${UnixToDate(lot.dispatch_date, 'dat')}`}</Text>
                )}
                <VariantLines of={product.variant_option} />
              </View>
            </View>
          ))}
        </Card>
      </Column>
    </Page>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.medium },
  texts: { flex: 1, gap: Space.tiny },
})
