/*
 * Checks the shared hooks and helpers for loading, rights, downloads, read marks, date limits and
 * day groups against the real store, with only the dialogs and the file download replaced by
 * mocks. Hooks run through `renderHook`, and what they do is read from their result, from the
 * mocked calls or from the store's state. The store and the settings of rights and dates are
 * shared by the tests and not put back between them, so each test sets what it depends on first.
 */
import { act, renderHook } from '@testing-library/react-native'
import { dateLimits } from '@/components/dates/dateLimits'
import { useDownload } from '@/components/files/useDownload'
import * as dialogs from '@/platform/dialogs'
import { type Reply, Services } from '@/services'
import { DownloadTollFiles, NotAllowed } from '@/shared/files'
import { manageDateRestriction, setCRUDS } from '@/shared/rights'
import { send, store } from '@/store'
import { groupByDay } from './days'
import { markSeen } from './markSeen'
import { useAccess } from './useAccess'
import { useRecord } from './useRecord'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn(), toast: jest.fn() }))
jest.mock('@/shared/files', () => ({ NotAllowed: class extends Error {}, DownloadTollFiles: jest.fn() }))
// Clearing forgets the recorded calls but keeps the implementations, so a test has to set its own
// answers. Real timers come back because the download test swaps them for fake ones.
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

test('only the month asked for last is shown; one that fails says why and can be asked again', async () => {
  const calls: { month: string; answer(data: string): void; refuse(why: string): void }[] = []
  const { result, rerender } = renderHook(
    ({ month }: { month: string }) =>
      useRecord(
        () =>
          new Promise<Reply<string>>((resolve, refuse) => {
            // Keeps each request open, so that the test decides in which order the answers come.
            calls.push({ month, answer: data => resolve({ status: 'success', data }), refuse })
          }),
        { key: month },
      ),
    { initialProps: { month: 'May' } },
  )
  rerender({ month: 'June' })
  await act(async () => calls[1].answer('June days'))
  // May was asked for first but answers last; its late reply must not replace June's.
  await act(async () => calls[0].answer('May days'))
  expect(result.current).toMatchObject({ state: 'ready', data: 'June days' })

  rerender({ month: 'July' })
  expect(result.current).toMatchObject({ state: 'loading' })
  await act(async () => calls[2].refuse('No connection'))
  expect(result.current).toMatchObject({ state: 'failed', failure: 'No connection' })
  act(() => result.current.reload())
  await act(async () => calls[3].answer('July days'))
  expect(result.current.data).toBe('July days')
})

test('who may not edit is told so; administrators may do everything', () => {
  // Set before the hook is rendered, since `useAccess` works out the flags once and keeps them
  // until the right or `isAdmin` changes.
  setCRUDS({ '18': { '68': ['0', '1'] } })
  const { result } = renderHook(() => useAccess('diary'))
  const edit = jest.fn()
  result.current.guard('hasViewAccess', edit)
  expect(edit).toHaveBeenCalledTimes(1)
  result.current.guard('hasUpdateAccess', edit)
  expect(edit).toHaveBeenCalledTimes(1)
  expect(dialogs.toast).toHaveBeenCalledWith("Sorry! You don't have the permission to update.", 3000)
  act(() => send({ type: 'SET_USER_TYPE', payload: true }))
  expect(result.current.may('hasDeleteAccess')).toBe(true)
})

test.each([
  ['says so when it has come', () => Promise.resolve(), 'File Downloaded Successfully'],
  ['says why it has not', () => Promise.reject('No connection'), 'No connection'],
  ['leaves it at what the phone has said', () => Promise.reject(new NotAllowed()), undefined],
])('a download %s', async (_case, answer, text) => {
  jest.useFakeTimers()
  jest.mocked(DownloadTollFiles).mockImplementation(answer as never)
  const { result } = renderHook(() => useDownload('File Downloaded Successfully'))
  await act(async () => {
    result.current('https://school.example/receipt.pdf')
    // The second press comes while the first download is still under way, so only one may start.
    result.current('https://school.example/receipt.pdf')
    await jest.advanceTimersByTimeAsync(500)
  })
  expect(DownloadTollFiles).toHaveBeenCalledTimes(1)
  expect(jest.mocked(dialogs.alert).mock.calls).toEqual(text ? [[text]] : [])
  expect(store.getState().CommonCMPTReducer.loader).toBe(false)
})

test('an item is reported as read once, and its counter falls once the service knows', async () => {
  send({ type: 'ADD_COUNTERS', payload: { type: 'insta', counter: 3 } })
  const log = jest.spyOn(Services, 'studentUpdateLog').mockResolvedValue({ status: 'success' } as never)
  // Neither call is awaited here: the first notes its key before its first `await`, so the second
  // finds it and resolves with false.
  const both = [markSeen(7, 'instaAlert', 'insta'), markSeen(7, 'instaAlert', 'insta')]
  expect(await Promise.all(both)).toEqual([true, false])
  expect(log).toHaveBeenCalledTimes(1)
  expect(store.getState().CommonCMPTReducer.instaCounters).toBe(2)
  // The counter is lowered only after the service has answered, so a refusal leaves it at 3 - 1 =
  // 2.
  log.mockRejectedValue('Closed')
  expect(await markSeen(8, 'instaAlert', 'insta')).toBe(false)
  expect(store.getState().CommonCMPTReducer.instaCounters).toBe(2)
})

test('a form whose past is closed takes dates from today on', () => {
  manageDateRestriction({ 43: { past_date_status: 'yes', future_date_status: 'no' } })
  expect(dateLimits('daycareBills')).toEqual({
    min: new Date(new Date().setHours(0, 0, 0, 0)),
    max: undefined,
  })
  expect(dateLimits('studentFees')).toEqual({ min: undefined, max: undefined })
})

test("rows stand by the phone's own days, the newest first, each in its order", () => {
  // Months count from 0, so 2 is March. The dates are built in local time, which makes the
  // expected days hold in any time zone.
  const at = (day: number, hour: number) => ({ time: new Date(2026, 2, day, hour).getTime() / 1000, hour })
  // The row with time 0 falls under no day, and 23 stays before 1 because rows keep the order they
  // came in.
  const days = groupByDay([at(9, 23), at(10, 0), at(9, 1), { time: 0, hour: 5 }], row => row.time)
  expect(days.map(({ day, rows }) => [day, rows.map(row => row.hour)])).toEqual([
    ['2026-03-10', [0]],
    ['2026-03-09', [23, 1]],
  ])
})
