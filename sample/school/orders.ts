/** Something that a family owes and may pay online. */
export interface Payable {
  /** Whether an order over this amount, in paise, may be made. */
  accepts(amount: number): boolean
  book(amount: number, reference: string): void
}

interface Order {
  id: number
  /** The checkout's access key. */
  key: string
  userId: number
  amount: number
  payable: Payable
  status: 'open' | 'paid' | 'failed'
}

export class Orders {
  private readonly orders: Order[] = []

  open(userId: number, payable: Payable, amount: number) {
    const id = 9001 + this.orders.length
    const order: Order = { id, key: `order_${id}`, userId, amount, payable, status: 'open' }
    this.orders.push(order)
    return order
  }

  /** Checkouts report either the order's own id or the key that they were opened with. */
  find(userId: number, reported: string | undefined) {
    return this.orders.find(
      order => order.userId === userId && (String(order.id) === reported || order.key === reported),
    )
  }

  /** Books the money once, however often a checkout reports it. */
  settle(order: Order, reference: string) {
    if (order.status === 'paid') return
    order.status = 'paid'
    order.payable.book(order.amount, reference)
  }
}
