import type { Holiday } from '@/components/home/Holydays'
import type { FeeFigures } from '@/components/home/PieChartX'
import type { DashboardEvent } from '@/components/home/UpcomingEventsDashBoards'
import type { DueFees } from '@/components/payments/AdditionalFeesAccordian'
import { bookings } from '@/payments/keptPayments'
import { type Reply, Services } from '@/services'
import { isRecord, listOf } from '@/shared/replies'

type Days = Partial<Record<'presentDays' | 'absentDays' | 'holidays' | 'totalDays', number | string>>

export interface ParentDashboardRecord extends DueFees {
  feeData: FeeFigures
  studentAttendance: { month?: Days; year?: Days }
  eventData: DashboardEvent[]
  holidayData: Holiday[]
}

/** An answer that was on its way when a payment was booked may list as due what has been paid: it is asked for again. */
export async function askForDashboard(): Promise<Reply> {
  const asOf = bookings()
  const reply = await Services.getDashboardDataParent()
  return asOf === bookings() ? reply : askForDashboard()
}

/** The service's record with every section in place; one that is missing or malformed is empty. */
export function readDashboard(data: unknown): ParentDashboardRecord {
  const record = isRecord(data) ? data : {}
  const { silder_fee_data, slider_fee_data, feeData, studentAttendance } = record
  const hasSlider = Array.isArray(silder_fee_data) || Array.isArray(slider_fee_data)
  return {
    ...record,
    ...(!hasSlider && { silder_fee_data: [], slider_fee_data: [] }),
    feeData: isRecord(feeData) ? feeData : {},
    studentAttendance: isRecord(studentAttendance) ? studentAttendance : { month: {}, year: {} },
    eventData: listOf(record.eventData),
    holidayData: listOf(record.holidayData),
  }
}
