/*
 * Drives the homework screens from outside: each test opens a screen, presses controls by name and
 * checks the screen, the route or the requests that `service` has recorded. `refuse`, `hang` and
 * `answer` change the reply to one named call, and `mend` lifts a refusal before the next try.
 * Homework 920 recurs as the sample record.
 */
import { longPress, open, pass, press, route, screen, scrollToEnd, service, type } from '@test/app'

test('homework stands under its status, and a failed delete keeps its row and its mark', async () => {
  await open('HomeWork')
  await scrollToEnd()
  expect(screen.getAllByRole('header').map(({ props }) => props.children)).toEqual(
    expect.arrayContaining(['Active', 'Upcoming', 'Completed']),
  )
  // Absent at first, so finding it after the press shows that it belongs to the archived ones.
  expect(screen.queryByText('Poem by heart')).toBeNull()
  await press('Archived')

  service.refuse('deleteHomeworkAdmin', 'Locked')
  await longPress('Poem by heart')
  await press('More options', 'Delete', 'Yes')
  expect(screen.getByText(/Failed to Delete\s+Locked/)).toBeOnTheScreen()
  service.mend()
  // There is no second long press: the menu still acts on this row because its mark outlived the
  // refusal.
  await press('More options', 'Delete', 'Yes')
  expect(screen.queryByText('Poem by heart')).toBeNull()
})

test('a homework saved untouched goes back as it came', async () => {
  await open('AddHomeWork', { params: { id: 920 } })
  await press('Update Homework')
  // Read from the school's own data, as the form must send back the very dates that are stored.
  const { startDate, endDate } = service.school.homework.find(({ id }) => id === 920) ?? {}
  // Comparing the whole list also rules out a second request.
  expect(service.sent('updateHomeworkAdmin')).toEqual([
    {
      id: '920',
      class_id: '[7]',
      section_id: '[71,72]',
      subject_id: '[1]',
      name: 'Spelling list 12',
      notes: 'Use each word in a sentence.',
      schedule_date: String(startDate),
      end_date: String(endDate),
      homework_file: expect.stringMatching(/^http.*worksheet\.pdf$/),
      schedule_type: '0',
      homework_type: '1',
    },
  ])
})

test('a subject that the sections of now don’t offer is not sent', async () => {
  await open('AddHomeWork', { params: { id: 920 } })
  service.answer('getSubjectDropdown', [{ id: 2, name: 'Hindi' }])
  // Without B the sections differ from the stored ones, so subject 1 would have to be on offer to
  // stay. Only 2 is, the ids shrink to '[]', and that counts as not filled in.
  await press('Remove B', 'Update Homework')
  expect(screen.getByText('Please fill all details')).toBeOnTheScreen()
  expect(service.sent('updateHomeworkAdmin')).toEqual([])
})

test('a subject that was ticked for a section goes with it, and a stored one that is not offered stays', async () => {
  const [hindi, dance] = [2, 9].map(id => ({ id, name: `Subject ${id}` }))
  // Subject 9 is offered only while section 72 is among those asked for, subject 2 in any case.
  service.answer('getSubjectDropdown', ({ params }) =>
    `${params.section_id}`.includes('72') ? [hindi, dance] : [hindi],
  )
  // Changed before the form opens, so that 71 alone is the stored section.
  Object.assign(service.school.homework.find(({ id }) => id === 920) ?? {}, { sectionIds: [71] })
  await open('AddHomeWork', { params: { id: 920 } })
  await press('Section 1 selected', 'B', 'Done', 'Select Subject Select', 'Subject 2', 'Subject 9', 'Done')
  // This brings the sections back to the stored [71]. Subject 1 stays because it was stored with
  // them, 2 because it is offered, and 9 goes with section 72.
  await press('Remove B', 'Update Homework')
  expect(service.sent('updateHomeworkAdmin')).toMatchObject([{ section_id: '[71]', subject_id: '[2,1]' }])
})

test('posting needs the right to add', async () => {
  await open('AddHomeWork', { as: 'teacher', user: { crud_rights: { 32: { 107: ['0', '4'] } } } })
  // The form opens without the right; it is the press that is turned down.
  await press('Add Homework')
  expect(screen.getByText("Sorry! You don't have the permission to add.")).toBeOnTheScreen()
})

test('a remark outlasts a failed verification, and never goes to the next child', async () => {
  // Both are from one section, so their rows stand in the same open part of the tree.
  const [first, second] = service.school.students.filter(({ section }) => section.id === 71)
  await open('ViewSubject')
  await press('IV', 'A', `Verify ${second.name}`)
  await type('Enter Remark', 'Untidy')
  // The text for the second child was never sent. If it had passed to the first, this would send
  // it and not bring the notice.
  await press('Close', `Verify ${first.name}`, 'Send')
  expect(screen.getByText('Please fill atleast one of them!!')).toBeOnTheScreen()

  service.refuse('verifyHomeworkAdmin', 'Locked')
  await press('OK')
  await type('Enter Remark', 'Well done')
  await press('Send', 'OK')
  service.mend()
  // Nothing is typed again, so the second request has its remark only if the form outlived the
  // refusal. The refused request is recorded too, which makes two.
  await press('Send', 'OK')
  expect(service.sent('verifyHomeworkAdmin')).toEqual(
    Array(2).fill({
      homework_id: '920',
      student_id: String(first.id),
      remark: 'Well done',
      homework_file: '',
    }),
  )
  // Longer than the 1500 ms that the screen waits before it loads anew. The tree comes back
  // folded, hence the class and section again.
  await pass(1600)
  await press('IV', 'A')
  expect(screen.getByText('Well done')).toBeOnTheScreen()

  await press(`Delete the verification of ${first.name}`, 'Yes', 'Ok', 'IV', 'A')
  expect(screen.queryByText('Well done')).toBeNull()
})

test('a verification that hangs can be left, and a late deletion takes no remark away', async () => {
  await open('ViewSubject')
  await press('IV', 'A')
  const answer = service.hang('deleteStudentHomeworkAdmin')
  await press(/^Delete the submission/, 'Yes')
  await pass(15_000)
  // The deletion is still unanswered here; going on frees the screen for a verification.
  await press('Go on', /^Verify/)
  await type('Enter Remark', 'Untidy')
  service.refuse('verifyHomeworkAdmin', 'Locked')
  await press('Send')
  expect(screen.getByText('Locked')).toBeOnTheScreen()
  await press('OK')
  // The deletion succeeds only now, with the sheet open. Loading the homework anew at this point
  // would take the form away, and "Untidy" with it.
  await answer()
  await press('Ok')
  expect(screen.getByDisplayValue('Untidy')).toBeOnTheScreen()

  service.mend()
  service.hang('verifyHomeworkAdmin')
  await press('Send')
  await pass(15_000)
  // Offered because a verification runs with `leave: true`; the deletion runs without it.
  await press('Leave this page')
  expect(route().name).toBe('main')
})
