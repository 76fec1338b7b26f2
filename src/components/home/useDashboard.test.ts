import { pass } from '@test/time'
import { act, renderHook } from '@testing-library/react-native'
import type { Reply } from '@/services'
import { send, store } from '@/store'
import { useDashboard } from './useDashboard'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2027, 2, 5, 9) })
  jest.spyOn(console, 'log').mockImplementation(() => {})
  use(1)
  send({ type: 'CLEAR_DASHBOARD_DATA' })
})
afterEach(() => jest.useRealTimers())

const use = (user_id: number) =>
  send({
    type: 'ADD_USER_DATA',
    payload: { userGroups: [], userId: user_id, isloggedIn: true, userData: { user_id } },
  })
const keep = (due: string) => send({ type: 'SET_PARENT_DASHBOARD_DATA', payload: { due } })
const kept = () => store.getState().CommonCMPTReducer.parentDashboardData

/** A service that answers when the test says so. */
function open() {
  const calls: { answer(due?: string): Promise<void>; refuse(): Promise<void> }[] = []
  const fetch = () =>
    new Promise<Reply>((resolve, reject) => {
      calls.push({
        answer: due => act(async () => resolve({ status: 'success', data: due && { due } })),
        refuse: () => act(async () => reject()),
      })
    })
  const read = (data: unknown) => (data as { due?: string } | undefined)?.due ?? 'nothing'
  const wrap = (data: unknown) => ({ due: read(data) })
  const { result } = renderHook(() => useDashboard(fetch, 'parentDashboardData', wrap))
  return { calls, shown: () => `${result.current.state}: ${result.current.figures.due}`, result }
}

test('a silent or failing service is asked three times before the last figures are called old', async () => {
  keep('₹100')
  const { calls, shown } = open()
  expect(shown()).toBe('kept: ₹100')
  await pass(10_000)
  await pass(999)
  expect(calls).toHaveLength(1)
  await pass(1)
  expect(calls).toHaveLength(2)
  await calls[1].refuse()
  await pass(2000)
  expect(calls).toHaveLength(3)
  await calls[2].refuse()
  expect(shown()).toBe('offline: ₹100')
})

test('without any figures a failure says so, and a retry brings them', async () => {
  const { calls, shown, result } = open()
  expect(shown()).toBe('loading: nothing')
  // An answer that holds nothing isn't asked for again.
  await calls[0].answer()
  expect(shown()).toBe('failed: nothing')
  act(() => result.current.reload())
  expect(shown()).toBe('loading: nothing')
  await calls[1].answer('₹200')
  expect(shown()).toBe('fresh: ₹200')
  expect(kept()).toEqual({ due: '₹200' })
})

test('an answer from before a payment can’t bring the paid fee back', async () => {
  const { calls, shown, result } = open()
  act(() => result.current.reload())
  await calls[1].answer('nothing more')
  await calls[0].answer('₹200')
  expect(shown()).toBe('fresh: nothing more')
})

test('figures of one account never reach another', async () => {
  keep('₹100 of the first child')
  const { calls, shown } = open()
  act(() => use(2))
  expect(shown()).toBe('kept: nothing')
  await calls[0].answer('₹200 of the first child')
  expect(kept()).toBeUndefined()
})

test.each([
  [59, false],
  [60, true],
])('figures of %i minutes ago are old: %s', (minutes, isOld) => {
  keep('₹100')
  jest.setSystemTime(Date.now() + minutes * 60_000)
  expect(open().result.current.isOld).toBe(isOld)
})
