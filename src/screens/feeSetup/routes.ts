import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    AddFee: Params | undefined
    ListAdditionalFees: Params | undefined
    ListExManager: Params | undefined
    EditFee: Params | undefined
  }
}

export const area: Area = {}
