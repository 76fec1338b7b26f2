import type { Area } from '@/app/routes'
import type { ExpenseType } from './ExpenseTypes'

declare module '@/app/routes' {
  interface StaffRoutes {
    AddFee: Params | undefined
    ListAdditionalFees: Params | undefined
    ListExManager: Params | undefined
    EditFee: Params | undefined
    ListExType: Params | undefined
    AddExtType: ExpenseType | undefined
  }
}

export const area: Area = {
  staff: {
    ListExType: () => import('./ExpenseTypes').then(file => file.ExpenseTypes),
    AddExtType: () => import('./ExpenseTypeForm').then(file => file.ExpenseTypeForm),
  },
}
