import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    SchoolDiary: Params | undefined
    ActivityOption: Params | undefined
  }
}

export const area: Area = {}
