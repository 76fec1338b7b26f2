import NativePicker from '@react-native-community/datetimepicker'
import { type ComponentType, type ReactNode, useState } from 'react'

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

export interface SheetProps {
  /** Whether the sheet may go. */
  onDone: () => boolean
  onClose: () => void
  children: ReactNode
}

/** What the app lends to a picker that is no dialog of its own. */
export interface Setting {
  Sheet: ComponentType<SheetProps>
  look: { accent: string; ink: string; border: string; font: string }
}

/** The phone's own calendar or wheels on a sheet. */
export function DatePicker({
  mode,
  value,
  minimumDate,
  maximumDate,
  onChange,
  onClose,
  Sheet,
  look,
}: DatePickerProps & Setting): ReactNode {
  const [picked, setPicked] = useState<Date>()
  return (
    <Sheet
      onDone={() => {
        // The calendar says nothing of a tap on the day that it already shows.
        if (mode !== 'date' || !picked) onChange(picked ?? value)
        return true
      }}
      onClose={onClose}
    >
      <NativePicker
        mode={mode}
        display={mode === 'time' ? 'spinner' : 'inline'}
        value={picked ?? value}
        minimumDate={minimumDate}
        maximumDate={maximumDate}
        accentColor={look.accent}
        themeVariant="light"
        onValueChange={(_event, date) => {
          setPicked(date)
          if (mode === 'date') onChange(date)
        }}
      />
    </Sheet>
  )
}
