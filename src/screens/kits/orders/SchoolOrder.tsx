import { useState } from 'react'
import type { StaffScreen } from '@/app/routes'
import { Press } from '@/components/base/Press'
import { Card } from '@/components/blocks/Card'
import { Column } from '@/components/blocks/Column'
import { Facts } from '@/components/blocks/Facts'
import { joinFilled } from '@/components/blocks/isFilled'
import { Page } from '@/components/blocks/Page'
import { Awaited } from '@/components/blocks/Retry'
import { useAction } from '@/components/blocks/useAction'
import { useRecord } from '@/components/blocks/useRecord'
import { QuietButton } from '@/components/buttons/QuietButton'
import { EmptyComponent } from '@/components/lists/EmptyComponent'
import { Text } from '@/components/Text'
import { alert } from '@/platform/dialogs'
import { Services } from '@/services'
import { UnixToDate } from '@/shared/dates'
import { type Amount, price } from '@/shared/money'
import { pause } from '@/shared/pause'
import { listOf } from '@/shared/replies'
import type { Tone } from '@/shared/textKinds'
import { type Id, sameId } from '@/store/records'
import { paiseIn, plainPrice, sumOf } from '../prices'
import type { ChosenVariant, Lot, Pictures } from '../records'
import { ItemRow } from '../views/ItemRow'
import { SchoolShopHeader } from '../views/SchoolShopHeader'
import { VariantLines } from '../views/VariantLines'
import { CommonSubmitInfoPopup } from './CommonSubmitInfoPopup'
import { LotCard } from './LotCard'

interface OrderedItem {
  id: Id
  product_name?: string
  amount?: Amount
  qty?: Amount
  created_at?: number | string
  product_images?: Pictures
  variant_option?: ChosenVariant[] | null
}

interface Details {
  order_data?: { order_id?: Id; order_status?: Id } | null
  product?: OrderedItem[] | null
  order_lot?: Lot[] | null
}

const statuses: Record<Id, [word: string, tone: Tone] | undefined> = {
  0: ['Pending', 'waiting'],
  1: ['Accepted', 'good'],
  2: ['Cancled', 'bad'],
}

/** One order of the school with its lots. While it is pending it can be cancelled, whole or item by item. */
export function SchoolOrder({ navigation, route }: StaffScreen<'OrderDetails'>) {
  const [removals, setRemovals] = useState(0)
  const load = () => Services.orderProductKitShowAdmin<Details>({ id: route.params.item.order_id })
  // After a removal the old items must not stay on offer, even if the reload fails.
  const record = useRecord(load, { key: `${route.params.item.order_id} ${removals}` })
  const [reason, setReason] = useState('')
  const [isAsking, setAsking] = useState(false)
  const { run } = useAction()

  const order = record.data?.order_data
  const items = listOf(record.data?.product)
  const isPending = sameId(order?.order_status, 0)
  const [word, tone] = statuses[order?.order_status ?? ''] ?? ['Delivered', 'school']

  const cancel = async () => {
    if (!reason) return alert('Please enter reason!')
    setAsking(false)
    // The popup has to be gone before the loader can show.
    await pause(300)
    run(() => Services.kitOrderingOrderCancel({ id: order?.order_id, reason }), {
      leave: true,
      ok: { title: 'Successful', text: 'Order Canceled Successfully', after: navigation.goBack },
    })
  }
  const remove = ({ id }: OrderedItem) =>
    run(() => Services.kitOrderingOrderDestroy({ order_id: order?.order_id, id }), {
      ask: { title: 'Confirm', text: 'Are you sure want to remove this item from order?' },
      ok: {
        title: 'Successful',
        text: 'Product Removed Successfully From Order!',
        after: () => setRemovals(count => count + 1),
      },
    })

  return (
    <Page>
      <SchoolShopHeader title="Order Details" navigation={navigation} />
      {record.state !== 'ready' ? (
        <Awaited record={record} />
      ) : (
        <Column>
          {order && (
            <Card>
              <Facts
                layout="end"
                lines={[
                  ['Ordered On : ', UnixToDate(items[0]?.created_at)],
                  ['Total Price : ', plainPrice(sumOf(items, item => paiseIn(item.amount)))],
                  ['Status : ', word, tone],
                ]}
              />
              {isPending && (
                <QuietButton title="Cancel Order" marginBottom={0} onPr={() => setAsking(true)} />
              )}
            </Card>
          )}
          <Card>
            <Text kind="heading">{'Ordered Items : '}</Text>
            {items.length === 0 && <EmptyComponent />}
            {items.map(item => (
              <ItemRow
                key={item.id}
                pictures={item.product_images}
                name={item.product_name}
                end={
                  isPending &&
                  items.length > 1 && (
                    <Press
                      name={joinFilled(['Remove', item.product_name], ' ')}
                      hitSlop={14}
                      onPress={() => remove(item)}
                    >
                      <Text kind="label" tone="bad">
                        Remove
                      </Text>
                    </Press>
                  )
                }
              >
                <Text kind="amount">{price(item.amount)}</Text>
                <Text kind="detail">{`Quantity : ${item.qty ?? '--'}`}</Text>
                <VariantLines of={item.variant_option} />
              </ItemRow>
            ))}
          </Card>
          {listOf(record.data?.order_lot).map((item, at) => {
            const lotname = `Lot-${at + 1}`
            const open = () => navigation.navigate('LotDetails', { item, lotname })
            return <LotCard key={lotname} lot={item} title={lotname} number={at + 1} onPress={open} />
          })}
        </Column>
      )}
      <CommonSubmitInfoPopup
        visible={isAsking}
        title="Reason"
        placeholder="Enter Your Reason Here"
        value={reason}
        onChangetext={setReason}
        closePopup={() => setAsking(false)}
        onSubmit={cancel}
      />
    </Page>
  )
}
