import { useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { store } from '@/store'
import { type Id, sameId } from '@/store/records'
import { countOf } from '../prices'
import type { SchoolCartLine } from '../records'
import { schoolCart } from './carts'
import { changeStoredCart } from './loadCart'

type Call = () => Promise<unknown>

/**
 * Changes the lines of the school's cart at once and tells the service behind them: one call at a time for each line,
 * the newest last. When all have ended the cart is loaded anew, since it is the service's cart that gets ordered.
 */
export function useLineChanges(reload: () => void) {
  const [waiting] = useState(() => new Map<string, Call | undefined>())
  const [isBusy, setBusy] = useState(false)

  async function tellService(id: Id, call: Call) {
    const key = String(id)
    const isRunning = waiting.has(key)
    waiting.set(key, call)
    if (isRunning) return
    setBusy(true)
    const { userId } = store.getState().UserReducer
    for (let next = waiting.get(key); next; next = waiting.get(key)) {
      waiting.set(key, undefined)
      await next().catch(reason => alert(failureText(reason)))
      if (store.getState().UserReducer.userId !== userId) break
    }
    waiting.delete(key)
    if (waiting.size > 0) return
    reload()
    setBusy(false)
  }

  function increaseDecreaseQuantity({ id, variant_id, option_id }: SchoolCartLine, step: 1 | -1) {
    const lines = schoolCart.linesIn(store.getState())
    const qty = countOf(lines.find(line => sameId(line.id, id))?.qty) + step
    changeStoredCart(
      schoolCart,
      schoolCart.holding(lines.map(line => (sameId(line.id, id) ? { ...line, qty } : line))),
    )
    tellService(id, () => Services.kitOrderingCartUpdate({ variant_id, option_id, qty, id }))
  }

  function remove({ id }: SchoolCartLine) {
    changeStoredCart(schoolCart, { type: 'REMOVE_FROM_CART', payload: { id } })
    tellService(id, () => Services.cartDetailDeleteAdmin({ id }))
  }

  return { isBusy, increaseDecreaseQuantity, remove }
}
