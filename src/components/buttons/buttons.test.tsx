/*
 * Renders the buttons, tabs, menus and tags of this folder and presses them as a user would,
 * finding them by text or role. Time is faked for each test, so waits such as the patience of
 * `SubmitButton` or the delay of a menu are passed by moving the clock. Callbacks are mocks whose
 * calls are counted.
 */
import { pass } from '@test/time'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DialogHost } from '@/components/dialogs/DialogHost'
import { notYet } from '@/store/loader'
import { CheckBox } from './CheckBox'
import { CommonPlusWithMenu } from './CommonPlusWithMenu'
import { OnOffSwitch } from './OnOffSwitch'
import { PlusMenu } from './PlusMenu'
import { StuSta } from './StuSta'
import { SubmitButton } from './SubmitButton'
import { TypeLable } from './TypeLable'

// Has to come before a test renders, so that the timers and the dates which the components read
// are the faked ones.
beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a second press sends nothing while the first still runs, and is told so when that takes long', async () => {
  // Holds the resolver of the latest save, so the test itself decides when the request ends.
  let end = () => {}
  const save = jest.fn(() => new Promise<void>(resolve => (end = resolve)))
  render(
    <>
      <SubmitButton title="Pay" onPr={save} />
      <DialogHost />
    </>,
  )
  fireEvent.press(screen.getByText('Pay'))
  // No time has passed since the first press, so this one is dropped without a notice.
  fireEvent.press(screen.getByText('Pay'))
  expect(screen.queryByText(notYet)).toBeNull()
  await pass(15_000)
  fireEvent.press(screen.getByText('Pay'))
  // Finding "OK" also proves that the notice is open: `getByText` throws when there is none.
  fireEvent.press(screen.getByText('OK'))
  expect(save).toHaveBeenCalledTimes(1)
  // Resolving lets the `finally` of the button clear its start time; without that the next press
  // would still count as a repeat.
  await act(async () => end())
  fireEvent.press(screen.getByText('Pay'))
  expect(save).toHaveBeenCalledTimes(2)
})

test.each([{ isLoading: true }, { disabled: true }])('a button that is %p does not act', state => {
  const save = jest.fn()
  render(<SubmitButton title="Pay" onPr={save} {...state} />)
  // Found by role and name, since a loading button draws a spinner in place of its title.
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }))
  expect(save).not.toHaveBeenCalled()
})

test('two tabs follow their screen, three keep their own choice', () => {
  const choose = jest.fn()
  const chosen = () => screen.getByRole('tab', { selected: true })
  const view = render(<StuSta text1="Today" text2="Past" onSelectTab={choose} />)
  // `isTabSelect` is not given, which counts as false, so the second tab is the chosen one.
  expect(chosen()).toHaveTextContent('Past')
  fireEvent.press(screen.getByText('Today'))
  expect(choose).toHaveBeenLastCalledWith(1)
  // The press did set the switch's own choice to 1, but two tabs read only `isTabSelect`.
  expect(chosen()).toHaveTextContent('Past')

  view.rerender(<StuSta three text1="A" text2="B" text3="C" onSelectTab={choose} />)
  fireEvent.press(screen.getByText('C'))
  expect(choose).toHaveBeenLastCalledWith(3)
  expect(chosen()).toHaveTextContent('C')
})

test('the add menu tells the route and opens it', () => {
  const [navigate, callback] = [jest.fn(), jest.fn()]
  // The count of 12 is to be shown as "10+", and `from` is to arrive as the `name` parameter of
  // the route.
  const menu = [{ name: 'Requests', navigation: 'ProfileRequests', from: 'student', cts: 12 }] as never
  render(<CommonPlusWithMenu menu={menu} navigation={{ navigate } as never} callback={callback} />)
  fireEvent.press(screen.getByRole('button', { name: 'Add' }))
  expect(screen.getByText('10+')).toBeOnTheScreen()
  fireEvent.press(screen.getByText('Requests'))
  act(() => jest.advanceTimersByTime(1000))
  expect(callback).toHaveBeenCalledWith('ProfileRequests')
  expect(navigate).toHaveBeenCalledTimes(1)
  expect(navigate).toHaveBeenCalledWith('ProfileRequests', { name: 'student', addstaff: true })
  expect(screen.queryByText('Requests')).toBeNull()
})

test.each([
  ['once, also after a double tap', false, 1],
  ['not at all once its screen has gone', true, 0],
])('an entry of the plus runs %s', (_case, leaves, times) => {
  const run = jest.fn()
  render(<PlusMenu entries={[false, { name: 'Assign cards', run }]} />)
  fireEvent.press(screen.getByRole('button', { name: 'Add' }))
  fireEvent.press(screen.getByText('Assign cards'))
  fireEvent.press(screen.getByText('Assign cards'))
  // Unmounts between the press and the moving of the clock, so a run that is still waiting must be
  // dropped.
  if (leaves) screen.unmount()
  act(() => jest.advanceTimersByTime(1000))
  expect(run).toHaveBeenCalledTimes(times)
})

// The mock changes no property, so `isOn` stays true and "Paid" has to remain.
test('a switch asks for the other side and stays until it is given that', () => {
  const change = jest.fn()
  render(<OnOffSwitch label="Choose Plan" words={['Paid', 'Free']} isOn onChange={change} />)
  fireEvent.press(screen.getByRole('switch', { name: 'Choose Plan', checked: true }))
  expect(change).toHaveBeenCalledWith(false)
  expect(screen.getByText('Paid')).toBeOnTheScreen()
})

test('a tick box says what it ticks and whether it is ticked', () => {
  const toggle = jest.fn()
  render(<CheckBox text="Select All" isSelectedCheck right onPress={toggle} />)
  fireEvent.press(screen.getByRole('checkbox', { name: 'Select All', checked: true }))
  expect(toggle).toHaveBeenCalledTimes(1)
})

// The number 0 and the text "1" both work because the tag compares `String(lable)`; undefined
// becomes "undefined", matches no case and ends at "Daycare".
test.each([
  [0, ['Daycare', 'School']],
  ['1', ['School']],
  [undefined, ['Daycare']],
])('a record for %p is tagged %p', (lable, tags) => {
  render(<TypeLable lable={lable} />)
  expect(screen.getAllByText(/./).map(tag => tag.props.children)).toEqual(tags)
})
