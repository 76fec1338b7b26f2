import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface StaffRoutes {
    StaffInfo: Params | undefined
    StudentInfo: Params | undefined
    AddStudent: Params | undefined
    StudentLeaveForm: Params | undefined
    AbsenteeStaffList: Params | undefined
  }
}

export const area: Area = {
  staff: {
    StudentLeaveForm: () => import('./Leave').then(file => file.Leave),
  },
}
