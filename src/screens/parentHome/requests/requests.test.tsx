import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { DatePickerProps } from '@/platform/datePicker'

/**
 * Set when the mocked picker renders, so it can be read only after a press on "Remind me later".
 */
let picker: DatePickerProps
jest.mock('@/platform/datePicker', () => ({
  // Draws nothing and keeps its latest props, so that a test can call `onChange` as if a day had
  // been picked.
  DatePicker: (props: DatePickerProps) => {
    picker = props
    return null
  },
}))
// The fixture is required inside the factory because jest lifts `jest.mock` above the imports.
jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())

import * as storage from '@/platform/storage'
import { WindowTop } from '@/platform/windows'
import { type Reply, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { AdmissionRequests } from './AdmissionRequests'
import type { AdmissionRequest } from './admissionRequest'
import { ConfirmationPop } from './ConfirmationPop'
import { YearConfirm } from './YearConfirm'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const request = (id: number, more: Partial<AdmissionRequest> = {}): AdmissionRequest => ({
  id,
  header: `Request ${id}`,
  admission_status: '1',
  ...more,
})
/**
 * No real layout happens under test, so the pages are told a width of 300 by hand.
 */
const layOut = () =>
  fireEvent(screen.getByTestId('pages'), 'layout', { nativeEvent: { layout: { width: 300 } } })
/**
 * 1500 ms is more than the pop-up's delay of 1000 ms, and the async form also lets the storage
 * reads finish.
 */
const arrive = () => act(() => jest.advanceTimersByTimeAsync(1500))

test('requests answered or opened before are not asked for again', async () => {
  // The same key that `seenKey(2)` builds, as if request 2 had been opened earlier.
  await storage.set('confirmation-2', '2')
  // Request 1 is answered and 2 was opened before, so both drop out. Request 3 is pending, and 4
  // is answered but has its reminder flag on, so these two remain.
  const record = [
    request(1, { admission_status: '2' }),
    request(2),
    request(3),
    request(4, { admission_status: '2', reminder_staus: 1 }),
  ]
  const confirm = jest.fn()
  render(<ConfirmationPop record={record} onConfirm={confirm} removeRecord={jest.fn()} />)
  expect(screen.queryByText('Parent Confirmations')).toBeNull()
  await arrive()
  layOut()
  expect(screen.getAllByText(/^Request/).map(({ children }) => children[0])).toEqual([
    'Request 3',
    'Request 4',
  ])
  // The second button belongs to request 4. Opening it closes the dialog for request 3 as well.
  fireEvent.press(screen.getAllByText('See more')[1])
  expect(confirm).toHaveBeenCalledWith(4)
  expect(screen.queryByText('Parent Confirmations')).toBeNull()
})

test('the question waits until a menu that the parent has opened meanwhile is closed', async () => {
  // Plays the part of the open menu: the pop-up keeps checking every 300 ms until this is
  // unmounted.
  const menu = render(<WindowTop />)
  render(<ConfirmationPop record={[request(8)]} onConfirm={jest.fn()} removeRecord={jest.fn()} />)
  await arrive()
  expect(screen.queryByText('Parent Confirmations')).toBeNull()
  menu.unmount()
  await arrive()
  expect(screen.getByText('Parent Confirmations')).toBeOnTheScreen()
})

test('coming back, the parent is only asked what the school still wants to know', async () => {
  // Keeps the resolver of each service call, so the test decides when a reply comes: `answers[0]`
  // is for the first visit, `answers[1]` for the return.
  const answers: ((requests: AdmissionRequest[]) => void)[] = []
  jest
    .spyOn(Services, 'studentGetParentAdmissionDetail')
    .mockImplementation(
      () =>
        new Promise(resolve => answers.push(data => resolve({ status: 'success', data } as Reply<never>))),
    )
  const listeners: [string, () => void][] = []
  // Has just the two methods that this test needs; the listeners are collected so that it can fire
  // their events itself.
  const navigation = {
    isFocused: () => true,
    addListener: (...listener: [string, () => void]) => {
      listeners.push(listener)
      return () => {}
    },
  }
  render(
    <NavigationContext.Provider value={navigation as never}>
      <AdmissionRequests isHeldBack={false} onOpen={jest.fn()} />
    </NavigationContext.Provider>,
  )
  await act(async () => answers[0]([request(1)]))
  await arrive()
  expect(screen.getByText('Parent Confirmations')).toBeOnTheScreen()

  for (const event of ['blur', 'focus'])
    act(() => {
      // Inside this loop `act` is the listener's callback and hides the imported `act` around it.
      for (const [name, act] of listeners) if (name === event) act()
    })
  await arrive()
  // The old reply still has request 1 pending, but it counts as outdated after the return, so the
  // dialog has to wait for the new one.
  expect(screen.queryByText('Parent Confirmations')).toBeNull()
  // Request 1 is now answered, so the dialog can only come back for request 5.
  await act(async () => answers[1]([request(1, { admission_status: '2' }), request(5)]))
  await arrive()
  expect(screen.getByText('Parent Confirmations')).toBeOnTheScreen()
})

test.each([
  ['N'.repeat(60), 'N'.repeat(60)],
  ['N'.repeat(61), `${'N'.repeat(50)}...`],
])('the name %s reads %s', (name, shown) => {
  render(<YearConfirm record={[request(1, { name })]} onPress={jest.fn()} />)
  layOut()
  expect(screen.getByText(shown)).toBeOnTheScreen()
})

test('a request waits until the day that the parent picks, and today is no such day', async () => {
  const update = jest
    .spyOn(Services, 'studentAdmissionParentUpdateReminderDate')
    .mockResolvedValue({ status: 'success' } as Reply<never>)
  const remove = jest.fn()
  // The first one has been answered: it isn't shown, and keeps its place in the list.
  const record = [request(6, { admission_status: '2' }), request(7, { start_date: 1, end_date: 9e9 })]
  render(<ConfirmationPop record={record} onConfirm={jest.fn()} removeRecord={remove} />)
  await arrive()
  layOut()
  fireEvent.press(screen.getByText('Remind me later'))
  // The limits are given in seconds and reach the picker in milliseconds: 1 becomes 1000 and 9e9
  // becomes 9e12.
  expect(picker).toMatchObject({ minimumDate: new Date(1000), maximumDate: new Date(9e12) })
  await act(async () => picker.onChange(new Date()))
  expect(update).not.toHaveBeenCalled()

  const day = new Date(Date.now() + 3 * 86_400_000)
  await act(async () => picker.onChange(day))
  expect(update).toHaveBeenCalledWith({ id: 7, reminder_date: dateToUnix(day) })
  // Position 1 in `record`, although request 7 is the only page shown.
  expect(remove).toHaveBeenCalledWith(1)
})
