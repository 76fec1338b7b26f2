import { CommonActions } from '@react-navigation/native'
import { goBack, open, pass, press, screen, scrollToEnd, service } from '@test/app'
import { turn } from '@test/front'
import { pick } from '@test/pickers'
import { act } from '@testing-library/react-native'
import { FlatList } from 'react-native'
import { navigationRef } from '@/session/navigator'
import { day } from '../../../sample/school/time'

jest.mock('@/platform/datePicker', () => require('@test/pickers'))

/** The phone is taken up again, at eight in the morning of a day some days from now. */
async function wake(days: number) {
  jest.setSystemTime(day(days, 8) * 1000)
  await turn('active')
}

/** How often a call was made, further pages aside. */
const asked = (call: Parameters<typeof service.sent>[0]) =>
  service.sent(call).filter(({ page = '0' }) => page === '0').length

test.each([
  ['Home', 'parent', ['getDashboardDataParent', 'getModuleLogParent']],
  ['Home', 'admin', ['getDashBoard', 'getModuleLogParent']],
  ['Search', 'teacher', ['getModuleLogParent']],
  ['Feeds', 'parent', ['getFeeds']],
  ['InstaAlertX', 'parent', ['getInstaAlertListParent']],
  ['DiaryScreen', 'parent', ['getSchoolDiaryListParent']],
  ['Bustracking', 'parent', ['BusJourneyGetdetailsParent', 'BusGetAttendancedetailsParent']],
] as const)('%s of the %s asks anew on a new day, once', async (name, as, calls) => {
  await open(name, { as })
  expect(calls.map(asked)).toEqual(calls.map(() => 1))
  await wake(1)
  expect(calls.map(asked)).toEqual(calls.map(() => 2))
})

test.each([
  ['parent', 'getDashboardDataParent', 'View'],
  ['admin', 'getDashBoard', 'See All'],
] as const)('the home of the %s that lies beneath another page asks once, too', async (as, call, way) => {
  await open('Home', { as })
  await press(way)
  await wake(1)
  await goBack()
  expect(asked(call)).toBe(2)
})

test('before the network is back the feed’s old posts stay, under their day', async () => {
  const post = (title: string, days: number) => ({
    created_date: day(days, 7),
    info: { module_id: '7', record_id: days, title },
  })
  service.answer('getFeeds', [post('Alert: Rain', 0)])
  await open('Feeds')
  expect(screen.getByText('Today')).toBeOnTheScreen()

  service.fail('getFeeds')
  await wake(1)
  expect(screen.getByText('Yesterday')).toBeOnTheScreen()
  expect(screen.getByText(' Rain')).toBeOnTheScreen()

  service.mend()
  service.answer('getFeeds', [post('Alert: Sun', 0)])
  await pass(1000)
  expect(screen.getByText('Today')).toBeOnTheScreen()
  expect(screen.getByText(' Sun')).toBeOnTheScreen()
})

test('a list that asks for nothing on a new day has its rows under the right heading', async () => {
  service.answer('getDiaryListAdmin', [{ id: 1, created_date: day(0, 7) }])
  await open('SchoolDiary')
  expect(screen.getByText('Today')).toBeOnTheScreen()
  await wake(1)
  expect(screen.getByText('Yesterday')).toBeOnTheScreen()
})

test.each([
  ['DiaryScreen', 'getSchoolDiaryListParent'],
  ['InstaAlertX', 'getInstaAlertListParent'],
] as const)('%s, left open far down, begins at its top on a new day', async (name, call) => {
  const rows = Array.from({ length: 30 }, (_, id) => ({ id, dairy_activity_id: id, created_at: day(0, 7) }))
  service.answer(call, ({ page }) => page(rows))
  await open(name)
  await scrollToEnd()
  // Else the end of its one page is in view, and leads to all others again.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation()
  await wake(1)
  expect(scroll).toHaveBeenLastCalledWith({ offset: 0, animated: false })
})

test('the entry of a feed post stays in view, though its diary is just coming anew', async () => {
  const ways: string[] = []
  for (const way of ['scrollToIndex', 'scrollToOffset'] as const)
    jest.spyOn(FlatList.prototype, way).mockImplementation(() => void ways.push(way))
  service.answer('getSchoolDiaryListParent', [{ dairy_activity_id: 7, created_at: day(0, 7) }])
  await open('Diary', { params: undefined })
  const release = service.hang('getSchoolDiaryListParent')
  await wake(1)
  act(() => navigationRef.dispatch(CommonActions.navigate('Diary', { id: 7 })))
  await release()
  expect(ways.at(-1)).toBe('scrollToIndex')
})

describe('today’s attendance doesn’t go to yesterday', () => {
  test('when a teacher searches anew, and the register of the day before says so', async () => {
    service.answer('getStudentAttendanceDataAdmin', [{ name: 'Aarav' }])
    await open('Attendance', { as: 'teacher' })
    await wake(0)
    await press('Select Class', 'III', 'Select Section', 'A')
    await pick('Select Date', new Date())
    await press('Search')
    expect(screen.getByText('Today')).toBeOnTheScreen()
    await wake(1)
    expect(screen.getByText('Yesterday')).toBeOnTheScreen()
    await goBack()
    await press('Search')
    expect(screen.getAllByText('Select Date')).toHaveLength(2)
    expect(screen.getByText('III')).toBeOnTheScreen()
    expect(service.sent('getStudentAttendanceDataAdmin')).toHaveLength(1)
  })

  test('when the office marks the staff', async () => {
    service.answer('getStaffAttendanceDataAdmin', [{ name: 'Kavita' }])
    await open('ManualStaffAtt')
    await wake(1)
    await press('Select All Staff', 'Update Attendace')
    expect(service.sent('updateStaffAttendanceDataAdmin')).toMatchObject([{ date: `${day(0)}` }])
  })
})

test('the bus of the day before goes, and what was chosen stays', async () => {
  await open('Bustracking')
  expect(screen.getByText('Bus Attendant')).toBeOnTheScreen()
  service.refuse('BusJourneyGetdetailsParent', 'No bus today')
  await wake(1)
  expect(screen.getByText('No bus today')).toBeOnTheScreen()
  expect(screen.queryByText('Bus Attendant')).toBeNull()

  await press('Attendance')
  await wake(2)
  expect(screen.getByLabelText('Previous month')).toBeOnTheScreen()
})
