/*
 * Turns a student's report record into fields for the form, and the fields with their typed texts
 * back into the JSON that is saved. termsOf and detailsOf give each field a key made of its
 * position, the typed texts are held under those keys, and reportDataOf walks the same fields
 * again to join the two. The keys therefore hold only as long as the record keeps its order.
 */
import type { Id } from '@/store/records'

type Mark = string | number | null

export interface MarksRecord {
  student_data?: { name?: string } | null
  subject_data?:
    | {
        tearm_name?: string
        tearm_name_data?:
          | {
              item_name?: string
              item_data?: { subject_name?: string; subject_id?: Id; mark?: Mark }[] | null
            }[]
          | null
      }[]
    | null
  result_data?: { report_key?: string; result_value?: Mark }[] | null
}

export interface ReportField {
  /** Its place in the report: a subject's id may come again under another item. */
  key: string
  /**
   * Subject fields carry the subject's id; the details all carry 0, so it can't serve as a key.
   */
  id?: Id
  label?: string
  stored?: Mark
}

/** What was typed, by the fields' keys. */
export type TypedFields = Partial<Record<string, string>>

/**
 * The second subject of the first item in the first term gets the key "0.0.1". Null or absent
 * lists become empty ones, so a broken record looks like an empty one here; isWhole tells them
 * apart.
 */
export const termsOf = ({ subject_data }: MarksRecord) =>
  (subject_data ?? []).map(({ tearm_name, tearm_name_data }, term) => ({
    key: `${term}`,
    title: tearm_name,
    items: (tearm_name_data ?? []).map(({ item_name, item_data }, item) => ({
      key: `${term}.${item}`,
      title: item_name,
      fields: (item_data ?? []).map(
        ({ subject_id, subject_name, mark }, place): ReportField => ({
          key: `${term}.${item}.${place}`,
          id: subject_id,
          label: subject_name,
          stored: mark,
        }),
      ),
    })),
  }))

export const detailsOf = ({ result_data }: MarksRecord) =>
  (result_data ?? []).map(
    ({ report_key, result_value }, place): ReportField => ({
      key: `detail.${place}`,
      id: 0,
      label: report_key,
      stored: result_value,
    }),
  )

/** The service replaces a student's whole set, so a part of a record must never be sent. */
export const isWhole = ({ subject_data, student_data }: MarksRecord) =>
  Array.isArray(subject_data) && student_data != null && !Array.isArray(student_data)

/**
 * Call it only for a record that passes isWhole, since a missing subject list would otherwise go
 * out as an empty set.
 */
export function reportDataOf(record: MarksRecord, student_id: Id, typed: TypedFields) {
  const marks = termsOf(record).flatMap(term => term.items.flatMap(item => item.fields))
  // Only an absent text falls back to the stored mark, so a field that was emptied by hand is sent
  // as "".
  const subject_data = [...marks, ...detailsOf(record)].map(({ key, id, label, stored }) => ({
    mark: typed[key] ?? stored,
    subject_item_id: id,
    subject_item_name: label,
  }))
  // JSON.stringify drops a mark that is undefined but keeps one that is null.
  return JSON.stringify({
    student_data: [{ student_id, student_name: record.student_data?.name, subject_data }],
  })
}
