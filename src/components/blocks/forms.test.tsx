import { act, fireEvent, renderHook, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { DialogHost } from '@/platform/dialogs'
import { store } from '@/store'
import { money, paise, rupees } from './money'
import { useAction } from './useAction'
import { useChoice } from './useChoice'
import { useForm } from './useForm'
import { useOptions } from './useOptions'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const withDialogs = ({ children }: { children: ReactNode }) => (
  <>
    <DialogHost />
    {children}
  </>
)
const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms))

test('a change is sent once, and a failure is told in words after the loader has gone', async () => {
  let refuse = (_why?: unknown) => {}
  const save = jest.fn(() => new Promise((_resolve, reject) => (refuse = reject)))
  const { result } = renderHook(useAction, { wrapper: withDialogs })
  act(() => void result.current.run(save))
  act(() => void result.current.run(save))
  expect(save).toHaveBeenCalledTimes(1)
  expect(store.getState().CommonCMPTReducer.loader).toBe(true)
  await act(async () => refuse())
  expect(store.getState().CommonCMPTReducer.loader).toBe(false)
  await pass(500)
  expect(screen.getByText('Something Went Wrong!')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
})

test('nothing is sent after a "No"', async () => {
  const remove = jest.fn(async () => {})
  const { result } = renderHook(useAction, { wrapper: withDialogs })
  act(() => void result.current.run(remove, { ask: { title: 'Delete' } }))
  await act(async () => fireEvent.press(screen.getByText('No')))
  expect(remove).not.toHaveBeenCalled()
})

test('a form speaks its first refusal, keeps what was typed, and waits for its record', async () => {
  const save = jest.fn(() => Promise.reject('Closed'))
  const options = {
    start: { name: '', phone: '' },
    tests: [
      ['Please enter name!', (form: { name: string }) => !form.name] as [
        string,
        (form: { name: string }) => boolean,
      ],
    ],
    save,
  }
  const { result, rerender } = renderHook(useForm<{ name: string; phone: string }>, {
    initialProps: options,
    wrapper: withDialogs,
  })
  act(() => result.current.submit())
  expect(screen.getByText('Please enter name!')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('OK'))
  act(() => result.current.set({ name: 'Asha' }))
  await act(async () => result.current.submit())
  expect(save).toHaveBeenCalledTimes(1)
  expect(result.current.values.name).toBe('Asha')
  await pass(1000)
  fireEvent.press(screen.getByText('OK'))

  const stored = { state: 'failed' as const, failure: 'No connection', reload: jest.fn() }
  rerender({ ...options, stored } as typeof options)
  await act(async () => result.current.submit())
  expect(screen.getByText('No connection')).toBeOnTheScreen()
  expect(stored.reload).toHaveBeenCalledTimes(1)
  expect(save).toHaveBeenCalledTimes(1)

  const record = { state: 'ready' as const, data: { name: 'A', phone: '98250' }, reload: () => {} }
  rerender({ ...options, stored: record } as typeof options)
  expect(result.current.values).toEqual({ name: 'Asha', phone: '98250' })
})

test('another class never offers the sections of the one before', async () => {
  const answers: ((rows: { id: number }[]) => void)[] = []
  const load = () =>
    new Promise<never>(resolve => answers.push(data => resolve({ status: 'success', data } as never)))
  const { result, rerender } = renderHook(({ id }: { id: number }) => useOptions(load, { id }), {
    initialProps: { id: 1 },
  })
  await act(async () => answers[0]([{ id: 11 }]))
  expect(result.current).toEqual([{ id: 11 }])
  rerender({ id: 2 })
  expect(result.current).toHaveLength(0)
  expect(result.current.loading).toBe(true)
  rerender({ id: 3 })
  await act(async () => answers[2]([{ id: 33 }]))
  await act(async () => answers[1]([{ id: 22 }]))
  expect(result.current).toEqual([{ id: 33 }])
})

test('only rows on offer count as chosen', () => {
  const { result, rerender } = renderHook(({ rows }: { rows: number[] }) => useChoice(rows, id => id), {
    initialProps: { rows: [1, 2, 3] },
  })
  act(() => result.current.all(true))
  rerender({ rows: [3, 4, 5] })
  expect(result.current.ids).toEqual([3])
  expect(result.current.isAll).toBe(false)
})

test.each([
  [100.1 - 0.2, '99.90', '99.90'],
  ['1,500.75', '1500.75', '1500.75'],
  [2500, '2500.00', '2500'],
])('an amount of %s', (amount, ordered, read) => {
  expect([money(amount), rupees(amount)]).toEqual([ordered, read])
  expect(Number.isInteger(paise(amount))).toBe(true)
})
