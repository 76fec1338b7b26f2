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
  /** Seconds since 1970, as the service keeps its dates; earlier ones are negative. Empty, 0 and "0" are no date. */
  value?: number | string | null
  onChange(seconds: number): void
  /** What is picked; a day without it. */
  mode?: Mode
  /** The first and the last date on offer; `dateLimits` gives both. */
  min?: Date
  max?: Date
  /** Reports 00:00 of the day that was picked. */
  startOfDay?: boolean
  /** Reports 23:59:59 of the day that was picked, as the end of a period needs it. */
  endOfDay?: boolean
  /** Shown in place of the field's own text: a text, which stands even without a value, or what writes the value. */
  text?: string | ((seconds: number) => string)
}

const styleOf = { date: 'dat', time: 'time', datetime: 'slash' } as const

/** Times of the service leave out 1970; somebody's father may be born in that year. */
const textOf = (seconds: number, mode: Mode) =>
  mode === 'date' ? formatDate(seconds * 1000) : UnixToDate(seconds, styleOf[mode])

/** A date or time of a form. It opens at its value, else at the present moment, and reports only what the user picks. */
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
  endOfDay,
  text = seconds => textOf(seconds, mode),
}: Props) {
  const [isOpen, setOpen] = useState(false)
  const seconds = Number(value) || undefined
  const shown = typeof text === 'string' ? text : seconds && text(seconds)
  return (
    <>
      <FieldRow
        head={label}
        required={required}
        text={shown || placeholder}
        faded={!shown}
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
        onPress={() => setOpen(true)}
      />
      {isOpen && (
        <DT
          mode={mode}
          date={seconds ? new Date(seconds * 1000) : new Date()}
          minimumDate={min}
          maximumDate={max}
          hideCal={() => setOpen(false)}
          _onChange={(_event, date) => {
            if (!date) return
            const picked = new Date(date)
            if (startOfDay) picked.setHours(0, 0, 0, 0)
            if (endOfDay) picked.setHours(23, 59, 59, 0)
            onChange(dateToUnix(picked))
          }}
        />
      )}
    </>
  )
}
