import { goBack, open, pass, press, route, screen, scrollToEnd, service } from '@test/app'
import { act, within } from '@testing-library/react-native'
import { send } from '@/store'

/**
 * Screens lower in the stack may show the same text, so the first match will do; `getAllByText`
 * throws if there is none.
 */
const shows = (text: string | RegExp) => expect(screen.getAllByText(text)[0]).toBeOnTheScreen()
/**
 * The digits on the cart button, or undefined when it shows none.
 */
const badge = () => within(screen.getByLabelText('Cart')).queryByText(/\d/)?.props.children

test('kits and products page apart, each tab counts its own cart, and a return selects the kits', async () => {
  await open('kitOrdering')
  await scrollToEnd()
  await scrollToEnd()
  expect(screen.getAllByText(/^No. of Product/)).toHaveLength(23)
  // Scrolling through the kits must not fetch further pages of the products.
  expect(service.sent('parentKitOrderProductTableData')).toHaveLength(1)
  expect(badge()).toBe(1)

  await press('Products')
  expect(badge()).toBe(2)
  await press('School Shirt')
  await goBack()
  shows('New Year Kit')
})

test('late settings leave a tapped tab alone', async () => {
  await open('kitOrdering')
  await press('New Year Kit')
  // Held back before the return, because coming into focus asks for the settings again. The tap on
  // Products then happens while that answer is awaited, and has to outlast it.
  const answer = service.hang('franchiseKitSettingShow')
  await goBack()
  await press('Products')
  await answer()
  shows('Water Bottle')
})

test('the badge follows the newest reply, stays without an answer, and goes with a refusal', async () => {
  const raiseFlag = async () => {
    act(() => send({ type: 'UPDATE_CART_PARENT', payload: true }))
    await pass()
  }
  // This first reply is released only after a newer one has counted two kits, and must not
  // overwrite that count.
  const oldAnswer = service.hang('parentKitOrderKitCartDetailTableData')
  await open('kitOrdering')
  const { kits } = service.school.shop.cartOf('parent')
  kits.push({ ...kits[0], id: 99 })
  await raiseFlag()
  await oldAnswer()
  expect(badge()).toBe(2)

  service.fail('parentKitOrderKitCartDetailTableData')
  await raiseFlag()
  expect(badge()).toBe(2)
  // Unlike a failure, which leaves the old count of 2 standing, a refusal is an answer and empties
  // the badge.
  service.refuse('parentKitOrderKitCartDetailTableData', 'Cart is empty')
  await raiseFlag()
  expect(badge()).toBeUndefined()
})

test.each([
  ['addToCart', 'parentKitOrderCartDetailStore', '₹570'],
  ['AddProductToCart', 'cartDetailStoreAdmin', '₹285'],
] as const)('%s asks for both options and adds at the price of the second', async (name, add, line) => {
  await open(name, { params: { item: { product_id: 4 } } })
  shows('₹ 240 - ₹ 310')
  await press('Add To Cart')
  shows('Please select variant')
  await press('OK', 'M', 'Add To Cart')
  shows('Please select Colour')
  await press('OK', 'Blue', 'S', 'M', 'Increase')
  // With two pieces at ₹285, the parents' page shows 2 × 285 = 570 and the school's page the price
  // of one.
  shows(line)

  service.refuse(add, 'Out of stock')
  await press('Add To Cart')
  shows('Out of stock')
  service.mend()
  await press('OK', 'Add To Cart')
  // The refused attempt keeps the chosen options and the quantity, so the second press sends them
  // without choosing again.
  expect(service.sent(add).at(-1)).toEqual({ product_id: '4', qty: '2', variant_id: '42', option_id: '423' })
  shows('Subtotal : ₹570')
})

test('a product starts at its minimum and can’t go below it', async () => {
  await open('addToCart', { params: { item: { product_id: 5 } } })
  await press('Decrease')
  shows('This is the minimum quantity')
  await press('Ok', 'Increase')
  shows('₹225')
  await press('Add To Cart', 'Close')
  expect(service.sent('parentKitOrderCartDetailStore')).toEqual([
    { product_id: '5', qty: '3', variant_id: '' },
  ])
  // The price is ₹75 a piece: 3 × 75 = 225 before adding, and 2 × 75 = 150 once the page is back
  // at its minimum of 2.
  shows('₹150')
})

test('a kit needs all its sizes, and goes into the cart once at the price shown', async () => {
  await open('kitNameList')
  await press('Process Order')
  await press('OK', 'OK')
  expect(service.sent('parentKitOrderKitCartDetailStore')).toEqual([])

  await press('Select Variants', 'Long', 'Select Variants', '26')
  shows('₹2143.40')
  const answer = service.hang('parentKitOrderKitCartDetailStore')
  // The second press comes while the first order is still unanswered, and must not send another.
  await press('Process Order', 'Process Order')
  await answer()
  await pass()
  const [sent, second] = service.sent('parentKitOrderKitCartDetailStore')
  expect(second).toBeUndefined()
  expect(sent).toMatchObject({ kit_id: '101', kit_number: 'KIT-101', total_amount: '2143.40' })
  expect(sent.order_data).toContain(
    '[{"variation_id":12,"quantity":"2","product_id":1,"price":"375"},{"variation_id":"","quantity":"1",',
  )
  expect(route().name).toBe('parentKitCheakOut')
  shows('₹ 2143.40')
})

test('one retry brings back the whole shop', async () => {
  service.fail('*')
  await open('kitOrdering')
  service.mend()
  await press('Retry')
  shows('New Year Kit')
  expect(badge()).toBe(1)
})
