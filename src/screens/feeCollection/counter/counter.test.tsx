/*
 * Drives the fee screens against a test service: a test opens a screen by its route name, acts
 * through labels and texts, then checks what was sent and what is shown. `service` can refuse,
 * fail, hang or replace an answer, and has to be told so before the step that asks. The payment
 * tests share one helper that fills in all but the amount. Deletion and the latest collections
 * have a test each at the end.
 */
import { longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { act } from '@testing-library/react-native'
import { endLate } from '@/components/blocks/useReturn'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'

// Jest lifts this call above the imports, so the factory has to `require` its module itself.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

/** Ananya owes 16750.50 of the third instalment, its fine and discount counted, and all 17550.50 of the fourth. */
async function chooseThirdInstalment() {
  await open('PayFee')
  // The date goes first because a schedule is not accepted without one.
  await pick('Select Receipt Date', new Date())
  await press('Select Payment Mode', 'Cash', 'Select Schedule', 'Installment 3')
}
/**
 * `toMatchObject` on this list also compares its length, so a payment sent twice fails the test.
 */
const sentFees = () => service.sent('addStudentFeeAdmin')

test('a schedule waits for the receipt date, and can then be picked again', async () => {
  await open('PayFee')
  await press('Select Schedule', 'Installment 3')
  expect(screen.getByText('Please select receipt date first!')).toBeOnTheScreen()
  await press('OK')
  await pick('Select Receipt Date', new Date())
  await press('Select Schedule', 'Installment 3')
  expect(screen.getByText('Late fee')).toBeOnTheScreen()
  // An emptied late fee counts as 0 and not as the service's, so its line goes.
  await type('Late Fee', '')
  expect(screen.queryByText('Late fee')).toBeNull()
  expect(service.sent('getStudentFeetAdmin')).toEqual([{ student_id: '1181' }])
  expect(service.sent('getStudentLateFeeScheduleAdmin')).toMatchObject([{ year: '' }])
})

test('late answers for an earlier schedule or amount never count', async () => {
  const answerFine = service.hang('getStudentLateFeeScheduleAdmin')
  await chooseThirdInstalment()
  await press('Installment 3', 'Installment 4')
  // This fine was asked for the third instalment while the fourth is now chosen. It is kept under
  // the third's key and so never shown here.
  await answerFine()
  expect(screen.queryByText('Late fee')).toBeNull()

  await press('Installment 4', 'Installment 3')
  const answerAdvance = service.hang('studentFeeAdvanceInstallmentDetailAdmin')
  await type('Enter Amount', '99000')
  // 99000 is above what is due, so there is no sum to collect until the look-up has answered.
  await press('Collect')
  expect(screen.getByText('Please fill all the details')).toBeOnTheScreen()
  await press('OK')
  // 18000.25 is an advance too, but has a key of its own: the answer for 99000 can't cap it.
  await type('Enter Amount', '18000.25')
  await answerAdvance()
  await press('Collect')
  expect(sentFees()).toMatchObject([
    { total_collect_amount: '18000.25', fine_amount: '200', discount: '1000' },
  ])
  expect(route().name).toBe('main')
})

test('a failed late fee is asked for again, and too much is cut to the pending fee', async () => {
  service.refuse('getStudentLateFeeScheduleAdmin', 'Try later')
  await chooseThirdInstalment()
  // Without the late fee there are no sums, so no advance is looked up until the retry has brought
  // it. Then 99000 is cut to 16750.50 + 17550.50 = 34301.
  await type('Enter Amount', '99000')
  expect(screen.getByText('Try later')).toBeOnTheScreen()
  service.mend()
  await press('Retry')
  expect(screen.getByText('₹34301')).toBeOnTheScreen()
  await press('Collect')
  expect(sentFees()).toMatchObject([{ total_collect_amount: '34301' }])
})

test('no more is booked than was handed over, where the service counts more as pending than the plan', async () => {
  service.answer('getStudentFeetAdmin', {
    student_id: 1181,
    receipt_no: 'AS-1001',
    pending_fee: '34101',
    arr_class_fee_type: [{ fee_type_id: 1 }],
    scheduledata: service.school.fees
      .instalmentsOf(1181, service.school.currentYear)
      .map(({ id, name }) => ({ id: String(id), name })),
  })
  await chooseThirdInstalment()
  // 34200 is above the plan's 34101, so the first look-up is capped. The service counts 34301 as
  // pending, which is more than was typed, and a second look-up with that ceiling lets the 34200
  // stand. The advance is 34200 - 16750.50 = 17449.50.
  await type('Enter Amount', '34200')
  expect(screen.getByText('₹17449.50')).toBeOnTheScreen()
  await press('Collect')
  expect(sentFees()).toMatchObject([{ total_collect_amount: '34200' }])
})

test('a form that opened without the service gets its modes and the receipt note with one "Retry"', async () => {
  service.refuse('getStudentFeetAdmin', 'Try later')
  service.refuse('getFeePaymentModeDropdown', 'Try later')
  service.refuse('showFeeSettingAdmin', 'Try later')
  await open('PayFee')
  service.mend()
  await press('Retry')
  expect(screen.queryByText('Try later')).toBeNull()
  expect(screen.getByDisplayValue(`${service.school.feeSettings.fee_receipt_note}`)).toBeOnTheScreen()
})

test('a chosen year is confirmed first, and a used receipt number is refused in the service’s words', async () => {
  const year = service.school.years[1]
  await setDataInStorage(StorageKeys.FEES_YEAR, JSON.stringify(year))
  await chooseThirdInstalment()
  service.school.fees.takeNumber('AS-1001')
  await type('Enter Amount', '16750.50')
  await press('Collect')
  // With a stored year, `Collect` only asks back; nothing goes out before `Confirm`.
  expect(sentFees()).toEqual([])
  await press('Confirm')
  expect(screen.getByText(/The receipt number AS-1001 has already been used/)).toBeOnTheScreen()
  expect(sentFees()).toMatchObject([{ year: String(year.id) }])
  expect(screen.getByDisplayValue('16750.50')).toBeOnTheScreen()
})

test.each([
  ['has arrived', () => {}],
  ['was refused', () => service.school.fees.takeNumber('AS-1001')],
  ['may be lost', () => service.fail('addStudentFeeAdmin')],
])('whoever has left a payment reads whose it was when it %s', async (end, meet) => {
  await chooseThirdInstalment()
  await type('Enter Amount', '16750.50')
  // The outcome is set up first and the answer then held back, so that it comes only after the
  // page has been left.
  meet()
  const answer = service.hang('addStudentFeeAdmin')
  await press('Collect')
  await pass(15_000)
  await press('Leave this page')
  await answer()
  expect(screen.getByText(`What you sent ${end}`)).toBeOnTheScreen()
  expect(screen.getByText(/^Ananya Mehta, ₹16750.50\s./)).toBeOnTheScreen()
})

test.each([
  ['the next family gets a free number when a late payment has taken theirs', 0, 'AS-1002'],
  ['cash that has been booked since the form was opened is refused by its number', 500_000, 'AS-1001'],
])('%s', async (_case, booked, number) => {
  await chooseThirdInstalment()
  await type('Enter Amount', '5000')
  // 5000 is less than the 16750.50 due, and a part payment needs a due date.
  await pick('Select Due Date', new Date())
  const { fees, currentYear } = service.school
  fees.takeNumber('AS-1001')
  // 500,000 paise are the 5000 typed above. Booking them lowers the pending fee, so the form keeps
  // AS-1001. With 0 booked the pending fee is unchanged, and the next free number replaces the
  // taken one.
  if (booked) fees.payInstalment(fees.instalmentsOf(1181, currentYear)[2], booked, { number: 'AS-1001' })
  // Whatever was left behind, one late answer or several.
  for (let times = 0; times < 2; times++) {
    act(endLate)
    await pass()
  }
  await press('Collect')
  expect(sentFees()).toMatchObject([{ receipt_no: number, total_collect_amount: '5000' }])
  expect(route().name).toBe(booked ? 'PayFee' : 'main')
})

test('fees are deleted in the order of marking, with a reason that outlasts a refusal', async () => {
  // Ids alternate between text and number, so the request shows that each keeps its type: Child 3
  // goes out as "3", Child 2 as 2.
  const rows = Array.from({ length: 25 }, (_, at) => ({
    student_fee_id: at % 2 ? `${at}` : at,
    student_name: `Child ${at}`,
  }))
  service.answer('deleteStudentFeeListAdmin', ({ page }) => page(rows))
  service.refuse('removeStudentFeeAdmin', 'The books are closed')
  await open('DeleteFee')
  await longPress('Child 3')
  await longPress('Child 2')
  await press('More options', 'Delete', 'Yes', 'Submit')
  expect(screen.getByText('please enter a valid reason')).toBeOnTheScreen()
  await press('OK')
  await type('Enter Reason...', ' Wrong child ')
  await press('Submit')
  expect(screen.getByText('The books are closed')).toBeOnTheScreen()

  service.mend()
  // `splice(2, 2)` takes Child 2 and Child 3 out as the request arrives, which leaves 23 of the
  // 25.
  service.answer('removeStudentFeeAdmin', () => rows.splice(2, 2))
  await press('OK', 'More options', 'Delete', 'Yes', 'Submit')
  // The refused and the accepted request are alike: marks and reason were kept in between, and the
  // reason is trimmed only for the blank check.
  expect(service.sent('removeStudentFeeAdmin')).toEqual(
    Array(2).fill({ student_fee_id: '["3",2]', reason: ' Wrong child ' }),
  )
  await scrollToEnd()
  await scrollToEnd()
  expect(screen.getAllByText(/^Child \d+$/)).toHaveLength(23)
  expect(screen.queryByLabelText('More options')).toBeNull()
})

test('the latest collections tell their fine where there was one, and who still owes stands beside them', async () => {
  const row = { total_collect_amount: '112500.50', payment_mode: 'Cash' }
  service.answer('getStudentFeeCollectionReportAdmin', [
    { ...row, student_fee_id: 1, student_name: 'Asha', fine_amount: '1500' },
    { ...row, student_fee_id: 2, student_name: 'Bala', fine_amount: null },
  ])
  service.answer('getStudentFeePendingReportAdmin', [{ name: 'Charu', pending: '900' }])
  await open('CollectFee', { as: 'accountant' })
  await press('Asha', 'Bala')
  expect(screen.getAllByText('Rs 112,500.50')).toHaveLength(2)
  // Both rows show their amount, but only the one whose fine isn't null names a fine.
  expect(screen.getAllByText('Fine')).toHaveLength(1)
  expect(screen.getByText('Rs 1,500')).toBeOnTheScreen()
  await press('Pending')
  expect(screen.getByText('Charu')).toBeOnTheScreen()
  expect(screen.queryByText('Asha')).toBeNull()
})
