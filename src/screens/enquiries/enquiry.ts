import type { Id } from '@/store/records'

export interface FollowUp {
  added_by?: string
  next_followup?: number | string
  comments?: string
}

export interface EnquiryRecord {
  id: Id
  student_name?: string
  status?: string
  /** The name of one of the `leads`. */
  lead_status?: string
  enquiry_date?: number | string
  /** "school", "daycare" or "both". */
  type?: string | null
  followup_trans?: FollowUp[] | null
  /** The rest of the form, as the school has set it up. */
  [field: string]: unknown
}

export type NamedEntry = {
  id: Id
  name: string
}
export type EnquirySourceRecord = NamedEntry
export type DropReasonRecord = NamedEntry

/** The service tells a lead status by its name, and takes it by its id. */
export const leads: NamedEntry[] = [
  { id: '1', name: 'Cold' },
  { id: '2', name: 'Warm' },
  { id: '3', name: 'Hot' },
]

export const isOpen = ({ status }: EnquiryRecord) => status !== 'Converted' && status !== 'Dropped'
