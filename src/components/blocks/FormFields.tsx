import { memo, useCallback } from 'react'
import type { TextInputProps } from 'react-native'
import { useLatest } from '@/platform/useLatest'
import { DateField } from './DateField'
import { PickerField } from './PickerField'
import { TextField } from './TextField'
import type { Form } from './useForm'

/** One field of a form that is a table. */
export interface FormRow<Key extends string = string> {
  /** The name of its value, in the form and in the record that the form starts with. */
  key: Key
  label: string
  /** What it takes: a line of text without one, or one of the words of a list. */
  kind?: keyof typeof inputs | 'date' | readonly string[]
  /** The service's name for it, where it takes another one than it gives. */
  sendAs?: string
  required?: boolean
  placeholder?: string
}

const inputs = {
  text: {},
  lines: { multiline: true },
  number: { keyboardType: 'numeric' },
  phone: { keyboardType: 'phone-pad' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none' },
} satisfies Record<string, TextInputProps>

interface Props<Values extends object> {
  rows: readonly FormRow<keyof Values & string>[]
  form: Pick<Form<Values>, 'values' | 'set'>
}

/** The fields of a table. While one is typed in, the others are not drawn again. */
export function FormFields<Values extends object>({ rows, form: { values, set } }: Props<Values>) {
  const latest = useLatest(set)
  const change = useCallback(
    (key: string, value: string | number) => latest.current({ [key]: value } as Partial<Values>),
    [latest],
  )
  return rows.map(row => <RowField key={row.key} row={row} value={values[row.key]} onChange={change} />)
}

interface RowFieldProps {
  row: FormRow
  value: unknown
  onChange(key: string, value: string | number): void
}

const RowField = memo(({ row, value, onChange }: RowFieldProps) => {
  const { key, label, kind = 'text', required } = row
  const text = `${value ?? ''}`
  const change = (given: string | number) => onChange(key, given)
  if (kind === 'date')
    return (
      <DateField
        label={label}
        required={required}
        placeholder={row.placeholder ?? `Select ${label}`}
        value={value as number | string}
        onChange={change}
      />
    )
  if (typeof kind === 'object') {
    // A word of the school's own stays until another one is chosen.
    const words = [...new Set([...kind, text])].filter(Boolean)
    return (
      <PickerField
        label={label}
        required={required}
        placeholder={row.placeholder ?? `Select ${label}`}
        options={words.map(name => ({ id: name, name }))}
        value={text}
        onPick={({ name }) => change(name)}
      />
    )
  }
  return (
    <TextField
      label={label}
      required={required}
      placeholder={row.placeholder ?? `Enter ${label}`}
      value={text}
      onChangeText={change}
      {...inputs[kind]}
    />
  )
})

/** The values of a table as its form starts with them; what the record lacks is empty. */
export const startOf = <Key extends string>(rows: readonly FormRow<Key>[], record: Record<string, unknown>) =>
  Object.fromEntries(
    rows.map(({ key, kind }) => [key, isNothing(record[key], kind) ? '' : record[key]]),
  ) as Record<Key, string | number>

/** Some records hold the word where a value was missing, or 0 where a date was. */
const isNothing = (value: unknown, kind: FormRow['kind']) =>
  value == null || value === 'null' || value === '"null"' || (kind === 'date' && Number(value) === 0)

/** The values of a table under the names by which the service takes them. */
export const paramsOf = <Key extends string>(
  rows: readonly FormRow<Key>[],
  values: { [Name in Key]?: unknown },
) => Object.fromEntries(rows.map(({ key, sendAs = key }) => [sendAs, values[key] ?? '']))

export const requiredIn = <Key extends string>(rows: readonly FormRow<Key>[]) =>
  rows.filter(row => row.required).map(({ key }) => key)
