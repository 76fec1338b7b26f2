/*
 * Runs the attendance page against spied services, a fixed clock and a hand-made navigation
 * object. Before each test the user is signed in, every service gets a default reply and the page
 * is opened, so a test only overrides what differs. Replies are promises and the clock stands
 * still, so each press is followed by `pass` before the screen is read.
 */
import { NavigationContext } from '@react-navigation/native'
import { pass } from '@test/time'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { type Reply, Services } from '@/services'
import { send } from '@/store'
import { MyAttendance } from './MyAttendance'

/**
 * Jest lifts `jest.mock` calls above the imports and lets their factories use only outer variables
 * whose names begin with `mock`. The value is read at the press, so a test can set it beforehand.
 */
let mockCode = ''
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())
jest.mock('@/platform/permissions', () => ({ request: async () => 'granted' }))
// The camera becomes a text that hands over `mockCode` when it is pressed. `react-native` is
// required inside the factory because the factory can't reach the file's imports.
jest.mock('@/platform/camera', () => {
  const { Text } = jest.requireActual('react-native')
  return {
    Scanner: ({ onCode }: { onCode(text: string): void }) => (
      <Text onPress={() => onCode(mockCode)}>Camera</Text>
    ),
  }
})

const reply = (data: unknown, message = '') => ({ status: 'success', data, message }) as Reply<never>
/**
 * Gives local midnight as a text in whole seconds. The month counts from 1 here, while `Date`
 * counts from 0: `seconds(5, 1)` is the first of May.
 */
const seconds = (month: number, day: number) => `${new Date(2026, month - 1, day).getTime() / 1000}`
const month = jest.spyOn(Services, 'myStaffAttendance')
const settings = jest.spyOn(Services, 'attendanceStaffSettingShowAdmin')
const times = jest.spyOn(Services, 'myStaffAttendanceDetail')
const mark = jest.spyOn(Services, 'updateStaffAttendanceMarkInOutAdmin')

/**
 * Holds what the page subscribes to, so that `happens` can fire an event by its name.
 * Unsubscribing removes nothing; the list is emptied before each test instead.
 */
let listeners: { event: string; listener(): void }[] = []
const navigation = {
  navigate: jest.fn(),
  isFocused: () => true,
  addListener: (event: string, listener: () => void) => {
    listeners.push({ event, listener })
    return () => {}
  },
}
/**
 * The async `act` lets the promises that the listeners start settle, and their state changes be
 * applied, before the test goes on.
 */
const happens = (name: string) =>
  act(async () => {
    for (const { event, listener } of listeners) if (event === name) listener()
  })

// The clock is set before the page opens, because the page starts at the current month: 14 May
// 2026, nine o'clock. `clearAllMocks` forgets the calls but keeps the replies, so the defaults are
// set anew for each test.
beforeEach(async () => {
  jest.useFakeTimers({ now: new Date(2026, 4, 14, 9) })
  jest.clearAllMocks()
  listeners = []
  const userData = { user_id: 41 }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 41, isloggedIn: true, userData } })
  settings.mockResolvedValue(reply({ staff_mark_attendance: 'yes' }))
  times.mockResolvedValue(reply([]))
  // The count of 99 is there to be recognised: a later test looks for that figure to see whether
  // an old month is still on show.
  month.mockResolvedValue(
    reply({ calenderData: { '2026-05-14': 'Half-late' }, chatData: { workingDays: 99 } }),
  )
  mark.mockResolvedValue(reply([], 'Marked in.'))
  await open()
})

async function open() {
  render(
    <NavigationContext.Provider value={navigation as never}>
      <MyAttendance {...({ navigation } as unknown as ComponentProps<typeof MyAttendance>)} />
      <DialogHost />
    </NavigationContext.Provider>,
  )
  await pass(0)
}
// Real timers come back after each test, so the fake clock doesn't leak into the next one.
afterEach(() => jest.useRealTimers())

test('the month on show is the one that is asked for, also on coming back', async () => {
  expect(month).toHaveBeenLastCalledWith({ start_date: seconds(5, 1), end_date: seconds(5, 31) })
  expect(screen.getAllByText('Present')).toHaveLength(2)
  fireEvent.press(screen.getByLabelText('Previous month'))
  await pass(0)
  const april = { start_date: seconds(4, 1), end_date: seconds(4, 30) }
  expect(month).toHaveBeenLastCalledWith(april)
  await happens('blur')
  await happens('focus')
  // The three requests are the one on opening, the one for April and the one on focus. The last
  // must ask for April again, not fall back to May.
  expect(month).toHaveBeenCalledTimes(3)
  expect(month).toHaveBeenLastCalledWith(april)
})

test('while another month is on its way the page says so', async () => {
  expect(screen.getByText('In Time : --')).toBeOnTheScreen()
  // This promise never settles, which holds the page in its loading state for as long as the test
  // looks.
  month.mockReturnValueOnce(new Promise(() => {}))
  fireEvent.press(screen.getByLabelText('Next month'))
  await pass(0)
  expect(screen.queryByText('In Time : --')).toBeNull()
})

test('a month that can’t be loaded shows no figures of another one', async () => {
  // The service rejects with a plain text here, and that very text is expected on the page.
  month.mockRejectedValueOnce('Closed')
  fireEvent.press(screen.getByLabelText('Next month'))
  await pass(0)
  expect(screen.getByText('Closed')).toBeOnTheScreen()
  expect(screen.queryByText('99')).toBeNull()
})

test('a day that is pressed again shows the times of a mark made since', async () => {
  // The same day is pressed twice, first with an empty out time and then with one filled in. Times
  // remembered from the first press would make the test fail.
  for (const out_time of ['', '04:30 PM']) {
    times.mockResolvedValue(reply([{ out_time }]))
    fireEvent.press(screen.getByText('14'))
    await pass(0)
  }
  expect(screen.getByText('Out Time : 04:30 PM')).toBeOnTheScreen()
})

test('a page that opened without a connection offers to mark in after "Retry", whatever the month lacks', async () => {
  // The page that `beforeEach` opened has to go first, since this test is about opening while both
  // requests fail. Each rejection holds for one call, so "Retry" meets the default settings again.
  screen.unmount()
  settings.mockRejectedValueOnce(undefined)
  month.mockRejectedValueOnce(undefined)
  await open()
  // The fields are present but `null`, which default values for `undefined` don't catch.
  month.mockResolvedValue(reply({ calenderData: null, chatData: null, absentData: null }))
  fireEvent.press(screen.getByText('Retry'))
  await pass(0)
  expect(screen.getByText('Mark In')).toBeOnTheScreen()
})

// A good code is the base64 of two parts joined by a dash, the second being the school's id:
// 'alpha-7' leads to `school_id` '7'. Three parts are refused, and so is a text that isn't base64
// at all. The two refusals differ in the spelling of "QR", so the rows also tell which answer was
// given.
test.each([
  ['of the school', btoa('alpha-7'), 'Marked in.', 1],
  ['with a part too many', btoa('alpha-7-1'), 'Invalid QR Code', 0],
  ['of somebody else', 'https://example.in', 'Invalid Qr Code', 0],
])('a code %s', async (_case, text, answer, calls) => {
  mockCode = text
  fireEvent.press(screen.getByText('Mark In'))
  await pass(0)
  fireEvent.press(screen.getByText('Camera'))
  await pass(0)
  // The answer may take up to a second of the clock to show, so the time is moved on before the
  // dialog is read.
  await pass(1000)
  expect(screen.getByText(answer)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
  // Closing the dialog must leave no camera open, whether the code was accepted or not.
  expect(screen.queryByText('Camera')).toBeNull()
  expect(mark).toHaveBeenCalledTimes(calls)
  if (calls)
    expect(mark).toHaveBeenCalledWith(
      expect.objectContaining({ staff_id: 41, mark_status: 'in', school_id: '7' }),
    )
})
