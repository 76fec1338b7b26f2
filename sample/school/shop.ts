import { sum } from './money'
import { type Kit, type Option, openKits, openProducts, type Product, priceOfKit } from './shopGoods'
import { bygone, day, now } from './time'

/** Some pieces of a product, in a cart or in an order. */
export interface Line {
  id: number
  product: Product
  qty: number
  size?: Option
  colour?: Option
  studentIds?: number[]
}

interface KitLine {
  id: number
  kit: Kit
  /** One for each of the kit's products that has sizes. */
  sizes: (Option | undefined)[]
}

interface Lot {
  /** Expected, dispatched, delivered. */
  status: 0 | 1 | 2
  date: number
  lines: Line[]
}

export const orderStatuses = ['Pending', 'Accepted', 'Canceled', 'Delivered'] as const

export interface ShopOrder {
  id: number
  /** The family's account, or the school. */
  owner: string
  title: string
  date: number
  /** A position in `orderStatuses`. */
  status: number
  /** 1 pending, 2 paid, 3 failed. */
  payment: number
  lines: Line[]
  total: number
  lots: Lot[]
  reason?: string
}

export const SCHOOL = 'the school'

export const unitPriceOf = ({ product, size, colour }: Line) => (colour ?? size ?? product).price
export const amountOf = (line: Line) => unitPriceOf(line) * line.qty

/** The kit shop: what is on offer, each account's carts, and the orders. */
export class Shop {
  readonly products = openProducts()
  readonly kits = openKits(this.products)
  readonly settings = {
    parent_side_kit_status: 'yes',
    parent_side_product_status: 'yes',
    upfront_payment_status: 'yes',
    school_id: '',
  }
  /** The newest first. */
  readonly orders: ShopOrder[] = []
  private readonly carts = new Map<string, { lines: Line[]; kits: KitLine[] }>()
  private lastId = 100

  constructor() {
    this.cartOf('parent').lines.push(this.line(6, 3, 1), this.line(5, 2, 2))
    this.cartOf('parent').kits.push({ id: 4, kit: this.kits[1], sizes: [] })
    this.cartOf('admin').lines.push(this.line(3, 2, 3), this.line(4, 10, 5))
    this.openOrders('parent', 5000, 1)
    this.openOrders(SCHOOL, 7000, 10)
  }

  cartOf(username: string) {
    const cart = this.carts.get(username) ?? { lines: [], kits: [] }
    this.carts.set(username, cart)
    return cart
  }

  newId = () => ++this.lastId

  /** Makes an order of products, and of kits as the products that they hold. */
  place(owner: string, { lines = [], kits = [] }: { lines?: Line[]; kits?: KitLine[] }, isPaid: boolean) {
    const packed = kits.flatMap(({ kit, sizes }) =>
      kit.contents.map(({ product, quantity }, at) => ({
        id: this.newId(),
        product,
        qty: quantity,
        size: sizes[at],
      })),
    )
    this.orders.unshift({
      id: Math.max(...this.orders.map(({ id }) => id)) + 1,
      owner,
      title: [...kits.map(({ kit }) => kit.title), ...lines.map(({ product }) => product.title)].join(', '),
      date: now(),
      status: 0,
      payment: isPaid ? 2 : 1,
      lines: [...packed, ...lines],
      total: totalOf({ lines, kits }),
      lots: [],
    })
  }

  private line(productId: number, qty: number, id = this.newId()): Line {
    const product = this.products[productId - 1]
    const size = product.sizes[1]
    return { id, product, qty, size, colour: size?.colours?.[0] }
  }

  /** 24 orders in every status. The newest is pending and was placed in the morning. */
  private openOrders(owner: string, base: number, pieces: number) {
    const baskets = [[1, 2, 6], [3, 4], [9], [7, 5], [10, 11, 12]]
    for (let age = 0; age < 24; age++) {
      const status = [0, 1, 0, 3, 2, 3][age % 6]
      const lines = baskets[age % baskets.length].map((id, at) => this.line(id, pieces * (at + 1)))
      const date = age === 0 ? bygone(0, 8, 10) : bygone(-Math.ceil(age / 2), 16 - 5 * ((age + 1) % 2), age)
      const lotStatuses: Lot['status'][] = status === 1 ? [2, 1, 0] : status === 3 ? [2] : []
      this.orders.push({
        id: base + 24 - age,
        owner,
        title: lines.map(({ product }) => product.title).join(', '),
        date,
        status,
        payment: [1, 2, 3, 2][status],
        lines,
        total: sum(lines.map(amountOf)),
        lots: lotStatuses.map((lotStatus, at) => ({
          status: lotStatus,
          date: lotStatus === 0 ? day(5) : date + 3600 * (at + 1),
          lines: lines.map(line => ({ ...line, qty: shareOf(line.qty, lotStatuses.length, at) })),
        })),
      })
    }
  }
}

/** One of some nearly equal parts; the first takes what is left over. */
const shareOf = (whole: number, parts: number, at: number) =>
  Math.floor(whole / parts) + (at === 0 ? whole % parts : 0)

export const totalOf = ({ lines = [], kits = [] }: { lines?: Line[]; kits?: KitLine[] }) =>
  sum([...lines.map(amountOf), ...kits.map(({ kit, sizes }) => priceOfKit(kit, sizes))])
