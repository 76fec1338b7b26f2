import { goBack, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { fireEvent } from '@testing-library/react-native'
import { ScrollView } from 'react-native'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const staffWith = (crud_rights: object) => ({ as: 'accountant', user: { crud_rights } as never })

test.each([
  [{ 6: { 121: { 150: [] } } }, true],
  [{ 6: { 121: { 151: ['0'] } } }, false],
  [{ 7: { 54: ['0'] } }, false],
])('with the rights %j the home has a menu: %s', async (rights, hasMenu) => {
  await open('ListAdditionalFees', staffWith(rights))
  expect(screen.queryByLabelText('Add') !== null).toBe(hasMenu)
})

test.each([
  [['0', '4'], 0],
  [['0', '3'], 1],
])('a category switched on with the rights %j leaves %i inactive', async (codes, inactive) => {
  await open('AdditionalFees', staffWith({ 6: { 121: { 147: codes } } }))
  await press('In-Active')
  expect(screen.queryAllByText('In-Active')).toHaveLength(inactive)
})

test('the report opens the fee form only for those who may add fees', async () => {
  await open('FeeReports', staffWith({ 6: { 121: { 150: ['0', '2'] } } }))
  await press('Add')
  expect(screen.getByText("Sorry! You don't have the permission to add.")).toBeOnTheScreen()
})

test('the fee form asks for what is missing, one thing after the other', async () => {
  await open('AddAdditionalFees')
  for (const [refusal, ...mending] of [
    ['Please select fee type!', 'Recurring'],
    ['Please select duration!', 'Select Duration', 'Weekly'],
    ['Please select yes/no from generate reciept section', 'Yes'],
    ['Please select reciept type', 'No'],
    ['Please select require fields'],
  ]) {
    await press('Save')
    expect(screen.getByText(refusal)).toBeOnTheScreen()
    await press('OK', ...mending)
  }
})

test.each([
  ['2', '2'],
  [-1, '-1'],
  ['on', '1'],
  [null, '2'],
])('a fee stored with the receipt type %j is saved with %j', async (new_receipt, sent) => {
  const stored = { ...service.school.additionalFees[0], generate_receipt: 'no', duration: 30, new_receipt }
  service.answer('additionalFeeEditAdmin', [stored])
  await open('AddAdditionalFees', { params: { id: stored.id } })
  await press('Save')
  expect(service.sent('additionalFeeUpdateAdmin')).toMatchObject([
    { id: '1', duration: '30', new_receipt: sent },
  ])
})

test('ticks survive further pages, and go out in the list’s order', async () => {
  const rows = Array.from({ length: 25 }, (_, at) => ({
    student_id: at % 2 ? `${at}` : at,
    name: ` Child ${at} `,
  }))
  service.answer('additionalFeeAssignAllocateListAdmin', ({ page }) => page(rows))
  await open('AssignFees')
  const tick = (name: string) => fireEvent.press(screen.getByLabelText(name))
  tick('Child 3')
  await scrollToEnd()
  await scrollToEnd()
  tick('Child 22')
  tick('Child 2')
  await press('Select Fee Name', 'Spelling Bee', 'Allocate')
  expect(service.sent('additionalFeeAssignAllocateStoreAdmin')).toMatchObject([{ student_id: '[2,"3",22]' }])
})

test('a typed amount outlasts another student’s leaving and a refusal, but not a return', async () => {
  const studentData = ['Asha', 'Bela'].map((name, at) => ({ id: at + 1, name, additional_fee_amount: 650 }))
  service.answer('additionalFeeShowAdmin', [{ id: 1, fee_name: 'Trip' }], { studentData })
  service.answer('additionalFeeAssignDeallocateDestroyAdmin', [])
  service.refuse('additionalFeesUpdateStudentDataAdmin', 'Already paid')
  await open('ViewAddFees')
  await type('Amount of Bela', '300')
  await press('Asha: Deallocate', 'Yes', 'Bela: Save amount')
  expect(screen.getByText('Already paid')).toBeOnTheScreen()
  await press('OK')
  expect(screen.getByDisplayValue('300')).toBeOnTheScreen()
  expect(screen.queryByText('Asha')).toBeNull()
  expect(service.sent('additionalFeesUpdateStudentDataAdmin')).toEqual([
    { id: '1', fee_data: '[{"id":2,"amount":"300"}]' },
  ])
  await press('Add')
  await goBack()
  expect(screen.getAllByDisplayValue('650')).toHaveLength(2)
  expect(service.sent('additionalFeeShowAdmin')).toHaveLength(2)
})

test('a saved amount stands in its row, also when the list can’t be loaded anew', async () => {
  const studentData = [{ id: 2, name: 'Bela', additional_fee_amount: 650 }]
  service.answer('additionalFeeShowAdmin', [{ id: 1, fee_name: 'Trip' }], { studentData })
  service.answer('additionalFeesUpdateStudentDataAdmin', [])
  await open('ViewAddFees')
  await type('Amount of Bela', '555')
  await press('Bela: Save amount', 'OK', 'Add')
  service.fail('additionalFeeShowAdmin')
  await goBack()
  await press('Bela: Save amount')
  expect(service.sent('additionalFeesUpdateStudentDataAdmin')).toEqual(
    Array(2).fill({ id: '1', fee_data: '[{"id":2,"amount":"555"}]' }),
  )
})

test('of two fees of one name the picked one is charged, and another category clears it', async () => {
  service.answer('additionalFeesDropdownAdmin', [
    { id: 1, name: 'Trip', amount: 100 },
    { id: 2, name: 'Trip', amount: 200 },
  ])
  await open('FeeConfiguration')
  const chooseTrip = () => press('Select Category', 'Trip')
  const chooseCategory = async (name: string) => {
    fireEvent.press(screen.getAllByText('Select Category').at(-2) ?? screen.root)
    await pass()
    await press(name)
  }
  await chooseCategory('Trips')
  await chooseTrip()
  await press('Assign')
  await chooseCategory('Material')
  await chooseTrip()
  await press('Material', 'Clubs', 'Select Configuration Type', 'Regular', 'Save')
  expect(service.sent('studentAssignFeeMulipleAdditionalFee')).toMatchObject([
    { additional_fee_data: '[{"fee_id":2,"amount":200},{"fee_id":"","amount":""}]' },
  ])
  expect(route().name).toBe('StudentInfo')
})

test('the fields of a further fee come into sight at the page’s end', async () => {
  await open('FeeConfiguration')
  const { scrollToEnd } = screen.UNSAFE_getByType(ScrollView).instance
  scrollToEnd.mockClear()
  await press('Assign')
  expect(screen.getAllByText('Assign')).toHaveLength(2)
  expect(scrollToEnd).toHaveBeenCalled()
})

test('a bill is collected against its details, without the cheque of an earlier choice', async () => {
  service.answer('additionalFeeViewShowAdmin', [{ id: 77, receipt_no: 12, amount: 350 }])
  await open('CollectAdditionalFees')
  await press('Select Payment Mode', 'Cheque')
  await type('Bank Name', 'State Bank')
  await press('Collect')
  expect(screen.getByText('Please select account details!')).toBeOnTheScreen()
  await press('OK', 'Cheque', 'Cash')
  await pick('Select Receipt Date', new Date())
  await press('Collect')
  expect(service.sent('additionalFeeCollectAdmin')).toMatchObject([
    { id: '77', receipt_no: '12', payment_mode: '1', bank_name: '', cheque_date: '' },
  ])
})

test('a payment that the school refuses is told with its student and sum', async () => {
  service.refuse('additionalFeeCollectAdmin', 'The books are closed')
  await open('AdditionalFeesDetails')
  await press('Spelling Bee', 'Select Payment Mode', 'Cash')
  await pick('Select Receipt Date', new Date())
  await press('Collect')
  expect(screen.getByText(/^Ananya Mehta, ₹350\sThe books are closed$/)).toBeOnTheScreen()
})

test('a bill that was just collected is not collected again, though the list can’t be loaded anew', async () => {
  await open('AdditionalFeesDetails')
  await press('Spelling Bee')
  expect(route().name).toBe('CollectAdditionalFees')
  const { fees } = service.school
  for (const bill of fees.additional) if (bill.name === 'Spelling Bee') fees.pay(bill, bill.amount, {})
  service.refuse('additionalFeeStudentAdditionalFeeViewTableData', 'Try later')
  await goBack()
  expect(screen.queryByText(/^₹/)).toBeNull()
  await press('Spelling Bee')
  expect(route().name).toBe('AdditionalFeesDetails')
  service.mend()
  await press('Retry', 'Spelling Bee')
  expect(route().name).toBe('AdditonalFeesReceipt')
})
