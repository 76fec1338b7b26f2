import type { TextInputProps } from 'react-native'
import { DateField } from '@/components/blocks/DateField'
import { PickerField } from '@/components/blocks/PickerField'
import { TextField } from '@/components/blocks/TextField'
import type { Choice } from '@/store/records'
import { type Entries, type Field, isDate, isEmail, isLine, isPhone, isPick, isRequired } from './fields'

interface Props {
  field: Field
  value: Entries[string]
  /** What a pick list has to offer. */
  options: Choice[]
  /** The last day that a date offers. */
  max?: Date
  /** For a text: another keyboard. */
  input?: TextInputProps
  onChange(value: Entries[string]): void
}

/** One field of the enquiry, as the branch has set it up: a choice, a date, a line or a longer text. */
export function EnquiryField({ field, value, options, max, input, onChange }: Props) {
  const { label } = field
  const required = isRequired(field)
  if (isPick(field))
    return (
      <PickerField
        label={label}
        required={required}
        placeholder={`Select ${label}`}
        options={options}
        value={value}
        onPick={({ id }) => onChange(id)}
      />
    )
  if (isDate(field))
    return (
      <DateField
        label={label}
        required={required}
        placeholder={`Select ${label}`}
        value={value}
        max={max}
        onChange={onChange}
      />
    )
  return (
    <TextField
      label={label}
      required={required}
      placeholder={`Enter ${label}`}
      value={value === undefined ? '' : `${value}`}
      onChangeText={onChange}
      multiline={!isLine(field)}
      {...keyboardOf(field)}
      {...input}
    />
  )
}

const keyboardOf = (field: Field) => {
  if (isEmail(field)) return { inputMode: 'email', autoCapitalize: 'none', autoCorrect: false } as const
  return isPhone(field) ? ({ inputMode: 'tel' } as const) : undefined
}
