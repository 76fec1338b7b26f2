import { type Id, sameId } from './records'
import { type Setters, slice } from './slice'

export interface CartItem {
  id: Id
  [field: string]: unknown
}

/** The school's own kit orders. */
interface KitOrderingState {
  productsInCart: CartItem[]
  productList: unknown[]
  productDetails?: unknown
  updateCart: boolean
  payMentGatways: unknown[]
}
/** The parents' orders: single products and whole kits. */
interface KitOrderingParentState extends KitOrderingState {
  productsInKitCart: CartItem[]
}

const append = (cart: CartItem[], item: CartItem) =>
  cart.some(({ id }) => sameId(id, item.id)) ? cart : [...cart, item]

/** Takes out the first entry that fits. */
export function without<Item>(list: Item[], fits: (item: Item) => boolean) {
  const position = list.findIndex(fits)
  return position < 0 ? list : list.filter((_item, at) => at !== position)
}
const remove = (cart: CartItem[], item: { id: Id }) => without(cart, ({ id }) => sameId(id, item.id))

const initial: KitOrderingState = {
  productsInCart: [],
  productList: [],
  productDetails: undefined,
  updateCart: false,
  payMentGatways: [],
}

const setters = {
  ADD_TO_CART_MULTIPLE: { productsInCart: 'payload' },
  ADD_PRODUCT_LIST: { productList: 'payload' },
  SET_PRODUCT_DETAILS: { productDetails: 'payload' },
  UPDATE_CART: { updateCart: 'payload' },
  SET_GETWAY_LIST: { payMentGatways: 'payload' },
} as const satisfies Setters<KitOrderingState>

export const KitOrderingReducer = slice(initial, setters, {
  ADD_TO_CART: (state, { payload }: { payload: CartItem }) => ({
    productsInCart: append(state.productsInCart, payload),
  }),
  REMOVE_FROM_CART: (state, { payload }: { payload: { id: Id } }) => ({
    productsInCart: remove(state.productsInCart, payload),
  }),
})

const parentInitial: KitOrderingParentState = { ...initial, productsInKitCart: [] }

const parentSetters = {
  ADD_TO_CART_MULTIPLE_PARENT: { productsInCart: 'payload' },
  ADD_TO_CART_MULTIPLE_PARENT_IN_KIT: { productsInKitCart: 'payload' },
  ADD_PRODUCT_LIST_PARENT: { productList: 'payload' },
  SET_PRODUCT_DETAILS_PARENT: { productDetails: 'payload' },
  UPDATE_CART_PARENT: { updateCart: 'payload' },
  SET_GETWAY_LIST_PARENT: { payMentGatways: 'payload' },
} as const satisfies Setters<KitOrderingParentState>

export const KitOrderingParentReducer = slice(parentInitial, parentSetters, {
  ADD_TO_CART_PARENT: (state, { payload }: { payload: CartItem }) => ({
    productsInCart: append(state.productsInCart, payload),
  }),
  REMOVE_FROM_CART_PARENT: (state, { payload }: { payload: { id: Id } }) => ({
    productsInCart: remove(state.productsInCart, payload),
  }),
  ADD_TO_CART_PARENT_IN_KIT: (state, { payload }: { payload: CartItem }) => ({
    productsInKitCart: append(state.productsInKitCart, payload),
  }),
  REMOVE_FROM_CART_PARENT_IN_KIT: (state, { payload }: { payload: { id: Id } }) => ({
    productsInKitCart: remove(state.productsInKitCart, payload),
  }),
})
