import { useState } from 'react'
import { type Note, tell } from '@/components/blocks/notes'
import { useCheckout } from '@/components/payments/useCheckout'
import type { Gateway } from '@/payments/payment'
import type { Failure } from '@/payments/payOnline'
import { covered, soon } from '@/payments/waiting'
import { failureText, Services } from '@/services'
import { pause } from '@/shared/pause'
import { send, senderOfAccount, store } from '@/store'
import type { CartItem } from '@/store/kitCart'
import { sameId } from '@/store/records'
import { sumOf } from '../prices'
import { type Cart, KIT_MODULE } from './carts'
import { loadCart } from './loadCart'
import type { OpenCart } from './useCart'

interface Ends {
  /** The methods, where the screen has them. */
  gateways?: Gateway[]
  ordered(): void
  notOrdered(reason: string): void
  /** Opens the list of all orders. */
  openOrders(): void
  paid(): void
  notPaid(reason: string): void
}

export const listKitGateways = () =>
  Services.schoolPaymentGatewayListAdmin<Gateway[]>({ module_id: KIT_MODULE })

const reasonOf = ({ message, description }: Failure) => message || description || 'Something went wrong.'

const unanswered = (after: () => void): Note => ({
  title: 'No answer',
  text: 'The school gave no answer, so your order may have been placed all the same. If so, it is listed under “Orders”: please look there before you order again.',
  button: 'Check Orders',
  after,
})

/**
 * Places an order on delivery. The service orders the cart as it holds it, which may have been changed on another phone:
 * the payer must have seen what it costs. Where the cart can't be loaded, what is shown holds.
 */
async function placeOrder<Line extends CartItem>(cart: Cart<Line>, shown: Line[]) {
  const costOf = (lines: Line[]) => sumOf(lines, cart.paiseOf)
  const failure = await soon(loadCart(cart)).catch(failureText)
  if (!failure && costOf(cart.linesIn(store.getState())) !== costOf(shown))
    throw new Error('The cart was changed elsewhere. Please look at it before you order.')
  await cart.orderOnDelivery()
}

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
    async cash(shown) {
      const sendOwn = senderOfAccount()
      let end = ends.ordered
      try {
        await covered(placeOrder(cart, shown))
        sendOwn(cart.holding([]))
      } catch (reason) {
        end = () => (reason ? ends.notOrdered(failureText(reason)) : tell(unanswered(ends.openOrders)))
      }
      // An order whose answer was lost may have been placed all the same.
      send(cart.changed)
      reload()
      await pause(500)
      end()
      return end === ends.ordered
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
