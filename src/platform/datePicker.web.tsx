import type { DatePickerProps } from './datePicker'

export type { DatePickerProps }
export function DatePicker(_props: DatePickerProps) {
  return null
}
