/*
 * Holds the blank values of an event form and checks a filled one against them field by field. The
 * message table must name every field, so a field added to the blank values does not compile until
 * it has a message.
 */
import type { Id } from '@/store/records'

const none = '' as Id

/** Dates and the time are seconds; 0 is none. */
export const emptySample = {
  eventName: '',
  category: none,
  startDate: 0,
  endDate: 0,
  time: 0,
  description: '',
  reminder: 0,
  classId: none,
  sectionId: none,
  studentId: none,
}

type Sample = typeof emptySample
export type Errors = Partial<Record<keyof Sample, string>>

const whenEmpty: Required<Errors> = {
  eventName: 'Event name is required',
  category: 'Category is required',
  startDate: 'Start date is required',
  endDate: 'End date is required',
  time: 'Time is required',
  description: 'Description is required',
  reminder: 'Reminder date is required',
  classId: 'Class is required',
  sectionId: 'Section is required',
  studentId: 'Student is required',
}

/** A message for each faulty field. */
export function validate(event: Sample): Errors {
  // Empty text and 0 both count as missing, so each of them brings in the message of its field.
  const errors: Errors = Object.fromEntries(
    Object.entries(whenEmpty).filter(([name]) => !event[name as keyof Sample]),
  )
  // An end date of 0 keeps its "required" message. With start 200 and end 100 the order message is
  // set, while equal dates pass.
  if (event.endDate && event.endDate < event.startDate)
    errors.endDate = 'End date cannot be before start date'
  return errors
}
