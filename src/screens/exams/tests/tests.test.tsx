import { longPress, open, pass, press, route, screen, service, type } from '@test/app'
import { act, fireEvent } from '@testing-library/react-native'
import { RefreshControl } from 'react-native'
import { isAboveTotal } from './marks'

const firstSwitch = () => screen.getAllByRole('switch')[0]

// The first flip is held, so the switch already shows on at the first check. The second press
// reaches the service, which turns on, while the switch shows off. The late failure then flips the
// switch once more, and both end on.
test('a failed flip of the leaderboard leaves the switch where the service has it', async () => {
  await open('TestReport')
  service.refuse('testReportChangeLeaderboardStatusAdmin', 'Not now')
  const fail = service.hang('testReportChangeLeaderboardStatusAdmin')
  fireEvent.press(firstSwitch())
  await pass()
  expect(firstSwitch()).toBeChecked()
  service.mend()
  fireEvent.press(firstSwitch())
  await pass()
  await fail()
  expect(service.school.exams.tests[0].hasLeaderboard).toBe(true)
  expect(firstSwitch()).toBeChecked()
  expect(screen.getByText('Not now')).toBeOnTheScreen()
})

// With true, the service changes behind a list that still shows "No". The press then turns the
// service to false, so the reloaded switch must read "No", although the press itself had moved it
// to "Yes".
test.each([
  ['as it was', false],
  ['changed by somebody else', true],
])('a switch pressed while the list loads anew, %s, ends as the school has it', async (_case, had) => {
  await open('TestReport')
  service.school.exams.tests[0].hasLeaderboard = had
  const arrive = service.hang('testList')
  act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh())
  fireEvent.press(firstSwitch())
  await pass()
  await arrive()
  expect(service.school.exams.tests[0].hasLeaderboard).toBe(!had)
  expect(firstSwitch()).toHaveTextContent(had ? 'No' : 'Yes')
})

test('a test saved untouched goes back as it came, and one with a new class needs section and subject again', async () => {
  const [{ date }] = service.school.exams.tests
  service.school.exams.tests.length = 1
  await open('TestReport')
  await longPress('Hindi')
  await press('More options', 'Edit', 'Edit Test')
  expect(service.sent('testsUpdateAdmin')).toEqual([
    {
      id: '1701',
      class_id: '6',
      section_id: '61',
      subject_id: '2',
      exam_date: String(date),
      exam_type: '1',
      total_marks: '25',
      leaderboard_status: '0',
    },
  ])

  // Going from III to IV must clear the section and the subject. The count stays at 1, which is
  // the untouched save from before.
  await longPress('Hindi')
  await press('More options', 'Edit', 'III', 'IV', 'Edit Test')
  expect(screen.getByText('Please fill mandatory details!')).toBeOnTheScreen()
  expect(service.sent('testsUpdateAdmin')).toHaveLength(1)
})

test('a test whose class has gone says so and has nothing to save', async () => {
  await open('AddTest', { params: { id: 1701, data: { id: 1701, class_name: 'XII' } } })
  expect(screen.getByText(/not among the school’s classes/)).toBeOnTheScreen()
  expect(screen.queryByText('Total Marks')).toBeNull()
})

test('the ticked marks are sent with the service’s own fields, and outlast a failed save', async () => {
  const row = { avatar: '', phone: '1', total_marks: 50, batch: 'x' }
  service.answer('viewTest', {
    test_data: { subject_name: 'Hindi', exam_type: '2' },
    student_list: [
      { ...row, id: 1, name: 'Ira', marks_obtained: 0 },
      { ...row, id: 2, name: 'Om', marks_obtained: null },
      { ...row, id: 3, name: 'Zain', marks_obtained: 7 },
    ],
  })
  await open('TestReport')
  await press('Computer Science')
  expect(screen.getByText('Half-yearly')).toBeOnTheScreen()
  await type('Marks of Om', '5')
  // 51 is above the total of 50, so the field keeps the 5 typed before.
  await type('Marks of Om', '51')
  expect(screen.getByLabelText('Marks of Om')).toHaveDisplayValue('5')
  await press('OK')
  await type('Marks of Zain', '9')
  await press('Save')
  expect(screen.getByText('Please select at least one student!')).toBeOnTheScreen()

  // The first of the two sends fails, and the second needs no new ticks or typing.
  service.refuse('testsReportDataUpdateAdmin', 'Locked')
  await press('OK', 'Select Om', 'Select Ira', 'Save')
  expect(screen.getByText('Locked')).toBeOnTheScreen()
  service.mend()
  await press('OK', 'Save', 'Ok')
  // Index 1 is the repeated send. It follows the list's order, not the order of ticking, and
  // leaves out student 3, whose mark was changed but not ticked. An untouched mark stays the
  // number 0, a typed one is the text "5".
  expect(JSON.parse(service.sent('testsReportDataUpdateAdmin')[1].obtain_marks as string)).toEqual([
    { id: 1, batch: 'x', marks_obtained: 0, selectAll: false },
    { id: 2, batch: 'x', marks_obtained: '5', selectAll: false },
  ])
  expect(route().name).toBe('TestReport')
})

// A null total acts as 0, so 1 is above it, while an undefined total sets no limit. Letters and an
// empty mark are not above a total.
test.each([
  ['50', 50, false],
  ['50.5', '50', true],
  ['AB', 50, false],
  ['1', null, true],
  ['', null, false],
  ['999', undefined, false],
])('the mark "%s" is above a total of %s: %s', (text, total_marks, isAbove) => {
  expect(isAboveTotal(text, { id: 1, total_marks })).toBe(isAbove)
})

test('sections of a subject that were chosen and taken away count as none', async () => {
  await open('AddSubject')
  await type('Enter Subject Name', 'Sanskrit')
  await press('Class Select', 'IV', 'Section Select', 'A', 'Done', 'Remove A')
  await press('Save')
  expect(service.sent('addSubjectAdmin')).toHaveLength(0)
  expect(screen.getByText('Please fill require detail.')).toBeOnTheScreen()
})

test('a teacher without rights on classes and sections adds a subject', async () => {
  await open('AddSubject', { as: 'teacher', user: { crud_rights: {} } })
  await type('Enter Subject Name', 'Sanskrit')
  await press('Class Select', 'IV', 'Section Select', 'A', 'Done', 'Save')
  expect(screen.getByText('Subject added sucessfully!')).toBeOnTheScreen()
})

// The %j in the title prints 102 and "102" differently, so the cases can be told apart.
test.each([102, '102', '[102]'])(
  'a subject’s teacher %j is shown, and sent back as it came',
  async teacher_id => {
    Object.assign(service.school.lists.subject.rows[0], { teacher_id })
    await open('AddSubject', { params: { id: 1 } })
    expect(screen.getByText('Kavita Joshi')).toBeOnTheScreen()
    await press('Save')
    expect(service.sent('updateSubjectAdmin')).toMatchObject([
      { id: '1', class_id: '6', section_id: '[61]', teacher_id: String(teacher_id) },
    ])
  },
)
