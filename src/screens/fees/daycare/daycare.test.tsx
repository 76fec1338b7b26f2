/*
 * Drives the daycare screens through the app's test harness and compares what is drawn with what
 * the service was sent. The first test follows the paging of the visits, the second a bill with
 * nothing to pay, and the third one bill through a failed checkout and then a good one. The
 * outcome of a checkout is set before the press on "Pay now" that leads to it.
 */
import { open, press, screen, scrollToEnd, service } from '@test/app'
import { day } from '../../../../sample/school/time'
import { checkoutEnds, payBy } from '../checkout.fixture'

afterEach(() => jest.restoreAllMocks())

test('the history asks for the last 30 days page by page, and a search begins anew', async () => {
  await open('DayCareMain')
  expect(screen.getByText('Total Extra Hours :')).toBeOnTheScreen()
  await scrollToEnd()
  expect(screen.getAllByText(/^In time : /).length).toBeGreaterThan(10)
  await press('Search')
  expect(screen.getAllByText(/^In time : /)).toHaveLength(10)
  const span = { start_date: `${day(-30)}`, end_date: `${day(0)}`, perPage: '10' }
  // Opening the screen asks for page 0, scrolling to the end for page 1, and the search for page 0
  // again with the same span. That is why the ten rows above replace the longer list instead of
  // adding to it.
  expect(service.sent('getDaycareTableDataParent')).toEqual(['0', '1', '0'].map(page => ({ ...span, page })))
})

test('a bill of nothing can’t be paid, and says what it lacks', async () => {
  service.answer('daycareBillPendingTableDataParent', [
    { student_day_care_bill_id: 1, net_amount: '0.00', bill_type: 3 },
  ])
  await open('DayCareMain')
  await press('Billing')
  expect(screen.getAllByText('N/A')).toHaveLength(4)
  expect(screen.queryByText('Pay now')).toBeNull()
})

test('a bill stays after a failed checkout, and moves to the paid ones after a good one', async () => {
  checkoutEnds('payment_failed')
  await open('DayCareMain')
  await press('Billing', 'Pay now')
  await payBy('UPI')
  expect(screen.getByText('The payment has failed.')).toBeOnTheScreen()
  // A failed checkout must not be reported to the service as a payment, or the bill would count as
  // paid.
  expect(service.sent('processDaycarePayment')).toEqual([])

  checkoutEnds()
  await press('Ok', 'Pay now')
  await payBy('UPI')
  await press('Ok')
  expect(screen.queryByText('Pay now')).toBeNull()
  await press('Paid')
  // Index 1 is the order of the second attempt, as the failed one had already stored an order at
  // index 0. Its record_id leads to the bill whose receipt number must now be listed.
  expect(
    screen.getByText(
      `${service.school.daycare.bills.find(bill => `${bill.id}` === service.sent('paymentOrderStore')[1].record_id)?.receiptNumber}`,
    ),
  ).toBeOnTheScreen()
})
