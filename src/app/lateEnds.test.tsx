/*
 * Checks what pages do when a save ends after its form has been left. In some tests `leave` holds
 * a request back, and the function it returns lets the answer in later; others call `endLate`
 * themselves, with no request of their own on the way. The page in front should then take up the
 * newer data, yet keep what somebody has typed, chosen or opened meanwhile. Service answers that a
 * test sets just before the late end are those that the renewed load receives.
 */
import { goBack, longPress, open, pass, press, route, screen, service, type } from '@test/app'
import { act, fireEvent } from '@testing-library/react-native'
import { recordIn } from '@/components/blocks/useRecord'
import { endLate } from '@/components/blocks/useReturn'
import { Services } from '@/services'
import { StorageKeys, setDataInStorage } from '@/store/storageKeys'

/** Sends the form on show and leaves it, as the school is silent. */
async function leave(button: string, operation: keyof typeof Services) {
  // The request must be held before the button is pressed, or it would be answered straight away.
  const answer = service.hang(operation)
  await press(button)
  // The way out is pressed only after fifteen seconds of silence have been passed.
  await pass(15_000)
  await press('Leave this page')
  // This is a function and not a promise, so awaiting `leave` does not yet let the answer in.
  return answer
}

test('a list shows what the school has booked since somebody went back to it', async () => {
  await open('ListExType')
  await press('Add')
  await type('Expense Type', 'Piano tuning')
  const answer = await leave('Add', 'addExpensesTypeAdmin')
  expect(route().name).toBe('ListExType')
  // Set only after the list is back in front, so this name can come from nothing but a load that
  // follows the late answer.
  service.answer('getExpensesTypeListAdmin', [{ id: 77, name: 'Booked in the end' }])
  await answer()
  expect(screen.getByText('Booked in the end')).toBeOnTheScreen()
})

test('a form that is opened again takes what the first save has left, and keeps what was typed', async () => {
  const paint = { id: 3, name: 'Paint', amount: '500', remark: 'Two tins' }
  service.answer('getExpensesListAdmin', [paint])
  service.answer('editExpensesAdmin', [
    { ...paint, expenses_type_id: 1, payment_type: 1, payment_date: 1777800000 },
  ])
  // Used twice: the second call opens the form again while the first save is still unanswered.
  const edit = async () => {
    await longPress('Paint')
    await press('More options', 'Edit')
  }
  await open('ListExManager')
  await edit()
  const answer = await leave('Save', 'updateExpensesAdmin')
  await edit()
  await type('Enter Amount', '700')
  // The late record differs in both fields. The untouched name becomes 'Blue paint', while the
  // amount stays at the typed 700 and does not become 600.
  service.answer('editExpensesAdmin', [{ ...paint, name: 'Blue paint', amount: '600' }])
  await answer()
  expect(screen.getByDisplayValue('Blue paint')).toBeOnTheScreen()
  expect(screen.getByDisplayValue('700')).toBeOnTheScreen()
})

describe('the classes and sections of a form in front', () => {
  // Each row holds a route, its parameters, the operation that loads the record and the one that
  // saves it.
  const forms = [
    ['AddEvents', { data: { event_id: 304 } }, 'editEventAdmin', 'updateEventAdmin'],
    ['AddAlert', { id: 522 }, 'editInstaAlertAdmin', 'updateInstaAlertAdmin'],
    ['AddHomeWork', { id: 920 }, 'editHomeworkAdmin', 'updateHomeworkAdmin'],
    ['AddTutorial', { id: 14001 }, 'editTutorialAdmin', 'updateTutorialAdmin'],
  ] as const
  // What the next load will say of class and section. The mock reads it at every call, so a new
  // value counts from the next load on.
  let stored: { class_id: string; section_id: string; category_id?: string }
  beforeEach(() => (stored = { class_id: '[6]', section_id: '[61,62]' }))

  async function edit(name: string, params: object, load: (typeof forms)[number][2] | 'editCategoryAdmin') {
    // The real operation is taken before the spy replaces it; looked up inside the mock, it would
    // be the mock itself and call itself without end.
    const ask = Services[load]
    jest.spyOn(Services, load).mockImplementation(async given => {
      const reply = await ask<object[]>(given ?? {})
      // `stored` is spread last, so it wins over the class and section of the sample record.
      return { ...reply, data: [{ ...recordIn(reply.data), insta_alert_type: 1, ...stored }] } as never
    })
    await open(name as 'AddAlert', { params } as never)
  }
  async function comeLate(record: typeof stored) {
    // The record has to change first, as `endLate` makes the form load again.
    stored = record
    act(endLate)
    await pass()
  }
  // Without this, the next test with the same operation would take the old spy for the real one,
  // and the mock would call itself.
  afterEach(() => jest.restoreAllMocks())

  test.each(forms)(
    '%s sends a section with the class that it was chosen for',
    async (name, params, load, update) => {
      await edit(name, params, load)
      const isTutorial = name === 'AddTutorial'
      // Either way section A, which is 61, is taken out, and 62 is left.
      await press(...(isTutorial ? ['Sections (2 selected)', 'A', 'Select Subject', 'Hindi'] : ['Remove A']))
      await comeLate({ class_id: '[7]', section_id: '[71]' })
      await press(/^(Save|Update|Update Homework)$/)
      // The late record names class 7, but the sections were already touched by hand. Taking only
      // the class from it would send 7 together with 62, a section of class 6.
      expect(service.sent(update)).toMatchObject([{ class_id: '[6]', section_id: '[62]' }])
    },
  )

  test('a tutorial goes out with a category of its own class', async () => {
    stored.category_id = '1301'
    await edit('AddTutorial', { id: 14001 }, 'editTutorialAdmin')
    await press('Sections (2 selected)', 'A', 'Select Subject', 'Hindi')
    // Nobody touched the category, yet 1302 must not slip in: it arrives with class 7, while the
    // form stays with class 6 and its 1301.
    await comeLate({ class_id: '[7]', section_id: '[71]', category_id: '1302' })
    await press('Save')
    expect(service.sent('updateTutorialAdmin')).toMatchObject([{ class_id: '[6]', category_id: '1301' }])
  })

  test.each(forms.slice(0, 2))('%s shows what it sends', async (name, params, load, update) => {
    await edit(name, params, load)
    // Nothing has been chosen by hand so far, so the form follows the late record, even to no
    // class at all.
    await comeLate({ class_id: '', section_id: '' })
    expect(screen.queryByLabelText('Remove III')).toBeNull()
    await comeLate({ class_id: '[7]', section_id: '[71]' })
    // The field's name tells how many are chosen. Here V is ticked and IV, which came with the
    // late record, is unticked, so class 8 is left. From now on the choice is the user's, and the
    // next late record with class 6 no longer changes it.
    await press('Class 1 selected', 'V', 'IV', 'Done')
    await comeLate({ class_id: '[6]', section_id: '[61]' })
    expect(screen.getByLabelText('Remove V')).toBeOnTheScreen()
    // The sections on offer are those of V, so B is sent as 82 and not as 62.
    await press('Section Select', 'B', 'Done', /^(Save|Update)$/)
    expect(service.sent(update)).toMatchObject([{ class_id: '[8]', section_id: '[82]' }])
  })

  test.each([
    ['AddCategoryE_Learning', { id: 1301 }, 'editCategoryAdmin', ['6', '7'], 'Mathematics', 'III'],
    ['AddTutorial', { id: 14001 }, 'editTutorialAdmin', ['[6]', '[7]'], /^Items/, 'Sections (2 selected)'],
  ] as const)(
    '%s shows for whom a subject was chosen',
    async (name, params, load, classes, subject, shown) => {
      // The two forms write their class differently, the category as '6' and the tutorial as
      // '[6]'.
      stored.class_id = classes[0]
      await edit(name, params, load)
      await press(subject, 'Hindi')
      await comeLate({ class_id: classes[1], section_id: '[71]' })
      // The subject was picked while class 6 was shown, so class 7 from the late record must not
      // take its place on the screen.
      expect(screen.getByText(shown)).toBeOnTheScreen()
    },
  )
})

test('a meeting room knows who was taken out of it, though the form was left', async () => {
  await open('ChatX', { params: { chatId: 9201, chat_end: '0', fromMeet: true, staffId: '[102,106]' } })
  await press('More options', 'Add Staff', '2 selected', 'Farah Khan', 'Done')
  const answer = await leave('Save', 'meetingRoomAssignStaffAdmin')
  await answer()
  // The form is opened anew and saved untouched, so what it sends shows what the room now
  // believes.
  await press('OK', 'More options', 'Add Staff', 'Save')
  // The room began with 102 and 106, and one was unticked. The last request is the one to look at,
  // since `leave` has already caused an earlier one.
  expect(service.sent('meetingRoomAssignStaffAdmin').at(-1)?.staff_id).toBe('["102"]')
})

test('another meeting room, opened meanwhile, keeps its own staff', async () => {
  service.answer('meetingRoomTableDataAdmin', [
    { id: 9201, name: 'Choir', staff_id: '[102,106]', chat_end: '0' },
    { id: 9202, name: 'Sports', staff_id: '[103]', chat_end: '0' },
  ])
  await open('Meet')
  await press('Choir', 'More options', 'Add Staff', '2 selected', 'Farah Khan', 'Done')
  const answer = await leave('Save', 'meetingRoomAssignStaffAdmin')
  await goBack()
  await press('Sports')
  // The answer belongs to room 9201 while 9202 is in front, whose staff must remain 103.
  await answer()
  expect(route().params).toMatchObject({ chatId: 9202, staffId: '[103]' })
})

test('the cart knows whom its line is for, though the form was left', async () => {
  await open('CheckOutPage')
  service.answer('getStudentDropdown', [{ id: 1, name: 'Pupil 1' }])
  await press('Assign Student', 'Filter', 'Apply Filter')
  fireEvent.press(screen.getByLabelText('Pupil 1'))
  const answer = await leave('Assign', 'cartAssignStudentStoreAdmin')
  await answer()
  expect(screen.getByText('Assigned Students(1)')).toBeOnTheScreen()
})

test('an instalment that a late answer tells is paid is not collected again, nor by the question that is open', async () => {
  await setDataInStorage(StorageKeys.FEES_YEAR, JSON.stringify({ id: 2, name: '2026 - 2027' }))
  await open('PayFee', { params: { data: { student_id: 1181, student_name: 'Ananya Mehta' } } })
  await press('Select Receipt Date', 'Done', 'Select Schedule', 'Installment 3')
  await press('Select Payment Mode', 'Cash')
  await type('Enter Amount', '16750.50')
  await press('Collect')
  // The empty schedule leaves no instalment to choose, though a pending sum remains.
  const plan = { student_id: 1181, arr_class_fee_type: [{ fee_type_id: 1 }], scheduledata: [] }
  service.answer('getStudentFeetAdmin', { ...plan, receipt_no: 'AS-1002', pending_fee: '17550.50' })
  act(endLate)
  await pass()
  // The question was opened while the form was complete. Confirming it checks the form as it
  // stands now, finds the instalment gone and sends nothing.
  await press('Confirm')
  expect(screen.getByText('Please fill all the details')).toBeOnTheScreen()
  expect(service.sent('addStudentFeeAdmin')).toEqual([])
})

test('fees that are marked stay so while the reason for deleting them is typed', async () => {
  service.answer('deleteStudentFeeListAdmin', [{ student_fee_id: 7, student_name: 'Child 7' }])
  await open('DeleteFee')
  await longPress('Child 7')
  await press('More options', 'Delete', 'Yes')
  await type('Enter Reason...', 'Wrong child')
  // The late end falls between marking and submitting; entry 7 must still be marked afterwards.
  act(endLate)
  await pass()
  await press('Submit')
  expect(service.sent('removeStudentFeeAdmin')).toMatchObject([{ student_fee_id: '[7]' }])
})

test('the fee settings that a first save has left are those of the form in front', async () => {
  await open('EditFee')
  service.answer('showFeeSettingAdmin', { school_name: 'Beta School' })
  // No field has been touched, so the new name may replace the old one.
  act(endLate)
  await pass()
  expect(screen.getByDisplayValue('Beta School')).toBeOnTheScreen()
})

test('a video whose record can not be loaded again stays as it was loaded', async () => {
  service.answer('editVideoAdmin', [
    { id: 5, video_title: 'Sports day', video_link: 'https://film.example/5' },
  ])
  await open('AddVideo', { params: { data: [{ id: 5, video_title: 'Sport' }] } })
  // Only the second load fails. The link looked for below is not among the parameters, which carry
  // just a title, so it can only be left from the first load.
  service.fail('editVideoAdmin')
  act(endLate)
  await pass()
  expect(screen.getByDisplayValue('https://film.example/5')).toBeOnTheScreen()
})

test('an entry of the diary that is being read stays open', async () => {
  const entry = { dairy_activity_id: 1, activity_name: 'Art', added_by: 'Teacher 1', created_at: 1777800000 }
  service.answer('getSchoolDiaryListParent', [{ ...entry, message: 'We painted', view_status: 1 }])
  await open('DiaryScreen')
  await press('Teacher 1')
  act(endLate)
  await pass()
  // An open entry is told by its expanded button; a reload that closed it would leave none.
  expect(screen.queryAllByRole('button', { expanded: true })).toHaveLength(1)
})

test('a page that could not be loaded again leads nowhere else', async () => {
  service.answer('getDigital', { digital_url: 'https://lessons.example' })
  await open('Main_ELearn')
  // The first load gave an address and the second gives none; the route must stay the same all the
  // while.
  service.fail('getDigital')
  act(endLate)
  await pass()
  expect(route().name).toBe('Main_ELearn')
})
