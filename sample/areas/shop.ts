/*
 * Connects the shop's routes to the shared carts, orders and catalogue, for families and for the
 * school's office. Things are put in a cart, then ordered for payment on delivery or through a
 * payment that is opened first and confirmed or failed later. The steps that both sides share come
 * from `shopCarts`, where 'lines' or 'kits' picks the half of the cart, and the answers are shaped
 * with the help of `shopRows`. Orders are looked up among the asker's own, and only those with
 * status 0 can be cancelled or lose an item.
 */
import { type Ask, done, type FamilyAsk, found, type Rows, refuse, remove, required } from '../ask'
import { amountText } from '../school/money'
import { amountOf, totalOf, unitPriceOf } from '../school/shop'
import { priceOfKit } from '../school/shopGoods'
import { methods } from './payments'
import {
  addLine,
  cartOf,
  changeLine,
  chosenOf,
  confirmPayment,
  failPayment,
  openPayment,
  orderOnDelivery,
  ordersOf,
  removeFrom,
} from './shopCarts'
import {
  filesOf,
  kitRecord,
  kitRow,
  orderRow,
  productRecord,
  productRow,
  variantsOf,
  variantText,
} from './shopRows'

/**
 * Families and the office get the same catalogue, so a change to these two handlers reaches both.
 */
const productList = ({ school, page }: Ask) => page(school.shop.products.map(productRow))
const productShown = ({ school, params }: Ask) => productRecord(found(school.shop.products, params.id))

/**
 * Reads a parameter that carries a JSON array as text. '[3,4]' gives the list, while 'abc', which
 * does not parse, and '{"a":1}', which is no array, end in the same refusal. The type of the
 * entries is only claimed, not checked, so callers convert or compare them with care.
 */
function listIn<Entry>(text: string): Entry[] {
  try {
    const list = JSON.parse(text)
    if (Array.isArray(list)) return list
  } catch {}
  // Stands outside the `try`, where the empty `catch` would swallow the refusal.
  return refuse('A list was expected.')
}

/**
 * Finds an order among the asker's own and lets it through only with status 0. Cancelling and
 * removing an item both start here, so neither can touch an order that has moved on.
 */
function pendingOrder(ask: Ask, id: string) {
  const order = found(ordersOf(ask), id)
  return order.status === 0 ? order : refuse('Only a pending order can be changed.')
}

/**
 * Cash on delivery is added here and not to `methods`, so other users of that list do not offer
 * it.
 */
export const shopGateways: Rows = {
  'get school-payment-gateway-list': () => [
    ...methods,
    { name: 'Cash On Delivery', payment_gateway_id: '2', payment_mode: [{ name: 'COD' }] },
  ],
}

/** The parents' shop, with a cart for products and one for kits. */
export const familyShop: Rows<FamilyAsk> = {
  'get parent/product-table-data': productList,
  'get parent/product-show': productShown,
  'get parent/product-kit-table-data': ({ school, page }) => page(school.shop.kits.map(kitRow)),
  'get parent/get-product-kit-detail': ({ school, params }) => kitRecord(found(school.shop.kits, params.id)),

  'get parent/cart-detail-table-data': ask =>
    cartOf(ask).lines.map(line => ({
      id: line.id,
      product_title: line.product.title,
      variant_name: variantText(line),
      product_images: line.product.pictures,
      qty: String(line.qty),
      min_quantity: String(line.product.least),
      total_amount: amountText(amountOf(line)),
    })),
  'post parent/cart-detail-store': addLine,
  'post parent/cart-detail-update': changeLine,
  'post parent/cart-detail-destroy': removeFrom('lines'),
  'post parent/order-product-store': orderOnDelivery('lines'),
  'post parent/create-product-order': openPayment('lines'),
  'post parent/process-product-payment': confirmPayment,
  'post parent/product-payment-fail': failPayment,

  'get parent/kit-cart-detail-table-data': ask =>
    cartOf(ask).kits.map(({ id, kit, sizes }) => ({
      id,
      kit_title: kit.title,
      total_amount_with_gst: amountText(priceOfKit(kit, sizes)),
    })),
  'post parent/kit-cart-detail-store': ask => {
    // `student_id` and `total_amount` must be present but are not read further: the price is
    // worked out from the kit and its sizes.
    const { kit_id, order_data } = required(ask.params, 'student_id', 'kit_id', 'order_data', 'total_amount')
    const kit = found(ask.school.shop.kits, kit_id)
    const sent = listIn<{ variation_id?: unknown }>(order_data)
    // Choices are matched by position, so the first entry sent belongs to the first product of the
    // kit. If the first product has sizes and the second has none, `[{"variation_id":7},{}]` gives
    // the size with id 7 and then undefined. A missing choice for a product with sizes is refused.
    const sizes = kit.contents.map(({ product }, at) => chosenOf(product.sizes, sent[at]?.variation_id))
    // Each kit gets an entry of its own, even if the same kit is in the cart already, since a kit
    // has no quantity to raise.
    cartOf(ask).kits.push({ id: ask.school.shop.newId(), kit, sizes })
    return done('Kit added to the cart.')
  },
  'post parent/kit-cart-destroy': removeFrom('kits'),
  'post parent/order-product-kit-store': orderOnDelivery('kits'),
  'post parent/create-kit-order': openPayment('kits'),
  'post parent/process-kit-payment': confirmPayment,
  'post parent/kit-payment-fail': failPayment,

  'get parent/order-table-data': ask =>
    ask.page(
      ordersOf(ask).map(order => ({ ...orderRow(order), title: order.title, payment_status: order.payment })),
    ),
  'get parent/order-product-kit-show': ask => {
    const { id, date, total, status, payment, lines } = found(ordersOf(ask), ask.params.id)
    // The status and payment go out as texts here. An invoice is named only when `payment` is 2;
    // otherwise the field is empty.
    return {
      order_id: id,
      created_at: date,
      total_amount_with_gst: amountText(total),
      order_status: String(status),
      payment_status: String(payment),
      invoice_file: payment === 2 ? `/files/document/Invoice-${id}.pdf` : '',
      order_detail: lines.map(line => ({
        category_name: line.product.title,
        quantity: line.qty,
        variation_name: variantText(line),
        product_images: filesOf(line.product.pictures),
      })),
    }
  },
}

/** What the office orders for the school. */
export const schoolShop: Rows = {
  'get admin/product-table-data': productList,
  'get admin/product-show': productShown,

  'get admin/cart-detail-table-data': ask =>
    cartOf(ask).lines.map(line => ({
      id: line.id,
      product_id: line.product.id,
      product_title: line.product.title,
      product_images: line.product.pictures,
      price: amountText(unitPriceOf(line)),
      qty: String(line.qty),
      max_qty: String(line.product.least),
      variant_id: line.size?.id ?? '',
      option_id: line.colour?.id ?? '',
      variant_option: variantsOf(line),
      assign_student: line.product.isForStudents ? 'yes' : 'no',
    })),
  'post admin/cart-detail-store': addLine,
  'post cart-detail-update': changeLine,
  'post admin/cart-detail-destroy': removeFrom('lines'),
  'post admin/cart-assign-student': ask => {
    const { id, student_id } = required(ask.params, 'id', 'student_id')
    const line = found(cartOf(ask).lines, id)
    // The parameter is a JSON array in text, so '["4","9"]' becomes the numbers 4 and 9.
    const studentIds = listIn(student_id).map(Number)
    // A line of 2 pieces takes up to two students. Fewer are accepted, so some pieces may stay
    // unassigned.
    if (studentIds.length > line.qty) refuse('There are more students than pieces.')
    // Replaces the earlier assignment rather than adding to it, so the whole list must be sent
    // each time.
    line.studentIds = studentIds
    return done('Students assigned.')
  },
  'post admin/order-product-store': orderOnDelivery('lines'),
  'post create-product-order': openPayment('lines'),
  'post school-payment-order-store': openPayment('lines'),
  'post process-kit-ordering-payment': confirmPayment,
  'post school-process-payment-fail': failPayment,

  'get admin/order-table-data': ask => {
    // The value '3' stands for two statuses, 2 and 3, while '0' and '1' mean just themselves. A
    // value without an entry, or none at all, leaves `wanted` undefined and the list unfiltered.
    const wanted = { 0: [0], 1: [1], 3: [2, 3] }[ask.params.order_status]
    const orders = ordersOf(ask).filter(({ status }) => !wanted || wanted.includes(status))
    return ask.page(orders.map(orderRow))
  },
  'get admin/order-product-kit-show': ask => {
    const { id, date, status, lines, lots } = found(ordersOf(ask), ask.params.id)
    // What a lot shows grows with its status: at 0 neither date is set, from 1 it has a dispatch
    // date and a courier, and from 2 also a delivery date. That last one is not stored but
    // reckoned as 14,400 seconds, four hours, after the lot's date.
    return {
      order_data: { order_id: id, order_status: status },
      product: lines.map(line => ({
        id: line.id,
        product_name: line.product.title,
        amount: amountText(amountOf(line)),
        qty: line.qty,
        created_at: date,
        product_images: filesOf(line.product.pictures),
        variant_option: variantsOf(line),
      })),
      order_lot: lots.map(lot => ({
        order_lot_status: String(lot.status),
        date: lot.date,
        dispatch_date: lot.status > 0 ? lot.date : null,
        delivered_date: lot.status > 1 ? lot.date + 14_400 : null,
        courier_name: lot.status > 0 ? 'City Couriers' : '',
        productArray: lot.lines.map(line => ({
          product_name: line.product.title,
          supply_qty: line.qty,
          variant_option: variantsOf(line),
        })),
      })),
    }
  },
  'post order-cancel': ask => {
    // Status 2 also takes the order out of reach of `pendingOrder`, so it cannot be cancelled
    // twice.
    Object.assign(pendingOrder(ask, ask.params.id), { status: 2, reason: ask.params.reason })
    return done('Order canceled.')
  },
  'post order-destroy': ask => {
    // `order_id` names the order here, while `id` names the line within it.
    const order = pendingOrder(ask, ask.params.order_id)
    // Keeps an order from being left without lines; `order-cancel` is the way to give up the
    // whole.
    if (order.lines.length === 1) refuse('The last item goes only with the whole order.')
    remove(order.lines, ask.params.id)
    // The total is stored on the order, so it must be worked out again once the line is gone.
    order.total = totalOf(order)
    return done('Item removed.')
  },
}
