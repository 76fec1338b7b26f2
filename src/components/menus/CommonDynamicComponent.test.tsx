/*
 * Checks which field each attribute type gets, what it shows and what it reports. The native date
 * picker is replaced by a stub that keeps its props, so a test can pick a day by calling
 * `onChange` itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { DatePickerProps } from '@/platform/datePicker'
import { CommonDynamicComponent } from './CommonDynamicComponent'

let picker: DatePickerProps
jest.mock('@/platform/datePicker', () => ({
  DatePicker: (props: DatePickerProps) => {
    picker = props
    return null
  },
}))
const seconds = (date: Date) => date.getTime() / 1000

test('a date is kept in seconds, and shown as the day that it is', () => {
  const report = jest.fn()
  // Months count from 0, so 2 is March and the field reads 09/03/2026.
  const day = new Date(2026, 2, 9)
  render(<CommonDynamicComponent type="date" label="Joined" defaultVal={seconds(day)} onChange={report} />)
  fireEvent.press(screen.getByText('09/03/2026'))
  expect(picker.value).toEqual(day)
  act(() => picker.onChange(new Date(2026, 2, 10)))
  expect(report).toHaveBeenCalledWith(seconds(new Date(2026, 2, 10)))
})

// Only numbers have a limit, of 10 characters. The other two must reach the native input with no
// limit, not with a limit of 0.
test.each([
  ['number', 10],
  ['textarea', undefined],
  ['text', undefined],
])('a field for a %s reports its whole text', (type, longest) => {
  const report = jest.fn()
  render(<CommonDynamicComponent type={type} label="Hobbies" defaultVal="Chess" onChange={report} />)
  const field = screen.getByDisplayValue('Chess')
  fireEvent.changeText(field, 'Chess, tennis')
  expect(report).toHaveBeenCalledWith('Chess, tennis')
  expect(field.props.maxLength).toBe(longest)
})

// A file has no field, so nothing at all is rendered.
test.each([
  ['dropdown', '', 'Select Options'],
  ['dropdown', 'XL', 'XL'],
  ['file', '', undefined],
])('a %s that holds "%s" shows %s', (type, value, text) => {
  render(<CommonDynamicComponent type={type} label="Size" defaultVal={value} onChange={() => {}} />)
  expect(screen.toJSON() === null).toBe(!text)
  if (text) expect(screen.getByText(text)).toBeOnTheScreen()
})
