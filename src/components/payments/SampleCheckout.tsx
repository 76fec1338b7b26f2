import { StyleSheet, View } from 'react-native'
import { Layer } from '@/components/base/Layer'
import { SheetPanel } from '@/components/base/SheetPanel'
import { DialogButton } from '@/components/dialogs/DialogButton'
import { Text } from '@/components/Text'
import { brand } from '@/platform/brand'
import { present } from '@/platform/overlays'
import {
  cancelled,
  cannotOpen,
  type EasebuzzAnswer,
  type EasebuzzOrder,
  easebuzzAnswer,
  type RazorpayAnswer,
  type RazorpayOrder,
} from '@/platform/payments'
import { Colors } from '@/shared/colors'
import { Radius, Space } from '@/shared/space'

type End = 'paid' | 'refused' | 'cancelled' | 'closed' | 'lost'

/** Stands in for the gateways in builds that speak to the sample school. */
export async function payEasebuzz({ access_key }: EasebuzzOrder): Promise<EasebuzzAnswer> {
  const end = await ask('Easebuzz', access_key)
  if (end === 'closed') throw cannotOpen()
  if (end === 'cancelled') return cancelled
  const status = { paid: 'success', refused: 'failure', lost: 'pending' }[end]
  return easebuzzAnswer({ status, txnid: access_key })
}

export async function payRazorpay({ order_id }: RazorpayOrder): Promise<RazorpayAnswer> {
  const end = await ask('Razorpay', order_id)
  if (end === 'closed') throw cannotOpen()
  if (end === 'lost') throw new Error('The connection was lost.')
  if (end === 'cancelled') throw new Error('Payment cancelled')
  if (end === 'refused')
    throw Object.assign(new Error('The bank refused the payment.'), { payment_id: `pay_${order_id}` })
  return { razorpay_payment_id: `pay_${order_id}`, razorpay_order_id: order_id }
}

const ask = (gateway: string, order: string) =>
  new Promise<End>(resolve => {
    const close = present(
      <SampleCheckout
        gateway={gateway}
        order={order}
        onEnd={end => {
          close()
          resolve(end)
        }}
      />,
    )
  })

function SampleCheckout({
  gateway,
  order,
  onEnd,
}: {
  gateway: string
  order: string
  onEnd: (end: End) => void
}) {
  const cancel = () => onEnd('cancelled')
  return (
    <Layer onClose={cancel}>
      <SheetPanel open onClose={cancel}>
        <Text kind="title" align="center" style={styles.title}>
          {brand.name}
        </Text>
        <Text
          kind="body"
          tone="quiet"
          align="center"
        >{`Sample checkout in place of ${gateway}. No money moves.`}</Text>
        <View style={styles.order}>
          <Text kind="detail">Order</Text>
          <Text kind="label" numberOfLines={1} style={styles.number}>
            {order}
          </Text>
        </View>
        <View style={styles.buttons}>
          <DialogButton isMain text="Pay" onPress={() => onEnd('paid')} />
        </View>
        <View style={styles.buttons}>
          <DialogButton text="Fail" onPress={() => onEnd('refused')} />
          <DialogButton text="Cancel" onPress={cancel} />
        </View>
        <View style={styles.buttons}>
          <DialogButton text="Cannot open" onPress={() => onEnd('closed')} />
          <DialogButton text="No answer" onPress={() => onEnd('lost')} />
        </View>
      </SheetPanel>
    </Layer>
  )
}

const styles = StyleSheet.create({
  title: { marginTop: Space.small },
  order: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: Space.large,
    marginVertical: Space.large,
    padding: Space.large,
    borderRadius: Radius.medium,
    backgroundColor: Colors.BackGroundColorFirst,
  },
  number: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: Space.medium, marginBottom: Space.medium },
})
