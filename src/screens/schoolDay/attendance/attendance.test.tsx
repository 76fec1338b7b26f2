/*
 * Opens the attendance screen as a whole, with the service's answers set by the tests and the
 * camera replaced by a text that delivers a code when pressed. The tests check what was sent as
 * well as what is on the screen. They cover loading by month, reading the school from a code, and
 * the preview of absence requests.
 */
import { goBack, open, pass, press, screen, service } from '@test/app'

let mockCode = ''
jest.mock('@/platform/camera', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    Scanner: ({ onCode }: { onCode(text: string): void }) => (
      <Text onPress={() => onCode(mockCode)}>Camera</Text>
    ),
  }
})

/**
 * Takes the month counted from 1 and gives local midnight in seconds, hence the division here and
 * the multiplication wherever the clock is set.
 */
const at = (month: number, day: number) => new Date(2026, month - 1, day).getTime() / 1000
// Fixes the day at 14 May 2026, which makes April the previous month.
beforeEach(() => jest.setSystemTime(at(5, 14) * 1000))

test('the month on show is loaded anew on return, and a failed one shows no other month’s figures', async () => {
  service.answer('getAttendanceHomescreentParent', {
    chatData: { totalDays: 77 },
    calenderData: { '2026-04-02': 'Absent' },
  })
  await open('AttandanceX')
  await press('Previous month', 'Add')
  await goBack()
  const april = { start_date: `${at(4, 1)}`, end_date: `${at(4, 30)}` }
  // The first request is for May and is cut off. April is asked for twice: on turning to it, and
  // again on coming back from the form that "Add" opened.
  expect(service.sent('getAttendanceHomescreentParent').slice(1)).toEqual([april, april])
  expect(screen.getByText('77')).toBeOnTheScreen()
  expect(screen.getByLabelText('2026-04-02, Absent')).toBeOnTheScreen()

  service.refuse('getAttendanceHomescreentParent', 'Not counted yet')
  await press('Previous month')
  expect(screen.getByText('Not counted yet')).toBeOnTheScreen()
  expect(screen.queryByText('77')).toBeNull()
  // The calendar has moved to March although its load failed, and the day carries no mark.
  expect(screen.getByLabelText('2026-03-01')).toBeOnTheScreen()
})

// Two, three and four parts all lead to the same school; one part, or text that is no code, leads
// to none and must send nothing.
test.each([
  [btoa('alpha-7'), '7'],
  [btoa('a-7-b'), '7'],
  [btoa('a-b-7-c'), '7'],
  [btoa('alpha'), undefined],
  ['no code!', undefined],
])('the code %s names the school %s', async (code, school) => {
  mockCode = code
  await open('AttandanceX', { as: 'student' })
  await press('Mark Out', 'Camera')
  await pass()
  expect(service.sent('attendanceUpdateInOutAdmin')).toMatchObject(
    school ? [{ school_id: school, mark_status: 'out' }] : [],
  )
  expect(
    screen.getByText(school ? 'This code belongs to another school.' : 'Invalid QR Code'),
  ).toBeOnTheScreen()
})

// The last column serves twice: as the number of "See all" links, and as the number of replies
// found after opening. The first case has the reply date "0", which counts as unanswered, so its
// message must stay hidden.
test.each([
  [3, /^By : Priya$/i, '0', 0],
  [4, /^Priya$/, at(5, 2), 1],
])('of %i requests three are shown, and one opens', async (length, name, reply_on, more) => {
  const request = { name: 'Priya', start_date: at(5, 1), reply_on, reply_msg: 'Get well' }
  service.answer('getAttendanceHomescreentParent', { absentData: Array.from({ length }, () => request) })
  await open('AttandanceX')
  expect(screen.getAllByText(name)).toHaveLength(3)
  expect(screen.queryAllByText(/^See all/i)).toHaveLength(more)
  await press(name)
  expect(screen.getByText('01 May, 12:00 AM')).toBeOnTheScreen()
  expect(screen.queryAllByText('Get well')).toHaveLength(more)
})
