import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    Bustracking: Params | undefined
    LiveTracking: Params | undefined
    LiveTrackingCopy: Params | undefined
    BusHistory: Params | undefined
  }
  interface StaffRoutes {
    BusRoutes: Params | undefined
  }
}

export const area: Area = {}
