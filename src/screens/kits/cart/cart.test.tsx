/*
 * Drives the three cart screens through the whole app against a sample service, from the press of
 * a button to the calls that were sent and the orders that resulted. `service.hang` holds an
 * answer back until the returned function is called, `refuse` answers with a refusal, `fail` gives
 * no answer, and `mend` ends such trouble. The cases cover payment, orders on delivery, lost
 * answers, changes that overlap, and carts changed from elsewhere.
 */
import { goBack, open, pass, press, route, screen, service } from '@test/app'
import { fireEvent } from '@testing-library/react-native'
import * as checkouts from '@/components/payments/checkouts'
import { totalOf } from '../../../../sample/school/shop'

/**
 * Takes the first match because a text may stand in several places, such as a line's amount that
 * equals the sum. Without a match `getAllByText` throws.
 */
const shows = (text: string | RegExp) => expect(screen.getAllByText(text)[0]).toBeOnTheScreen()
const empty = /^Your cart is empty/
/**
 * Returns the stored object itself, so comparing it with `toBe` before and after shows whether a
 * newer order was put in front.
 */
const newestOrder = () => service.school.shop.orders[0]

/**
 * Replaces both checkouts, but `result` reaches Easebuzz alone; Razorpay's mock resolves with a
 * payment id whatever is passed.
 */
function checkoutsEnd(result = 'payment_successfull') {
  jest.spyOn(checkouts, 'openEasebuzz').mockResolvedValue({ result, payment_response: { txnid: 'T1' } })
  jest.spyOn(checkouts, 'openRazorpay').mockResolvedValue({ razorpay_payment_id: 'pay_1' })
}

async function payBy(button: string, method: string) {
  await press(button, method, 'Continue')
  await pass(4800)
}

// The Wallet rows take the `isRazorpay` branch of `online`: the product cart then sends its line
// ids, the school's cart its product ids and another order call. The kit cart sends the same for
// both methods.
test.each([
  ['cheakOutPage', 'UPI', 'parentCreateProductOrder', '0', '249.90'],
  ['cheakOutPage', 'Wallet', 'parentCreateProductOrder', '[1,2]', '249.9'],
  ['parentKitCheakOut', 'UPI', 'parentCreateKitOrder', '[4]', '324.38'],
  ['parentKitCheakOut', 'Wallet', 'parentCreateKitOrder', '[4]', '324.38'],
  ['CheckOutPage', 'UPI', 'schoolOrderCreateProductOrder', '0', '3950.00'],
  ['CheckOutPage', 'Wallet', 'schoolPaymentOrderStoreAdmin', '[3,4]', '3950'],
] as const)('%s is paid by %s and leads to the orders', async (name, method, order, record_id, amount) => {
  const isSchool = name === 'CheckOutPage'
  checkoutsEnd()
  await open(name)
  await payBy(isSchool ? 'Place Order' : 'Pay', method)
  // `toMatchObject` also compares the length of the array, so this fails if the order was created
  // twice.
  expect(service.sent(order)).toMatchObject([{ record_id, amount, module_id: '108' }])
  // The amount travels in rupees and the order is stored in paise: "249.90" becomes 24990.
  // Rounding removes what floating point may add to the product.
  expect(newestOrder()).toMatchObject({ payment: 2, total: Math.round(Number(amount) * 100) })
  await press(isSchool ? 'Check Orders' : 'Ok')
  expect(route().name).toBe(isSchool ? 'OrdersList' : 'OrderList')
})

test('no button shows before the settings have answered, and an order on delivery empties the cart', async () => {
  service.school.shop.settings.upfront_payment_status = 'no'
  // Has to be held back before the page opens, as the page asks for the settings on its own.
  const answer = service.hang('franchiseKitSettingShow')
  await open('cheakOutPage')
  expect(screen.queryByText(/^(Pay|Place order)$/)).toBeNull()
  await answer()

  // A refusal comes with a reply, so `onDelivery` passes on its message, and the order counts as
  // failed.
  service.refuse('parentKitOrderProductStore', 'The shop is closed')
  await press('Place order')
  shows(/Order Failed\s+The shop is closed/)
  service.mend()
  await press('OK')
  expect(route().name).toBe('kitOrdering')
  await goBack()
  await press('Place order')
  shows('Order Placed Successfully')
  // Hidden elements are included, since a dialog could otherwise hide a line that is still in the
  // cart and let this pass.
  expect(screen.queryByText('Notebook', { includeHiddenElements: true })).toBeNull()
})

test('a failed payment is reported and told in the service’s words', async () => {
  checkoutsEnd('payment_failed')
  await open('parentKitCheakOut')
  await payBy('Pay', 'UPI')
  expect(service.sent('parentKitPayementFail')).toEqual([{ razorpay_payment_id: '2', order_id: '9001' }])
  shows('The payment has failed.')
  await press('Ok')
  expect(route().name).toBe('kitOrdering')
})

test.each([
  ['cheakOutPage', 'Pay', 'parentProcessProductPayement', 'parentKitOrderCartDetailUpdate'],
  ['CheckOutPage', 'Place Order', 'schoolProcessKitOrderingPaymentAdmin', 'kitOrderingCartUpdate'],
] as const)(
  '%s, paid but not yet booked, is neither ordered again nor changed',
  async (name, button, report, update) => {
    checkoutsEnd()
    // The report gets no answer here, so the payment stays kept as paid and `mayChangeCart` says
    // no without asking the family.
    service.fail(report)
    await open(name)
    await payBy(button, 'UPI')
    shows('Payment received')
    await press('Ok')
    await pass(4800)
    // "Payment sent" has taken the button's place in the bar.
    expect(screen.queryByText(button)).toBeNull()
    await press('Increase')
    shows(/^This cart is paid/)
    expect(service.sent(update)).toEqual([])

    service.mend()
    // With the service back, the press reports the kept payment again; once it is booked, the cart
    // comes back empty.
    await press('OK', 'Payment sent')
    shows('Payment recorded')
    shows(empty)
  },
)

test.each([
  ['cheakOutPage', 'Pay', 'parentProcessProductPayement', 'parentKitOrderCartDetailUpdate'],
  ['CheckOutPage', 'Place Order', 'schoolProcessKitOrderingPaymentAdmin', 'kitOrderingCartUpdate'],
] as const)(
  '%s, paid but refused, is reported before each change, and changed only after a yes',
  async (name, button, report, update) => {
    checkoutsEnd()
    // A refused report, unlike a lost one, leaves the decision to the family, so a question
    // appears instead of a plain no.
    service.refuse(report, 'Server is busy')
    await open(name)
    await payBy(button, 'UPI')
    await press('Ok', 'Increase')
    // The `s` flag lets the dot cross the line breaks between the service's words and the
    // question.
    shows(/Server is busy.*If you change the cart now/s)
    await press('Cancel')
    // One report was sent on paying and one before the attempted change; after Cancel no update
    // follows.
    expect([service.sent(report).length, service.sent(update)]).toEqual([2, []])
    // Both presses report the payment again, which makes four, and both updates go out. The second
    // needs no new yes.
    await press('Increase', 'Change anyway', 'Increase')
    expect([service.sent(report).length, service.sent(update).length]).toEqual([4, 2])

    service.mend()
    await press('Increase')
    shows('Payment recorded')
    shows(empty)
    // Still two updates: this press got the payment booked, so the change it asked for was not
    // made.
    expect(service.sent(update)).toHaveLength(2)
  },
)

test('while a line that is taken out hangs, a later press on another one says so', async () => {
  await open('cheakOutPage')
  const answer = service.hang('parentKitOrderCartDetailDestory')
  // Fired directly on the first bin while its call hangs, so that the next press meets a removal
  // that is still under way.
  fireEvent.press(screen.getAllByLabelText(/^Remove/)[0])
  await press(/^Remove/)
  expect(screen.queryByText("The school hasn't answered yet.")).toBeNull()
  await pass(15_000)
  await press('Go on', /^Remove/)
  shows("The school hasn't answered yet.")
  // Lets the held call end before the test does.
  await answer()
})

test('nothing is added without a yes to a cart whose payment was refused', async () => {
  checkoutsEnd()
  service.refuse('parentProcessProductPayement', 'Server is busy')
  await open('addToCart', { params: { item: { product_id: 2 } } })
  await press('Cart')
  await payBy('Pay', 'UPI')
  await press('Ok')
  await goBack()
  await press('Add To Cart', 'Cancel')
  // The question comes before the call, so Cancel leaves the service without any add.
  expect(service.sent('parentKitOrderCartDetailStore')).toEqual([])
  await press('Add To Cart', 'Change anyway')
  shows('Added Successfully')
})

test.each([
  ['cheakOutPage', ['Place order'], 'parentKitOrderProductStore', 'OrderList'],
  ['CheckOutPage', ['Place Order', 'Cash On Delivery', 'Continue'], 'kitCartOrderStoreAdmin', 'OrdersList'],
] as const)(
  'an order on delivery whose answer is lost has not failed: %s leads to the orders',
  async (name, presses, order, orders) => {
    service.school.shop.settings.upfront_payment_status = 'no'
    await open(name)
    // With neither a reply nor a 4xx status, `onDelivery` has no reason to give. The page then
    // can't call the order failed and points to the orders instead, unlike after a refusal.
    service.fail(order)
    await press(...presses)
    shows(/gave no answer, so your order may have been placed/)
    await press('Check Orders')
    expect(route().name).toBe(orders)
  },
)

test.each(['Cash On Delivery', 'Wallet'])(
  'a paid cart whose report was refused is booked, not ordered again by %s',
  async method => {
    checkoutsEnd()
    service.refuse('parentProcessProductPayement', 'Busy')
    await open('cheakOutPage')
    await payBy('Pay', 'UPI')
    shows('Payment not recorded')
    await press('Ok')
    await pass(4800)

    service.mend()
    // The button is still there after a refused report, but going on first reports the old
    // payment, whichever method is picked.
    await payBy('Pay', method)
    shows('Payment recorded')
    // The one order is that of the first payment; the second attempt created none and placed none
    // on delivery.
    expect(service.sent('parentCreateProductOrder')).toHaveLength(1)
    expect(service.sent('parentKitOrderProductStore')).toEqual([])
  },
)

// `loadCart` waits for the changes that `changeCart` keeps by cart name, and these outlive a
// screen. In the second row two more pieces at ₹265 raise ₹3950 to ₹4480, though the page was left
// and opened again in between.
test.each([
  ['an add', 'addToCart', 'parentKitOrderCartDetailStore', ['Add To Cart', 'Cart'], 'Pay', '₹429.9'],
  [
    'the changes of its last visit',
    'AddProductToCart',
    'kitOrderingCartUpdate',
    ['Cart', 'Increase', 'Increase', 'Back, Checkout', 'Cart'],
    'Place Order',
    '₹4480',
  ],
] as const)(
  'a checkout that opens during %s waits with its button',
  async (_case, name, call, presses, button, total) => {
    await open(name, { params: { item: { product_id: 2 } } })
    const answer = service.hang(call)
    await press(...presses)
    // Holds both when the button is missing and when it is there but disabled.
    expect(screen.queryByRole('button', { name: button, disabled: false })).toBeNull()
    await answer()
    await pass()
    shows(total)
    expect(screen.getByRole('button', { name: button })).toBeEnabled()
  },
)

test('the product cart waits for each change, and removes the line that was pressed', async () => {
  await open('cheakOutPage')
  await press('Decrease')
  shows('Cannot select less than 2')
  await press('OK')
  // Holds the list, not the update: the stepper and the button have to wait for the reload as
  // well.
  const answer = service.hang('parentKitOrderCartDetailTableData')
  await press('Increase')
  expect(screen.getAllByLabelText('Increase')[0]).toBeDisabled()
  expect(screen.getByLabelText('Pay')).toBeDisabled()
  await answer()
  // The "2" comes from the press at the minimum, which sends the unchanged quantity; the "3" comes
  // from Increase.
  expect(service.sent('parentKitOrderCartDetailUpdate').map(({ qty }) => qty)).toEqual(['2', '3'])
  shows('₹324.9')

  await press('Remove Notebook', 'Remove Socks')
  expect(service.sent('parentKitOrderCartDetailDestory')).toEqual([{ id: '1' }, { id: '2' }])
  shows(empty)
})

test('without an answer a kit stays in the cart, which offers a retry in place of its button', async () => {
  await open('parentKitCheakOut')
  // Every call fails from here on, both the removal and the load. The stored line remains, because
  // it is dropped after the service's answer.
  service.fail('*')
  await press('Remove Nursery Stationery', 'OK')
  shows('Nursery Stationery')
  expect(screen.queryByText('Pay')).toBeNull()
  service.mend()
  await press('Retry')
  shows('Pay')
})

test.each([
  ['cheakOutPage', 'Pay', 'UPI', /doesn’t match the cart/],
  ['cheakOutPage', 'Pay', 'Cash On Delivery', /cart was changed elsewhere/],
  ['CheckOutPage', 'Place Order', 'UPI', /doesn’t match the cart/],
  ['CheckOutPage', 'Place Order', 'Cash On Delivery', /cart was changed elsewhere/],
] as const)(
  '%s, changed on another phone, is not ordered as it is there by %s %s, and shows its new sum',
  async (name, button, method, words) => {
    await open(name)
    const { shop } = service.school
    const before = newestOrder()
    const { lines } = shop.cartOf(name === 'CheckOutPage' ? 'admin' : 'parent')
    // Changes the service's cart behind the app's back, so the phone still holds the old quantity
    // and sum when it orders.
    lines[0].qty += 4
    await payBy(button, method)
    shows(words)
    expect(newestOrder()).toBe(before)
    await press('OK')
    expect(route().name).toBe(name)
    // Worked out from the service's lines, so the page must have loaded the cart again to show it.
    shows(`₹${totalOf({ lines }) / 100}`)
  },
)

test('a cart that changes elsewhere while the question about its payment stands is not ordered on delivery', async () => {
  checkoutsEnd('payment_pending')
  await open('CheckOutPage')
  await payBy('Place Order', 'UPI')
  await press('Ok')
  const before = newestOrder()
  await payBy('Place Order', 'Cash On Delivery')
  // Falls between the question and the yes, so a comparison made before the question would miss
  // it.
  service.school.shop.cartOf('admin').lines[0].qty += 4
  await press('Pay again')
  shows(/cart was changed elsewhere/)
  expect(newestOrder()).toBe(before)
})

test.each([
  ['Cash On Delivery', 'kitCartOrderStoreAdmin'],
  ['UPI', 'schoolOrderCreateProductOrder'],
] as const)(
  'a school that refuses an order by %s and the cart’s list doesn’t empty its page',
  async (method, order) => {
    await open('CheckOutPage')
    // Set after the page has its lines. A refused list normally empties the stored cart in
    // `loadCart`; the lines survive through `keepsLines`.
    service.refuse('cartDetailtableDataAdmin', 'Busy')
    service.refuse(order, 'Busy')
    await payBy('Place Order', method)
    await press('OK')
    shows('School Bag')
    expect(screen.queryByText(empty)).toBeNull()
  },
)

test('quick changes of the school’s cart show at once and reach the service in turn', async () => {
  await open('CheckOutPage')
  const answer = service.hang('kitOrderingCartUpdate')
  await press('Increase', 'Increase', 'Increase', 'Remove School Bag')
  // Thirteen pieces at ₹265 make ₹3445. It stands twice because, with the bag gone, the one line's
  // amount is also the sum.
  expect(screen.getAllByText('₹3445')).toHaveLength(2)
  expect(screen.getByLabelText('Place Order')).toBeDisabled()
  await answer()
  // The first press went out as 11 and hung; the two after it were joined into a single update to
  // 13.
  expect(service.sent('kitOrderingCartUpdate').map(({ qty }) => qty)).toEqual(['11', '13'])

  service.refuse('kitOrderingCartUpdate', 'Only 13 are left')
  await press('Increase')
  shows('Only 13 are left')
  await press('OK', 'Place Order')
  expect(screen.getAllByText('Cash On Delivery')).toHaveLength(1)
  await press('Cash On Delivery', 'Continue')
  shows('Order Placed')
  expect(service.sent('kitCartOrderStoreAdmin')).toEqual([{ payment_mode: '1', order_status: '1' }])
  // The refused step to 14 left no trace: 13 times 26500 paise are ordered.
  expect(newestOrder().total).toBe(344_500)
})

test('students of two loads count together, reach the service, and stay with their line', async () => {
  const pupils = (...ids: number[]) => ids.map(id => ({ id, name: `Pupil ${id}` }))
  const tick = async (name: string) => {
    fireEvent.press(screen.getByLabelText(name))
    await pass()
  }
  await open('CheckOutPage')
  service.answer('getStudentDropdown', pupils(1, 2))
  await press('Assign Student', 'Filter', 'Apply Filter')
  await tick('Pupil 1')
  service.answer('getStudentDropdown', pupils(3, 4))
  await press('Filter', 'Apply Filter')
  await tick('Pupil 3')
  // Pupil 1 from the earlier load still counts, so this third tick exceeds the limit of two.
  await tick('Pupil 4')
  shows('You Can Only Select up to 2 students!')

  service.refuse('cartAssignStudentStoreAdmin', 'Not today')
  await press('OK', 'Assign')
  expect(route().name).toBe('AssignStudentKits')
  service.mend()
  await press('OK', 'Assign')
  // Takes the last call because the refused one was recorded too. The choice outlived the refusal,
  // as both ids are sent.
  expect(service.sent('cartAssignStudentStoreAdmin').at(-1)).toEqual({ id: '3', student_id: '[1,3]' })
  // Removing another line leaves the students in place, because the page keeps them by line id.
  await press('Remove House T-Shirt', 'Assigned Students(2)')
  expect(screen.getAllByText(/^Pupil/).map(({ props }) => props.children)).toEqual(['Pupil 1', 'Pupil 3'])
})
