/*
 * Turns products, kits, cart lines and orders into the rows that the shop's routes send. Lists use
 * the short rows, and the detail of a product builds on its list row and replaces some fields.
 * Amounts pass through `amountText` on the way out, and nothing here changes the shop's data.
 */
import { amountText } from '../school/money'
import { type Line, orderStatuses, type ShopOrder } from '../school/shop'
import { type Kit, type Product, priceOfKit, sizeChart } from '../school/shopGoods'

export const filesOf = (pictures: string[]) => pictures.map(file_name => ({ file_name }))
/**
 * Spread into both products and the contents of kits, so the chart's two fields always agree.
 */
const chartOf = ({ hasChart }: Product) => ({
  size_chart_status: hasChart ? 'yes' : 'no',
  size_chart: hasChart ? sizeChart : '',
})

export function productRow({ id, title, description, pictures, price, sizes }: Product) {
  // A size with colours counts by the prices of its colours, one without by its own. A size at 400
  // and another with colours at 450 and 500 give a range from 400 to 500.
  const prices = sizes.flatMap(size => size.colours ?? size).map(each => each.price)
  // A single picture is sent as plain text, any other number as a list. Without sizes there is no
  // range, so `max_min_price` is null.
  return {
    // The service sends its ids now as numbers, now as texts.
    product_id: id % 2 ? id : String(id),
    title,
    description,
    product_images: pictures.length === 1 ? pictures[0] : pictures,
    selling_price: amountText(price),
    max_min_price: sizes.length
      ? { min_price: amountText(Math.min(...prices)), max_price: amountText(Math.max(...prices)) }
      : null,
  }
}

export function productRecord(product: Product) {
  const { sizes, least, pictures, price } = product
  // The order matters: `product_images` and `selling_price` come after the spread to replace the
  // list row's versions. With sizes, `selling_price` becomes a list of options instead of one
  // amount.
  return {
    ...productRow(product),
    ...chartOf(product),
    product_images: filesOf(pictures),
    has_variant: sizes.length ? 'yes' : 'no',
    min_quantity: String(least),
    quantity: String(least),
    selling_price: sizes.length
      ? sizes.map(size => ({
          option_slug: String(size.id),
          option_name: size.name,
          price: amountText(size.price),
        }))
      : amountText(price),
    variant_option_data: sizes.map(({ id, name, colours = [] }) => ({
      id,
      name,
      variant_name: 'Size',
      secondary_variant_array: colours.map(colour => ({
        id: colour.id,
        option_name: colour.name,
        variant_name: 'Colour',
        price: amountText(colour.price),
      })),
    })),
  }
}

/**
 * Priced without chosen sizes, unlike a kit in the cart, where `priceOfKit` is given them.
 */
export const kitRow = (kit: Kit) => ({
  product_kit_id: kit.id,
  title: kit.title,
  description: kit.description,
  product_count: kit.contents.length,
  product_images: [kit.picture],
  total_amount: amountText(priceOfKit(kit)),
})

export const kitRecord = ({ id, title, description, picture, contents }: Kit) => ({
  product_kit_id: id,
  kit_number: `KIT-${id}`,
  title,
  description,
  product_kit_images: filesOf([picture]),
  product_kit_data: contents.map(({ product, quantity }) => ({
    ...chartOf(product),
    product_id: product.id,
    product_name: product.title,
    product_images: filesOf(product.pictures),
    quantity: String(quantity),
    selling_price: amountText(product.price),
    tax: String(product.tax),
    variant_option_data: product.sizes.map(size => ({
      id: size.id,
      label: size.name,
      selling_price: amountText(size.price),
    })),
  })),
})

/**
 * Size comes before colour, and whichever was not chosen is left out. `variantText` joins the
 * names in this order, as in 'M, Red', and gives empty text for a plain product.
 */
export const variantsOf = ({ size, colour }: Line) => [
  ...(size ? [{ variant_name: 'Size', option_name: size.name }] : []),
  ...(colour ? [{ variant_name: 'Colour', option_name: colour.name }] : []),
]

export const variantText = (line: Line) =>
  variantsOf(line)
    .map(({ option_name }) => option_name)
    .join(', ')

/**
 * Sends the status as words, while the detail answers send the number or its text.
 */
export const orderRow = ({ id, total, date, status }: ShopOrder) => ({
  order_id: id,
  total_amount: amountText(total),
  date,
  status: orderStatuses[status],
})
