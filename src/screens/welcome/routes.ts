import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface RootRoutes {
    TellMe: Params | undefined
    FindCenter: Params | undefined
    ResetPass: Params | undefined
    ListUsername: Params | undefined
    ForgotUsername: Params | undefined
    DomainAuth: Params | undefined
    AdmissionEnquiry: Params | undefined
    OptionsForgot: Params | undefined
    LoginScreen: Params | undefined
    GuestLogin: Params | undefined
    Verify: Params | undefined
    Forgot: Params | undefined
    Number: Params | undefined
    Email: Params | undefined
    EmailReset: Params | undefined
    VerifyPasswordOTP: Params | undefined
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

export const area: Area = {
  root: {
    LoginScreen: () => import('./Login').then(file => file.Login),
  },
}
