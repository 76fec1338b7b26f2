/*
 * Runs the order screens of parents and school against a service whose replies the tests set and
 * whose received requests they read back. The cases cover sorting over pages, day headings, the
 * moment a filter takes effect, and removing items from or cancelling a pending order.
 */
import { open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'

/**
 * getAllByText throws when nothing matches, so this also accepts a text that is on the screen
 * several times.
 */
const shows = (text: string | RegExp) => expect(screen.getAllByText(text)[0]).toBeOnTheScreen()

test('a parent’s orders are sorted by date over all pages', async () => {
  // The newest date stands last and is a text, the others are numbers. Compared as text,
  // '1700000000' would rank below '999999999'; only a numeric sort over all loaded orders puts
  // number 11 first.
  const dates = [...Array.from({ length: 10 }, (_, at) => 999_999_999 - at), '1700000000']
  service.answer('parentKitOrderingOrderTableData', ({ page }) =>
    page(dates.map((date, at) => ({ order_id: at + 1, date, payment_status: at === 0 ? 3 : '1' }))),
  )
  await open('OrderList')
  await scrollToEnd()
  expect(screen.getAllByText(/^Order Id/)[0]).toHaveTextContent('Order Id : #11')
  expect(screen.getAllByText('₹ Rejected')).toHaveLength(1)
})

test('an order shows its items without variants too, and no invoice that it lacks', async () => {
  await open('OrderDetailsParentsKit', { params: { item: { order_id: 5024 } } })
  shows('Water Bottle')
  expect(screen.getAllByText(/^Product variant:/)).toHaveLength(1)
  expect(screen.queryByText('Download Invoice')).toBeNull()
})

test('the school’s orders have one heading a day, and "Pending" counts once it is applied', async () => {
  await open('OrdersList')
  await scrollToEnd()
  await scrollToEnd()
  const headings = screen.getAllByRole('header').map(({ props }) => props.children)
  expect(headings.slice(0, 2)).toContain('Yesterday')
  // A Set drops repeats, so equal sizes prove that no day is headed twice.
  expect(new Set(headings).size).toBe(headings.length)

  // Picking only changes the draft, so the last request still carries '4'. After applying, the id
  // 0 must arrive as '0' and not be lost as a falsy value.
  await press('Filter', 'Status Status', 'Pending')
  expect(service.sent('orderProductKitTableDataAdmin').at(-1)).toMatchObject({ order_status: '4' })
  await press('Apply Filter')
  expect(service.sent('orderProductKitTableDataAdmin').at(-1)).toMatchObject({ order_status: '0', page: '0' })
})

test('a pending order loses items but never its last, and keeps a refused reason for cancelling', async () => {
  await open('OrderDetails', { params: { item: { order_id: 7024 } } })
  await press('Remove School Shirt', 'Yes', 'Ok', 'Remove Water Bottle', 'Yes', 'Ok')
  expect(screen.getAllByText('₹999')).toHaveLength(2)
  expect(screen.queryByText('Remove')).toBeNull()

  await press('Cancel Order', 'Submit')
  shows('Please enter reason!')
  await press('OK')
  await type('Enter Your Reason Here', 'Ordered twice')
  service.refuse('kitOrderingOrderCancel', 'Already packed')
  await press('Submit')
  await pass()
  shows('Already packed')
  // The refusal is lifted before the second try, which must find the typed reason still in its
  // field.
  service.mend()
  await press('OK', 'Cancel Order')
  expect(screen.getByDisplayValue('Ordered twice')).toBeOnTheScreen()
  await press('Submit')
  await pass()
  await press('Ok')
  expect(service.sent('kitOrderingOrderCancel').at(-1)).toEqual({ id: '7024', reason: 'Ordered twice' })
  expect(route().name).toBe('main')
})
