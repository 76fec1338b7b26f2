import type { Amount } from '@/shared/money'
import type { CartItem } from '@/store/kitCart'
import type { Id } from '@/store/records'

/** An address, a list of addresses, or a list of records that hold one. */
export type Pictures = string | (string | { file_name?: string | null } | null)[] | null

interface PriceRange {
  min_price?: Amount
  max_price?: Amount
}

export interface VariantPrice {
  option_slug?: Id
  price?: Amount
}

/** A choice within an option: the colour of a size. */
export interface SubOption {
  id: Id
  option_name?: string
  variant_name?: string
  price?: Amount
}

export interface VariantOption {
  id: Id
  name?: string
  variant_name?: string
  secondary_variant_array?: SubOption[] | null
}

interface SizeChartFields {
  size_chart_status?: string
  size_chart?: string
}

export interface ShopProduct extends SizeChartFields {
  product_id: Id
  title?: string
  description?: string | null
  product_images?: Pictures
  has_variant?: string
  /** A list for a product that is sold in variants. */
  selling_price?: Amount | VariantPrice[]
  max_min_price?: PriceRange | null
  variant_option_data?: VariantOption[] | null
  /** The least that a parent may order. */
  min_quantity?: Amount
  /** The least that the school may order. */
  quantity?: Amount
}

export interface ShopKit {
  product_kit_id: Id
  title?: string
  product_count?: Amount
  total_amount?: Amount
  description?: string | null
  product_images?: Pictures
}

export type KitOption = { id: Id; label?: string; selling_price?: Amount }

export interface KitItem extends SizeChartFields {
  product_id: Id
  product_name?: string
  product_images?: Pictures
  quantity?: Amount
  /** Of one piece, without tax. */
  selling_price?: Amount
  /** In percent. */
  tax?: Amount
  variant_option_data?: KitOption[] | null
}

export interface KitDetail {
  product_kit_id: Id
  kit_number?: Id
  title?: string
  description?: string | null
  product_kit_images?: Pictures
  product_kit_data?: KitItem[] | null
}

export interface ChosenVariant {
  variant_name?: string
  option_name?: string
}

export interface ProductCartLine extends CartItem {
  product_title?: string
  variant_name?: string
  product_images?: Pictures
  qty?: Amount
  min_quantity?: Amount
  total_amount?: Amount
}

export interface KitCartLine extends CartItem {
  kit_title?: string
  total_amount_with_gst?: Amount
}

export interface SchoolCartLine extends CartItem {
  product_id?: Id
  product_title?: string
  product_images?: Pictures
  /** Of one piece. */
  price?: Amount
  qty?: Amount
  /** Despite its name, the least that may be ordered. */
  max_qty?: Amount
  variant_id?: Id
  option_id?: Id
  variant_option?: ChosenVariant[] | null
  assign_student?: string
}

export interface KitOrderRow {
  order_id?: Id
  title?: string
  total_amount?: Amount
  date?: number | string
  status?: string
  payment_status?: Id
}

export interface Lot {
  order_lot_status?: Id
  date?: number | string
  dispatch_date?: number | string
  delivered_date?: number | string
  courier_name?: string
  productArray?:
    | { product_name?: string; supply_qty?: Amount; variant_option?: ChosenVariant[] | null }[]
    | null
}

export interface AssignedStudent {
  id: Id
  name?: string
}

/** One address for each picture; an entry without one keeps its place as an empty text. */
export const addressesOf = (pictures?: Pictures) =>
  [pictures ?? []].flat().map(each => (typeof each === 'string' ? each : (each?.file_name ?? '')))

export const firstPicture = (pictures?: Pictures) => addressesOf(pictures)[0] ?? ''
