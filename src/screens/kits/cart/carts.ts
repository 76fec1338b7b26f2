import type { Fee, Payment } from '@/payments/payment'
import { unknownFailure } from '@/sdk/http'
import { type Reply, Services } from '@/services'
import { operations } from '@/services/operation'
import type { Action, RootState } from '@/store'
import type { CartItem } from '@/store/kitCart'
import { countOf, paiseIn } from '../prices'
import type { KitCartLine, ProductCartLine, SchoolCartLine } from '../records'

/** The module under which kit orders are paid. */
export const KIT_MODULE = '108'

/** One of the three carts. Each lives on the service; the store holds a copy of its lines. */
export interface Cart<Line extends CartItem = CartItem> {
  /** A payment that is kept on the phone names its cart by this. */
  name: string
  list(): Promise<Reply<Line[]>>
  linesIn(state: RootState): Line[]
  /** Puts lines into the store. */
  holding(lines: Line[]): Action
  /** Asks the shop to load the cart anew. */
  changed: Action
  /** What a line costs, in paise. */
  paiseOf(line: Line): number
  /** Rejects with the reason why the order doesn't stand, and with nothing where no answer tells. */
  orderOnDelivery(): Promise<unknown>
  /** How it is paid online; gateway "1" has orders of its own. */
  online(lines: Line[], isRazorpay: boolean): Pick<Payment, 'record_id' | 'order' | 'confirm' | 'fail'>
}

/** The cart as a kept payment knows it. */
export const feeOfCart = ({ name }: Pick<Cart, 'name'>): Fee => ({ moduleId: KIT_MODULE, recordId: name })

const onDelivery = operations(
  'KitOrdering',
  ['parentKitOrderProductStore', 'parentKitOrderProductkitStore', 'kitCartOrderStoreAdmin'],
  {
    reason: ({ failure, reply, status = 0 }) =>
      reply ? reply.message || unknownFailure : status >= 400 && status < 500 ? failure : undefined,
  },
)

const idsOf = (lines: CartItem[]) => JSON.stringify(lines.map(({ id }) => id))

export const productCart: Cart<ProductCartLine> = {
  name: 'the product cart',
  list: () => Services.parentKitOrderCartDetailTableData(),
  linesIn: state => state.KitOrderingParentReducer.productsInCart,
  holding: payload => ({ type: 'ADD_TO_CART_MULTIPLE_PARENT', payload }),
  changed: { type: 'UPDATE_CART_PARENT', payload: true },
  paiseOf: line => paiseIn(line.total_amount),
  orderOnDelivery: () => onDelivery.parentKitOrderProductStore({ payment_mode: '1' }),
  online: (lines, isRazorpay) => ({
    record_id: isRazorpay ? idsOf(lines) : 0,
    order: 'parentCreateProductOrder',
    confirm: 'parentProcessProductPayement',
    fail: 'parentProductPayementFail',
  }),
}

export const kitCart: Cart<KitCartLine> = {
  name: 'the kit cart',
  list: () => Services.parentKitOrderKitCartDetailTableData(),
  linesIn: state => state.KitOrderingParentReducer.productsInKitCart,
  holding: payload => ({ type: 'ADD_TO_CART_MULTIPLE_PARENT_IN_KIT', payload }),
  changed: { type: 'UPDATE_CART_PARENT', payload: true },
  paiseOf: line => paiseIn(line.total_amount_with_gst),
  orderOnDelivery: () => onDelivery.parentKitOrderProductkitStore({ payment_mode: '1' }),
  online: lines => ({
    record_id: idsOf(lines),
    order: 'parentCreateKitOrder',
    confirm: 'parentProcessKitPayement',
    fail: 'parentKitPayementFail',
  }),
}

export const schoolCart: Cart<SchoolCartLine> = {
  name: 'the school’s cart',
  list: () => Services.cartDetailtableDataAdmin(),
  linesIn: state => state.KitOrderingReducer.productsInCart,
  holding: payload => ({ type: 'ADD_TO_CART_MULTIPLE', payload }),
  changed: { type: 'UPDATE_CART', payload: true },
  paiseOf: line => paiseIn(line.price) * countOf(line.qty),
  orderOnDelivery: () => onDelivery.kitCartOrderStoreAdmin({ payment_mode: 1, order_status: 1 }),
  online: (lines, isRazorpay) => ({
    record_id: isRazorpay ? JSON.stringify(lines.map(({ product_id }) => product_id)) : '0',
    order: isRazorpay ? 'schoolPaymentOrderStoreAdmin' : 'schoolOrderCreateProductOrder',
    confirm: 'schoolProcessKitOrderingPaymentAdmin',
    fail: 'schoolProcessPaymentFailAdmin',
  }),
}
