/*
 * Puts rights into the shared table and checks which menu entries and report flags follow for
 * staff and for administrators.
 */
import { setCRUDS } from '@/shared/rights'
import { feeMenu, reportAccess } from './feeMenu'

const names = (isAdmin = false) => feeMenu(isAdmin).map(({ name }) => name)

test('the menu offers what the user has been given', () => {
  setCRUDS({ 6: { 132: [], 49: ['0'] } })
  expect(names()).toEqual(['Fees Report', 'Delete Fees'])
  expect(names(true)).toEqual(expect.arrayContaining(['Add Fees', 'Expense Manager', 'Setting']))
  setCRUDS({ 6: { 121: { 151: ['0'] } } })
  expect(names()).toEqual(['Additional Fees', 'Setting'])
  // These codes sit under 17, not 6, and none of the menu's entries answers to them.
  setCRUDS({ 17: { 56: ['0'] } })
  expect(names()).toEqual([])
})

test('each report has a right of its own', () => {
  setCRUDS({ 6: { 132: { 48: ['0'] } } })
  expect(reportAccess(false)).toEqual({ hasListAccessCollection: false, hasListAccessPendingCollecton: true })
})
