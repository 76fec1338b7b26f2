/*
 * Orders school kits and products as a parent and as the office, from choosing sizes to paying,
 * assigning, following and cancelling. The parents' journeys disturb or change the school's
 * answers first, then count the requests to prove that one order was made. The office's journeys
 * rely on the orders that the sample school already holds, found by their numbers, and on the
 * amounts shown after a change.
 */
import type { Journey, Phone } from './phone'

/**
 * Counts the logged requests for a path and throws unless there is exactly one, so a missing order
 * fails just like a doubled one. Call it last, once the app has shown its success, or a late
 * repeat would go unnoticed.
 */
async function wasAskedOnce(phone: Phone, path: string) {
  const { length } = await phone.requests(path)
  if (length !== 1) throw new Error(`"${path}" was asked ${length} times.`)
}

export const journeys: Record<string, Journey> = {
  'a parent chooses the sizes of a kit, pays on a shaky connection, and downloads the invoice':
    async phone => {
      // The browser reports the connections dropped below as failed resources; without this
      // allowance those expected messages could fail the journey.
      phone.allows(/Failed to load resource/)
      await phone.open({ as: 'parent2', open: 'kitOrdering' })
      await phone.tap('New Year Kit')
      await phone.tap('Select Variants', 'Long')
      await phone.tap('Select Variants', '26')
      await phone.sees('₹2143.40')
      await phone.tap('Process Order')
      await phone.sees('₹ 2143.40')
      await phone.tap('Pay')
      await phone.tap('UPI', 'Continue')
      await phone.sees('No money moves.')
      // The first two confirmations are lost, yet Pay is tapped only once afterwards, so the app
      // itself has to try a third time. The fault is set after the checkout has opened, which
      // leaves the order before it undisturbed.
      await phone.school('faults', { on: 'post parent/process-kit-payment', as: 'drop', times: 2 })
      await phone.tap('Pay')
      await phone.sees('We have successfully received your payment.')
      await phone.tap('Ok')
      await phone.sees('₹ Paid')
      await phone.tap('Amount : ₹2143.40')
      // The wait has to begin before the tap, or a quick download could be over before anyone
      // listens. The same holds for the other downloads and new pages in these journeys.
      const download = phone.page.waitForEvent('download')
      await phone.tap('Download Invoice')
      await download
      // Repeating the confirmation must not create a second order.
      await wasAskedOnce(phone, 'parent/create-kit-order')
    },

  'a parent puts a shirt and a bottle into the kit shop’s cart, keeps one, and orders on delivery':
    async phone => {
      // Set before the app opens, so that it finds no payment due up front and Place order leads
      // straight to the success message.
      await phone.school('shop', { upfront_payment_status: 'no' })
      await phone.school('faults', { on: 'post parent/order-product-store', as: 'Success' })
      await phone.open({ as: 'parent2', open: 'kitOrdering' })
      await phone.tap('Products', 'School Shirt')
      await phone.tap('Show Size Chart')
      await phone.tap('Close')
      await phone.tap('28', 'Add To Cart')
      await phone.sees('Subtotal : ₹400')
      await phone.tap('Close')
      await phone.tap('Back, Add To Cart')
      await phone.sees('New Year Kit')
      await phone.tap('Products', 'Water Bottle')
      await phone.sees('Description')
      await phone.tap('Add To Cart', 'Go To Cart')
      // The shirt's 400 and the bottle add up to 580, so the bottle costs 180. Once it is removed,
      // the order must be back at 400.
      await phone.sees('₹580')
      await phone.tap('Remove Water Bottle')
      await phone.seesNo('₹580')
      await phone.tap('Place order')
      await phone.sees('Order Placed Successfully')
      await phone.tap('OK')
      await phone.sees('Amount : ₹400')
      await wasAskedOnce(phone, 'parent/order-product-store')
    },

  'the office orders kit bags for two classes, assigns them, and follows an order’s lots': async phone => {
    // Narrows the list to one class and ticks its first student. The filter's label carries the
    // current choice, so the caller passes what it reads now: "Select Class" at first, then
    // "Nursery" when LKG is next.
    const tickFirstOf = async (from: string, grade: string) => {
      await phone.tap('Filter')
      await phone.tap(`Class ${from}`, grade)
      await phone.tap('Apply Filter')
      // Waits for the sheet to go, so that the first checkbox is one of the filtered list.
      await phone.seesNo('Filter By :')
      await phone.page.getByRole('checkbox').first().click()
    }
    await phone.open({ as: 'admin', open: 'Search' })
    await phone.scrollTo('Kit Ordering')
    await phone.tap('Kit Ordering', 'School Bag')
    await phone.sees('Description')
    await phone.tap('Add To Cart', 'Go To Cart')
    await phone.sees('₹1950')
    await phone.tap('Assign Student')
    await tickFirstOf('Select Class', 'Nursery')
    await tickFirstOf('Nursery', 'LKG')
    await phone.tap('Assign')
    // Two ticks made under different filters are both counted, so changing the class must not lose
    // the earlier one.
    await phone.sees('Assigned Students(2)')
    await phone.tap('Place Order')
    await phone.tap('Cash On Delivery', 'Continue')
    await phone.tap('Check Orders')
    await phone.sees('Amount : ₹4600')
    await phone.tap('Order Id : #7023')
    await phone.sees('Courier Name : City Couriers')
    await phone.sees(/Expected Date/)
    await phone.tap('Lot-2')
    await phone.sees('Colour : Red')
  },

  'the office takes an item out of a pending kit order, and cancels another with a reason': async phone => {
    await phone.open({ as: 'admin', open: 'OrdersList' })
    await phone.tap('Order Id : #7024')
    await phone.tap('Remove Water Bottle', 'Yes')
    await phone.sees('Product Removed Successfully From Order!')
    await phone.tap('Ok')
    await phone.sees('₹4749')
    await phone.tap('Back, Order Details')
    // The list must show the same reduced amount as the order's details, not the one from before
    // the removal.
    await phone.sees('Amount : ₹4749')
    await phone.tap('Order Id : #7022', 'Cancel Order')
    await phone.type('Enter Your Reason Here', 'Ordered twice')
    await phone.tap('Submit')
    await phone.sees('Order Canceled Successfully')
    // The cancelled order is opened again from the list, so its state is read from the order and
    // not just from the message.
    await phone.tap('Ok', 'Order Id : #7022')
    await phone.sees('Cancled')
  },
}
