import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    Enquiry: Params | undefined
    AddEnquiry: Params | undefined
  }
}

export const area: Area = {}
