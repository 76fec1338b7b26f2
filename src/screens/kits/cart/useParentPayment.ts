import type { ParentScreen } from '@/app/routes'
import { tell } from '@/components/blocks/notes'
import { useRecord } from '@/components/blocks/useRecord'
import { useWhileShown } from '@/components/blocks/useWhileShown'
import { Services } from '@/services'
import type { CartItem } from '@/store/kitCart'
import type { OpenCart } from './useCart'
import { useCartPayment } from './useCartPayment'

type Navigation = ParentScreen<'cheakOutPage'>['navigation']

/** The button of a parent's cart: "Pay" where the school wants the money first, and none until that is known. */
export function useParentPayment<Line extends CartItem>(open: OpenCart<Line>, navigation: Navigation) {
  const settings = useRecord(() => Services.franchiseKitSettingShow<{ upfront_payment_status?: string }[]>())
  const whileShown = useWhileShown()
  const opening = (name: 'OrderList' | 'kitOrdering') =>
    whileShown(() => navigation.navigate(name, undefined, { pop: true }))

  const { isPaying, pay, payOnDelivery } = useCartPayment(open, {
    ordered: () =>
      tell({
        title: 'Alert Title',
        text: 'Order Placed Successfully',
        button: 'OK',
        after: opening('OrderList'),
      }),
    notOrdered: reason =>
      tell({
        title: 'Alert Title',
        text: `Order Failed \n${reason}`,
        button: 'OK',
        after: opening('kitOrdering'),
      }),
    openOrders: opening('OrderList'),
    paid: () =>
      tell({
        title: 'Success',
        text: 'We have successfully received your payment.',
        after: opening('OrderList'),
      }),
    notPaid: text => tell({ title: 'Failed', text, after: opening('kitOrdering') }),
  })

  if (settings.state === 'loading') return { isPaying }
  const isUpfront = settings.data?.[0]?.upfront_payment_status === 'yes'
  return {
    isPaying,
    button: isUpfront ? { title: 'Pay', onPr: pay } : { title: 'Place order', onPr: payOnDelivery },
  }
}
