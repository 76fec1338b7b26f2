/*
 * Opens the report screen in the test app and checks paging, the right to open rows and the right
 * to list, by what is shown and which requests were sent.
 */
import { open, press, screen, scrollToEnd, service } from '@test/app'

const amounts = () => screen.getAllByText(/^ ?Rs /)

test('a report comes page by page, and begins anew at its tab and with another year', async () => {
  await open('ReportFee')
  await scrollToEnd()
  expect(amounts()).toHaveLength(20)
  const [last] = service.school.years
  await press('Collected Fees Report', 'Select Year', last.name)
  expect(amounts()).toHaveLength(10)
  // Pressing the tab already shown asks for page 0 again, and choosing a year does so once more
  // with that year's id. The twenty rows loaded earlier are replaced by ten.
  expect(service.sent('getStudentFeeCollectionReportAdmin').map(({ page, year }) => [page, year])).toEqual([
    ['0', ''],
    ['1', ''],
    ['0', ''],
    ['0', `${last.id}`],
  ])
  expect(service.sent('getStudentFeePendingReportAdmin')).toEqual([])
})

test('a row opens only with the right to view its own report', async () => {
  await open('ReportFee', { as: 'accountant' })
  await press(/^ ?Rs /)
  expect(screen.queryByText('Receipt No:')).toBeNull()
  await press('Pending Report', /^ ?Rs /)
  expect(screen.getByText('Mobile:')).toBeOnTheScreen()
})

test('nothing is asked without the right to list', async () => {
  await open('ReportFee', { params: undefined })
  expect(screen.getByText(/permission to access the list/)).toBeOnTheScreen()
  expect(service.sent('getStudentFeeCollectionReportAdmin')).toEqual([])
})
