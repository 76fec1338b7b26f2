import { listOf } from '@/shared/replies'
import type { Id } from '@/store/records'

/** A student as the service lists the possible or the actual recipients of an entry. */
export interface ListedStudent {
  id?: Id | null
  student_id?: Id | null
  name?: string | null
  student_name?: string | null
  avatar?: string | null
  view_status?: string | null
}

/** A class with its sections, or a section or a daycare category with its students. */
export interface Branch {
  name: string
  sections?: Branch[]
  students: ListedStudent[]
  /** Of all students below it. */
  ids: Id[]
}

type Students = (ListedStudent | null)[] | null | undefined

/** `key` names the field by which these students are known, where they need an id. */
export function branchOf(
  name: string | null | undefined,
  listed: Students,
  key?: 'id' | 'student_id',
): Branch {
  const students = listOf(listed).map(student => ({ ...student, id: key && student[key] }))
  return { name: String(name ?? ''), students, ids: students.flatMap(({ id }) => id ?? []) }
}

/** Gathers sections under their classes. Names that are numbers come first and rising, as an object orders its keys. */
export function classesOf<Row extends { class_name?: string | null }>(
  rows: Row[],
  sectionOf: (row: Row) => Branch,
): Branch[] {
  const classes: Record<string, Branch[]> = Object.create(null)
  for (const row of rows) {
    const name = row.class_name ?? ''
    classes[name] = [...(classes[name] ?? []), sectionOf(row)]
  }
  return Object.entries(classes).map(([name, sections]) => ({
    name,
    sections,
    students: [],
    ids: sections.flatMap(({ ids }) => ids),
  }))
}
