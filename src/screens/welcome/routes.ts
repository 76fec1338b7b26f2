import type { Area } from '@/app/routes'
import type { Id } from '@/store/records'

/** Who asks for a new password, and how they prove it; it goes along through all steps of the recovery. */
export type RecoveryRecord = {
  username: string
  phone?: string | number
  franchiser_id?: Id
  type?: string
}

export type FoundAccount = { username: string; name: string }

declare module '@/app/routes' {
  interface RootRoutes {
    TellMe: Params | undefined
    FindCenter: Params | undefined
    ResetPass: RecoveryRecord
    ListUsername: { data: FoundAccount[] } | undefined
    ForgotUsername: undefined
    DomainAuth: Params | undefined
    AdmissionEnquiry: Params | undefined
    OptionsForgot: undefined
    LoginScreen: undefined
    GuestLogin: Params | undefined
    Verify: Params | undefined
    Forgot: Params | undefined
    Number: undefined
    Email: Params | undefined
    EmailReset: Params | undefined
    VerifyPasswordOTP: { Pr: RecoveryRecord }
    NewsDetails: Params | undefined
    SearchCenter: Params | undefined
  }
  interface ParentRoutes {
    PrivacyPolicy: Params | undefined
  }
  interface StaffRoutes {
    PrivacyPolicy: Params | undefined
  }
}

const recovery = { username: 'parent', phone: '9822011223', franchiser_id: 1, type: '1' }

export const area: Area = {
  root: {
    LoginScreen: () => import('./Login').then(file => file.Login),
    Number: () => import('./PasswordRequest').then(file => file.PasswordRequest),
    VerifyPasswordOTP: {
      load: () => import('./PasswordCode').then(file => file.PasswordCode),
      example: { Pr: recovery },
    },
    ResetPass: {
      load: () => import('./NewPassword').then(file => file.NewPassword),
      example: recovery,
    },
    ForgotUsername: () => import('./UsernameSearch').then(file => file.UsernameSearch),
    ListUsername: {
      load: () => import('./UsernameList').then(file => file.UsernameList),
      example: { data: [{ username: 'parent', name: 'Aarav Kulkarni' }] },
    },
  },
}
