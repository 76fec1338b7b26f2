import type { Id } from '@/store/records'

export interface EventRecord {
  id?: Id
  event_id?: Id
  title?: string
  description?: string
  /** A picture's address. */
  icn?: string
  start_date?: number | string
  end_date?: number | string
  reminder_date?: number | string
  category_id?: Id
  category_name?: string
  /** JSON texts of ids. */
  class_id?: string
  section_id?: string
  time_hour?: number | string
  time_minute?: number | string
  time_zone?: string
  student_data?: { student_image?: string }[] | null
}

export type EventCategoryRecord = { id: Id; name: string }

export const idOfEvent = ({ event_id, id }: EventRecord) => event_id || id

/** Hours and minutes go out as "05" and may come back as 5. */
export const twoDigits = (value: EventRecord['time_hour']) =>
  `${value ?? ''}` === '' ? '' : `${value}`.padStart(2, '0')

export const askToDelete = { title: 'Delete', text: 'Are you sure want to delete this Event ?', no: 'NO' }
