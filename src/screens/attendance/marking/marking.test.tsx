import { open, pass, press, route, screen, service } from '@test/app'
import { pick } from '@test/pickers'
import * as people from '@/components/blocks/PersonRow'
import type { StudentRow } from './register'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

const at = (day: number, hour = 0, minute = 0) => new Date(2026, 4, day, hour, minute)
const seconds = (day: number) => at(day).getTime() / 1000
beforeEach(() => jest.setSystemTime(at(14, 9, 30)))

const early = { own: 'a', name: 'Early', status: '1', in_time: '08:05:00', out_time: '14:00:00' }
const untaken = { own: 'b', name: 'Untaken', status: '0' }
const halfDay = { own: 'c', name: 'Half', status: '3' }
const openClass = (data: StudentRow[], hasUpdateAccess = true) =>
  open('SearchedStudents', {
    as: 'teacher',
    params: {
      data,
      SelectedClassID: 6,
      SelectedSectionID: 61,
      SelectedDateTimeStamp: seconds(13),
      hasUpdateAccess,
    },
  })
const sentStudents = () =>
  JSON.parse(service.sent('updateStudentAttendanceDataAdmin').at(-1)?.student_data as string)

describe('a class', () => {
  test('goes back with its chosen rows whole, and keeps a recorded arrival', async () => {
    await openClass([early, untaken, halfDay])
    expect(screen.getByText('Not taken: 2')).toBeOnTheScreen()
    await press('Update')
    expect(screen.getByText('Please select atleast one student!')).toBeOnTheScreen()
    await press('OK', 'Mark All Present', 'Early: Present', 'Select All Students', 'Select Half', 'Update')
    expect(service.sent('updateStudentAttendanceDataAdmin')).toMatchObject([
      { class_id: '6', section_id: '61', date: String(seconds(13)) },
    ])
    expect(sentStudents()).toEqual([
      { ...early, inTime: '8:05 AM', outTime: '2:00 PM', isSelected: true },
      { ...untaken, status: '1', in_time: '09:30:00', inTime: '09:30 AM', isSelected: true },
    ])
    await press('Ok')
    expect(route().name).toBe('main')
  })

  test('keeps its marks when the update is refused', async () => {
    service.refuse('updateStudentAttendanceDataAdmin', 'The day is closed')
    await openClass([early])
    await press('Early: Absent', 'Select Early', 'Update')
    expect(screen.getByText('The day is closed')).toBeOnTheScreen()
    await press('Ok', 'Update')
    expect(sentStudents()).toMatchObject([{ status: '2', in_time: null, inTime: null, out_time: '14:00:00' }])
  })

  test.each([
    [/In Time/, at(14, 14, 1), 'In time cannot be greater than out time'],
    [/Out Time/, at(14, 8, 4), 'Out time cannot be less than in time '],
    [/In Time/, at(14, 14, 0), '02:00 PM'],
  ])('takes a time only when nobody leaves before arriving: %s %s', async (button, time, text) => {
    await openClass([early])
    await pick(button, time)
    expect(screen.getByText(text)).toBeOnTheScreen()
    expect(screen.queryAllByText('8:05 AM')).toHaveLength(text === '02:00 PM' ? 0 : 1)
  })

  test('can’t be changed without the update right', async () => {
    await openClass([untaken, { name: 'New' }], false)
    await press('Select Untaken')
    expect(screen.getByText("You don't have permission to update already marked student!")).toBeOnTheScreen()
    await press('OK', 'Select New', 'Update')
    expect(screen.getByText("Sorry! You don't have the permission to update.")).toBeOnTheScreen()
    expect(service.sent('updateStudentAttendanceDataAdmin')).toEqual([])
  })

  test('draws only the row that is marked', async () => {
    const drawn = jest.spyOn(people, 'PersonRow')
    await openClass(Array.from({ length: 60 }, (_, place) => ({ name: `Child ${place}` })))
    drawn.mockClear()
    await press('Child 3: Present')
    expect(drawn.mock.calls.map(([{ name }]) => name)).toEqual(['Child 3'])
    expect(screen.getByText('Present: 1')).toBeOnTheScreen()
    drawn.mockRestore()
  })
})

describe('the staff', () => {
  test('of a large school come in one answer', async () => {
    const staff = Array.from({ length: 250 }, (_, at) => ({ name: `Teacher ${at}`, staff_id: at }))
    service.answer('getStaffAttendanceDataAdmin', ({ page }) => page(staff))
    await open('ManualStaffAtt')
    expect(screen.getByText('Teacher 249')).toBeOnTheScreen()
    expect(service.sent('getStaffAttendanceDataAdmin')).toHaveLength(1)
  })

  test('are marked for the day on show, whichever reply comes last', async () => {
    await open('ManualStaffAtt')
    await press('Select All Staff')
    const answerLate = service.hang('getStaffAttendanceDataAdmin')
    await pick(/^Select Date /, at(12, 9))
    await pick(/^Select Date /, at(13, 9))
    await press('Update Attendace')
    expect(screen.getByText('Please select atleast one staff!')).toBeOnTheScreen()
    await press('OK', 'Rukmini Gaikwad: Absent', 'Select Rukmini Gaikwad')
    await answerLate()
    await press('Update Attendace')

    expect(screen.getByText('Attendace updated sucessfully !')).toBeOnTheScreen()
    const [{ staff_data, ...rest }] = service.sent('updateStaffAttendanceDataAdmin')
    expect(rest).toEqual({ date: String(seconds(13)) })
    expect(JSON.parse(staff_data as string)).toMatchObject([{ name: 'Rukmini Gaikwad', status: '2' }])
  })

  test('have no rows on a holiday', async () => {
    await open('ManualStaffAtt')
    await pick(/^Select Date /, at(10, 9))
    await pass()
    expect(screen.getByText('Today is holiday')).toBeOnTheScreen()
    await press('OK')
    expect(screen.getByText('No result found')).toBeOnTheScreen()
    expect(screen.queryByText(/Update Attendace|Retry/)).toBeNull()
  })

  test('are all sent by the older screen, which then shows what is stored', async () => {
    await open('StudentAttandence')
    await press('Search', 'OK')
    expect(service.sent('getStaffAttendanceDataAdmin')).toEqual([])
    await pick(/^Select Date /, at(10, 9))
    await press('Search')
    expect(screen.getByText('Today is holiday')).toBeOnTheScreen()
    await pick(/^Select Date /, at(13, 9))
    await press('Search', 'Mark All Half Leave', 'Meera Iyer: Present', 'Update Attendace')

    const rows = JSON.parse(service.sent('updateStaffAttendanceDataAdmin')[0].staff_data as string)
    expect(rows).toHaveLength(service.school.staff.length)
    expect(rows.slice(0, 2)).toMatchObject([{ status: '1', isSelected: false }, { status: '3' }])
    expect(service.sent('getStaffAttendanceDataAdmin')).toEqual(
      [10, 13, 13].map(day => ({ date: String(seconds(day)) })),
    )
    expect(screen.getByLabelText('Kavita Joshi: Half Leave')).toBeChecked()
    expect(screen.getByLabelText('Mark All Half Leave')).not.toBeChecked()
  })
})

test('the older screen marks a class, too, keeps the marks of both sides, and leads on with what was chosen', async () => {
  await open('StudentAttandence', { as: 'teacher' })
  await pick(/^Select Date /, at(13, 9))
  await press('Search', 'Meera Iyer: Absent')
  await press('Student', 'Select Class', 'III', 'Select Section', 'A')
  await pick(/^Select Date /, at(13, 9))
  await press('Search', 'Aarav Sharma: Not Taken')
  expect(screen.queryByText('Mark All Not Taken')).toBeNull()
  await press('Staff')
  expect(screen.getByLabelText('Meera Iyer: Absent')).toBeChecked()
  await press('Student', 'Update Attendace')

  const [{ student_data, ...rest }] = service.sent('updateStudentAttendanceDataAdmin')
  expect(rest).toEqual({ class_id: '6', section_id: '61', date: String(seconds(13)) })
  const sent: StudentRow[] = JSON.parse(student_data as string)
  expect(sent.map(({ status }) => status)).toEqual(['0', ...Array(8).fill('1')])
  expect(screen.getByLabelText('Aarav Sharma: Not Taken')).toBeChecked()
  await press('More options', 'Reports')
  const params = { SelectedClassID: 6, SelectedSectionID: 61, SelectedDateTimeStamp: seconds(13) }
  expect(route()).toMatchObject({ name: 'ReportStudentView', params })
})
