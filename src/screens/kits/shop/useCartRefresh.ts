import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect } from 'react'
import { send, store } from '@/store'
import type { CartItem } from '@/store/kitCart'
import { kitCart, productCart, schoolCart } from '../cart/carts'
import { loadCart } from '../cart/loadCart'

const sides = {
  parent: { slice: 'KitOrderingParentReducer', flag: 'UPDATE_CART_PARENT', carts: [kitCart, productCart] },
  school: { slice: 'KitOrderingReducer', flag: 'UPDATE_CART', carts: [schoolCart] },
} as const

/** A shop stays below the other kit screens, and loads its side's carts whenever one of them raises the flag. */
export function useCartRefresh(side: keyof typeof sides) {
  useEffect(() => {
    const { slice, flag, carts } = sides[side]
    const follow = () => {
      if (!store.getState()[slice].updateCart) return
      // Lowered first, so that a change during the load starts another.
      send({ type: flag, payload: false })
      for (const cart of carts) loadCart<CartItem>(cart)
    }
    follow()
    return store.subscribe(follow)
  }, [side])
  useFlagOnFocus(side)
}

/** Has the badges counted anew each time that the screen comes to the front. */
export function useFlagOnFocus(side: keyof typeof sides) {
  useFocusEffect(useCallback(() => send({ type: sides[side].flag, payload: true }), [side]))
}
