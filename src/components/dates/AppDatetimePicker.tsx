/*
 * Shows a date or time as a row of a form and opens a picker when the row is pressed. The field
 * keeps its own value in milliseconds, so a pick shows at once, while the screen is told seconds.
 */
import dayjs from 'dayjs'
import { useState } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { FieldRow } from '@/components/base/FieldRow'
import { Glyph } from '@/components/base/Glyph'
import { Colors } from '@/shared/colors'
import { dateToUnix } from '@/shared/dates'
import { DatePicker } from './DatePicker'

type Mode = 'date' | 'time' | 'datetime'

interface Props {
  label?: string
  placeholder?: string
  /** Milliseconds since 1970; what is reported are seconds. */
  defaultValue?: number | null
  mode?: Mode
  /** Another format of the shown text. */
  type?: string
  minimumDate?: Date
  maximumDate?: Date
  containerStyle?: StyleProp<ViewStyle>
  onChange: (seconds: number) => void
}

const formats: Record<Mode, string> = {
  date: 'DD/MM/YYYY',
  time: 'hh:mm A',
  datetime: 'DD/MM/YYYY hh:mm A',
}

/** A form's field for a date or a time. It opens at what it shows and reports only what is picked. */
export function AppDatetimePicker({ mode = 'date', type, defaultValue, onChange, ...props }: Props) {
  const [isOpen, setOpen] = useState(false)
  // Null and 0 both count as empty, so the placeholder is shown.
  const [value, setValue] = useState(defaultValue || undefined)
  const [seen, setSeen] = useState(defaultValue)
  // Takes over a new default during the render, before the old value is drawn. `Object.is` finds
  // NaN equal to itself; with `!==` a NaN would set state on every pass without end. A default
  // that turns empty leaves the shown value alone.
  if (!Object.is(defaultValue, seen)) {
    setSeen(defaultValue)
    if (defaultValue) setValue(defaultValue)
  }
  return (
    <View style={props.containerStyle}>
      <FieldRow
        head={props.label}
        text={value ? dayjs(value).format(type ?? formats[mode]) : props.placeholder}
        faded={!value}
        onPress={() => setOpen(true)}
        right={<Glyph name="down" size={20} color={Colors.blackColor} />}
      />
      {isOpen && (
        <DatePicker
          mode={mode}
          value={new Date(value ?? Date.now())}
          minimumDate={props.minimumDate}
          maximumDate={props.maximumDate}
          onChange={picked => {
            // For example, 1700000000000 is kept here and 1700000000 is reported.
            setValue(picked.getTime())
            onChange(dateToUnix(picked))
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </View>
  )
}
