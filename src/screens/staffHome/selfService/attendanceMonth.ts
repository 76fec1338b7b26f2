/*
 * Turns the counts that come with a month of attendance into rows that a chart and a legend can
 * draw. The colours come from the same table as those of the calendar, so the two agree.
 */
import type { Absence } from '@/components/attendance/AbsencePreview'
import { attendanceColors } from '@/components/dates/attendanceLook'
import { Colors } from '@/shared/colors'
import { strings } from '@/shared/strings'

type Count = 'presentDays' | 'halfdayDays' | 'latedays' | 'absentDays' | 'holidays' | 'workingDays'

export interface AttendanceMonth {
  /** The word for each day, by its date. */
  calenderData?: Record<string, string>
  chatData?: Partial<Record<Count, number | string>>
  absentData?: Absence[]
}

/** The month's counts, each in the colour of its days in the calendar. */
export function chartOf(counts: AttendanceMonth['chatData'] = {}) {
  // The default stands in for `undefined` only; a `null` has to be replaced before the call.
  const { present, half, late, absent, holiday } = attendanceColors
  const rows: [string, string, Count][] = [
    ['Present', present, 'presentDays'],
    ['Half Days', half, 'halfdayDays'],
    ['Late Days', late, 'latedays'],
    [strings.absent, absent, 'absentDays'],
    [strings.holidays, holiday, 'holidays'],
    ['Working Days', Colors.white, 'workingDays'],
  ]
  const chartData = rows.map(([title, color, count], position) => {
    // A text such as '12' becomes 12; a missing or unreadable count becomes 0.
    const value = Number(counts[count]) || 0
    return { key: `pie-${position}`, title, color, Amount: value, value, svg: { fill: color } }
  })
  // `days` leaves out the last row, the working days, so that row must stay last.
  return { chartData, days: chartData.slice(0, -1) }
}
