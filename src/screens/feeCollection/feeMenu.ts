import { holdsRight, rightsTo } from '@/shared/rights'

const entries = [
  { name: 'Fees Report', navigation: 'ReportFee', right: 'feeReports' },
  { name: 'Delete Fees', navigation: 'DeleteFee', right: 'feeDeletion' },
  { name: 'Add Fees', navigation: 'AddFee', right: 'feeSetup' },
  { name: 'Additional Fees', navigation: 'ListAdditionalFees', right: 'additionalFees' },
  { name: 'Expense Manager', navigation: 'ListExManager', right: 'expenseManager' },
  { name: 'Setting', navigation: 'EditFee', right: 'feeSettings' },
] as const

/** The other fee screens that the user has been given; administrators have all of them. */
export const feeMenu = (isAdmin: boolean) => entries.filter(({ right }) => isAdmin || holdsRight(right))

/** What the reports may show. */
export const reportAccess = (isAdmin: boolean) => ({
  hasListAccessCollection: isAdmin || Boolean(rightsTo('feeCollectionReport')?.hasListAccess),
  hasListAccessPendingCollecton: isAdmin || Boolean(rightsTo('feePendingReport')?.hasListAccess),
})
