import type { Id } from '@/store/records'

/** A list's row has the first seven fields, the detail all. */
export interface GatePassRecord {
  id: Id
  student_name?: string
  student_photo?: string
  pass_no?: Id
  issued_on?: Id
  issued_by?: string
  /** "Approved" or "Rejected"; anything else is pending. */
  status?: string
  class_name?: string
  section_name?: string
  accompanied_by?: string
  accompanied_name?: string
  accompanied_photo?: string
  phone?: string
  purpose?: string
  marked_out?: unknown
  download_url?: string
}

export interface GatePassStudentData {
  father_name?: string
  father_photo?: string
  mother_name?: string
  mother_photo?: string
  phone?: Id
}
