import { DateField } from '@/components/blocks/DateField'
import { isFilled, type Value } from '@/components/blocks/isFilled'
import { TextField } from '@/components/blocks/TextField'
import { getDisplayDate } from '@/shared/dates'
import { inkFor } from '@/shared/textKinds'
import type { Id } from '@/store/records'

interface DayProps {
  label: string
  placeholder: string
  value: Id
  onChange(seconds: number): void
}

export const BillDay = (props: DayProps) => (
  <DateField startOfDay text={seconds => getDisplayDate(seconds * 1000)} {...props} />
)

/** A figure that the service or the form works out. */
export const ShownFigure = ({ value, ...field }: { label: string; placeholder: string; value?: Value }) => (
  <TextField
    {...field}
    editable={false}
    value={isFilled(value) ? String(value) : ''}
    style={{ color: inkFor('quiet') }}
  />
)
