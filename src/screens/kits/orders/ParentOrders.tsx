import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import type { ParentScreen } from '@/app/routes'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { PagedList } from '@/components/blocks/PagedList'
import { usePagedList } from '@/components/blocks/usePagedList'
import { TypeLable } from '@/components/buttons/TypeLable'
import { Services } from '@/services'
import { Colors, inkOf } from '@/shared/colors'
import { UnixToDate } from '@/shared/dates'
import { AppSvgIcon } from '@/shared/icons/AppSvgIcon'
import { Space } from '@/shared/space'
import { StatusColors } from '@/shared/status'
import type { Id } from '@/store/records'
import type { KitOrderRow } from '../records'
import { KitHeader } from '../views/KitHeader'
import { OrderRow } from './OrderRow'
import { newestFirst } from './orderRows'

const { good, waiting, bad } = StatusColors
const orderColors: Record<string, string | undefined> = {
  Pending: waiting.fill,
  Accepted: Colors.link,
  Canceled: bad.fill,
}
const payments: Record<Id, { text: string; color: string } | undefined> = {
  1: { text: '₹ Pending', color: waiting.fill },
  2: { text: '₹ Paid', color: good.fill },
}
const rejected = { text: '₹ Rejected', color: bad.fill }

const inOneCard = (orders: KitOrderRow[]) => [{ rows: newestFirst(orders) }]

/** What a parent has ordered. */
export function ParentOrders({ navigation }: ParentScreen<'OrderList'>) {
  const orders = usePagedList<KitOrderRow>(Services.parentKitOrderingOrderTableData, {
    id: order => order.order_id,
    when: 'focus',
  })
  const renderOrder = useCallback(
    (item: KitOrderRow) => {
      const color = orderColors[item.status ?? ''] ?? good.fill
      return (
        <OrderRow
          order={item}
          when={UnixToDate(item.date, 'dat')}
          onPress={() => navigation.navigate('OrderDetailsParentsKit', { item })}
        >
          {isFilled(item.status) && (
            <View style={styles.tag}>
              <AppSvgIcon name="cartX" customsize size={16} fill={inkOf(color)} />
              <TypeLable ctom text={item.status} color={color} />
            </View>
          )}
          <View style={styles.tag}>
            <TypeLable ctom {...(payments[item.payment_status ?? ''] ?? rejected)} />
          </View>
        </OrderRow>
      )
    },
    [navigation],
  )
  return (
    <Page>
      <KitHeader isBack title="Orders" onBack={navigation.goBack} />
      <PagedList joined list={orders} groups={inOneCard} renderRow={renderOrder} />
    </Page>
  )
}

const styles = StyleSheet.create({ tag: { flexDirection: 'row', alignItems: 'center', gap: Space.tiny } })
