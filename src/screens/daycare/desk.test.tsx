import { goBack, longPress, open, press, route, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'

// Jest lifts this call above the imports, which is why the replacement is required inside the
// function.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const withRights = (crud_rights: object) => ({ as: 'teacher', user: { crud_rights } }) as never
/**
 * Gives the start of the local day in seconds, as text, the form in which the requests carry days.
 * The date is copied first, because `setHours` would otherwise change the caller's `day`.
 */
const midnight = (date: Date) => String(new Date(date).setHours(0, 0, 0, 0) / 1000)

test('a cheque needs its details, a refusal keeps them, and another mode leaves them behind', async () => {
  const day = new Date(2026, 2, 10, 15, 30)
  await open('CollectBill')
  await pick('Select Collection Date', day)
  await press('Select Payment Mode', 'Cheque')
  await type('Enter Cheque Number', '4411')
  await type('Enter Bank Name', 'Town Bank')
  // The number and the bank are given but the cheque's date is not, so the form must stop here
  // without sending anything.
  await press('Pay Bill')
  expect(screen.getByText('Please fill all the details')).toBeOnTheScreen()
  await press('OK')

  await pick('Select Cheque Date', day)
  await type('Receipt Number', '6001')
  // This one does reach the service and is refused there, so it is the first of the two requests
  // compared below.
  await press('Pay Bill')
  expect(screen.getByText(/This receipt number is in use/)).toBeOnTheScreen()

  await type('Receipt Number', '7001')
  // Finding "Payment Mode Cheque" shows that the refusal left the choice in place.
  await press('Ok', 'Payment Mode Cheque', 'Cash', 'Pay Bill')
  const [byCheque, inCash] = service.sent('collectStudentDaycareBillAdmin')
  expect(byCheque).toMatchObject({ payment_mode: '2', cheque_no: '4411', cheque_date: midnight(day) })
  // The cheque's number and bank were never cleared in the form; `requestOf` in collection.ts
  // leaves them out because the mode is now cash.
  expect(inCash).toMatchObject({ collected_date: midnight(day), cheque_no: '', bank_name: '', discount: '0' })
  // Accepts null, an empty text or a missing key alike, as long as no date goes along.
  expect(Number(inCash.cheque_date) || undefined).toBeUndefined()
  expect(route().name).toBe('main')
})

test('a bill that has not come can’t be paid', async () => {
  // An empty list holds no record, so the page must offer "Retry" instead of a form without a
  // bill.
  service.answer('studentGenerateBillShowAdmin', [])
  await open('CollectBill')
  expect(screen.queryByText('Pay Bill')).toBeNull()
  expect(screen.getByText('Retry')).toBeOnTheScreen()
})

test('a bill that was just collected is not collected again, though the list can’t be loaded anew', async () => {
  await open('BillGenerate')
  await press('Approved', 'Collect')
  expect(route().name).toBe('CollectBill')
  // Marks the bills as paid behind the app's back, as if they had been collected on the open
  // screen. The list still holds the old rows.
  for (const bill of service.school.daycare.bills) if (bill.status === 'approved') bill.status = 'paid'
  service.refuse('studentGenerateBillApprovedTableDataAdmin', 'Try later')
  // The reload is both held and refused: first it is pending, and after `answer()` it has failed.
  // "Collect" has to stay shut in both states, each with its own message.
  const answer = service.hang('studentGenerateBillApprovedTableDataAdmin')
  await goBack()
  await press('Collect')
  expect(screen.getByText('The bills are still being loaded.')).toBeOnTheScreen()
  await press('OK')
  await answer()
  await press('Collect')
  expect(screen.getByText('The bills could not be loaded anew.')).toBeOnTheScreen()
  expect(route().name).toBe('BillGenerate')
  service.mend()
  // Now the list really loads anew, and the paid bill no longer offers "Collect".
  await press('Retry')
  expect(screen.queryByText('Collect')).toBeNull()
})

test('a report’s details leave out what the bill lacks, and each tab has its own right', async () => {
  // The prefix is given but the receipt number below is null, so a lone "DC-1" must not appear.
  // The two amounts differ to show that 900 is the one displayed.
  const bill = { net_amount: '900', receipt_no_prefix: 'DC-1', total_collect_amount: '1' }
  service.answer('getDaycareCollectionTableAdmin', [
    { ...bill, student_name: 'Mira', receipt_no: null, payment_mode: 4 },
  ])
  await open('BillReports', withRights({ 4: { 189: { 190: ['0'], 191: [] } } }))
  await press('Mira')
  expect(screen.getByText('NEFT')).toBeOnTheScreen()
  expect(screen.getByText('900')).toBeOnTheScreen()
  expect(screen.queryByText('DC-1')).toBeNull()
  await press('Pending Report')
  expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
  // The missing right is noticed before anything is asked of the service.
  expect(service.sent('getDaycarePendingTableAdmin')).toEqual([])
})

test('the receipt settings go back as they came, an unknown flag as "no"', async () => {
  const { settings } = service.school.daycare
  settings.daycare_receipt = ''
  // Copied before the form is touched, with the blank flag already expected as "no". The pictures
  // are compared by the end of their address.
  const expected = { ...settings, daycare_receipt: 'no', receipt_logo: expect.stringMatching(/logo\.png$/) }
  await open('SeetingDaycare')
  await type('Enter School Name', '')
  await press('Save')
  expect(screen.getByText('Please fill all details')).toBeOnTheScreen()
  await type('Enter School Name', settings.school_name)
  await press('OK', 'Save')
  // A single entry also proves that the save with the empty school name sent nothing.
  expect(service.sent('daycareSettingsUpdateAdmin')).toEqual([
    { ...expected, daycare_signature: expect.stringMatching(/signature\.png$/) },
  ])
  expect(screen.getByText('Saved')).toBeOnTheScreen()
})

test('a correction that fails says why and keeps the picked time', async () => {
  service.refuse('studentDaycareUpdateHistoryAdmin', 'The month is closed.')
  await open('EditDayCareHistory')
  await pick('05:50 pm', new Date(2026, 0, 5, 18, 5))
  await press('Submit')
  // The general sentence comes first and the service's reason after it, with nothing else around
  // them.
  expect(screen.getByText(/^Failed to update. Please try again.\s+The month is closed.$/)).toBeOnTheScreen()
  service.mend()
  await press('Submit', 'Ok')
  // Entry 0 is the refused request. The time was not picked again, so 18:05 here shows that it
  // survived the failure; the minute goes out as "5", without a leading zero.
  expect(service.sent('studentDaycareUpdateHistoryAdmin')[1]).toMatchObject({
    out_hour: '18',
    out_minute: '5',
  })
  expect(route().name).toBe('main')
})

test('moods are searched by their senders, and the marked one is deleted even while it is hidden', async () => {
  service.answer('daycareMoodTableDataAdmin', [
    { feedback_id: 9101, name: 'Sleepy', sender_name: 'Asha (LKG)' },
    { feedback_id: 9102, name: 'Calm', sender_name: null },
  ])
  await open('DayMoods')
  await longPress('Calm')
  // The search has to ignore case and take the bracket literally, as "A (l" would be a broken
  // regular expression. It hides "Calm", which has no sender.
  await type('Search moods', 'A (l')
  expect(screen.queryByText('Calm')).toBeNull()
  await press('More options', 'Delete', 'Yes', 'Sleepy')
  // The mark was set before the search, so 9102 is deleted although its row is out of sight.
  expect(service.sent('deleteFeedbackAdmin')).toMatchObject([{ id: '9102' }])
  expect(route()).toMatchObject({ name: 'ReplyFeed', params: { name: 'Asha (LKG)', chatId: 9101 } })
})

test('a failed delete of a meal calendar says why, and keeps it', async () => {
  service.refuse('deleteMealCalendarAdmin', 'It is in use.')
  await open('MealCalender')
  await press('Daycare')
  await longPress('Full Day Care')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText(/^Failed to Delete\s+It is in use.$/)).toBeOnTheScreen()
  // After the failed delete the page still works: another calendar opens, and it asks for today
  // with its own type.
  await press('After School Care')
  expect(route()).toMatchObject({ name: 'ViewMeal', params: { type: 2 } })
  expect(service.sent('showMealCalendarAdmin')).toEqual([
    { date: midnight(new Date()), meal_calendar_type: '2' },
  ])
})

// The note belongs to the value "1" alone; a named holiday goes without it. The meal is hidden in
// both cases.
test.each([
  ['1', true],
  ['Diwali', false],
])('a holiday of "%s" shows the holiday note: %s', async (holiday, isNoted) => {
  service.answer('showMealCalendarAdmin', [{ isHoliday: true, holiday, meal_name: 'Lunch' }])
  await open('ViewMeal')
  // `Number` turns the flag into the expected count, 1 or 0.
  expect(screen.queryAllByText("Mom's choice because it is holiday")).toHaveLength(Number(isNoted))
  expect(screen.queryByText('Lunch')).toBeNull()
})

test('the menu names offer only what the user may do, and a name of blanks is sent', async () => {
  await open('AddMealCalender', withRights({ 9: { 199: ['0', '3'] } }))
  await scrollToEnd()
  await scrollToEnd()
  await longPress('Rice kheer')
  await press('More options')
  // These rights leave "Edit" in the menu but not "Delete".
  expect(screen.queryByText('Delete')).toBeNull()
  await press('Edit')
  await type('Enter Menu Name', '')
  await press('Save')
  expect(screen.getByText('Menu name is required')).toBeOnTheScreen()
  // A single blank passes the required check that the empty text failed, and it is sent untrimmed.
  await type('Enter Menu Name', ' ')
  await press('OK', 'Save')
  expect(service.sent('updateMenuNameAdmin')).toEqual([{ id: '23', name: ' ' }])
})
