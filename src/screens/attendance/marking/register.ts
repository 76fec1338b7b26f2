import type { ClassSection } from '@/components/blocks/ClassSectionFields'
import { failureText } from '@/services'
import type { Id } from '@/store/records'

export const notTaken = { code: '0', label: 'Not Taken' } as const
export const statuses = {
  present: { code: '1', label: 'Present' },
  absent: { code: '2', label: 'Absent' },
  halfLeave: { code: '3', label: 'Half Leave' },
} as const

export type Status = typeof notTaken | (typeof statuses)[keyof typeof statuses]
export type Code = Status['code']

export const presentOrAbsent: Status[] = [statuses.present, statuses.absent]

/** A person on one day. The row has further fields, by which the service knows it: it goes back whole. */
export interface RegisterRow {
  name?: string | null
  /** A status's code; "0" or nothing while it isn't taken. */
  status?: Id | null
  /** Chosen for sending. */
  isSelected?: boolean
}

export interface StudentRow extends RegisterRow {
  student_code?: string | null
  /** As stored: "09:05:00". */
  in_time?: string | null
  out_time?: string | null
  /** As shown: "09:05 AM". */
  inTime?: string | null
  outTime?: string | null
}

export const has = (row: RegisterRow, code: Code) => String(row.status) === code

export const chosenOf = <Row extends RegisterRow>(rows: Row[]) => rows.filter(row => row.isSelected)

/** What the user is told when the service refuses a day because it is a weekly holiday. */
export const holidayNote = (reason: unknown) =>
  failureText(reason) === 'Weekly holiday' ? 'Today is holiday' : undefined

/** What was chosen, by the names that the other screens of attendance know. */
export const handedOn = ({ class_id, section_id, date }: ClassSection & { date?: number }) => ({
  SelectedClassID: class_id,
  SelectedSectionID: section_id,
  SelectedDateTimeStamp: date,
})
