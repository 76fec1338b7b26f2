/*
 * Tests the hooks behind forms without a screen around them: sending a change, loading a record or
 * options, filling and submitting a form, and choosing rows. Many tests hold a promise open and
 * settle it by hand, which fixes the order in which answers, presses and renders meet. The loader
 * that covers the app lives in the one store these tests share, so a test that covers it must also
 * see it uncovered. The amounts at the end need neither hooks nor store.
 */
import { pass } from '@test/time'
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Overlays } from '@/app/overlays/Overlays'
import { DialogHost } from '@/components/dialogs/DialogHost'
import type { Reply } from '@/services'
import { money, paise, rupees } from '@/shared/money'
import { store } from '@/store'
import { covered, goOn } from '@/store/loader'
import { type ActionOptions, useAction } from './useAction'
import { useChoice } from './useChoice'
import { useForm } from './useForm'
import { useOptions } from './useOptions'
import { noRecord, useRecord, useStored } from './useRecord'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())
const withDialogs = ({ children }: { children: ReactNode }) => (
  <>
    <DialogHost />
    {children}
  </>
)

const withOverlays = ({ children }: { children: ReactNode }) => (
  <>
    <Overlays />
    <DialogHost />
    {children}
  </>
)

// The second `run` comes while the first is still open and must not reach `save`. The rejection
// carries no reason, so the general words are shown, and only some time after the loader has gone.
test('a change is sent once, and a failure is told in words after the loader has gone', async () => {
  // Does nothing until `save` is called, which puts the promise's own `reject` here.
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

test('behind a late answer the user goes on, sends nothing twice, and hears how it has ended', async () => {
  let answer = (_reply: object) => {}
  const save = jest.fn(() => new Promise<object>(resolve => (answer = resolve)))
  const close = jest.fn()
  const { result } = renderHook(useAction, {
    wrapper: withOverlays,
  })
  const press = () => act(async () => void result.current.run(save, { ok: close }))
  await press()
  // "Go on" is still absent after 14 seconds and there after 16, so a change of that delay has to
  // keep between the two or move these numbers.
  await pass(14_000)
  expect(screen.queryByText('Go on')).toBeNull()
  await pass(2000)
  fireEvent.press(screen.getByText('Go on'))
  expect(isCovered()).toBe(false)

  // Uncovering the app doesn't end the first call. A second press is therefore met with a notice
  // instead of another request.
  await press()
  dismiss("The school hasn't answered yet.")
  expect(save).toHaveBeenCalledTimes(1)
  // The answer to the first call is still told, and its `ok` runs once although both presses
  // brought one.
  await act(async () => answer({ message: 'Expense added' }))
  dismiss('Expense added')
  expect(close).toHaveBeenCalledTimes(1)
})

test('nobody goes on behind an order', async () => {
  render(<Overlays />)
  // With `isFirm` the loader offers no way past it, not even after a minute.
  act(() => void covered(new Promise(() => {}), { isFirm: true }))
  await pass(60_000)
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen()
  expect(screen.queryByText('Go on')).toBeNull()
  // The promise above never settles, so the loader has to be ended by hand or it would stay in the
  // store for the tests that follow.
  act(goOn)
})

const lost = /may have been saved or sent all the same/
// A rejection with nothing means that the answer was lost, so a call that creates something may
// have worked and the user is warned of that. An empty text is a refusal by the service: nothing
// was created, and the general words are enough.
test.each<[string, () => Promise<unknown>, ActionOptions<unknown>, string | RegExp]>([
  ['a lost answer to what creates something', () => Promise.reject(), { creates: true }, lost],
  [
    'the same, after a fixed text',
    () => Promise.reject(),
    { creates: true, fail: 'Not sent' },
    /^Not sent.*may have/,
  ],
  ['a refusal without words', () => Promise.reject(''), { creates: true }, 'Something Went Wrong!'],
  ['a lost answer to anything else', () => Promise.reject(), {}, 'Something Went Wrong!'],
])('%s is told as such', async (_case, call, options, text) => {
  const { result } = renderHook(useAction, { wrapper: withDialogs })
  await act(async () => void result.current.run(call, options))
  await pass(500)
  dismiss(text)
})

test('nothing is sent after a "No"', async () => {
  const remove = jest.fn(async () => {})
  const { result } = renderHook(useAction, { wrapper: withDialogs })
  act(() => void result.current.run(remove, { ask: { title: 'Delete' } }))
  await act(async () => fireEvent.press(screen.getByText('No')))
  expect(remove).not.toHaveBeenCalled()
})

/**
 * Earlier tests use this too. That works because their bodies run only once the whole module has
 * been read.
 */
const isCovered = () => store.getState().CommonCMPTReducer.loader
/**
 * Throws at once instead of returning a rejected promise, the case that a `catch` on the promise
 * alone would miss.
 */
const crash = (): never => {
  throw new Error('No class')
}
/**
 * Fails when the dialog isn't there, so each call is a check as well as a press. The button's case
 * is left open to match both "Ok" and "OK".
 */
function dismiss(text: string | RegExp) {
  expect(screen.getByText(text)).toBeOnTheScreen()
  fireEvent.press(screen.getByText(/^ok$/i))
}

// A fixed text stands before the reason, on a line of its own; a fixed title leaves the text to
// the reason alone. Without either, the message of the thrown error is shown.
test.each<[string, () => Promise<unknown>, ActionOptions<unknown>['fail'], string]>([
  ['a call that throws at once', crash, undefined, 'No class'],
  ['a refusal after the fixed text', () => Promise.reject('Closed'), 'Not saved', 'Not saved\nClosed'],
  ['a refusal under the fixed title', () => Promise.reject('Closed'), { title: 'Failed' }, 'Closed'],
])('%s is told, and the loader has gone', async (_case, call, fail, text) => {
  const { result } = renderHook(useAction, { wrapper: withDialogs })
  await act(async () => void result.current.run(call, { fail }))
  await pass(500)
  dismiss(text)
  expect([isCovered(), result.current.busy]).toEqual([false, false])
})

// Once the call has succeeded, an error in `ok` may not turn into a failed save, or the user would
// send the change again. `run` still resolves to true, and the error goes to the console.
test('a saved change stays saved when what follows it throws', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  const fail = jest.fn()
  const { result } = renderHook(useAction)
  await act(async () => expect(await result.current.run(async () => {}, { ok: crash, fail })).toBe(true))
  expect(fail).not.toHaveBeenCalled()
  expect(log).toHaveBeenCalledWith(expect.any(String), new Error('No class'))
  log.mockRestore()
})

test('an upload may follow a save, and is itself sent only once', async () => {
  let finish = () => {}
  const upload = jest.fn(() => new Promise<void>(resolve => (finish = resolve)))
  // `run` is taken from the first render and kept, so it also has to work after later renders.
  const { run } = renderHook(useAction).result.current
  // By the time `ok` runs the save no longer blocks its hook, so the upload may start. The next
  // `run` finds that upload open and is dropped.
  await act(async () => void run(async () => {}, { ok: () => void run(upload) }))
  await act(async () => void run(upload))
  expect([upload.mock.calls.length, isCovered()]).toEqual([1, true])
  await act(async () => finish())
})

// The quick call starts second and ends first. Were the loader a plain on and off, its end would
// uncover the app while the slow call is still running.
test('of two loaders the last to end uncovers the app', async () => {
  let finish = () => {}
  const slow = covered(new Promise<void>(resolve => (finish = resolve)))
  await covered(Promise.resolve())
  expect(isCovered()).toBe(true)
  finish()
  await slow
  expect(isCovered()).toBe(false)
})

test('a screen that has gone sends nothing more, and its failed save is only told', async () => {
  const [remove, fail] = [jest.fn(async () => {}), jest.fn()]
  // Two actions, since one has to wait at its question while the other fails. The dialog host is
  // rendered apart from them, so it outlives the unmount and can still take the "Yes".
  const { result, unmount } = renderHook(() => [useAction(), useAction()])
  render(<DialogHost />)
  await act(async () => {
    result.current[0].run(remove, { ask: { title: 'Delete' } })
    result.current[1].run(() => Promise.reject('Closed'), { fail })
  })
  unmount()
  await act(async () => fireEvent.press(screen.getByText('Yes')))
  await pass(500)
  dismiss('Closed')
  // The question was answered after the screen had gone, so `remove` isn't called. The failure is
  // shown in a dialog, but the screen's own `fail` is left alone.
  expect([remove.mock.calls, fail.mock.calls]).toEqual([[], []])
})

type Category = { name: string; rate: number | string | null; unit: string | null }
/**
 * A form's blanks. They are texts, so a stored rate of 120 is filled in as '120', and a stored
 * null leaves the blank's value, here 'hour'.
 */
const start = { name: '', rate: '', unit: 'hour' }
const answer = (data: unknown) => ({ status: 'success', data }) as Reply<Category[]>

// Both hooks are brought to one shape: without an `id` there is nothing to load, which `useStored`
// is told by null and `useRecord` by `skip`.
describe.each([
  ['useStored', (load: () => Promise<Reply<Category[]>>, id?: number) => useStored(load, id ? { id } : null)],
  ['useRecord', (load: () => Promise<Reply<Category[]>>, id?: number) => useRecord(load, { skip: !id })],
])('a form over %s', (_name, useLoaded) => {
  const meals = { name: 'Meals', rate: 120, unit: null }
  // The last column is what `save` must receive. Undefined means that a record was asked for but
  // none came: saving would then write blanks over it, so the form says `noRecord` instead.
  test.each<[string, number | undefined, unknown, object | undefined]>([
    ['adds without a record', undefined, meals, start],
    ['edits a record', 7, meals, { name: 'Meals', rate: '120', unit: 'hour' }],
    ['edits the first of a list', 7, [meals], { name: 'Meals', rate: '120', unit: 'hour' }],
    ['saves no blanks over null', 7, null, undefined],
    ['saves no blanks over []', 7, [], undefined],
    ['saves no blanks over {}', 7, {}, undefined],
  ])('%s', async (_case, id, data, sent) => {
    const save = jest.fn(async (_values: object) => {})
    const { result } = renderHook(
      () => useForm({ start, stored: useLoaded(async () => answer(data), id), save }),
      { wrapper: withDialogs },
    )
    await pass(0)
    await act(async () => result.current.submit())
    expect(save.mock.calls.map(([values]) => values)).toEqual(sent ? [sent] : [])
    if (!sent) dismiss(noRecord)
  })
})

test.each([false, true])('one record is never shown or saved as another (keep: %s)', async keep => {
  // One resolver for each request, in the order they were made: `answers[0]` belongs to record 1
  // and `answers[1]` to record 2.
  const answers: ((reply: Reply<Category[]>) => void)[] = []
  const load = () => new Promise<Reply<Category[]>>(resolve => answers.push(resolve))
  const drawn = new Set<string>()
  const save = jest.fn(async (_values: object) => {})
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) => {
      const stored = useStored(load, { id }, { keep })
      // Runs on each render, so even a single one that shows record 1 under id 2 would be caught.
      // Data marked `isOld` is the exception, as it is known to be the former record's.
      if (stored.data && !stored.isOld) drawn.add(`${id} ${stored.data.name}`)
      return useForm({ start, stored, save })
    },
    { initialProps: { id: 1 } },
  )
  await act(async () => answers[0](answer({ name: 'Meals' })))
  act(() => result.current.set({ rate: '99' }))
  rerender({ id: 2 })
  // Record 2 hasn't come yet, so this press must save nothing.
  await act(async () => result.current.submit())
  await act(async () => answers[1](answer({ name: 'Naps' })))
  await act(async () => result.current.submit())
  expect([...drawn]).toEqual(['1 Meals', '2 Naps'])
  // Just one save, and the rate of 99 typed into record 1 isn't in it: the new record starts from
  // the blanks again.
  expect(save.mock.calls.map(([values]) => values)).toEqual([{ ...start, name: 'Naps' }])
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

  // The record is handed in as a plain object here, so the test sets its state directly. A submit
  // over a failed load tells the reason and asks for the record again, without saving.
  const stored = { state: 'failed' as const, failure: 'No connection', reload: jest.fn() }
  rerender({ ...options, stored } as typeof options)
  await act(async () => result.current.submit())
  dismiss('No connection')
  expect(stored.reload).toHaveBeenCalledTimes(1)
  expect(save).toHaveBeenCalledTimes(1)

  const record = { state: 'ready' as const, data: { name: 'A', phone: '98250' }, reload: () => {} }
  rerender({ ...options, stored: record } as typeof options)
  // What the user has typed wins over the record: the name stays 'Asha' rather than 'A'. The
  // untouched phone is filled in from it.
  expect(result.current.values).toEqual({ name: 'Asha', phone: '98250' })
})

test('another class never offers the sections of the one before', async () => {
  const answers: ((rows: { id: number }[]) => void)[] = []
  const load = () =>
    new Promise<never>(resolve => answers.push(data => resolve({ status: 'success', data } as never)))
  const drawn = new Set<string>()
  const { result, rerender } = renderHook(
    ({ id }: { id: number }) => {
      const sections = useOptions<{ id: number }>(load, { id })
      // Collects what every render offered, with the class it was offered for. The final result
      // alone would not show a brief mix-up.
      for (const section of sections) drawn.add(`${id}: ${section.id}`)
      return sections
    },
    { initialProps: { id: 1 } },
  )
  await act(async () => answers[0]([{ id: 11 }]))
  expect(result.current).toEqual([{ id: 11 }])
  rerender({ id: 2 })
  expect(result.current).toHaveLength(0)
  expect(result.current.loading).toBe(true)
  rerender({ id: 3 })
  await act(async () => answers[2]([{ id: 33 }]))
  // The answer for class 2 arrives after that for class 3 and must be dropped, or section 22 would
  // replace 33.
  await act(async () => answers[1]([{ id: 22 }]))
  expect(result.current).toEqual([{ id: 33 }])
  expect([...drawn]).toEqual(['1: 11', '3: 33'])
})

test('only rows on offer count as chosen', () => {
  const { result, rerender } = renderHook(({ rows }: { rows: number[] }) => useChoice(rows, id => id), {
    initialProps: { rows: [1, 2, 3] },
  })
  act(() => result.current.all(true))
  rerender({ rows: [3, 4, 5] })
  // Rows 1 and 2 are no longer offered, so only 3 of the earlier choice counts. Rows 4 and 5 are
  // new and unchosen, which is why `isAll` turns false.
  expect(result.current.ids).toEqual([3])
  expect(result.current.isAll).toBe(false)
})

// The columns are the amount, then the results of `money` and `rupees`. The subtraction comes out
// a hair under 99.9 in binary and has to be rounded; a text may carry commas; and `rupees` drops
// the decimals of a whole amount where `money` keeps them.
test.each([
  [100.1 - 0.2, '99.90', '99.90'],
  ['1,500.75', '1500.75', '1500.75'],
  [2500, '2500.00', '2500'],
])('an amount of %s', (amount, ordered, read) => {
  expect([money(amount), rupees(amount)]).toEqual([ordered, read])
  expect(Number.isInteger(paise(amount))).toBe(true)
})
