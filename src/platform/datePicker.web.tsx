import dayjs from 'dayjs'
import { useState } from 'react'
import { Colors } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { DateSheet } from './DateSheet'
import { between, withTimeOf } from './dateParts'
import type { DatePickerProps } from './datePicker'

export type { DatePickerProps }

const kinds = {
  date: { type: 'date', label: 'Date', format: 'YYYY-MM-DD' },
  time: { type: 'time', label: 'Time', format: 'HH:mm' },
  datetime: { type: 'datetime-local', label: 'Date and time', format: 'YYYY-MM-DDTHH:mm' },
}

/** The browser's own field for dates, on a sheet. */
export function DatePicker({ mode, value, minimumDate, maximumDate, onChange, onClose }: DatePickerProps) {
  const { type, label, format } = kinds[mode]
  const [text, setText] = useState(() => dayjs(value).format(format))
  const textOf = (date?: Date) => date && dayjs(date).format(format)

  const report = () => {
    const picked = dayjs(mode === 'time' ? `${dayjs(value).format('YYYY-MM-DD')}T${text}` : text).toDate()
    if (Number.isNaN(picked.getTime())) return
    onChange(between(mode === 'date' ? withTimeOf(picked, value) : picked, minimumDate, maximumDate))
  }
  return (
    <DateSheet onDone={report} onClose={onClose}>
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
          border: `1px solid ${Colors.BorderColorFirst}`,
          borderRadius: 12,
          color: Colors.blackColor,
          accentColor: Colors.themeColor,
          fontFamily: Fonts.Medium,
          fontSize: 18,
        }}
      />
    </DateSheet>
  )
}
