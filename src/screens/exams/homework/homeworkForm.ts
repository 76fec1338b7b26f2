import { parseIds } from '@/components/base/options'
import { isFilled } from '@/components/blocks/isFilled'
import type { Options } from '@/components/blocks/useOptions'
import type { PickedFile } from '@/components/files/pickedFiles'
import { type Choice, type Id, sameId } from '@/store/records'

export const emptyHomework = {
  homework_type: '',
  /** These three are JSON texts of lists of ids. */
  class_id: '',
  section_id: '',
  subject_id: '',
  schedule_type: '',
  schedule_date: '' as Id,
  end_date: '' as Id,
  name: '',
  notes: '',
  /** A picked file, or the address of the stored one. */
  homework_file: '' as PickedFile | string,
}

export type HomeworkValues = typeof emptyHomework

export const valuesOf = (stored: HomeworkValues) => ({
  ...stored,
  schedule_date: isFilled(stored.schedule_date) ? stored.schedule_date : '',
})

export const isNone = (ids: string) => !ids || ids === '[]'

export const isIncomplete = (homework: HomeworkValues) =>
  [homework.class_id, homework.section_id, homework.subject_id].some(isNone) ||
  [homework.name, homework.notes, homework.schedule_type, homework.homework_type].includes('')

const sameIds = (one: string, other: string) =>
  String(parseIds(one).map(String).sort()) === String(parseIds(other).map(String).sort())

/** Without the subjects that the sections of now don't offer. Those stored with the same sections stay. */
export function withOfferedSubjects(
  homework: HomeworkValues,
  offered: Options<Choice>,
  stored?: HomeworkValues,
) {
  const chosen = parseIds(homework.subject_id)
  const kept = stored && sameIds(homework.section_id, stored.section_id) ? parseIds(stored.subject_id) : []
  const known = [...kept, ...offered.map(subject => subject.id)]
  const ids = chosen.filter(id => known.some(each => sameId(each, id)))
  if (ids.length === chosen.length) return homework
  // While the subjects are missing, nobody can tell which of them to leave out.
  const isUnsure = offered.loading || offered.failure
  return { ...homework, subject_id: isUnsure ? '' : JSON.stringify(ids) }
}

export const requestOf = (homework: HomeworkValues, id: Id = '') => ({
  class_id: homework.class_id,
  section_id: homework.section_id,
  subject_id: homework.subject_id,
  name: homework.name,
  notes: homework.notes.trim(),
  schedule_date: homework.schedule_date,
  end_date: homework.end_date,
  homework_file: homework.homework_file,
  id,
  schedule_type: homework.schedule_type,
  homework_type: homework.homework_type,
})
