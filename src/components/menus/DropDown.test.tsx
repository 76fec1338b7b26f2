/*
 * Covers the life of a pick in the arrow menu: opening through the ref, pressing an entry, the
 * optional question and the delayed hand-over. Dialogs are mocked, so the tests read the message
 * or press a button from the recorded call. Fake timers also move `Date.now()`, on which the
 * menu's pauses depend.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { alert } from '@/platform/dialogs'
import { DropDown, type DropDownHandle } from './DropDown'

jest.mock('@/platform/dialogs', () => ({ alert: jest.fn() }))
const asked = jest.mocked(alert)

const years = [
  { id: 1, label: '2025-2026' },
  { id: 2, label: '2026-2027' },
]
const menu = createRef<DropDownHandle>()
const open = () => act(() => menu.current?.showMenu())
const pass = (ms: number) => act(() => jest.advanceTimersByTime(ms))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

// The second press falls while the first pick is still being handled and is dropped. The callback
// is looked up when the 200 ms are over, so the one from the rerender gets the entry.
test('a pick is handed over once, to the newest callback, however fast the menu hides', () => {
  const [old, newest] = [jest.fn(), jest.fn()]
  const view = render(<DropDown ref={menu} data={years} _onItemPress={old} />)
  open()
  const row = screen.getByText('2026-2027')
  fireEvent.press(row)
  fireEvent.press(row)
  view.rerender(<DropDown ref={menu} data={years} _onItemPress={newest} />)
  act(() => menu.current?.hideMenu())
  pass(2000)
  expect(old).not.toHaveBeenCalled()
  expect(newest.mock.calls).toEqual([[{ id: 2, label: '2026-2027', extraFeild: '2026-2027' }]])
})

// The hand-over is still waiting when the menu unmounts.
test('nothing is handed over once the menu is gone from the screen', () => {
  const picked = jest.fn()
  const view = render(<DropDown ref={menu} data={years} _onItemPress={picked} />)
  open()
  fireEvent.press(screen.getByText('2026-2027'))
  view.unmount()
  pass(2000)
  expect(picked).not.toHaveBeenCalled()
})

test('the same entry can be picked again, but not by a double tap', () => {
  const picked = jest.fn()
  render(<DropDown ref={menu} data={years} _onItemPress={picked} />)
  for (const _time of [1, 2]) {
    open()
    fireEvent.press(screen.getByText('2025-2026'))
    // At 300 ms the pick has been delivered, but the 500 ms pause since the last opening is not
    // over, so the next `open` is refused. The 1000 ms that follow let the second round open.
    pass(300)
    open()
    expect(screen.queryByText('2025-2026')).toBeNull()
    pass(1000)
  }
  expect(picked).toHaveBeenCalledTimes(2)
})

test.each([
  ['the year in force only closes', '2025-2026', undefined, 0],
  ['another year after "No" is not taken', '2026-2027', 'No', 0],
  ['another year after "Yes" is taken', '2026-2027', 'Yes', 1],
])('%s', (_case, year, answer, times) => {
  asked.mockClear()
  const picked = jest.fn()
  render(<DropDown ref={menu} data={years} year="2025-2026" showAlert _onItemPress={picked} />)
  open()
  fireEvent.press(screen.getByText(year))
  // The third argument of the dialog holds its buttons. For the year in force no dialog is asked
  // for, so this is undefined and nothing is pressed.
  const buttons = asked.mock.calls[0]?.[2]
  act(() => buttons?.find(button => button.text === answer)?.onPress?.())
  pass(2000)
  expect(picked).toHaveBeenCalledTimes(times)
  expect(screen.queryByText(year)).toBeNull()
})

test('an empty menu says so and stays closed', () => {
  render(<DropDown ref={menu} data={[]} />)
  open()
  expect(asked).toHaveBeenCalledWith('No data found')
})

test('a menu whose entries are on their way says nothing yet, and one that has failed asks again', () => {
  asked.mockClear()
  const retry = jest.fn()
  const view = render(<DropDown ref={menu} data={Object.assign([], { loading: true })} />)
  open()
  expect(asked).not.toHaveBeenCalled()
  view.rerender(<DropDown ref={menu} data={Object.assign([], { failure: 'Closed', retry })} />)
  // The attempt made while loading also started the 500 ms pause; without this wait the next
  // `open` would be ignored.
  pass(1000)
  open()
  expect(asked).toHaveBeenCalledWith('Closed')
  expect(retry).toHaveBeenCalled()
})
