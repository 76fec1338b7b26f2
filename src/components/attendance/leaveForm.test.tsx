import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import type { DatePickerProps } from '@/platform/datePicker'
import { LeaveDates } from './LeaveDates'

let picker: DatePickerProps
jest.mock('@/platform/datePicker', () => ({
  DatePicker: (props: DatePickerProps) => {
    picker = props
    return null
  },
}))

function Form() {
  const [dates, setDates] = useState({})
  return <LeaveDates dates={dates} onChange={part => setDates({ ...dates, ...part })} />
}
/**
 * The press has to come first: `LeaveDates` mounts the picker only once a box is chosen. `act`
 * lets the new dates render before the next step.
 */
function pick(caption: RegExp, date: Date) {
  fireEvent.press(screen.getByLabelText(caption))
  act(() => {
    picker.onChange(date)
    picker.onClose()
  })
}

// Both days are the 10th at first, and the end may go back to midnight of that day. Moving the
// start to the 12th leaves the end behind, so it is cleared and its prompt returns.
test('a leave never ends before it starts', () => {
  const day = (date: number) => new Date(2030, 0, date, 9)
  render(<Form />)
  pick(/^Leave Start Date/, day(10))
  pick(/^Leave End Date/, day(10))
  expect(picker.minimumDate).toEqual(new Date(2030, 0, 10))
  expect(screen.getAllByText('10 Jan, 2030')).toHaveLength(2)
  pick(/^Leave Start Date/, day(12))
  expect(screen.getByText('12 Jan, 2030')).toBeOnTheScreen()
  expect(screen.getByText('Select Date')).toBeOnTheScreen()
})

// Both dates start at noon. An end picked at 8 is raised to 12, and a start picked at 17 pulls the
// end up to 17, so the two stay equal.
test.each([
  ['end', /^Leave End Date/, 8],
  ['start', /^Leave Start Date/, 17],
])('a leave of one day holds together when its %s is picked at another hour', (_case, caption, hour) => {
  const at = (time: number) => new Date(2030, 0, 10, time)
  const noon = at(12).getTime() / 1000
  const dates = { start_date: noon, end_date: noon }
  // The dates are changed in place without a new render, which is enough as only the stored values
  // are compared.
  render(<LeaveDates dates={dates} onChange={part => Object.assign(dates, part)} />)
  pick(caption, at(hour))
  expect(dates.end_date).toBe(dates.start_date)
})
