import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { StudentFeeRow } from './FeeRow'

declare module '@/app/routes' {
  interface StaffRoutes {
    Fees: NotificationParameters | undefined
    /** One student's fees: the row of the list, or only the id where there is none. */
    ViewFees: { data?: StudentFeeRow; item?: { student_id: Id }; active_year?: Id }
    ReportFee: { hasListAccessCollection: boolean; hasListAccessPendingCollecton: boolean }
    DeleteFee: Params | undefined
    PayFee: { data: Params }
  }
}

export const area: Area = {
  staff: {
    Fees: () => import('./Fees').then(file => file.Fees),
  },
}
