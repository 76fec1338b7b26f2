/*
 * Supplies the event form with its starting values, the conversion of a stored record, the
 * completeness test and the picker options. Hours and minutes are two-digit texts throughout, so
 * that values match option ids.
 */
import { parseIds } from '@/components/base/options'
import { isId } from '@/store/records'
import { type EventRecord, twoDigits } from './event'

/**
 * The cast widens the type, so a date field can start empty and later take a number.
 */
const noDate = '' as number | string

export const emptyEvent = {
  title: '',
  category_id: '',
  class_id: '',
  section_id: '',
  start_date: noDate,
  end_date: noDate,
  time_hour: '',
  time_minute: '',
  time_zone: 'AM',
  description: '',
  reminder_date: noDate,
}

/**
 * Copies only the fields the form edits. An hour stored as 5 becomes "05", matching an id from
 * hoursWith.
 */
export const valuesOf = (event: EventRecord) => ({
  title: event.title,
  category_id: event.category_id,
  class_id: event.class_id,
  section_id: event.section_id,
  start_date: event.start_date,
  end_date: event.end_date,
  time_hour: twoDigits(event.time_hour),
  time_minute: twoDigits(event.time_minute),
  time_zone: event.time_zone,
  description: event.description,
  reminder_date: event.reminder_date,
})

/**
 * An hour of "00" passes as a non-empty text, but a date of 0 fails. The description is not
 * required.
 */
export const isComplete = (event: typeof emptyEvent) =>
  isId(event.category_id) &&
  [event.title, event.time_hour, event.time_minute].every(Boolean) &&
  [event.class_id, event.section_id].every(ids => parseIds(ids).length > 0) &&
  [event.start_date, event.end_date, event.reminder_date].every(Number)

/** A stored value between the steps stays on offer until another one is picked. */
function stepsWith(chosen: string, count: number, step: number) {
  const steps = Array.from({ length: count }, (_, at) => twoDigits(at * step))
  // The Set drops a chosen value already among the steps, and the filter drops an empty one.
  // Sorting as text is right because the values have two digits.
  return [...new Set([...steps, chosen])].filter(Boolean).sort()
}

export const hoursWith = (chosen: string) => stepsWith(chosen, 13, 1).map(id => ({ id, name: `${id}:00` }))
export const minutesWith = (chosen: string) => stepsWith(chosen, 12, 5).map(id => ({ id, name: `00:${id}` }))
export const halves = ['AM', 'PM'].map(id => ({ id, name: id }))
