export interface DatePickerProps {
  mode: 'date' | 'time' | 'datetime'
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  onChange: (value: Date) => void
  onClose: () => void
}
export function DatePicker(_props: DatePickerProps) {
  return null
}
