import { Services } from '@/services'
import type { Id } from '@/store/records'
import type { DiaryEntryData } from '../forms/record'

const isClock = (name: string) => /(hour|minutes|time_zone)$/.test(name)

/**
 * Posts a new entry or changes a stored one. The service keeps what an update leaves out: the document, the times and
 * the nap length that no control can clear, and the recipients while nobody is chosen.
 */
export function postEntry({ ID, File, ...fields }: DiaryEntryData, activity_for: string, students: Id[]) {
  const rest = {
    ...(File && { File }),
    ...(students.length > 0 && { activity_for, student_id: JSON.stringify(students) }),
  }
  if (ID === '') return Services.addDiaryAdmin({ ...fields, ...rest })
  const given = Object.entries(fields).filter(
    ([name, value]) => value !== null && !(isClock(name) && value === ''),
  )
  return Services.updateDiaryAdmin({ ...Object.fromEntries(given), id: ID, ...rest })
}
