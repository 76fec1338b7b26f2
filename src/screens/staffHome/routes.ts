/*
 * Declares the screens of the staff's area twice: as types, with the parameters each one takes,
 * and as loaders that fetch a screen's code by a dynamic import. A new screen needs an entry in
 * both places under the same name.
 */
import type { Area, Arrival } from '@/app/routes'
import type { Profile } from '@/components/account/ProfileTab'

declare module '@/app/routes' {
  // This merges with the Areas of the routes module, so the area adds its names without a change
  // there.
  interface Areas {
    staffHome: {
      staff: {
        MyAttendance: undefined
        LeaveForm: undefined
        Regularize: undefined
        SalarySlip: undefined
        AdminEditProfile: Profile | undefined
        StaffUpdateProfile: Profile | undefined
        AddLink: undefined
      }
      staffTabs: {
        Home: Arrival | undefined
        NewTab: undefined
        Search: Arrival | undefined
        Profile: undefined
      }
    }
  }
}

export const area: Area<'staffHome'> = {
  staff: {
    MyAttendance: () => import('./selfService/MyAttendance').then(file => file.MyAttendance),
    // The route's name and the component's differ here: LeaveForm is the route, Leave the screen.
    LeaveForm: () => import('./selfService/Leave').then(file => file.Leave),
    Regularize: () => import('./selfService/Regularize').then(file => file.Regularize),
    SalarySlip: () => import('./selfService/SalarySlip').then(file => file.SalarySlip),
    AddLink: () => import('./AddLink').then(file => file.AddLink),
    StaffUpdateProfile: () => import('./profile/StaffUpdateProfile').then(file => file.StaffUpdateProfile),
    AdminEditProfile: {
      // An object instead of a bare loader, since this screen comes with example parameters.
      load: () => import('./profile/AdminEditProfile').then(file => file.AdminEditProfile),
      example: { name: 'Meera Iyer', email: 'meera@alpha.example.in', phone: '9822011223' },
    },
  },
  staffTabs: {
    Home: () => import('./Home').then(file => file.Home),
    NewTab: () => import('./NewTabScreen').then(file => file.NewTabScreen),
    Search: () => import('./Search').then(file => file.Search),
    Profile: () => import('./profile/Profile').then(file => file.Profile),
  },
}
