import type { Area } from '@/app/routes'
import type { Profile } from '@/components/account/ProfileTab'

declare module '@/app/routes' {
  interface RootRoutes {
    Admin: Params | undefined
  }
  interface StaffRoutes {
    MyAttendance: Params | undefined
    LeaveForm: Params | undefined
    Regularize: Params | undefined
    SalarySlip: Params | undefined
    AdminEditProfile: Profile | undefined
    StaffUpdateProfile: Profile | undefined
    NewTab: undefined
    AddLink: undefined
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
  staff: {
    MyAttendance: () => import('./MyAttendance').then(file => file.MyAttendance),
    LeaveForm: () => import('./Leave').then(file => file.Leave),
    Regularize: () => import('./Regularize').then(file => file.Regularize),
    SalarySlip: () => import('./SalarySlip').then(file => file.SalarySlip),
    NewTab: () => import('./NewTabScreen').then(file => file.NewTabScreen),
    AddLink: () => import('./AddLink').then(file => file.AddLink),
    StaffUpdateProfile: () => import('./StaffUpdateProfile').then(file => file.StaffUpdateProfile),
    AdminEditProfile: {
      load: () => import('./AdminEditProfile').then(file => file.AdminEditProfile),
      example: { name: 'Meera Iyer', email: 'meera@alpha.example.in', phone: '9822011223' },
    },
  },
  staffTabs: {
    Home: () => import('./Home').then(file => file.Home),
    Search: () => import('./Search').then(file => file.Search),
    Profile: () => import('./Profile').then(file => file.Profile),
  },
}
