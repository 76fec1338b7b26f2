import { isPaid, openPayments } from '@/payments/keptPayments'
import { send } from '@/store'
import { type Cart, feeOfCart } from './carts'

type Named = Pick<Cart, 'name'>

/** The changes that are on their way to the service, by cart. They outlive the screen that began them. */
const underway = new Map<string, Promise<unknown>>()

export const changesOf = ({ name }: Named) => underway.get(name)

/** The service books a payment against the cart as it is by then, so a paid cart has to stay as it was paid. */
export const objectionToChange = (cart: Named) =>
  openPayments().some(isPaid(feeOfCart(cart)))
    ? 'This cart is paid. It can be changed again once the school has recorded the payment.'
    : undefined

/** Tells the service of a change. No load of that cart begins before it has ended. */
export async function changeCart<Result>(cart: Named, call: () => Promise<Result>) {
  const objection = objectionToChange(cart)
  if (objection) throw new Error(objection)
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
