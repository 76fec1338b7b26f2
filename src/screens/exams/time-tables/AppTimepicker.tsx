/*
 * Lets a text time be picked in a date field, by placing it on today's date and turning the picked
 * moment back into text.
 */
import { DateField } from '@/components/blocks/DateField'
import { dateToUnix, formatTime24 } from '@/shared/dates'
import { todayAt } from './timeOfDay'

interface Props {
  lable: string
  placeholder: string
  isRequired?: boolean
  /** "HH:mm:ss" */
  time: string | null
  /**
   * Seconds are dropped: picking 09:05:42 reports the time for 09:05:00.
   */
  setTime(time: string): void
}

/** A time of day. */
export const AppTimepicker = ({ lable, placeholder, isRequired, time, setTime }: Props) => (
  <DateField
    mode="time"
    label={lable}
    placeholder={placeholder}
    required={isRequired}
    value={time && dateToUnix(todayAt(time))}
    onChange={seconds => setTime(formatTime24(new Date(seconds * 1000).setSeconds(0)))}
  />
)
