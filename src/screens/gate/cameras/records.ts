import type { Id } from '@/store/records'

export interface Camera {
  id: Id
  srNo?: Id
  name?: string
  /** It often holds the camera's password: it goes into no log. */
  url?: string
  description?: string
  time_limit?: string | object | null
}

export interface CCTVPlan {
  id: Id
  name?: string
  rate?: Id
  days?: Id
  isActive?: unknown
}

/** "1" is on, and paid; anything else is off, and free. */
export interface CCTVAccessRecord {
  cctv_access_status?: Id
  plan_id?: Id
  validity_date?: Id | null
}

export interface CCTVStudentAccess {
  student_id: Id
  name?: string
  class_name?: string
  section_name?: string
  assign_data?: CCTVAccessRecord[] | null
}

export interface CCTVInvoice {
  student_name?: string
  receipt_file?: string
}

export interface CCTVAccessSettings {
  cctv_access?: Id
  /** Unlike a student's plan, "1" is the free one. */
  default_plan?: Id
}
