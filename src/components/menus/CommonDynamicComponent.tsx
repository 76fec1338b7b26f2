import type { Option } from '@/components/base/options'
import { joinFilled } from '@/components/blocks/isFilled'
import { AppDatetimePicker } from '@/components/dates/AppDatetimePicker'
import { AppInput } from '@/components/lists/AppInput'
import { PickRow } from './PickRow'

interface Props {
  /** "date", "number", "textarea", "text" or "dropdown"; any other kind has no field. */
  type?: string
  label?: string
  /** The current value, as `onChange` reported it: a date is in seconds. */
  defaultVal?: string | number | null
  // biome-ignore lint/suspicious/noExplicitAny: a text, the seconds of a date, or an option's value
  onChange: (value: any) => void
  /** Whether a text can be changed. */
  editable?: boolean
  data?: Option[] | null
  returnKeyType?: 'done' | 'next'
}

/** The field of an attribute that a school has added to its records. */
export function CommonDynamicComponent({
  type,
  label,
  defaultVal,
  onChange,
  editable,
  data,
  returnKeyType,
}: Props) {
  if (type === 'date')
    return (
      <AppDatetimePicker
        label={label}
        placeholder="DD/MM/YYYY"
        defaultValue={Number(defaultVal) * 1000 || undefined}
        onChange={onChange}
      />
    )
  if (type === 'dropdown')
    return (
      <PickRow
        head={label}
        faded={defaultVal === ''}
        text={defaultVal === '' ? 'Select Options' : String(defaultVal ?? '')}
        data={data}
        onPick={option => onChange(option.value)}
      />
    )
  if (!type || !['number', 'textarea', 'text'].includes(type)) return null
  return (
    <AppInput
      label={label}
      placeholder={joinFilled(['Enter', label], ' ')}
      defultValue={String(defaultVal ?? '')}
      onChangeText={onChange}
      keyboardType={type === 'number' ? 'numeric' : 'default'}
      maxLength={type === 'number' ? 10 : 0}
      multiline={type === 'textarea'}
      editable={editable}
      returnKeyType={returnKeyType}
    />
  )
}
