import { holdsRight, retriveCrudRightOfSingleModules as rightsOf } from '@/shared/rights'

const entries = [
  { name: 'Fees Report', navigation: 'ReportFee', right: ['132'] },
  { name: 'Delete Fees', navigation: 'DeleteFee', right: ['49'] },
  { name: 'Add Fees', navigation: 'AddFee', right: ['133'] },
  { name: 'Additional Fees', navigation: 'ListAdditionalFees', right: ['121'] },
  { name: 'Expense Manager', navigation: 'ListExManager', right: ['134'] },
  { name: 'Setting', navigation: 'EditFee', right: ['121', '151'] },
] as const

/** The other fee screens that the user has been given; administrators have all of them. */
export const feeMenu = (isAdmin: boolean) =>
  entries.filter(({ right: [sub, third] }) => isAdmin || holdsRight('6', sub, third))

/** What the reports may show. */
export const reportAccess = (isAdmin: boolean) => ({
  hasListAccessCollection: isAdmin || Boolean(rightsOf('6', '132', '47')?.hasListAccess),
  hasListAccessPendingCollecton: isAdmin || Boolean(rightsOf('6', '132', '48')?.hasListAccess),
})
