import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    Attendance: Params | undefined
  }
}

export const area: Area = {}
