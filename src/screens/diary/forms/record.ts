import type { DiaryKind } from '@/components/diary/kinds'
import type { ShownFile } from '@/components/files/fileKinds'
import { dateToUnix } from '@/shared/dates'
import type { Id } from '@/store/records'

type Clock<Prefix extends string> = Record<`${Prefix}${'hour' | 'minutes' | 'time_zone'}`, string | number>

/** What a form hands to the choice of recipients. A field that a kind lacks is absent. Never log it: it may hold medical notes. */
export interface DiaryEntryData extends Partial<Clock<'' | 'sleep_' | 'wakeup_'>> {
  activity_type: DiaryKind
  message: string
  /** Empty for a new entry. */
  ID: Id
  activity_option?: string | null
  name?: string
  food_percentage?: string
  /** Empty while an edited entry keeps its document. */
  File?: ShownFile | ''
}

/** An entry as the service gives it for editing. */
export type StoredEntry = Partial<
  Record<
    | 'activity_option'
    | 'message'
    | 'time_of_update'
    | 'food_percentage'
    | 'subject_name'
    | 'document_name'
    | 'sleep_time'
    | 'wakeup_time',
    string | number | null
  >
>

/** The three fields of a time such as "9:05 PM"; each is empty without one. */
export function clockFields<Prefix extends string = ''>(time: string, prefix = '' as Prefix) {
  const [hour, minutes, marker] = dateToUnix(time, 'date') ?? ['', '', '']
  return {
    [`${prefix}hour`]: hour,
    [`${prefix}minutes`]: minutes,
    [`${prefix}time_zone`]: marker,
  } as Clock<Prefix>
}

/** The service also writes "null" for nothing. */
export const textOf = (stored: unknown) => (stored == null || stored === 'null' ? '' : String(stored))

/** A note and an attachment have no option to choose, and hand on the one that is stored. */
export const keptOption = (stored: StoredEntry) =>
  textOf(stored.activity_option) || textOf(stored.subject_name)
