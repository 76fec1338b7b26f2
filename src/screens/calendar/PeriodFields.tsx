import { DateField } from '@/components/blocks/DateField'
import { startOfDay } from '@/shared/dates'

interface Period {
  start_date: number | string
  end_date: number | string
}

interface Props {
  labels: [first: string, last: string]
  placeholders: [first: string, last: string]
  /** The earliest day on offer. */
  min?: Date
  value: Period
  onChange(part: Partial<Period>): void
}

const dayOf = (seconds: number | string) => startOfDay(Number(seconds) * 1000)

/** A picked day carries a time that nobody chose. On the first day itself it must not put the end before the start. */
function endAfter(start: number | string, end: number | string) {
  if (!Number(end) || dayOf(end) < dayOf(start)) return ''
  return Math.max(Number(start), Number(end))
}

/** The first and the last day of an event or a holiday. The last never lies before the first. */
export function PeriodFields({
  labels,
  placeholders,
  min,
  value: { start_date, end_date },
  onChange,
}: Props) {
  const firstDay = Number(start_date) ? dayOf(start_date) : undefined
  return (
    <>
      <DateField
        label={labels[0]}
        required
        placeholder={placeholders[0]}
        min={min}
        value={start_date}
        onChange={start => onChange({ start_date: start, end_date: endAfter(start, end_date) })}
      />
      <DateField
        label={labels[1]}
        required
        placeholder={placeholders[1]}
        min={firstDay && (!min || firstDay > min) ? firstDay : min}
        value={end_date}
        onChange={end => onChange({ end_date: endAfter(start_date, end) })}
      />
    </>
  )
}
