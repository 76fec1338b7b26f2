import { fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable } from 'react-native'
import type { SheetProps } from './datePicker'
import { toast } from './overlays'

jest.mock('./overlays', () => ({ toast: jest.fn() }))
const { DatePicker } = jest.requireActual<typeof import('./datePicker')>('./datePicker.web.tsx')

const at = (hour: number, minute: number, second = 0) => new Date(2026, 4, 14, hour, minute, second)
const look = { accent: '', ink: '', border: '', font: '' }
const Sheet = ({ onDone, children }: SheetProps) => (
  <>
    {children}
    <Pressable accessibilityLabel="Done" onPress={onDone} />
  </>
)

test.each([
  ['08:00', undefined, 'Choose 09:05 AM or later.'],
  ['16:31', undefined, 'Choose 04:30 PM or earlier.'],
  ['09:05', at(9, 5, 20), undefined],
  ['12:00', at(12, 0), undefined],
])('between 09:05 and 16:30 a browser takes %s as %s and says %s', (text, taken, said) => {
  const [onChange, limits] = [jest.fn(), { minimumDate: at(9, 5, 20), maximumDate: at(16, 30) }]
  render(
    <DatePicker
      mode="time"
      value={at(10, 0)}
      {...limits}
      {...{ onChange, Sheet, look }}
      onClose={() => {}}
    />,
  )
  fireEvent(screen.getByLabelText('Time'), 'change', { currentTarget: { value: text } })
  fireEvent.press(screen.getByLabelText('Done'))
  expect(onChange.mock.calls).toEqual(taken ? [[taken]] : [])
  expect(jest.mocked(toast).mock.calls.map(([words]) => words)).toEqual(said ? [said] : [])
})

test('a year of two digits is not taken for one of the last century', () => {
  const onChange = jest.fn()
  render(<DatePicker mode="date" value={at(10, 0)} {...{ onChange, Sheet, look }} onClose={() => {}} />)
  fireEvent(screen.getByLabelText('Date'), 'change', { currentTarget: { value: '0019-05-14' } })
  fireEvent.press(screen.getByLabelText('Done'))
  expect(onChange).not.toHaveBeenCalled()
  expect(toast).toHaveBeenCalledWith('Type all four digits of the year.', 3000)
})

beforeEach(() => jest.clearAllMocks())
