import { useRef, useState } from 'react'
import { tell } from '@/components/blocks/notes'
import { useAction } from '@/components/blocks/useAction'
import type { CartItem } from '@/store/kitCart'
import { notYet } from '@/store/loader'
import { changeCart, mayChangeCart } from './changeCart'
import type { OpenCart } from './useCart'

/**
 * One change of a parent's cart at a time, which lasts until the cart is loaded anew. That follows a failure too: the
 * service may have taken a change whose answer was lost.
 */
export function useCartChange<Line extends CartItem>({ cart, reload }: OpenCart<Line>) {
  const { run } = useAction()
  const [isChanging, setChanging] = useState(false)
  const began = useRef(0)

  async function change(call: () => Promise<unknown>, { loader = true } = {}) {
    // Whoever presses twice at once has asked for one change.
    if (began.current) return Date.now() - began.current > 1000 ? tell(notYet) : undefined
    began.current = Date.now()
    setChanging(true)
    if (await mayChangeCart(cart)) {
      const isTaken = await run(() => changeCart(cart, call).then(() => reload()), { loader })
      if (!isTaken) await reload()
    }
    began.current = 0
    setChanging(false)
  }
  return { isChanging, change }
}
