/*
 * Checks, with `expo-notifications` mocked, which data `schedule` hands on for a reminder that
 * holds nulls and for one without data.
 */
import { scheduleNotificationAsync } from 'expo-notifications'
import { schedule } from './localNotifications'

// The full file name picks this file over a variant such as `.web.ts`.
jest.mock('./localNotifications', () => jest.requireActual('./localNotifications.ts'))
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DATE: 'date' },
  // Called while the module loads, so the mock must have it.
  setNotificationHandler() {},
  scheduleNotificationAsync: jest.fn(),
}))

test('a reminder carries no empty fields, which iOS refuses', async () => {
  const at = new Date(2030, 0, 1)
  await schedule(
    { title: 'Event', message: '', data: { module_id: 7, time: null, event: { place: null } } },
    at,
  )
  await schedule({ title: 'Fee Reminder', message: '' }, at)
  const sent = jest.mocked(scheduleNotificationAsync).mock.calls.map(([{ content }]) => content.data)
  expect(sent).toStrictEqual([{ payload: { module_id: 7, event: {} } }, {}])
})
