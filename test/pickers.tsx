import type { DatePickerProps } from '@/platform/datePicker'

let shown: DatePickerProps | undefined

/** Stands in for the phone's date picker: `jest.mock('@/platform/datePicker', () => require('@test/pickers'))`. */
export function DatePicker(props: DatePickerProps) {
  shown = props
  return null
}

/** Presses the field that opens the picker, and picks. Gives what the picker was opened with. */
export async function pick(field: string | RegExp, date: Date) {
  // The app loads this file, so this file can't load the app first.
  const { pass, press }: typeof import('./app') = require('./app')
  const { act }: typeof import('@testing-library/react-native') = require('@testing-library/react-native')
  shown = undefined
  await press(field)
  const picker = shown as DatePickerProps | undefined
  if (!picker) throw new Error(`"${field}" opens no date picker.`)
  act(() => {
    picker.onChange(date)
    picker.onClose()
  })
  await pass()
  return picker
}
