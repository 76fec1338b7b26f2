import { useState } from 'react'
import { between } from '@/platform/dateParts'
import { DatePicker } from './DatePicker'

interface Props {
  mode?: 'date' | 'time' | 'datetime'
  /** Where the picker starts; now without it. */
  date?: Date
  minimumDate?: Date
  maximumDate?: Date
  /** The second value is the date; the first is empty and keeps the place of the pickers' own events. */
  _onChange: (event: string, date: Date) => void
  /** Called when the picker has gone, after a pick as well as without one. */
  hideCal?: () => void
}

/** The phone's date or time picker, for as long as the screen draws it. It reports only what the user picks. */
export function DT({ mode = 'date', date, minimumDate, maximumDate, _onChange, hideCal }: Props) {
  // "Done" on an untouched picker reports where it started, so that has to be a date on offer.
  const [start] = useState(() => between(date ?? new Date(), minimumDate, maximumDate))
  return (
    <DatePicker
      mode={mode}
      value={start}
      minimumDate={minimumDate}
      maximumDate={maximumDate}
      onChange={picked => _onChange('', picked)}
      onClose={() => hideCal?.()}
    />
  )
}
