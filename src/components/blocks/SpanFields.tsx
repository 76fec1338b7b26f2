import { strings } from '@/shared/strings'
import { DateField } from './DateField'

interface Props {
  value: { start_date?: number | string; end_date?: number | string }
  onChange(part: { start_date?: number; end_date?: number }): void
}

/** The two days of a filter: from the first second of one to the last second of the other. */
export const SpanFields = ({ value, onChange }: Props) => (
  <>
    <DateField
      startOfDay
      label={strings.start_date}
      placeholder="Select Start Date"
      value={value.start_date}
      onChange={start_date => onChange({ start_date })}
    />
    <DateField
      endOfDay
      label={strings.end_date}
      placeholder="Select End Date"
      value={value.end_date}
      onChange={end_date => onChange({ end_date })}
    />
  </>
)
