import { isFilled } from '@/components/blocks/isFilled'
import { paise, price } from '@/shared/money'
import { listOf } from '@/shared/replies'
import { sameId } from '@/store/records'
import type { KitItem, KitOption, ShopProduct, VariantOption } from './records'

/** Whole paise; what is missing or no number counts 0. */
export const paiseIn = (amount: unknown) => paise(amount) || 0

export const countOf = (quantity: unknown) => Number(quantity) || 0

export const sumOf = <Row>(rows: Row[], paiseOf: (row: Row) => number) =>
  rows.reduce((sum, row) => sum + paiseOf(row), 0)

/** A sum in paise as the shop writes it: ₹200.5. */
export const plainPrice = (sum: number) => `₹${sum / 100}`

/** The lowest and the highest price of a product's variants, where it has both. */
export function rangeOf({ max_min_price: range }: ShopProduct) {
  return range && paiseIn(range.min_price) && paiseIn(range.max_price)
    ? [range.min_price, range.max_price]
    : undefined
}

/** The price of a product that is sold without variants. */
export const ownPrice = ({ selling_price }: ShopProduct) =>
  isFilled(selling_price) ? selling_price : undefined

export const cardPrice = (product: ShopProduct) => price(rangeOf(product)?.join(' - ') ?? ownPrice(product))

export function optionPrice({ selling_price }: ShopProduct, option: VariantOption) {
  const prices = Array.isArray(selling_price) ? listOf(selling_price) : []
  return prices.find(({ option_slug }) => sameId(option_slug, option.id))?.price ?? 0
}

/** One piece of a kit's product. The service may refuse a price of 0, so such an option costs one rupee. */
export function kitItemPrice(item: KitItem, option?: KitOption) {
  if (!option) return item.selling_price
  return Number(option.selling_price ?? Number.NaN) === 0 ? 1 : option.selling_price
}

/** The options chosen so far, by the position of their product in the kit. */
export type KitChoices = Record<number, KitOption | undefined>

/** In paise. The tax is rounded once, on the whole. */
export function kitTotal(items: KitItem[], chosen: KitChoices) {
  const whole = paiseIn(100)
  const taxed = items.map(
    (item, at) =>
      paiseIn(kitItemPrice(item, chosen[at])) * countOf(item.quantity) * (whole + paiseIn(item.tax)),
  )
  return Math.round(sumOf(taxed, amount => amount) / whole)
}
