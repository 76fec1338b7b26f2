import { useCallback, useEffect, useRef, useState } from 'react'
import { useStore } from '@/store'
import type { CartItem } from '@/store/kitCart'
import { sumOf } from '../prices'
import type { Cart } from './carts'
import { loadCart } from './loadCart'

export interface OpenCart<Line extends CartItem> {
  cart: Cart<Line>
  lines: Line[]
  /** In paise. */
  total: number
  /** While it loads, and after a failure, the lines may not be what the service would order. */
  isLoading: boolean
  failure?: string
  /** A refused list may say that the cart is empty. Where nobody has changed it, the load `keepsLines` then. */
  reload(keepsLines?: boolean): Promise<void>
}

/** The cart of a checkout, loaded when that opens. */
export function useCart<Line extends CartItem>(cart: Cart<Line>): OpenCart<Line> {
  const lines = useStore(cart.linesIn)
  const [load, setLoad] = useState<{ isLoading: boolean; failure?: string }>({ isLoading: true })
  const number = useRef(0)
  const reload = useCallback(
    async (keepsLines?: boolean) => {
      const mine = ++number.current
      setLoad({ isLoading: true })
      const failure = await loadCart(cart, keepsLines)
      if (mine === number.current) setLoad({ isLoading: false, failure })
    },
    [cart],
  )
  useEffect(() => {
    reload()
  }, [reload])
  return { cart, lines, total: sumOf(lines, cart.paiseOf), ...load, reload }
}
