import { useState } from 'react'
import { useCheckout } from '@/components/payments/useCheckout'
import type { Gateway } from '@/payments/payment'
import type { Failure } from '@/payments/payOnline'
import { failureText, Services } from '@/services'
import { pause } from '@/shared/pause'
import { send, senderOfAccount } from '@/store'
import type { CartItem } from '@/store/kitCart'
import { covered } from '@/store/loader'
import { sameId } from '@/store/records'
import { sumOf } from '../prices'
import { KIT_MODULE } from './carts'
import type { OpenCart } from './useCart'

interface Ends {
  /** The methods, where the screen has them. */
  gateways?: Gateway[]
  ordered(): void
  notOrdered(reason: string): void
  paid(): void
  notPaid(reason: string): void
}

export const listKitGateways = () =>
  Services.schoolPaymentGatewayListAdmin<Gateway[]>({ module_id: KIT_MODULE })

const reasonOf = ({ message, description }: Failure) => message || description || 'Something went wrong.'

/** Orders a cart on delivery or pays it online. The screen says what follows each end. */
export function useCartPayment<Line extends CartItem>({ cart, lines, reload }: OpenCart<Line>, ends: Ends) {
  const [isPaying, setPaying] = useState(false)
  const checkout = useCheckout<Line[]>({
    gateways: ends.gateways,
    listGateways: listKitGateways,
    payment(shown, { gateway }) {
      const isRazorpay = sameId(gateway.payment_gateway_id, 1)
      return {
        ...cart.online(shown, isRazorpay),
        module_id: KIT_MODULE,
        name: cart.name,
        knownAs: cart.name,
        amount: sumOf(shown, cart.paiseOf) / 100,
        isAmountPlain: isRazorpay,
        whenBooked: [cart.holding([]), cart.changed],
      }
    },
    async cash() {
      const sendOwn = senderOfAccount()
      const refusal = await covered(cart.orderOnDelivery).then(() => undefined, failureText)
      if (refusal === undefined) sendOwn(cart.holding([]))
      // An order whose answer was lost may have been placed all the same.
      send(cart.changed)
      reload()
      await pause(500)
      if (refusal === undefined) ends.ordered()
      else ends.notOrdered(refusal)
    },
    paid() {
      reload()
      ends.paid()
    },
    failed(failure) {
      send(cart.changed)
      ends.notPaid(reasonOf(failure))
    },
    reload,
  })

  const running = (begin: (shown: Line[]) => Promise<void>) => async () => {
    setPaying(true)
    await begin(lines).finally(() => setPaying(false))
  }
  return { isPaying, pay: running(checkout.pay), payOnDelivery: running(checkout.payOnDelivery) }
}
