import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { FlatList } from 'react-native'

import { dueFees } from '@/components/payments/AdditionalFeesAccordian'
import { forgetBooked } from '@/payments/keptPayments'
import { type Reply, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { send } from '@/store'
import { askForDashboard, readDashboard } from './dashboard/dashboardRecord'
import { Feeds } from './feed/Feeds'
import type { FeedItem } from './feed/feed'
import { Post } from './feed/Post'
import { Home } from './Home'
import { remindersOf } from './reminders'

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

test('an answer that was on its way when a payment was booked never offers that fee', async () => {
  const answer = (...fees: object[]) => ({ status: 'success', data: { slider_fee_data: fees } })
  const trip = { moduleId: '121', recordId: 7, orderId: 9, since: 0, amount: '5' }
  jest
    .spyOn(Services, 'getDashboardDataParent')
    .mockImplementationOnce(async () => {
      await forgetBooked({ ...trip, confirm: 'feeProcessAdditionalFeePayment' })
      return answer({ id: 7 }) as Reply<never>
    })
    .mockResolvedValueOnce(answer() as Reply<never>)
  expect(await askForDashboard()).toEqual(answer())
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
  test('what has no name is announced without one', () => {
    const nameless = { ...entry, name: null, schedule_date: at(20) }
    const event = [{ ...nameless, start_date: at(5), time: '12:30 PM' }]
    const [early, late, fee] = remindersOf({ event, student_installment: [nameless] })
    expect([early.title, late.title, fee.title]).toEqual(['Event Reminder', 'Event', 'Fee Reminder'])
    expect(fee.message).toMatch(/^Your child's fee is due on 20 Mar, 2027/)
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
