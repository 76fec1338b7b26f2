import { useState } from 'react'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { DT } from '@/components/dates/DT'
import { Colors } from '@/shared/colors'
import { dateToUnix, formatDate, UnixToDate } from '@/shared/dates'

type Mode = 'date' | 'time' | 'datetime'

interface Props {
  label?: string
  required?: boolean
  placeholder: string
  /** Seconds since 1970, as the service keeps its dates. */
  value?: number | string | null
  onChange(seconds: number): void
  mode?: Mode
  min?: Date
  max?: Date
  /** Reports 00:00 of the day that was picked. */
  startOfDay?: boolean
}

const styleOf = { date: 'dat', time: 'time', datetime: 'slash' }

/** Times of the service leave out 1970; somebody's father may be born in that year. */
const textOf = (value: number | string, mode: Mode) =>
  mode === 'date' && Number(value) ? formatDate(Number(value) * 1000) : UnixToDate(value, styleOf[mode])

/** A date or time of a form. It opens at the date that it shows, and reports only what the user picks. */
export function DateField({
  label,
  required,
  placeholder,
  value,
  onChange,
  mode = 'date',
  min,
  max,
  startOfDay,
}: Props) {
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <FieldRow
        head={label}
        required={required}
        text={value ? textOf(value, mode) : placeholder}
        faded={!value}
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <DT
          mode={mode}
          date={value ? new Date(Number(value) * 1000) : new Date()}
          minimumDate={min}
          maximumDate={max}
          hideCal={() => setOpen(false)}
          _onChange={(_event, date) => {
            if (!date) return
            const picked = new Date(date)
            if (startOfDay) picked.setHours(0, 0, 0, 0)
            onChange(dateToUnix(picked))
          }}
        />
      )}
    </>
  )
}
