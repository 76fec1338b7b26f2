import { useState } from 'react'
import { alert } from '@/platform/dialogs'
import { failureText, Services } from '@/services'
import { type Action, store } from '@/store'
import { type Id, sameId } from '@/store/records'
import { countOf } from '../prices'
import type { SchoolCartLine } from '../records'
import { schoolCart } from './carts'
import { changeCart, mayChangeCart } from './changeCart'
import { changeStoredCart } from './loadCart'

type Call = () => Promise<unknown>

/**
 * Changes the lines of the school's cart at once and tells the service behind them: one call at a time for each line,
 * the newest last. When all have ended the cart is loaded anew, since it is the service's cart that gets ordered.
 */
export function useLineChanges(reload: () => void) {
  const [waiting] = useState(() => new Map<string, Call | undefined>())
  const [isBusy, setBusy] = useState(false)

  async function sendInTurn(key: string) {
    const { userId } = store.getState().UserReducer
    for (let next = waiting.get(key); next; next = waiting.get(key)) {
      waiting.set(key, undefined)
      await next().catch(reason => alert(failureText(reason)))
      if (store.getState().UserReducer.userId !== userId) break
    }
    waiting.delete(key)
  }

  async function changeLine(id: Id, change: Action, call: Call) {
    changeStoredCart(schoolCart, change)
    const key = String(id)
    const isRunning = waiting.has(key)
    waiting.set(key, call)
    if (isRunning) return
    setBusy(true)
    await changeCart(schoolCart, () => sendInTurn(key))
    if (waiting.size > 0) return
    reload()
    setBusy(false)
  }

  async function increaseDecreaseQuantity({ id, variant_id, option_id }: SchoolCartLine, step: 1 | -1) {
    if (!(await mayChangeCart(schoolCart))) return
    const lines = schoolCart.linesIn(store.getState())
    const qty = countOf(lines.find(line => sameId(line.id, id))?.qty) + step
    const changed = lines.map(line => (sameId(line.id, id) ? { ...line, qty } : line))
    changeLine(id, schoolCart.holding(changed), () =>
      Services.kitOrderingCartUpdate({ variant_id, option_id, qty, id }),
    )
  }

  async function remove({ id }: SchoolCartLine) {
    if (!(await mayChangeCart(schoolCart))) return
    changeLine(id, { type: 'REMOVE_FROM_CART', payload: { id } }, () =>
      Services.cartDetailDeleteAdmin({ id }),
    )
  }

  return { isBusy, increaseDecreaseQuantity, remove }
}
