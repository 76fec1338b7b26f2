import { open, press, route, screen, service } from '@test/app'
import { fireEvent } from '@testing-library/react-native'
import { eventOf } from '@/components/dates/week'
import { emptyGrid, isComplete, withHidden, withSubject } from './routineGrid'
import { timeDataOf, withNewRow } from './templateRows'

const secondsOf = (month: number, date: number) => String(new Date(2027, month - 1, date).getTime() / 1000)

test('the first week is asked for whole, and a failed one keeps its arrows', async () => {
  jest.setSystemTime(new Date(2027, 2, 31, 10))
  await open('ViewTimeTable')
  expect(service.sent('timeTableCalendarDataAdmin')).toEqual([
    { id: '61', start_date: secondsOf(3, 1), end_date: secondsOf(4, 3) },
  ])
  service.refuse('timeTableCalendarDataAdmin', 'Closed')
  await press('Previous week')
  expect(screen.queryByText('No periods on this day')).toBeNull()
  service.mend()
  await press('Retry')
  expect(screen.getByText('Period 1')).toBeOnTheScreen()
})

test.each([
  [
    { routine_type: '1', subject_name: 'Hindi' },
    { start: '2027-03-01 09:05:00', note: 'Hindi' },
  ],
  [{ routine_type: 1 }, { duration: '2027-03-01 10:30:00', note: 'Free Period' }],
  [{ routine_type: 0 }, { note: undefined }],
  [{ time_end: null }, { start: '2027-03-01 ::00' }],
])('the period %j is the event %j', (period, event) => {
  const day = { start_date: '2027-03-01', end_date: '2027-03-01', time_start: '9:5', time_end: '10:30' }
  expect(eventOf({ ...day, ...period })).toMatchObject(event)
})

test('a template’s rows name the row that added them, and keep their keys to themselves', () => {
  const rows = withNewRow(withNewRow([], false, 0), true, 0)
  expect(JSON.parse(timeDataOf(rows))[1]).toEqual({
    name: '',
    time_start: null,
    time_end: null,
    isBreak: true,
    break: true,
    routine_type: '0',
    srNo: '1',
  })
})

test('a day that is hidden and shown again needs its subjects anew', () => {
  const entries = [{ id: 1 }, { id: 2, routine_type: 0 }]
  const allButMonday = ['1', '3', '4', '5', '6', '7']
  const grid = withSubject(withHidden(emptyGrid(entries), allButMonday), 0, '2', '0')
  expect(isComplete(entries, grid)).toBe(true)
  expect(isComplete(entries, withHidden(withHidden(grid, ['2']), allButMonday))).toBe(false)
  expect(isComplete([], emptyGrid([]))).toBe(false)
})

test('a routine is changed, not stored again, also after its template has failed once', async () => {
  service.school.timeTables.templates[1].periods.length = 2
  await open('AddClassRotine', { params: { id: 11 } })
  service.refuse('timeTableTemplateEditAdmin', 'Closed')
  await press('Select template name', 'Preschool morning')
  expect(screen.getByText('Closed')).toBeOnTheScreen()
  service.mend()
  await press('Select Template Preschool morning', 'Preschool morning', 'Next')

  await press('Hide days', 'Sunday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday')
  fireEvent.press(screen.getAllByText('Confirm')[0])
  await press('Confirm')
  expect(screen.getByText('Please Select subjects.')).toBeOnTheScreen()
  await press('OK', 'Period 1 - 9:00 AM | 9:45 AM', 'Select Subject', 'Music', 'Confirm', 'Ok')

  const [sent] = service.sent('timeTableUpdateAdmin') as Record<string, string>[]
  expect(sent).toMatchObject({ id: '11', class_id: '1', section_id: '11', template_id: '2' })
  expect(JSON.parse(sent.time_data)).toMatchObject([
    {
      template_data_id: 200,
      body: 2,
      start_time: '09:00:00',
      subjects: { 2: 9 },
      passableSubjects: { 2: 9 },
    },
    { period_name: 'Snack', subjects: {} },
  ])
  expect(JSON.parse(sent.day_data).slice(0, 2)).toEqual([
    { day: '1', status: 0 },
    { day: '2', status: 1 },
  ])
  expect(service.sent('timeTableStoreAdmin')).toEqual([])
  expect(route().name).toBe('AddClassRotine')
})
