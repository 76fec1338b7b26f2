/*
 * Runs `announced` with made-up uploads and a map in place of the system's notifications. The map
 * keeps one title for each id, as a new notice replaces the old one with the same id.
 */
import { announced, type UploadRequest } from './uploads'

const mockTray = new Map<string, string>()
jest.mock('./localNotifications', () => ({
  show: async ({ id, title }: { id: string; title: string }) => void mockTray.set(id, title),
}))

const request = {
  check({ status }) {
    if (status !== 200) throw new Error('Refused')
  },
  notices: { running: { title: 'Running' }, completed: { title: 'Done' }, failed: { title: 'Failed' } },
} as UploadRequest

beforeEach(() => mockTray.clear())

test('the notice of a failed upload outlasts those of the uploads after it', async () => {
  // The first two uploads share the id `upload 0`, which ends as `Failed`. That failure raises the
  // count, so the last two share `upload 1` and end as `Done`.
  for (const status of [200, 500, 200, 200])
    await announced(
      request,
      () => {},
      async () => ({ status, body: '' }),
    ).catch(() => {})
  expect([...mockTray.values()]).toEqual(['Failed', 'Done'])
})

test('an upload fails once nothing has gone for a minute, and not while it moves', async () => {
  jest.useFakeTimers()
  let move = (_percent: number) => {}
  const ended = jest.fn()
  // Not awaited: the upload's promise never settles, so only the fake clock can end it.
  announced(
    request,
    () => {},
    tell => {
      move = tell
      return new Promise(() => {})
    },
  ).catch(ended)
  // 50 silent seconds stay below the limit of 60, and the move sets the count back to 0. After 50
  // more it stands at 50, and the last 10 bring it to 60, where the upload is rejected.
  await jest.advanceTimersByTimeAsync(50_000)
  move(1)
  await jest.advanceTimersByTimeAsync(50_000)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(10_000)
  expect(ended).toHaveBeenCalledWith(new Error('The connection broke. Check it and try again.'))
  expect([...mockTray.values()]).toEqual(['Failed'])
})
