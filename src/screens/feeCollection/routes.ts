import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    Fees: Params | undefined
    PayFee: { data: Params }
  }
}

export const area: Area = {}
