import { codeParts } from '@/components/attendance/codeParts'
import type { Mark } from '@/components/attendance/MarkButtons'
import { Services } from '@/services'
import { dateToUnix } from '@/shared/dates'
import type { UserRecord } from '@/store/records'
import type { Tab } from './menus'

interface Scan {
  tab: Tab
  mark: Mark
  code: string
  /** The staff scan the school's code. Otherwise somebody scans their cards. */
  marksOneself: boolean
  user: UserRecord
}

/** Marks in or out whom a scanned code means. A code of the wrong kind is refused, and nothing is sent. */
export async function markByCode({ tab, mark, code, marksOneself, user }: Scan) {
  const parts = codeParts(code)
  if (!parts || parts.join('-') === '') throw 'Invalid Qr Code3'
  // The school's code has two parts, and so may a student's card. The staff's cards have more.
  const hasTwo = parts.length === 2
  const isOwn = tab === 'staff' && marksOneself
  if (isOwn && !hasTwo) throw 'Invalid QR Code1'
  const id = hasTwo ? parts[1] : parts[parts.length - 2]
  if (!id) throw 'Invalid Qr Code3'

  const moment = { date: dateToUnix(), mark_status: mark }
  const { user_id, school_id } = user
  if (tab === 'student') return Services.attendanceUpdateInOutAdmin({ student_id: id, ...moment, school_id })
  if (isOwn)
    return Services.updateStaffAttendanceMarkInOutAdmin({ staff_id: user_id, ...moment, school_id: id })
  if (hasTwo) throw 'Invalid QR Code2'
  return Services.updateStaffAttendanceMarkInOutAdmin({ staff_id: id, ...moment, school_id })
}
