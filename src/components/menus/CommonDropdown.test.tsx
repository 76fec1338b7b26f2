/*
 * Tests the search helpers and the dropdown field built on them. The helpers are called directly
 * on two routes; the field is rendered through a small wrapper that holds the choice, as a screen
 * would, and logs what it is told in one shared mock. Fake timers carry the slides to their end
 * between presses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { CommonDropdown } from './CommonDropdown'
import { filterOptions, findOptionByValue, type Value } from './optionSearch'

const routes = [
  { value: 0, label: 'Lake Road', name: 'north' },
  { value: 7, label: 'Station' },
]

test.each([
  ['the text of a row', ' LAKE ', ['Lake Road']],
  ['a name that is not shown', 'North', ['Lake Road']],
  ['a key', '7', ['Station']],
  ['blanks', '  ', ['Lake Road', 'Station']],
  ['something else', 'harbour', []],
])('a search finds %s', (_case, typed, found) => {
  expect(filterOptions(routes, typed).map(({ label }) => label)).toEqual(found)
})

// The key 0 is falsy, so a look-up that tests for truth instead of presence would lose this route.
test('0 is a value like any other', () => {
  expect(findOptionByValue(routes, 0)?.label).toBe('Lake Road')
})

const told = jest.fn()
function Field(props: { start?: Value; defaultValue?: Value; multiSelect?: boolean; label?: string }) {
  const [value, setValue] = useState(props.start)
  return (
    <CommonDropdown
      label="Route"
      placeholder="Select a route"
      options={routes}
      {...props}
      value={value}
      onValueChange={next => {
        told(next)
        setValue(next)
      }}
    />
  )
}
beforeEach(() => {
  jest.useFakeTimers()
  told.mockClear()
})
afterEach(() => jest.useRealTimers())
/**
 * One second outlasts the 300 ms slide, and `act` applies the state change made at its end.
 */
const pass = () => act(() => jest.advanceTimersByTime(1000))

test('a default is reported once and can be cleared', () => {
  render(<Field multiSelect defaultValue={[0, 7]} />)
  fireEvent.press(screen.getByText('2 items selected'))
  pass()
  fireEvent.press(screen.getByText('Clear All'))
  pass()
  // Two calls and no third: emptying the choice does not bring the default back.
  expect(told.mock.calls).toEqual([[[0, 7]], [[]]])
  expect(screen.getByText('Select a route')).toBeTruthy()
})

test('a field that opens closes the others', () => {
  render(
    <>
      <Field label="Morning" start={0} />
      <Field label="Evening" start={7} />
    </>,
  )
  fireEvent.press(screen.getByLabelText('Morning Lake Road'))
  pass()
  fireEvent.press(screen.getByLabelText('Evening Station'))
  pass()
  expect(screen.getAllByLabelText('Search...')).toHaveLength(1)
  // "Lake Road" also stands in the Morning field, so the last match is the row in Evening's open
  // list.
  fireEvent.press(screen.getAllByText('Lake Road').at(-1) as never)
  pass()
  expect(told.mock.calls).toEqual([[0]])
  expect(screen.queryByLabelText('Search...')).toBeNull()
})
