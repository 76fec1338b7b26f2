import { type DatePickerProps, DatePicker as SystemPicker } from '@/platform/datePicker'
import { Colors, inkOf } from '@/shared/colors'
import { Fonts } from '@/shared/fonts'
import { DateSheet } from './DateSheet'

/** The system's picker of days and times, in the school's colour. */
export const DatePicker = (props: DatePickerProps) => (
  <SystemPicker
    {...props}
    Sheet={DateSheet}
    look={{
      accent: inkOf(),
      ink: Colors.blackColor,
      border: Colors.BorderColorFirst,
      font: Fonts.Medium,
    }}
  />
)
