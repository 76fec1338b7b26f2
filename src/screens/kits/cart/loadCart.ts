import { rowsOf } from '@/components/blocks/pages'
import { failureText } from '@/services'
import { type Action, send, senderOfAccount, store } from '@/store'
import type { CartItem } from '@/store/kitCart'
import type { Cart } from './carts'
import { changesOf } from './changeCart'

const newest = new Map<string, Promise<string | undefined>>()

/**
 * Brings a cart's lines into the store, after the changes that are under way. It ends with the newest load of that
 * cart, whoever began it, and gives the reason if that got no list; the lines stay as they were then. A service may
 * answer an empty cart with a refusal, which empties it here too, unless this load `keepsLines`.
 */
export function loadCart<Line extends CartItem>(cart: Cart<Line>, keepsLines = false) {
  const sendOwn = senderOfAccount()
  const end = (lines?: Line[], reason?: unknown) => {
    if (newest.get(cart.name) !== mine) return newest.get(cart.name)
    if (!lines) return failureText(reason)
    sendOwn(cart.holding(lines))
  }
  const listed = changesOf(cart)?.then(cart.list) ?? cart.list()
  const mine: Promise<string | undefined> = listed.then(
    reply => end(rowsOf(reply)),
    reason => {
      const isKept = keepsLines && cart.linesIn(store.getState()).length > 0
      return end(reason && !isKept ? [] : undefined, reason)
    },
  )
  newest.set(cart.name, mine)
  return mine
}

/** Changes the stored lines ahead of the service. A load that is under way knows nothing of it, and is dropped. */
export function changeStoredCart({ name }: Pick<Cart, 'name'>, change: Action) {
  newest.delete(name)
  send(change)
}
