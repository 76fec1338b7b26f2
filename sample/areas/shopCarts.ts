/*
 * Keeps carts and turns them into orders, either at once for payment on delivery or after an
 * online payment. Both ways go through `basketOf`, which fixes the contents and total and hands
 * back the step that places the order. An online payment carries that step with it, so opening one
 * leaves the cart as it was. Carts belong to a username, while orders belong to an owner, which
 * for staff is the school as a whole.
 */
import { type Ask, done, found, refuse, remove, required } from '../ask'
import { paiseOf } from '../school/money'
import { SCHOOL, totalOf } from '../school/shop'
import type { Option } from '../school/shopGoods'

// What the families' carts and the school's have in common.

type Part = 'lines' | 'kits'

export const cartOf = ({ school, account }: Ask) => school.shop.cartOf(account.username)
/**
 * Staff share one owner, so they see each other's orders though each has a cart of their own.
 */
const ownerOf = ({ account }: Ask) => (account.staff ? SCHOOL : account.username)
export const ordersOf = (ask: Ask) => ask.school.shop.orders.filter(({ owner }) => owner === ownerOf(ask))

/** The one of some options that was chosen; none where there is nothing to choose. */
export const chosenOf = (options: Option[] | undefined, id: unknown) =>
  options?.length
    ? (options.find(each => String(each.id) === String(id)) ?? refuse('Please choose a variant.'))
    : undefined

/**
 * Refuses fractions and text that is no number, as well as anything below `least`; with a least of
 * 5, both '4' and '5.5' fail.
 */
function quantityIn({ params }: Ask, least: number) {
  const qty = Number(params.qty)
  return Number.isInteger(qty) && qty >= least ? qty : refuse(`The quantity must be at least ${least}.`)
}

export function addLine(ask: Ask) {
  const { school, params } = ask
  const product = found(school.shop.products, params.product_id)
  const size = chosenOf(product.sizes, params.variant_id)
  // Colours hang on the chosen size, so a product without sizes has no colour either.
  const colour = chosenOf(size?.colours, params.option_id)
  const qty = quantityIn(ask, product.least)
  const { lines } = cartOf(ask)
  // Compares the objects themselves, which works because cart lines hold the catalogue's own
  // products, sizes and colours.
  const same = lines.find(line => line.product === product && line.size === size && line.colour === colour)
  // Adding 3 to a line of 2 makes 5, whereas `changeLine` sets the quantity outright.
  if (same) same.qty += qty
  else lines.push({ id: school.shop.newId(), product, qty, size, colour })
  return done('Product added to the cart.')
}

export function changeLine(ask: Ask) {
  const line = found(cartOf(ask).lines, ask.params.id)
  line.qty = quantityIn(ask, line.product.least)
  return done('Cart updated.')
}

export const removeFrom = (part: Part) => (ask: Ask) => {
  remove<{ id: number }>(cartOf(ask)[part], ask.params.id)
  return done('Removed from the cart.')
}

/** The cart as it is now, and the step that orders just that. */
function basketOf(ask: Ask, part: Part) {
  const cart = cartOf(ask)
  const ids = cart[part].map(({ id }) => id)
  if (ids.length === 0) refuse('Your cart is empty.')
  // Lines are copied, so a later change of quantity in the cart does not alter a basket whose
  // total is already fixed.
  const basket = part === 'kits' ? { kits: [...cart.kits] } : { lines: cart.lines.map(line => ({ ...line })) }
  const place = (isPaid: boolean) => {
    ask.school.shop.place(ownerOf(ask), basket, isPaid)
    // Only what was in the basket leaves the cart; things added while a payment was open stay.
    cart.lines = cart.lines.filter(({ id }) => !ids.includes(id))
    cart.kits = cart.kits.filter(({ id }) => !ids.includes(id))
  }
  return { total: totalOf(basket), place }
}

export const orderOnDelivery = (part: Part) => (ask: Ask) => {
  required(ask.params, 'payment_mode')
  basketOf(ask, part).place(false)
  return done('Order placed.')
}

export const openPayment = (part: Part) => (ask: Ask) => {
  const { amount } = required(ask.params, 'record_id', 'module_id', 'payment_gateway_id', 'amount')
  const { total, place } = basketOf(ask, part)
  // The total is fixed when the payment is opened, and the amount must equal it exactly.
  const payable = { accepts: (paise: number) => paise === total, book: () => place(true) }
  if (!payable.accepts(paiseOf(amount))) refuse('This amount doesn’t match the cart.')
  const order = ask.school.orders.open(ask.account.user.user_id, payable, total)
  // `order_id` is the order's key, which confirming or failing the payment must send back.
  return { order_id: order.key, record_id: order.id }
}

const paymentOf = ({ school, account, params }: Ask) =>
  school.orders.find(account.user.user_id, params.order_id) ?? refuse('This order is not known.')

export function confirmPayment(ask: Ask) {
  const { razorpay_payment_id } = required(ask.params, 'razorpay_payment_id', 'order_id')
  ask.school.orders.settle(paymentOf(ask), razorpay_payment_id)
  return done('Payment received.')
}

export function failPayment(ask: Ask) {
  const payment = paymentOf(ask)
  // Only an open payment can fail, so a late report of failure does not undo one already settled.
  if (payment.status === 'open') payment.status = 'failed'
  return done('The payment has failed.')
}
