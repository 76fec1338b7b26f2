/*
 * Sorts a copy of the orders, so the caller's list keeps its order; a date that is no number
 * counts as 0 and goes last.
 */
import { isFilled } from '@/components/blocks/isFilled'
import type { Id } from '@/store/records'
import type { KitOrderRow } from '../records'

/** A later page may hold newer orders. */
export const newestFirst = (orders: KitOrderRow[]) =>
  [...orders].sort((one, other) => (Number(other.date) || 0) - (Number(one.date) || 0))

export const orderNumber = (id?: Id) => (isFilled(id) ? `#${id}` : '--')
