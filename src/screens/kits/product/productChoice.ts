import type { Amount } from '@/shared/money'
import { listOf } from '@/shared/replies'
import { type Id, sameId } from '@/store/records'
import { optionPrice, ownPrice } from '../prices'
import type { ShopProduct, SubOption, VariantOption } from '../records'

/** What has been chosen of a product. A choice within an option is remembered while another option is looked at. */
export interface Picks {
  /** The least that may be ordered, until it is changed. */
  qty?: number
  optionId?: Id
  subIds?: Record<Id, Id | undefined>
}

export interface ProductChoice {
  qty: number
  option?: VariantOption
  subOptions: SubOption[]
  sub?: SubOption
  /** Of one piece, as it will be added; not known before an option is chosen. */
  unitPrice: Amount
}

export function choiceOf(product: ShopProduct, picks: Picks, least: number): ProductChoice {
  const option = listOf(product.variant_option_data).find(({ id }) => sameId(id, picks.optionId))
  const subOptions = listOf(option?.secondary_variant_array)
  const sub = option && subOptions.find(({ id }) => sameId(id, picks.subIds?.[option.id]))
  const unitPrice =
    product.has_variant === 'no' ? ownPrice(product) : option && (sub?.price ?? optionPrice(product, option))
  return { qty: picks.qty ?? least, option, subOptions, sub, unitPrice }
}

/** What is still missing before it can go into the cart. */
export function objectionTo({ has_variant }: ShopProduct, { qty, option, subOptions, sub }: ProductChoice) {
  if (has_variant !== 'no' && !(has_variant === 'yes' && option)) return 'Please select variant'
  if (qty <= 0) return 'Please select quantity!'
  if (has_variant === 'yes' && subOptions.length > 0 && !sub)
    return `Please select ${subOptions[0].variant_name ?? 'variant'}`
}

export function cartFieldsOf({ product_id, has_variant }: ShopProduct, { qty, option, sub }: ProductChoice) {
  return has_variant === 'no'
    ? { product_id, qty, variant_id: '' }
    : { product_id, qty, variant_id: option?.id, option_id: sub?.id }
}
