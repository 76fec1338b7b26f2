import { goBack, open, pass, press, route, screen, service } from '@test/app'
import { pick } from '@test/pickers'
import { act, fireEvent } from '@testing-library/react-native'
import { send } from '@/store'

let mockCode = ''
jest.mock('@/platform/datePicker', () => require('@test/pickers'))
jest.mock('@/platform/permissions', () => ({ request: async () => 'granted' }))
jest.mock('@/platform/camera', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    Scanner: ({ onCode }: { onCode(text: string): void }) => (
      <Text onPress={() => onCode(mockCode)}>Camera</Text>
    ),
  }
})

const thursday = new Date(2026, 4, 14, 9, 30)
const midnight = String(new Date(2026, 4, 14).getTime() / 1000)
beforeEach(() => jest.setSystemTime(thursday))

test('a search needs a day, and opens the whole section that is chosen by then', async () => {
  await open('Attendance', { as: 'teacher' })
  await press('Search')
  expect(screen.getAllByText('Select Date')).toHaveLength(2)
  await press('OK', 'Select Class', 'LKG', 'Select Section', 'B', 'LKG', 'III')
  expect(screen.getByText('Select Section')).toBeOnTheScreen()
  await press('Select Section', 'C')
  const { maximumDate } = await pick('Select Date', thursday)
  expect(maximumDate?.getDate()).toBe(14)
  await press('Search')

  const sent = service.sent('getStudentAttendanceDataAdmin')
  expect(sent).toEqual([{ perPage: '500', page: '0', class_id: '6', section_id: '63', date: midnight }])
  expect(route()).toMatchObject({
    name: 'SearchedStudents',
    params: { SelectedSectionID: 63, hasUpdateAccess: true },
  })
  expect(screen.getByText('Not taken: 60')).toBeOnTheScreen()
  await goBack()
  expect(screen.getByText('14 May, 2026')).toBeOnTheScreen()
})

test.each([
  ['Today is holiday', () => service.refuse('getStudentAttendanceDataAdmin', 'Weekly holiday')],
  ['Closed for repairs', () => service.refuse('getStudentAttendanceDataAdmin', 'Closed for repairs')],
  ['No data found', () => service.answer('getStudentAttendanceDataAdmin', [])],
  ['Something Went Wrong!', () => service.fail('getStudentAttendanceDataAdmin')],
])('a search without rows says "%s"', async (text, arrange) => {
  arrange()
  await open('Attendance')
  await pick('Select Date', thursday)
  await press('Search')
  expect(screen.getByText(text)).toBeOnTheScreen()
  expect(route().name).toBe('Attendance')
})

async function scan(as: string, tab: string, marksOneself: string, code: string) {
  service.school.attendanceSettings.switches.staff_mark_attendance = marksOneself
  await open('Attendance', { as })
  mockCode = code
  await press(tab, 'Mark In', 'Camera')
  await pass()
  expect(screen.queryByText('Camera')).toBeNull()
  return [
    ...service.sent('attendanceUpdateInOutAdmin'),
    ...service.sent('updateStaffAttendanceMarkInOutAdmin'),
  ]
}

test.each([
  ['teacher', 'Student', 'yes', 'student-1002', { student_id: '1002' }],
  ['teacher', 'Student', 'yes', 'a-b-1003-1', { student_id: '1003' }],
  ['admin', 'Staff', 'yes', 'alpha-1', { staff_id: '101' }],
  ['franchise', 'Staff', 'no', 'staff-107-9', { staff_id: '107' }],
])('%s on the tab %s, self-marking %s, marks by "%s"', async (as, tab, marksOneself, text, who) => {
  const sent = await scan(as, tab, marksOneself, btoa(text))
  expect(sent).toEqual([{ ...who, school_id: '1', mark_status: 'in', date: expect.any(String) }])
  expect(Number(sent[0].date)).toBeGreaterThanOrEqual(thursday.getTime() / 1000)
  expect(screen.getByText(/marked in/i)).toBeOnTheScreen()
})

test('a card that follows at once is read, too', async () => {
  await open('Attendance', { as: 'teacher' })
  mockCode = btoa('student-1002')
  await press('Mark In')
  fireEvent.press(screen.getByText('Camera'))
  await pass(80)
  fireEvent.press(screen.getByText('Mark In'))
  await pass(320)
  mockCode = btoa('student-1003')
  await press('Camera')
  expect(service.sent('attendanceUpdateInOutAdmin')).toMatchObject([{}, { student_id: '1003' }])
})

test.each([
  ['Staff', 'yes', btoa('staff-107-1'), 'Invalid QR Code1'],
  ['Staff', 'yes', btoa('nodash'), 'Invalid QR Code1'],
  ['Staff', 'no', btoa('alpha-1'), 'Invalid QR Code2'],
  ['Staff', 'no', btoa('nodash'), 'Invalid Qr Code3'],
  ['Student', 'yes', 'https://example.org/?', 'Invalid Qr Code3'],
])('on the tab %s, self-marking %s, "%s" is refused', async (tab, marksOneself, code, text) => {
  expect(await scan('admin', tab, marksOneself, code)).toEqual([])
  expect(screen.getByText(text)).toBeOnTheScreen()
})

const entries = () =>
  screen.queryAllByRole('menuitem').map(entry => entry.findAllByType('Text' as never)[0].children[0])

test.each([
  ['admin', undefined, 'Student', ['Report', 'RFID', 'Absentee Form']],
  ['teacher', undefined, 'Student', ['RFID', 'Absentee Form', 'Report']],
  ['admin', undefined, 'Staff', ['RFID', 'Manual Attendance', 'History', 'Reports', 'Absentee Form']],
  ['teacher', { 17: { 63: ['1'], 65: ['1'], 66: [] } }, 'Staff', ['History', 'Reports']],
  ['teacher', { 18: { 68: ['0'] } }, 'Staff', ['History']],
])('%s with the rights %j finds on the tab %s: %j', async (as, crud_rights, tab, names) => {
  await open('Attendance', { as, user: crud_rights && { crud_rights } })
  await press(tab, 'Add')
  expect(entries()).toEqual(names)
})

test('without the rights there are no absence notes to count, and no history to open', async () => {
  await open('Attendance', { as: 'teacher', user: { crud_rights: { 17: { 66: ['0'] } } } })
  act(() => {
    send({ type: 'ADD_COUNTERS', payload: { type: 'studentAbsenteeCount', counter: 4 } })
    send({ type: 'ADD_COUNTERS', payload: { type: 'staffAbsenteeCount', counter: 7 } })
  })
  expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
  expect(screen.queryByText('4')).toBeNull()
  await press('Staff')
  expect(screen.getByText('7')).toBeOnTheScreen()
  await press('Add', 'History')
  expect(screen.getByText("Sorry! You don't have the permission to view.")).toBeOnTheScreen()
  expect(route().name).toBe('Attendance')
})
