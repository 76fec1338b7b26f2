import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    ProgressReport: Params | undefined
    TestReport: Params | undefined
    HomeWork: Params | undefined
    AddHomeWork: Params | undefined
    ListTimeTable: Params | undefined
    AddSubject: Params | undefined
  }
}

export const area: Area = {}
