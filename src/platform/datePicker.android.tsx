import { DateTimePickerAndroid } from '@react-native-community/datetimepicker'
import { useEffect } from 'react'
import { between, withTimeOf } from './dateParts'
import type { DatePickerProps } from './datePicker'
import { useLatest } from './useLatest'

export type { DatePickerProps }

/** The system's dialogs: one for the day and one for the time, after each other where both are wanted. */
export function DatePicker(props: DatePickerProps) {
  const latest = useLatest(props)
  useEffect(() => {
    const { mode, value, minimumDate, maximumDate } = latest.current
    let isGone = false
    const ask = (kind: 'date' | 'time') =>
      new Promise<Date | undefined>(resolve =>
        DateTimePickerAndroid.open({
          mode: kind,
          value,
          is24Hour: false,
          minimumDate,
          maximumDate,
          onValueChange: (_event, date) => resolve(date),
          onDismiss: () => resolve(undefined),
          onError: () => resolve(undefined),
        }),
      )
    async function run() {
      let picked = await ask(mode === 'time' ? 'time' : 'date')
      if (picked && mode === 'datetime' && !isGone) {
        const time = await ask('time')
        // The dialog for the time knows nothing of the day's limits.
        picked = time && between(withTimeOf(picked, time), minimumDate, maximumDate)
      }
      if (isGone) return
      if (picked) latest.current.onChange(picked)
      latest.current.onClose()
    }
    run()
    return () => {
      isGone = true
      DateTimePickerAndroid.dismiss('date')
      DateTimePickerAndroid.dismiss('time')
    }
  }, [latest])
  return null
}
