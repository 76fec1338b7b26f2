import type { Holiday } from '@/components/home/Holydays'
import type { FeeFigures } from '@/components/home/PieChartX'
import type { DashboardEvent } from '@/components/home/UpcomingEventsDashBoards'
import { isRecord, listOf } from '@/shared/replies'

type Count = number | string

/** Who is there on a day, and who is not. */
export interface Attendance {
  day?: { presentDays?: Count; absentDays?: Count }
}

interface SchoolFigures {
  feeData: FeeFigures
  studentAttendance: Attendance
  staffAttendance: Attendance
  totalStaff?: Count
  totalStudent?: Count
  /** Children enrolled in the daycare, and those there now. */
  dayCare: { total?: string; active?: string }
  eventData: DashboardEvent[]
  holidayData: Holiday[]
}

const amounts = ['total_fee', 'collect_fee', 'pending_fee', 'discount', 'late_fee']
const days = ['presentDays', 'absentDays', 'holidays', 'totalDays']

const decimal = (value: unknown) => Number.parseFloat(`${value}`) || 0
const whole = (value: unknown) => Math.trunc(decimal(value))

/** The record with those of the named fields that it has read anew; something else than a record is empty. */
function readFields(section: unknown, names: string[], read: (value: unknown) => Count) {
  const record = isRecord(section) ? section : {}
  const told = names.filter(name => name in record)
  return { ...record, ...Object.fromEntries(told.map(name => [name, read(record[name])])) }
}

/** The service's record with every section in place, and with numbers where it sends texts. */
export function readFigures(data: unknown): SchoolFigures {
  const record = isRecord(data) ? data : {}
  const { studentAttendance: students, staffAttendance: staff, dayCare } = record
  const periods = isRecord(students) ? ['month', 'year'].filter(period => period in students) : []
  return {
    ...record,
    feeData: readFields(record.feeData, amounts, decimal),
    studentAttendance: {
      ...(isRecord(students) && {
        ...students,
        ...Object.fromEntries(periods.map(period => [period, readFields(students[period], days, whole)])),
      }),
    },
    staffAttendance: isRecord(staff) ? staff : {},
    dayCare: isRecord(dayCare)
      ? readFields(dayCare, ['total', 'active'], value => `${whole(value)}`)
      : { total: '0', active: '0' },
    eventData: listOf(record.eventData),
    holidayData: listOf(record.holidayData),
  }
}
