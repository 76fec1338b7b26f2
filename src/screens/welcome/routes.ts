import type { Area } from '@/app/routes'
import type { Id, SchoolRecord } from '@/store/records'

/** Who asks for a new password, and how they prove it; it goes along through all steps of the recovery. */
export type RecoveryRecord = {
  username: string
  phone?: string | number
  franchiser_id?: Id
  type?: string
}

export type FoundAccount = { username: string; name: string }

declare module '@/app/routes' {
  interface Areas {
    welcome: {
      root: {
        TellMe: undefined
        ChangePass: undefined
        FindCenter: undefined
        ResetPass: RecoveryRecord
        ListUsername: { data: FoundAccount[] } | undefined
        ForgotUsername: undefined
        DomainAuth: undefined
        AdmissionEnquiry: undefined
        OptionsForgot: undefined
        /** `isBack` for somebody whose sign-in has ended: whoever signs in as the same user goes on underneath. */
        LoginScreen: { isBack?: boolean } | undefined
        GuestLogin: undefined
        /** The enquiry, whose fields the school's form names. */
        Verify: { school_id?: Id; branch_id?: Id; type: Id; [field: string]: unknown }
        Forgot: { number: string }
        Number: undefined
        Email: { type?: boolean } | undefined
        EmailReset: { number: string }
        VerifyPasswordOTP: { Pr: RecoveryRecord }
        NewsDetails: { nId: Id; title: string }
        SearchCenter: { AppData: SchoolRecord }
      }
      parent: {
        ChangePass: undefined
        PrivacyPolicy: undefined
      }
      staff: {
        PrivacyPolicy: undefined
      }
    }
  }
}

const recovery = { username: 'parent', phone: '9822011223', franchiser_id: 1, type: '1' }

const privacyPolicy = () => import('./visitor/PrivacyPolicy').then(file => file.PrivacyPolicy)

const changePassword = () => import('./recovery/ChangePass').then(file => file.ChangePass)

export const area: Area<'welcome'> = {
  root: {
    ChangePass: changePassword,
    GuestLogin: () => import('./visitor/GuestLogin').then(file => file.GuestLogin),
    DomainAuth: () => import('./signIn/DomainAuth').then(file => file.DomainAuth),
    OptionsForgot: () => import('./recovery/RecoveryOptions').then(file => file.RecoveryOptions),
    Email: () => import('./recovery/Email').then(file => file.Email),
    Forgot: {
      load: () => import('./recovery/Forgot').then(file => file.Forgot),
      example: { number: '9822011223' },
    },
    EmailReset: {
      load: () => import('./recovery/Forgot').then(file => file.EmailReset),
      example: { number: 'parent@alpha.example.in' },
    },
    AdmissionEnquiry: () => import('./enquiry/AddEnquiry').then(file => file.AddEnquiry),
    Verify: {
      load: () => import('./enquiry/Verify').then(file => file.Verify),
      example: { student_name: 'Kabir Rao', mobile: '9822011223', school_id: 1, branch_id: 1, type: '1' },
    },
    SearchCenter: {
      load: () => import('./enquiry/CentreSearch').then(file => file.SearchCenter),
      example: { AppData: { franchiser_id: 1 } },
    },
    FindCenter: () => import('./enquiry/CentreSearch').then(file => file.FindCenter),
    NewsDetails: {
      load: () => import('./visitor/NewsDetails').then(file => file.NewsDetails),
      example: { nId: 1, title: 'Our garden has won a prize' },
    },
    TellMe: () => import('./visitor/TellMe').then(file => file.TellMe),
    LoginScreen: () => import('./signIn/Login').then(file => file.Login),
    Number: () => import('./recovery/PasswordRequest').then(file => file.PasswordRequest),
    VerifyPasswordOTP: {
      load: () => import('./recovery/PasswordCode').then(file => file.PasswordCode),
      example: { Pr: recovery },
    },
    ResetPass: {
      load: () => import('./recovery/NewPassword').then(file => file.NewPassword),
      example: recovery,
    },
    ForgotUsername: () => import('./recovery/UsernameSearch').then(file => file.UsernameSearch),
    ListUsername: {
      load: () => import('./recovery/UsernameList').then(file => file.UsernameList),
      example: { data: [{ username: 'parent', name: 'Aarav Kulkarni' }] },
    },
  },
  parent: {
    ChangePass: changePassword,
    PrivacyPolicy: privacyPolicy,
  },
  staff: { PrivacyPolicy: privacyPolicy },
}
