/*
 * Declares which params each fee screen of a parent takes, and maps each of those routes to a
 * function that imports its screen on demand. The two halves belong together: a route is added to
 * the declared area and to the table below it, under the same name. Routes whose params can't be
 * left out also carry an example of them, made of figures that agree with one another.
 */
import type { Area } from '@/app/routes'
import type { Gateway } from '@/payments/payment'
import type { Amount } from '@/shared/money'
import type { Id } from '@/store/records'
import type { ChosenFee } from './admission/seatFee'
import type { FeeRecord } from './year/feeRecord'

/**
 * The imports above make this file a module, so this block adds to the interface of '@/app/routes'
 * by declaration merging and doesn't replace it. Other areas can add their own keys to Areas in
 * the same way.
 */
declare module '@/app/routes' {
  interface Areas {
    fees: {
      parent: {
        /** `item` is the fee that the dashboard has just shown; `goToPaid` opens the receipts. */
        Fees: { item?: { id?: Id }; tab?: 'fee' | 'additional'; goToPaid?: boolean } | undefined
        /**
         * The fee record travels with the route, next to its total and discount, so whoever
         * navigates here must have loaded it already.
         */
        FeesStructure: { total?: Amount; discount?: Amount; data: FeeRecord }
        FeesSelection: undefined
        AdditionalFeesParent: undefined
        AdditionalExpense: undefined
        InstalmentReciept: undefined
        Payement: undefined
        DayCareMain: undefined
        DHistory: undefined
        /** The screen asks for the records itself. */
        Administration: { reccord?: object[] } | undefined
        FeeSelection: undefined
        PaymentMethod: { feeDetails: ChosenFee; gateWayList: Gateway[] }
        PaymentSuccess: { paymentDetails: { amount: string; date: string } }
        PaymentFailed: undefined
        AdmissionConfirmed: undefined
        AdmissionRejected: undefined
      }
    }
  }
}

/**
 * The examples below are built on these sums. For two instalments the heads make 25000 + 2400 =
 * 27400, and less the discount of 500 that is the total of 26900. For one they make 13700, and
 * less 250 that is 13450. Change an amount here and those strings must change too.
 */
const heads = (times: number) => [
  { fee_type: 'Tuition fee', amount: 12_500 * times },
  { fee_type: 'Activity fee', amount: 1200 * times },
]

/**
 * Two route names open this one screen, so both entries share the loader.
 */
const additionalFees = () =>
  import('./additional/AdditionalFeesParent').then(file => file.AdditionalFeesParent)

export const area: Area<'fees'> = {
  parent: {
    // The import runs only when the function is called, so a screen's code isn't loaded with this
    // table. A loader resolves to the component itself, which is why the named export is picked
    // out of the module.
    Fees: () => import('./year/Fees').then(file => file.Fees),
    FeesStructure: {
      // A route with an example is written as an object, with its loader under load, instead of as
      // a bare function.
      load: () => import('./year/FeesStructure').then(file => file.FeesStructure),
      example: {
        total: '26900',
        discount: '500',
        data: {
          fee_structure_web: heads(2),
          fee_schedule: [1, 2].map(number => ({
            student_fee_schedule_id: number,
            installment_no: number,
            installment_amount: '13700',
            total_installment_amount: '13450',
            student_discount_amount: '250',
            schedule_deduct: heads(1),
          })),
        },
      },
    },
    FeesSelection: () => import('./FeesSelection').then(file => file.FeesSelection),
    AdditionalFeesParent: additionalFees,
    AdditionalExpense: additionalFees,
    InstalmentReciept: () => import('./layouts/InstalmentReciept').then(file => file.InstalmentReciept),
    // The route's name, spelling included, is what callers navigate to; it differs from the name
    // of the component, as with DHistory below. Renaming one doesn't rename the other.
    Payement: () => import('./layouts/PaymentMethods').then(file => file.PaymentMethods),
    DayCareMain: () => import('./daycare/DayCareMain').then(file => file.DayCareMain),
    DHistory: () => import('./daycare/DHistory').then(file => file.HistoryScreen),
    Administration: () => import('./admission/Administration').then(file => file.Administration),
    AdmissionConfirmed: () => import('./admission/AdmissionConfirmed').then(file => file.AdmissionConfirmed),
    AdmissionRejected: () => import('./admission/AdmissionRejected').then(file => file.AdmissionRejected),
    FeeSelection: () => import('./admission/FeeSelection').then(file => file.FeeSelection),
    PaymentMethod: {
      // The params are required here, so the example has to supply both the fee and the list of
      // gateways.
      load: () => import('./admission/PaymentMethod').then(file => file.PaymentMethod),
      example: {
        feeDetails: { record_id: 803, module_id: 12, fee_name: 'Admission Fee', editingAmount: '15000' },
        gateWayList: ['UPI', 'Net Banking'].map(name => ({ name, payment_gateway_id: '2' })),
      },
    },
    PaymentSuccess: {
      load: () => import('./admission/PaymentSuccess').then(file => file.PaymentSuccess),
      example: { paymentDetails: { amount: '15000', date: 'Friday, March 7, 2025' } },
    },
    PaymentFailed: () => import('./admission/PaymentFailed').then(file => file.PaymentFailed),
  },
}
