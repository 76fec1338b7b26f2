/*
 * Drives the fee setup, expense, report and settings screens as a user would, then compares what
 * reached the service. Most tests open a screen, press or type by visible words, and read the
 * requests back with service.sent under the service method's name. Numbers in plain parameters are
 * expected as text there, so a 3 sent by a form is checked as "3".
 */
import { longPress, open, press, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { pdfOf, pickFiles } from '@test/picking'

// Jest hoists this call above the imports, so the factory has to require the pickers itself
// instead of using an imported name.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

test('each tab keeps its marks, which are deleted in their order', async () => {
  await open('AddFee')
  await longPress('Computer Lab')
  await longPress('Tuition Fee')
  await press('Step 2')
  expect(screen.getByText('2%')).toBeOnTheScreen()
  expect(screen.queryByLabelText('More options')).toBeNull()
  // The first question is answered "NO" and must send nothing and keep the marks, so the second
  // one still has both rows.
  await press('Step 1', 'More options', 'Delete', 'NO', 'More options', 'Delete', 'Yes')
  // One request carries both ids in the order of marking: Computer Lab is 3, Tuition Fee is 1.
  expect(service.sent('deleteFeeTypeAdmin')).toEqual([{ id: '[3,1]' }])
  expect(screen.queryByText('Tuition Fee')).toBeNull()
  // A single load shows that deleted rows are dropped from the list in place and that changing
  // tabs doesn't fetch it again.
  expect(service.sent('getFeeTypeListAdmin')).toEqual([{}])
})

test('the expenses of many years come page by page', async () => {
  await open('AddFee')
  await press('Step 3')
  await scrollToEnd()
  // Pages count from 0, so one scroll to the end gives requests for pages 0 and 1.
  expect(service.sent('getExpensesListAdmin')).toEqual(['0', '1'].map(page => ({ perPage: '10', page })))
})

// The last column differs because expensesTab sets unmarksAtEdit, which removes the mark before
// access is checked.
test.each([
  ['Step 1', 'Tuition Fee', true],
  ['Step 3', 'Garden', false],
])('a refused "Edit" at %s of %s keeps the mark: %s', async (step, row, keeps) => {
  await open('AddFee', {
    as: 'accountant',
    user: { crud_rights: { 6: { 133: { 50: ['0', '3'] }, 134: { 53: ['0'] } } } },
  })
  await press(step)
  await longPress(row)
  await press('More options', 'Edit')
  expect(screen.getByText("Sorry! You don't have the permission to edit.")).toBeOnTheScreen()
  expect(screen.queryByLabelText('More options') !== null).toBe(keeps)
  // The fines' hook runs on this screen too, yet with these rights it must not ask for its list.
  expect(service.sent('getFeeFineListAdmin')).toEqual([])
})

test('an edited fee type needs its name, and a second fine may share its type', async () => {
  await open('AddFee')
  await longPress('Tuition Fee')
  await press('More options', 'Edit')
  await type('Edit Fee Type', '')
  await press('Save')
  expect(screen.getByText("This field can't be empty")).toBeOnTheScreen()
  await press('OK')
  await type('Edit Fee Type', 'Teaching')
  await press('Save', 'Step 2', 'Add', 'Select Fine Type', 'Percentage')
  await type('Fine Amount', '7.50')
  await press('Add Fee Fine')
  expect(service.sent('updateFeeTypeAdmin')).toEqual([{ id: '1', fee_type_name: 'Teaching', order_no: '1' }])
  // The amount goes out as typed, "7.50"; only the row passes it through parseFloat and reads
  // 7.5%.
  expect(service.sent('addFeeFineAdmin')).toEqual([
    { fine_type: 'Percentage', fine: '7.50', status: 'Not Applicable' },
  ])
  expect(screen.getByText('7.5%')).toBeOnTheScreen()
})

test.each([
  ['AddExpencesFee', 'Edit Expense'],
  ['AddExpance', 'Save'],
] as const)('%s saves an untouched expense as it was, its remark too', async (form, button) => {
  // Object.assign changes the school's own row, so the remark is in the service's data as well as
  // in the params.
  const data = Object.assign(service.school.lists.expenses.rows[10], { remark: 'For the nurse' })
  await open(form, { params: { id: data.id, data } })
  expect(screen.getByText('Medical Room')).toBeOnTheScreen()
  const payment_date = String(data.payment_date)
  await press(button)
  expect(service.sent('updateExpensesAdmin')).toEqual([
    {
      id: '11',
      name: data.name,
      expenses_type_id: '13',
      amount: '1870',
      payment_type: '3',
      payment_date,
      remark: 'For the nurse',
    },
  ])
})

test('the report takes whole days, and calls a mode by the school’s word', async () => {
  await open('ListReport')
  expect(screen.getAllByText('Pay Mode : Debit/Credit card')).not.toHaveLength(0)
  await press('Filter')
  // The picked hours, 15:00 and 8:00, must vanish: the start falls back to midnight and the end
  // moves to 23:59:59. Months count from 0, so 4 is May.
  await pick('Select Start Date', new Date(2026, 4, 4, 15))
  await pick('Select End Date', new Date(2026, 4, 9, 8))
  await press(/apply/i)
  expect(service.sent('expensesReportDataAdmin').at(-1)).toEqual({
    page: '0',
    perPage: '10',
    start_date: `${+new Date(2026, 4, 4) / 1000}`,
    end_date: `${+new Date(2026, 4, 9, 23, 59, 59) / 1000}`,
  })
})

test('the settings keep discounts on and fee types that are not on offer, and send a picked signature as a file', async () => {
  const stored = {
    ...service.school.feeSettings,
    irt_fee_type: '["3",77,1]',
    discount_fee_receipt: null,
    signature_hide: '0',
  }
  service.answer('showFeeSettingAdmin', stored)
  // The fee types are held back until the form is open, so the stored ids have to outlast a time
  // without a list.
  const answerTypes = service.hang('getFeeTypeDropdown')
  await open('EditFee')
  await answerTypes()
  // Three ids are stored, but 77 isn't on offer and so isn't counted.
  expect(screen.getByText('Items (2 selected)')).toBeOnTheScreen()
  // The refused file must leave the logo alone, which is why the save below still sends the stored
  // address.
  await pickFiles(['Change Logo'], pdfOf('huge.png', 10_000_001))
  expect(screen.getByText('Files should not be larger than 10MB!')).toBeOnTheScreen()
  await press('OK')
  await pickFiles(['Select Signature'], pdfOf('mine.png'))
  await press('Save')
  // The picker wasn't touched, so the ids keep their stored order, and "3" takes the list's form,
  // 3. A null discount becomes "yes", and any signature_hide other than "false", here "0", becomes
  // true.
  expect(service.sent('addFeeSettingAdmin')).toMatchObject([
    {
      discount_fee_receipt: 'yes',
      irt_fee_type: '[3,77,1]',
      signature_hide: 'true',
      fee_signature: { name: 'mine.png' },
      receipt_logo: expect.stringMatching(/logo\.png$/),
    },
  ])
})
