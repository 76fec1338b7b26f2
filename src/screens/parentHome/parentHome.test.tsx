import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { FlatList, ScrollView } from 'react-native'

jest.mock('@/platform/storage', () => require('@/store/memoryStorage.fixture').memoryStorage())

import * as storage from '@/platform/storage'
import { type Reply, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { send } from '@/store'
import { AdmissionRequests } from './AdmissionRequests'
import type { AdmissionRequest } from './admissionRequest'
import { ConfirmationPop } from './ConfirmationPop'
import { dueFees, readDashboard } from './dashboardRecord'
import { Feeds } from './Feeds'
import type { FeedItem } from './feed'
import { Home } from './Home'
import { Post } from './Post'
import { remindersOf } from './reminders'
import { YearConfirm } from './YearConfirm'

const at = (day: number, hour = 0, minute = 0) => dateToUnix(new Date(2027, 2, day, hour, minute))

test.each([
  ['nothing', undefined],
  ['sections of the wrong kind', { feeData: [], eventData: {}, studentAttendance: null, slider_fee_data: 3 }],
])('a dashboard of %s has empty sections', (_case, data) => {
  const record = readDashboard(data)
  expect(record).toMatchObject({ feeData: {}, eventData: [], holidayData: [] })
  expect(record.studentAttendance).toEqual({ month: {}, year: {} })
  expect(dueFees(record)).toEqual([])
})

test.each([
  ['active', 'AdmissionConfirmed'],
  ['closed', 'AdmissionRejected'],
])('a family whose admission is %s sees %s and nothing else', (pre_admission_status, name) => {
  const userData = { user_id: 5, pre_admission: 1, status: 'Pre-Admission', pre_admission_status }
  send({ type: 'ADD_USER_DATA', payload: { userGroups: [], userId: 5, isloggedIn: true, userData } })
  const reset = jest.fn()
  const { toJSON } = render(createElement(Home, { navigation: { reset }, route: {} } as never))
  expect(reset.mock.calls).toEqual([[{ index: 0, routes: [{ name }] }]])
  expect(toJSON()).toBeNull()
})

describe('reminders', () => {
  const entry = { id: 9, module_id: 21, name: 'Science Fair', schedule_date: at(4, 18) }
  const times = (calendar: Parameters<typeof remindersOf>[0]) =>
    remindersOf(calendar, 7).map(reminder => reminder.at)

  test('homework is announced ten minutes ahead, with what a tap opens', () => {
    const [reminder] = remindersOf({ homework: [{ ...entry, description: '' }] }, 7)
    expect(reminder).toMatchObject({
      at: at(4, 17, 50),
      message: '10 minutes to go',
      data: { module_id: 21, user_id: 7, meta_data: '[{"record_id":9,"notification_type":1}]' },
    })
  })
  test('an event is announced on its date and before its start', () =>
    expect(times({ event: [{ ...entry, start_date: at(5), time: '12:30 PM' }] })).toEqual([
      at(4, 18),
      at(5, 12, 20),
    ]))
  test('a fee is announced on each of the ten evenings before it is due', () => {
    const evenings = times({ student_installment: [{ ...entry, schedule_date: at(20) }] })
    expect(evenings).toHaveLength(10)
    expect(evenings.at(-1)).toBe(at(19, 18))
  })
})

describe('the school’s requests', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())
  const request = (id: number, more: Partial<AdmissionRequest> = {}): AdmissionRequest => ({
    id,
    header: `Request ${id}`,
    admission_status: '1',
    ...more,
  })
  const arrive = () => act(() => jest.advanceTimersByTimeAsync(1500))

  test('those answered or opened before are not asked for again', async () => {
    await storage.set('confirmation-2', '2')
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
    fireEvent(screen.UNSAFE_getByType(ScrollView), 'layout', { nativeEvent: { layout: { width: 300 } } })
    expect(screen.getAllByText(/^Request/).map(({ children }) => children[0])).toEqual([
      'Request 3',
      'Request 4',
    ])
    fireEvent.press(screen.getAllByText('See more')[1])
    expect(confirm).toHaveBeenCalledWith(4)
    expect(screen.queryByText('Parent Confirmations')).toBeNull()
  })

  test('coming back, the parent is only asked what the school still wants to know', async () => {
    const answers: ((requests: AdmissionRequest[]) => void)[] = []
    jest
      .spyOn(Services, 'studentGetParentAdmissionDetail')
      .mockImplementation(
        () =>
          new Promise(resolve => answers.push(data => resolve({ status: 'success', data } as Reply<never>))),
      )
    const listeners: [string, () => void][] = []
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
        for (const [name, act] of listeners) if (name === event) act()
      })
    await arrive()
    expect(screen.queryByText('Parent Confirmations')).toBeNull()
    await act(async () => answers[1]([request(1, { admission_status: '2' }), request(5)]))
    await arrive()
    expect(screen.getByText('Parent Confirmations')).toBeOnTheScreen()
  })

  test.each([
    ['N'.repeat(60), 'N'.repeat(60)],
    ['N'.repeat(61), `${'N'.repeat(50)}...`],
  ])('the name %s reads %s', (name, shown) => {
    render(<YearConfirm record={[request(1, { name })]} onPress={jest.fn()} />)
    fireEvent(screen.getByTestId('pages'), 'layout', { nativeEvent: { layout: { width: 300 } } })
    expect(screen.getByText(shown)).toBeOnTheScreen()
  })
})

describe('the feed', () => {
  const post = (info: Partial<FeedItem['info']>) => {
    const open = jest.fn()
    const item = { created_date: at(5, 9), info: { module_id: '7', record_id: 3, ...info } }
    render(<Post item={item} open={open} />)
    return open
  }

  test('holds what belongs to a module, day by day, until there is something newer', async () => {
    const item = (day: number, title: string, module_id = '7') => ({
      created_date: at(day, 1),
      info: { module_id, record_id: day, title },
    })
    const feed = jest.spyOn(Services, 'getFeeds')
    const answer = (data: object[]) => feed.mockResolvedValueOnce({ status: 'success', data } as Reply<never>)
    answer([item(4, 'Old: bus'), item(5, 'New: bus'), item(5, 'Lost: bus', ''), {}])
    render(createElement(Feeds, { navigation: {}, route: {} } as never))
    await act(async () => {})
    const shown = () =>
      screen.getAllByText(/^ ?(bus|\d\d \w+, 2027)$/).map(({ props }) => `${props.children}`)
    const days = shown()
    expect(days).toEqual(['05 Mar, 2027', ' bus', '04 Mar, 2027', ' bus'])
    answer([])
    await act(async () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh())
    expect(feed).toHaveBeenCalledTimes(2)
    expect(shown()).toEqual(days)
  })

  test('a title keeps the colons of its subject', () => {
    post({ title: 'Meeting: 10:30 AM' })
    expect(screen.getByText(' 10:30 AM')).toBeOnTheScreen()
  })

  test.each<[string, Partial<FeedItem['info']>, string]>([
    ['a class that goes on', { record_data: { schedule_type: '0', meeting_expired: 9e9 } }, 'Join Now'],
    [
      'a class that is over',
      { record_data: { schedule_type: '0', meeting_expired: 1 } },
      'Status : Finished',
    ],
    ['a class without data', {}, 'Status : Finished'],
  ])('%s', (_case, info, text) => {
    post({ module_id: '30', ...info })
    expect(screen.getByText(text)).toBeOnTheScreen()
  })

  test('a due fee leads to the fees, a paid one to its receipt', () => {
    const open = post({ module_id: '6', description: 'Due soon', record_data: [] })
    fireEvent.press(screen.getByText('Pay Now'))
    expect(open).toHaveBeenCalledWith('Fees')
    post({ module_id: '6', record_data: { total_collect_amount: '500.00' } })
    expect(screen.getByText('Download Reciept')).toBeOnTheScreen()
  })
})
