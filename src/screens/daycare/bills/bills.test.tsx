import { open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { emptyBill, sumsOf } from './bill'

// The expected texts are the total, the discount and the net amount, in that order.
test.each([
  ['paise count', { meal_charge: '12.75' }, ['4713.25', '', '4713.25']],
  ['"Over due" replaces the service’s figure', { charge: '' }, ['4550.50', '', '4550.50']],
  [
    'a minus counts, and letters don’t',
    { pickup_charge: '-50', annual_fee: 'x' },
    ['4650.50', '', '4650.50'],
  ],
  ['a half-typed discount stays', { discount: '12.' }, ['4700.50', '12.', '4688.50']],
  ['a discount below 0 is none', { discount: '-50' }, ['4700.50', '0', '4700.50']],
  ['the discount ends at the total', { charge: '0', discount: '4700' }, ['4550.50', '4550.50', '0']],
])('%s', (_case, typed, [total_charge, discount, net_amount]) => {
  // Untouched, these give 4430.50 + 120 + 150 = 4700.50, so the comma must be understood. The tax
  // of 99 is there to show that it is left out.
  const figures = { monthly_charge: '4,430.50', extra_charge: 120, charge: '150', tax_amount: 99 }
  expect(sumsOf({ ...emptyBill, ...typed }, figures)).toEqual({ total_charge, discount, net_amount })
})

/**
 * Fills everything but the figures, which need "Get Details". The days are picked one after
 * another, as each picker has to be closed with "Done" before the next opens.
 */
async function fillBill(student: string) {
  await open('AddBillGenerate')
  for (const day of ['Due', 'From', 'To', 'Schedule']) await press(`Select ${day} Date`, 'Done')
  await press('Select Month', 'March', 'Select Student', student)
}

test('figures that were fetched for one child never bill another', async () => {
  await fillBill('Navya Nair')
  // The reply for Navya is held until Ira is chosen. It must then be dropped, so the save below
  // finds no figures.
  const late = service.hang('getStudentBillDataAdmin')
  await press('Get Details', 'Student ID Navya Nair', 'Ira Gupta')
  await late()
  await press('Save')
  expect(screen.getByText('Please fill required')).toBeOnTheScreen()

  // The other order: Ira's figures have arrived, and choosing Navya has to clear them.
  await press('OK', 'Get Details', 'Student ID Ira Gupta', 'Navya Nair', 'Save')
  expect(service.sent('generateStudentBillAdmin')).toEqual([])
})

test('a child without extra hours is billed, with what was typed while the figures were fetched', async () => {
  await fillBill('Navya Nair')
  const answer = service.hang('getStudentBillDataAdmin')
  await press('Get Details')
  await type('Enter Meal Charge', '600.50')
  await answer()
  // The emptied box counts as 0, so the net amount is the remaining 4500 + 600.50 - 100 = 5000.50.
  await type('Enter Over due', '')
  await type('Discount', '100')
  await press('Save')
  const [sent] = service.sent('generateStudentBillAdmin')
  expect(sent).toMatchObject({
    student_id: '1003',
    extra_charge: '0',
    total_hour: '0',
    rate: '',
    meal_charge: '600.50',
    net_amount: '5000.50',
  })
  expect(route().name).toBe('main')
})

test('the bills go on after each full page, whatever the reply says of pages', async () => {
  // Pages are counted from 0, so the third one is short: 10 + 10 + 3 gives the 23 rows. The page
  // is part of the id to keep the rows distinct.
  service.answer('generateStudentBillTableAdmin', ({ params }) =>
    Array.from({ length: params.page === '2' ? 3 : 10 }, (_, at) => ({
      student_day_care_bill_id: `${params.page}-${at}`,
      net_amount: 1,
    })),
  )
  await open('BillGenerate')
  await scrollToEnd()
  await scrollToEnd()
  expect(screen.getAllByText('Rs 1')).toHaveLength(23)
  expect(service.sent('generateStudentBillTableAdmin')).toHaveLength(3)
})
