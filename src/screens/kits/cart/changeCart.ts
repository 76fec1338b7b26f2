import { isPaid, payments } from '@/payments/keptPayments'
import { mayChange } from '@/payments/unsettled'
import { alert } from '@/platform/dialogs'
import { send } from '@/store'
import { type Cart, feeOfCart } from './carts'

type Named = Pick<Cart, 'name'>

/** The changes that are on their way to the service, by cart. They outlive the screen that began them. */
const underway = new Map<string, Promise<unknown>>()

export const changesOf = ({ name }: Named) => underway.get(name)

/**
 * Whether a cart may be changed; if not, that has been said. The service books a payment against the cart as it is by
 * then, so a paid cart has to stay as it was paid. Where the service has refused the payment, the family decides.
 */
export async function mayChangeCart(cart: Named) {
  const fee = feeOfCart(cart)
  if (!(await payments()).some(isPaid(fee))) return mayChange(fee)
  alert('This cart is paid. It can be changed again once the school has recorded the payment.')
  return false
}

/** Tells the service of a change that may be made. No load of that cart begins before it has ended. */
export function changeCart<Result>(cart: Named, call: () => Promise<Result>) {
  const change = call()
  const all = Promise.allSettled([changesOf(cart), change]).then(() => {
    if (changesOf(cart) === all) underway.delete(cart.name)
  })
  underway.set(cart.name, all)
  return change
}

/** The badge is counted anew after a failure too: the service may have taken an add whose answer was lost. */
export const addTo = (cart: Pick<Cart, 'name' | 'changed'>, call: () => Promise<unknown>) =>
  changeCart(cart, call).finally(() => send(cart.changed))
