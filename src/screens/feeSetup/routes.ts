/*
 * Registers the screens of the fee setup area, in two halves that carry the same names. The type
 * half tells which params each screen takes, and screens read it through `StaffScreen`. The value
 * half maps each name to a function that imports the screen's module when called, so a screen's
 * code isn't loaded with the table. The imports at the top are types alone and vanish at run time,
 * which keeps them from pulling the screens in early. A new screen needs an entry in both halves.
 */
import type { Area } from '@/app/routes'
import type { Choice, Id } from '@/store/records'
import type { StudentAdditionalFeeRow } from './additional/bills/BilledStudent'
import type { AdditionalFeeBill } from './additional/bills/bill'
import type { AdditionalFeeCategory } from './additional/categories/AdditionalFees'
import type { AdditionalFee } from './additional/fees/additionalFee'
import type { ExpenseType } from './expenses/ExpenseTypes'
import type { ExpenseRecord } from './expenses/expense'
import type { Edited, FeeFine, FeeType } from './setup/tabs'

/**
 * This merges into the `Areas` interface of the routes module instead of replacing it, because the
 * file has imports of its own and so counts as a module.
 */
declare module '@/app/routes' {
  interface Areas {
    feeSetup: {
      staff: {
        /** The fee setup, and its three forms. */
        AddFee: undefined
        AddFeeCopy: Edited<FeeType> | undefined
        AddFineFee: Edited<FeeFine> | undefined
        AddExpencesFee: Edited<ExpenseRecord> | undefined
        AddFeeConfig: undefined
        EditFee: undefined

        ListExManager: undefined
        /** It edits when it is given an `id`. */
        AddExpance: Partial<ExpenseRecord> | undefined
        ListExType: undefined
        /**
         * Without params the form adds a type; with one it renames it. The list passes a copy of
         * the row.
         */
        AddExtType: ExpenseType | undefined
        ListReport: undefined

        /** The students who have bills of additional fees. */
        ListAdditionalFees: undefined
        /** The categories. */
        AdditionalFees: undefined
        AddCategory: AdditionalFeeCategory | undefined
        /** The fees themselves. */
        ListAddFees: undefined
        /**
         * Takes the fee's fields directly, unlike `ViewAddFees`, which wants the fee wrapped in
         * `item`.
         */
        AddAdditionalFees: AdditionalFee | undefined
        ViewAddFees: { item: AdditionalFee }
        AssignFees: { item: { id: Id } } | undefined
        /**
         * `undefined` isn't allowed here, so whoever navigates must bring both the `res` object
         * and the academic id. Within `res` only the dropdown's choices may be missing.
         */
        FeeConfiguration: {
          res: { classConfigTypeDropDown?: Choice[]; class_id: Id; student_id: Id }
          selectedAcademicID: Id
        }
        FeeReports: undefined
        AdditionalFeesDetails: { item: StudentAdditionalFeeRow }
        /**
         * The bill is required, while the student's name may be left out.
         */
        CollectAdditionalFees: { item: AdditionalFeeBill; student_name?: string }
        AdditonalFeesReceipt: { item: AdditionalFeeBill }
      }
    }
  }
}

/**
 * Sample values for the `example` params below. They are shared so that the collecting and the
 * receipt screens describe the same bill.
 */
const student = { student_id: 1181, student_name: 'Ananya Mehta' }
const bill = { id: 821, fee_name: 'Spelling Bee', category: 'Competitions', amount: '350' }
const configurationTypes = [
  { id: 1, name: 'Regular' },
  { id: 2, name: 'Sibling' },
]

/**
 * An entry is a bare loader where the params may be `undefined`. Screens that can't open without
 * params use an object instead, with the loader under `load` and a fitting set of params under
 * `example`. Each loader picks the named export out of its module.
 */
export const area: Area<'feeSetup'> = {
  staff: {
    AddFee: () => import('./setup/AddFee').then(file => file.AddFee),
    AddFeeCopy: () => import('./setup/AddFeeCopy').then(file => file.AddFeeCopy),
    AddFineFee: () => import('./setup/AddFineFee').then(file => file.AddFineFee),
    // The route name and the component differ in spelling. Navigation goes by the key, so the key
    // has to match the type above, not the file.
    AddExpencesFee: () => import('./setup/AddExpensesFee').then(file => file.AddExpensesFee),
    AddFeeConfig: () => import('./setup/AddFeeConfig').then(file => file.AddFeeConfig),
    EditFee: () => import('./settings/EditFee').then(file => file.EditFee),

    ListExManager: () => import('./expenses/ListExManager').then(file => file.ListExManager),
    AddExpance: () => import('./expenses/AddExpance').then(file => file.AddExpance),
    // Here too the names part ways: `ListExType` opens `ExpenseTypes`, and `AddExtType` below it
    // opens `ExpenseTypeForm`.
    ListExType: () => import('./expenses/ExpenseTypes').then(file => file.ExpenseTypes),
    AddExtType: () => import('./expenses/ExpenseTypeForm').then(file => file.ExpenseTypeForm),
    ListReport: () => import('./expenses/ListReport').then(file => file.ListReport),

    ListAdditionalFees: () =>
      import('./additional/bills/ListAdditionalFees').then(file => file.ListAdditionalFees),
    AdditionalFees: () => import('./additional/categories/AdditionalFees').then(file => file.AdditionalFees),
    AddCategory: () => import('./additional/categories/AddCategory').then(file => file.AddCategory),
    ListAddFees: () => import('./additional/fees/ListAddFees').then(file => file.ListAddFees),
    AddAdditionalFees: () =>
      import('./additional/fees/AddAdditionalFees').then(file => file.AddAdditionalFees),
    ViewAddFees: {
      // One `id` is enough for the example, as the other fields of a fee are optional.
      load: () => import('./additional/allocation/ViewAddFees').then(file => file.ViewAddFees),
      example: { item: { id: 1 } },
    },
    AssignFees: () => import('./additional/allocation/AssignFees').then(file => file.AssignFees),
    FeeConfiguration: {
      load: () => import('./additional/allocation/FeeConfiguration').then(file => file.FeeConfiguration),
      example: {
        res: { classConfigTypeDropDown: configurationTypes, class_id: 6, student_id: student.student_id },
        selectedAcademicID: '',
      },
    },
    FeeReports: () => import('./additional/bills/FeeReports').then(file => file.FeeReports),
    AdditionalFeesDetails: {
      load: () => import('./additional/bills/AdditionalFeesDetails').then(file => file.AdditionalFeesDetails),
      example: { item: student },
    },
    CollectAdditionalFees: {
      load: () => import('./additional/bills/CollectAdditionalFees').then(file => file.CollectAdditionalFees),
      example: { item: bill },
    },
    AdditonalFeesReceipt: {
      // The receipt's example extends the shared bill with what a payment adds: the paid mark, the
      // receipt's number and its date in seconds.
      load: () => import('./additional/bills/AdditionalFeesReceipt').then(file => file.AdditionalFeesReceipt),
      example: { item: { ...bill, fee_paid: 1, receipt_no: 'AS-1000', receipt_date: 1777800000 } },
    },
  },
}
