/*
 * Tests the alerts screen against a mocked service and the real store. Each test starts with open,
 * which mocks the answers, sets the unread counter and renders, and then compares what is on the
 * screen with the counter and the calls to studentUpdateLog.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createElement } from 'react'
import { FlatList } from 'react-native'
import { type Reply, Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import { send, store } from '@/store'
import { InstaAlertX } from './InstaAlertX'

/**
 * Unread and with a fixed time by default; more comes last and so overrides any field.
 */
const alertOf = (id: number, more = {}) => ({
  id,
  category_name: `Notice ${id}`,
  comment: `Text ${id}`,
  created_at: dateToUnix(new Date(2027, 2, 3, 9)),
  insta_alert_type: '1',
  view_status: 0,
  ...more,
})
/**
 * An empty async act lets the promises already resolved run on and React apply their updates.
 */
const settle = () => act(async () => {})
const unread = () => store.getState().CommonCMPTReducer.instaCounters
const log = jest.spyOn(Services, 'studentUpdateLog')

/**
 * The store outlives a test, so the counter is put back to 2 and the log's calls are cleared each
 * time. The mocks must stand before render, because the list is asked for on mounting.
 */
async function open(alerts: object[], notification_data?: object) {
  jest
    .spyOn(Services, 'getInstaAlertListParent')
    .mockResolvedValue({ status: 'success', data: alerts, page: 0 } as Reply<never>)
  log.mockClear().mockResolvedValue({ status: 'success' } as Reply<never>)
  send({ type: 'ADD_COUNTERS', payload: { type: 'insta', counter: 2 } })
  render(createElement(InstaAlertX, { navigation: {}, route: { params: { notification_data } } } as never))
  await settle()
}

test('opening an alert counts it as read once, however often it is pressed', async () => {
  // The third alert has a created_at that is no timestamp; the list has to draw the others
  // regardless.
  await open([alertOf(1), alertOf(2), alertOf(3, { created_at: 'soon' })])
  fireEvent.press(screen.getByText('Notice 1'))
  expect(screen.getByText(/Text 1/)).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Notice 1'))
  await settle()
  fireEvent.press(screen.getByText('Notice 1'))
  await settle()
  // Three presses open, close and open again, yet one report is sent and the counter falls once,
  // from 2 to 1.
  expect(log.mock.calls).toEqual([[{ id: 1, module_name: 'instaAlert' }]])
  expect(unread()).toBe(1)
  expect(screen.getByText(/Text 1/)).toBeOnTheScreen()
})

test('an alert that could not be reported stays unread, and opens all the same', async () => {
  await open([alertOf(1)])
  // Set after open, which would otherwise replace the mock's behaviour; only the next report
  // fails.
  log.mockRejectedValueOnce(undefined)
  fireEvent.press(screen.getByText('Notice 1'))
  await settle()
  expect(screen.getByText(/Text 1/)).toBeOnTheScreen()
  expect(unread()).toBe(2)
})

// The columns are the case's name, the alert's view_status and the counter expected at the end: a
// new alert takes 2 down to 1, a known one leaves it at 2.
test.each([
  ['new', 0, 1],
  ['known', 1, 2],
])('a notification opens its %s alert', async (_case, view_status, left) => {
  // The notification gives its id as the text '2' while the alert has the number 2; they must
  // still match.
  await open([alertOf(1), alertOf(2, { view_status })], { record_id: '2' })
  expect(await screen.findByText(/Text 2/)).toBeOnTheScreen()
  expect(screen.queryByText(/Text 1/)).toBeNull()
  expect(unread()).toBe(left)
})

test('a refresh that fails leaves the noted alert open', async () => {
  await open([alertOf(2)], { record_id: 2 })
  jest.spyOn(Services, 'getInstaAlertListParent').mockRejectedValueOnce('No connection')
  // Calls the handler of the refresh control directly in place of a pull gesture.
  await act(async () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh())
  expect(screen.getByText('No connection')).toBeOnTheScreen()
  expect(screen.getByText(/Text 2/)).toBeOnTheScreen()
  // The one report dates from opening the screen; the failed refresh must not send another.
  expect(log).toHaveBeenCalledTimes(1)
})
