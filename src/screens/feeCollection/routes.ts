/*
 * Adds the fee screens to the app's route types and gives a loader for each. The types are merged
 * into the routes module, and the area object below is typed through them. A loader imports its
 * screen's file when it is called and picks the named component out of it. Screens that require
 * parameters, and ReportFee, pair their loader with example parameters; the others are given as a
 * bare loader.
 */
import type { Area, NotificationParameters } from '@/app/routes'
import type { Id } from '@/store/records'
import type { KnownStudent } from './FeeRow'

/**
 * Extending a module this way needs the file to be a module itself, which its imports and export
 * ensure; otherwise the block would declare the module anew.
 */
declare module '@/app/routes' {
  interface Areas {
    feeCollection: {
      staff: {
        Fees: NotificationParameters | undefined
        /** One student's fees: the row of the list, or only the id where a notification leads here. */
        ViewFees: ({ data: KnownStudent } | { item: KnownStudent }) & { active_year?: Id }
        StudentReportFee: { data: KnownStudent }
        ReportFee: { hasListAccessCollection: boolean; hasListAccessPendingCollecton: boolean } | undefined
        FeeSetting: undefined
        FeeConfig: undefined
        ChequeFee: undefined
        DeleteFee: undefined
        DeleteStudent: undefined
        CollectFee: undefined
        PayFee: { data: KnownStudent; active_year?: Id }
      }
    }
  }
}

/**
 * One student serves three examples, since ViewFees, StudentReportFee and PayFee each accept it
 * under data.
 */
const data = { student_id: 1181, student_name: 'Ananya Mehta' }

export const area: Area<'feeCollection'> = {
  staff: {
    Fees: () => import('./Fees').then(file => file.Fees),
    ViewFees: { load: () => import('./student/ViewFees').then(file => file.ViewFees), example: { data } },
    StudentReportFee: {
      load: () => import('./student/StudentReportFee').then(file => file.StudentReportFee),
      example: { data },
    },
    ReportFee: {
      load: () => import('./reports/ReportFee').then(file => file.ReportFee),
      example: { hasListAccessCollection: true, hasListAccessPendingCollecton: true },
    },
    PayFee: { load: () => import('./counter/PayFee').then(file => file.PayFee), example: { data } },
    CollectFee: () => import('./counter/CollectFee').then(file => file.CollectFee),
    DeleteFee: () => import('./deletion/DeleteFee').then(file => file.DeleteFee),
    DeleteStudent: () => import('./deletion/DeleteStudent').then(file => file.DeleteStudent),
    FeeSetting: () => import('./Setting').then(file => file.Setting),
    FeeConfig: () => import('./layouts/FeeConfig').then(file => file.FeeConfig),
    ChequeFee: () => import('./layouts/ChequeFee').then(file => file.ChequeFee),
  },
}
