/** Something that has happened around the child. */
export interface FeedItem {
  /** In seconds. */
  created_date: number | string
  info: {
    /** What kind of thing it is. */
    module_id: string
    record_id: number | string
    /** What it is, a colon, and what it is about. */
    title?: string
    description?: string
    image?: string
    videoUrl?: string
    /** A list where a fee is due, else a record whose fields go by the kind. */
    record_data?: RecordData | unknown[]
  }
}

interface RecordData {
  title?: string
  description?: string
  message?: string
  notes?: string
  document_name?: string
  image?: string
  receipt_file?: string
  total_collect_amount?: number | string
  schedule_type?: number | string
  /** In seconds. */
  schedule_date?: number | string
  end_date?: number | string
  meeting_expired?: number | string
  meeting_url?: string
  hours?: number | string
  minutes?: number | string
}

export const dataOf = ({ info: { record_data } }: FeedItem): RecordData =>
  record_data && !Array.isArray(record_data) ? record_data : {}
