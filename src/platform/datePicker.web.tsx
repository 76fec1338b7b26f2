import dayjs from 'dayjs'
import { useState } from 'react'
import { between, withTimeOf } from './dateParts'
import type { DatePickerProps, Setting } from './datePicker'
import { toast } from './overlays'

export type { DatePickerProps }

const kinds = {
  date: { type: 'date', label: 'Date', format: 'YYYY-MM-DD', said: 'DD/MM/YYYY' },
  time: { type: 'time', label: 'Time', format: 'HH:mm', said: 'hh:mm A' },
  datetime: {
    type: 'datetime-local',
    label: 'Date and time',
    format: 'YYYY-MM-DDTHH:mm',
    said: 'DD/MM/YYYY hh:mm A',
  },
}

/** The browser's own field for dates, on a sheet. */
export function DatePicker({
  mode,
  value,
  minimumDate,
  maximumDate,
  onChange,
  onClose,
  Sheet,
  look,
}: DatePickerProps & Setting) {
  const { type, label, format, said } = kinds[mode]
  const [text, setText] = useState(() => dayjs(value).format(format))
  const textOf = (date?: Date) => date && dayjs(date).format(format)

  const report = () => {
    const picked = dayjs(mode === 'time' ? `${dayjs(value).format('YYYY-MM-DD')}T${text}` : text).toDate()
    if (Number.isNaN(picked.getTime())) return true
    // "19" stands in the field as the year 0019, and would be read as 1919.
    if (/^00\d\d-/.test(text)) {
      toast('Type all four digits of the year.', 3000)
      return false
    }
    // A browser only marks what is beyond the limits.
    const nearest = between(mode === 'date' ? withTimeOf(picked, value) : picked, minimumDate, maximumDate)
    if (textOf(nearest) !== text) {
      toast(`Choose ${dayjs(nearest).format(said)} or ${nearest > picked ? 'later' : 'earlier'}.`, 3000)
      return false
    }
    onChange(nearest)
    return true
  }
  return (
    <Sheet onDone={report} onClose={onClose}>
      <input
        aria-label={label}
        type={type}
        value={text}
        min={textOf(minimumDate)}
        max={textOf(maximumDate)}
        onChange={event => setText(event.currentTarget.value)}
        onClick={event => event.currentTarget.showPicker?.()}
        style={{
          boxSizing: 'border-box',
          width: '100%',
          height: 56,
          padding: '0 16px',
          border: `1px solid ${look.border}`,
          borderRadius: 12,
          color: look.ink,
          accentColor: look.accent,
          fontFamily: look.font,
          fontSize: 18,
        }}
      />
    </Sheet>
  )
}
