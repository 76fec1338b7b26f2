import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    Admin: Params | undefined
  }
  interface StaffRoutes {
    MyAttendance: Params | undefined
    LeaveForm: Params | undefined
    Regularize: Params | undefined
    SalarySlip: Params | undefined
  }
  interface StaffTabs {
    Home: Params | undefined
    Chat: Params | undefined
    Search: Params | undefined
    Profile: Params | undefined
  }
}

export const area: Area = {
  root: {
    Admin: () => import('./AdminRoute').then(file => file.AdminRoute),
  },
  staffTabs: {
    Search: () => import('./Search').then(file => file.Search),
  },
}
