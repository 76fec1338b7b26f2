import type { MenuEntry } from '@/components/buttons/CommonPlusWithMenu'
import type { Right } from '@/shared/modules'
import { type AccessFlags, rightsTo } from '@/shared/rights'

export type Tab = 'student' | 'staff'

type HubRoute =
  | 'ReportStudentView'
  | 'RFIDAdmin'
  | 'AbsenteeForm'
  | 'RFIDStaff'
  | 'ManualStaffAtt'
  | 'HistoryAttendance'
  | 'Report'
  | 'AbsenteeStaffList'

interface Row {
  name: string
  navigation: HubRoute
  /** An entry without one is the administrators' alone. */
  right?: Right
  /** Who else finds it: whoever has any flag of the right, unless it says otherwise. */
  shown?: 'with the list right' | 'always'
  opensWithListRight?: boolean
  /** It tells how many absence notes wait. */
  counts?: boolean
}

const studentReport: Row = {
  name: 'Report',
  navigation: 'ReportStudentView',
  right: 'studentAttendanceReport',
  opensWithListRight: true,
}
const studentCards: Row = { name: 'RFID', navigation: 'RFIDAdmin', right: 'studentCards' }
const studentNotes: Row = {
  name: 'Absentee Form',
  navigation: 'AbsenteeForm',
  right: 'studentAbsences',
  counts: true,
}
const staffRows: Row[] = [
  { name: 'RFID', navigation: 'RFIDStaff' },
  {
    name: 'Manual Attendance',
    navigation: 'ManualStaffAtt',
    right: 'staffAttendance',
    shown: 'with the list right',
  },
  {
    name: 'History',
    navigation: 'HistoryAttendance',
    right: 'staffAttendanceHistory',
    shown: 'always',
    opensWithListRight: true,
  },
  { name: 'Reports', navigation: 'Report', right: 'staffAttendanceReport', opensWithListRight: true },
  { name: 'Absentee Form', navigation: 'AbsenteeStaffList', right: 'staffAbsences', counts: true },
]

const menus: Record<Tab, Record<'admin' | 'others', Row[]>> = {
  student: {
    admin: [studentReport, studentCards, studentNotes],
    others: [studentCards, studentNotes, studentReport],
  },
  staff: { admin: staffRows, others: staffRows },
}

export interface HubEntry extends MenuEntry {
  navigation: HubRoute
  mayOpen: boolean
}

function isShown({ shown }: Row, flags?: AccessFlags) {
  if (shown === 'always') return true
  return shown ? flags?.hasListAccess : Object.values(flags ?? {}).includes(true)
}

/** The entries that the account in use finds on a tab. `waiting` is the number of that tab's absence notes. */
export const menuOf = (tab: Tab, isAdmin: boolean, waiting: number): HubEntry[] =>
  menus[tab][isAdmin ? 'admin' : 'others'].flatMap(row => {
    const flags = row.right && rightsTo(row.right)
    if (!isAdmin && !isShown(row, flags)) return []
    return {
      name: row.name,
      navigation: row.navigation,
      cts: row.counts ? waiting : undefined,
      mayOpen: isAdmin || !row.opensWithListRight || Boolean(flags?.hasListAccess),
    }
  })
