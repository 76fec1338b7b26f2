import { isFilled, type Value } from '@/components/blocks/isFilled'
import { UnixToDate } from '@/shared/dates'
import type { Id } from '@/store/records'

export interface EventSummary {
  event_id?: Id
  id?: Id
  title?: string | null
  start_date?: number | string
  end_date?: number | string
  time_hour?: Value
  time_minute?: Value
  /** "AM" or "PM". */
  time_zone?: Value
}

/** An event without an end lasts one day. */
export const lastDayOf = ({ start_date, end_date }: EventSummary) =>
  Number(end_date) ? end_date : start_date

/** Empty for an event without a time. */
export function timeOf({ time_hour, time_minute, time_zone }: EventSummary, beforeZone: string) {
  if (!isFilled(time_hour)) return ''
  const minutes = `${isFilled(time_minute) ? time_minute : 0}`.padStart(2, '0')
  return `${time_hour}:${minutes}${isFilled(time_zone) ? beforeZone + time_zone : ''}`
}

/** The days or the months of an event: "05", "28-03", "Jan-Feb". */
export function spanOf(event: EventSummary, style: 'dateonly' | 'monthonly') {
  const [first, last] = [UnixToDate(event.start_date, style), UnixToDate(lastDayOf(event), style)]
  return first === last ? first : `${first}-${last}`
}
