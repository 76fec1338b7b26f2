/*
 * Opens the report, history and statistics screens as a user would and checks both the texts on
 * show and the requests the faked service received. Each test sets its answers first, opens a
 * screen by its route name with optional parameters and user, and then presses its way through.
 * The clock is set before each test, because default months and timestamps depend on it.
 */
import { open, press, screen, scrollToEnd, service, type } from '@test/app'
import { pick } from '@test/pickers'
import { AttendanceChart } from '@/components/attendance/AttendanceChart'

// Jest lifts this call above the imports, so the factory has to require the module itself and
// can't use what was imported.
jest.mock('@/platform/datePicker', () => require('@test/pickers'))
// Date counts months from 0, so 4 is May; it matches the month_id '5' expected in the first test.
beforeEach(() => jest.setSystemTime(new Date(2026, 4, 14, 9, 30)))

test('a report shows a person’s days by their own numbers, once the row is open', async () => {
  service.answer('getStaffAttendanceReportAdmin', [
    { name: 'Heading' },
    { note: 'Late', name: 'Kavita', 2: '', 10: 'Absent', 1: '0' },
    {},
  ])
  await open('Report')
  expect(service.sent('getStaffAttendanceReportAdmin')).toEqual([
    { section_id: '1', class_id: '1', month_id: '5' },
  ])
  // The row is still closed, so 'Absent' isn't drawn yet, and the first record is dropped as
  // headings.
  expect(screen.queryByText(/Heading|Absent/)).toBeNull()
  await press('Kavita')
  const days = screen.getAllByLabelText(/^\d+: /).map(day => day.props.accessibilityLabel)
  // JavaScript lists whole-number keys first and in rising order, so the fields read 1, 2, 10,
  // note, name. The last one, name, is the title. `note` isn't a number and takes its place plus
  // one: 3 + 1 = 4. An empty status reads 'Not Taken', but the text '0' is kept as it is.
  expect(days).toEqual(['1: 0', '2: Not Taken', '10: Absent', '4: Late'])
})

// Each pair is the single code the teacher holds and the number of 'stats' buttons expected for
// it.
test.each([
  ['0', 1],
  ['1', 0],
])('the staff’s report leads to the statistics by its list right: %s', async (code, doors) => {
  await open('Report', { as: 'teacher', user: { crud_rights: { 17: { 65: [code] } } } })
  // queryAll gives an empty list where getAll would throw, so one line serves both cases.
  expect(screen.queryAllByLabelText('stats')).toHaveLength(doors)
  if (doors) await press('stats')
  expect(screen.queryAllByText('Staff Attendance')).toHaveLength(doors)
})

test('the students’ report starts from the hub’s choice, and a new class drops the section', async () => {
  // Parameters carry seconds while getTime gives milliseconds. The day is 2 April, hence the
  // month_id '4' below.
  const SelectedDateTimeStamp = new Date(2026, 3, 2).getTime() / 1000
  const params = { SelectedClassID: 6, SelectedSectionID: 61, SelectedDateTimeStamp }
  await open('ReportStudentView', { params, user: { year: 2 } })
  expect(screen.getByText('III A, April, 2026-2027')).toBeOnTheScreen()
  await press('Filter', 'III', 'LKG', 'Apply Filters')
  expect(screen.getByText('LKG, April, 2026-2027')).toBeOnTheScreen()
  // Month and year carry over to the second request; only the class changes and the section
  // empties.
  expect(service.sent('getStudentAttendanceReportAdmin')).toEqual([
    { class_id: '6', section_id: '61', month_id: '4', year: '2' },
    { class_id: '2', section_id: '', month_id: '4', year: '2' },
  ])
})

test('without a class the students’ report asks for nothing but a class', async () => {
  await open('ReportStudentView', { params: { SelectedClassID: '', SelectedSectionID: '' } })
  expect(service.sent('getStudentAttendanceReportAdmin')).toEqual([])
  expect(screen.getByText('Please select class first')).toBeOnTheScreen()
  await press('Filter', 'Select Class', 'III', 'Apply Filters')
  // Only the class is compared, but the list must still hold exactly one request.
  expect(service.sent('getStudentAttendanceReportAdmin')).toMatchObject([{ class_id: '6' }])
  expect(screen.queryByText('Please select class first')).toBeNull()
})

test('the history is asked for whole days, and only with what was applied', async () => {
  const day = new Date(2026, 4, 12, 9, 30)
  await open('HistoryAttendance')
  await press('Filter')
  await pick('Select Start Date', day)
  await pick('Select End Date', day)
  await scrollToEnd()
  await press('Apply Filters')
  await type('Search Staff', 'kav')
  // The day was picked at 9:30, yet the request starts at its local midnight and ends 86,399
  // seconds later, at 23:59:59.
  const start = new Date(2026, 4, 12).getTime() / 1000
  const dates = { perPage: '10', page: '0', start_date: String(start), end_date: String(start + 86_399) }
  // The scroll asks for page 1 after both dates were picked but before they were applied, so that
  // request has no dates. Applying starts again at page 0, and the search is then added to the
  // dates.
  expect(service.sent('getStaffAttendanceHistoryAdmin')).toEqual([
    { perPage: '10', page: '0' },
    { perPage: '10', page: '1' },
    dates,
    { ...dates, search: 'kav' },
  ])
  expect(screen.getByLabelText('Filter')).toBeSelected()
  await press('Filter', 'Reset', 'Apply Filters')
  expect(screen.getByLabelText('Filter')).not.toBeSelected()
  // Reset takes away the dates but leaves the search text in place.
  expect(service.sent('getStaffAttendanceHistoryAdmin').at(-1)).toEqual({
    perPage: '10',
    page: '0',
    search: 'kav',
  })
})

test('holidays take no share of a pie, unless nobody was counted', async () => {
  service.answer('getStudentOverallAttendanceStatsAdmin', {
    studentAttendance: { present: '30', absent: '10' },
    staffAttendance: { present: 0, absent: 0 },
  })
  await open('Stats')
  // The order is present, absent, holidays. The staff add up to 0, so the third place gets 1; the
  // students' text counts arrive as numbers.
  expect(screen.UNSAFE_getAllByType(AttendanceChart).map(chart => chart.props.days)).toEqual([
    [30, 10, 0],
    [0, 0, 1],
  ])
})
