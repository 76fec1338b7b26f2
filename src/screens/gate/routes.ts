import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    ListCCTV: Params | undefined
    GatePassStudent: Params | undefined
    RequestGatePass: Params | undefined
    ExamParent: Params | undefined
  }
  interface StaffRoutes {
    CCTVList: Params | undefined
    VisitorRegistor: Params | undefined
    GatePassSchool: Params | undefined
  }
}

export const area: Area = {}
