import type { Id } from '@/store/records'

export interface StudentMarkRow {
  id: Id
  name?: string
  avatar?: string
  phone?: string
  total_marks?: number | string | null
  marks_obtained?: number | string | null
}

export interface TestMarksSheet {
  test_data?: {
    subject_name?: string
    class_name?: string | null
    section_name?: string | null
    exam_type?: Id
    total_marks?: number | string | null
    exam_date?: number | string | null
  } | null
  student_list?: StudentMarkRow[] | null
}

/** What was typed, by the students' ids. */
export type TypedMarks = Partial<Record<Id, string>>

/** A text that is no number, such as "AB" for an absent child, is never too much. */
export const isAboveTotal = (text: string, { total_marks }: StudentMarkRow) =>
  Number(text) > Number(total_marks)

export const shownMark = (student: StudentMarkRow, typed: TypedMarks) =>
  typed[student.id] ?? String(student.marks_obtained || '')

/** The service wants every further field of a row back as it has sent it. */
export const marksToSave = (students: StudentMarkRow[], typed: TypedMarks) =>
  JSON.stringify(
    students.map(({ avatar, name, total_marks, phone, ...kept }) => ({
      ...kept,
      marks_obtained: typed[kept.id] ?? kept.marks_obtained,
      selectAll: false,
    })),
  )
