import type { ParentScreen } from '@/app/routes'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { isFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { useStored } from '@/components/blocks/useRecord'
import { QuietButton } from '@/components/buttons/QuietButton'
import { useDownload } from '@/components/files/useDownload'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import type { Amount } from '@/shared/money'
import { listOf } from '@/shared/replies'
import type { Id } from '@/store/records'
import type { Pictures } from '../records'
import { ItemRow } from '../views/ItemRow'
import { KitHeader } from '../views/KitHeader'
import { orderNumber } from './orderRows'

interface KitOrderItem {
  category_name?: string
  quantity?: Amount
  variation_name?: string
  product_images?: Pictures
}

interface KitOrderDetail {
  order_id?: Id
  created_at?: number | string
  total_amount_with_gst?: Amount
  order_status?: Id
  payment_status?: Id
  invoice_file?: string
  order_detail?: KitOrderItem[] | null
}

const orderWords: Record<Id, string | undefined> = { 0: 'Pending', 1: 'Accepted', 2: 'Cancel' }
const paymentWords: Record<Id, string | undefined> = { 1: 'Pending', 2: 'Paid' }

/** One order of a parent, with its invoice. */
export function ParentOrder({ navigation, route }: ParentScreen<'OrderDetailsParentsKit'>) {
  const record = useStored<KitOrderDetail>(Services.parentKitOrderProductKitShow, {
    id: route.params.item.order_id,
  })
  const downloadInvoice = useDownload()
  const order = record.data
  const items = listOf(order?.order_detail)
  return (
    <Page>
      <KitHeader isBack title="Product Details" onBack={navigation.goBack} />
      {!order && <Awaited record={record} />}
      {order && items.length === 0 && <EmptyComponent />}
      {order && items.length > 0 && (
        <Column>
          <Card>
            <Facts
              layout="end"
              lines={[
                ['Ordered No : ', orderNumber(order.order_id)],
                ['Ordered On : ', UnixToDate(order.created_at, 'dat')],
                ['Total Price : ', `₹ ${order.total_amount_with_gst ?? '--'}`],
                ['Order Status : ', orderWords[order.order_status ?? ''] ?? 'Delivered'],
                ['Payment Status : ', paymentWords[order.payment_status ?? ''] ?? 'Failed'],
              ]}
            />
            {isFilled(order.invoice_file) && (
              <QuietButton
                title="Download Invoice"
                marginBottom={0}
                onPr={() => downloadInvoice(order.invoice_file)}
              />
            )}
          </Card>
          <Card>
            {items.map((item, at) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the items come without ids
              <ItemRow key={at} pictures={item.product_images} name={item.category_name}>
                <Text kind="detail">{`Quantity Requested: ${item.quantity ?? '--'}`}</Text>
                {isFilled(item.variation_name) && (
                  <Text kind="detail">{`Product variant: ${item.variation_name}`}</Text>
                )}
              </ItemRow>
            ))}
          </Card>
        </Column>
      )}
    </Page>
  )
}
