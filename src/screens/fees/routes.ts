import type { Area } from '@/app/routes'

declare module '@/app/routes' {
  interface ParentRoutes {
    Fees: { item?: Params; tab?: 'fee' | 'additional'; goToPaid?: boolean } | undefined
    FeesStructure: Params | undefined
    FeesSelection: Params | undefined
    AdditionalFeesParent: Params | undefined
    AdditionalExpense: Params | undefined
    InstalmentReciept: Params | undefined
    Payement: Params | undefined
    DayCareMain: Params | undefined
    DHistory: Params | undefined
    Administration: { reccord?: Params[] } | undefined
    FeeSelection: Params | undefined
    PaymentMethod: Params | undefined
    PaymentSuccess: Params | undefined
    PaymentFailed: Params | undefined
    AdmissionConfirmed: undefined
    AdmissionRejected: undefined
  }
}

export const area: Area = {}
