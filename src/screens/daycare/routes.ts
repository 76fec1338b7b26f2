import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    CatDayCare: Params | undefined
    MealCalender: Params | undefined
    EditDayCareHistory: { record: Params; onSuccess?: () => void }
    CollectBill: { item: Params }
  }
}

export const area: Area = {}
