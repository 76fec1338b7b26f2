import NativePicker from '@react-native-community/datetimepicker'
import { type ReactNode, useState } from 'react'
import { Colors } from '@/shared/colors'
import { DateSheet } from './DateSheet'

export interface DatePickerProps {
  mode: 'date' | 'time' | 'datetime'
  value: Date
  minimumDate?: Date
  maximumDate?: Date
  /** Only for what the user picks. */
  onChange: (value: Date) => void
  /** After a pick as well as without one. */
  onClose: () => void
}

/** The phone's own calendar or wheels on a sheet. */
export function DatePicker({
  mode,
  value,
  minimumDate,
  maximumDate,
  onChange,
  onClose,
}: DatePickerProps): ReactNode {
  const [picked, setPicked] = useState<Date>()
  return (
    <DateSheet
      // The calendar says nothing of a tap on the day that it already shows.
      onDone={() => (mode !== 'date' || !picked) && onChange(picked ?? value)}
      onClose={onClose}
    >
      <NativePicker
        mode={mode}
        display={mode === 'time' ? 'spinner' : 'inline'}
        value={picked ?? value}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        accentColor={Colors.themeColor}
        themeVariant="light"
        onValueChange={(_event, date) => {
          setPicked(date)
          if (mode === 'date') onChange(date)
        }}
      />
    </DateSheet>
  )
}
