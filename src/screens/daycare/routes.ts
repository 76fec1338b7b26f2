import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'
import type { DaycareBill } from './bills/BillRow'
import type { DaycareHistoryRecord } from './home/HistoryRow'

declare module '@/app/routes' {
  interface StaffRoutes {
    CatDayCare: Params | undefined
    /** Without an `id` it adds a category. */
    AddCat: { id?: Id; hasUpdateAccess?: boolean } | undefined
    AssignStudent: Params | undefined
    BillGenerate: Params | undefined
    AddBillGenerate: Params | undefined
    DaycareReports: Params | undefined
    BillReports: undefined
    MealCalender: Params | undefined
    EditDayCareHistory: { record: DaycareHistoryRecord; onSuccess?: () => void }
    CollectBill: { item: DaycareBill }
  }
}

export const area: Area = {
  staff: {
    CatDayCare: () => import('./home/CatDayCare').then(file => file.CatDayCare),
    AddCat: () => import('./home/AddCat').then(file => file.AddCat),
    AssignStudent: () => import('./allocation/AssignStudent').then(file => file.AssignStudent),
    BillGenerate: () => import('./bills/BillGenerate').then(file => file.BillGenerate),
    AddBillGenerate: () => import('./bills/AddBillGenerate').then(file => file.AddBillGenerate),
  },
}
