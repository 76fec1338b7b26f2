import { goBack, longPress, open, pass, press, route, screen, service } from '@test/app'
import * as files from '@/shared/files'

const ananya = () => ({
  student_id: service.school.students.find(({ name }) => name === 'Ananya Mehta')?.id ?? 0,
  student_name: 'Ananya Mehta',
})

afterEach(() => jest.restoreAllMocks())

test('a bounced cheque is owed again, and offers no second choice', async () => {
  await open('ViewFees', { params: { data: { ...ananya(), total_fee: '1', pending_fee: '0' } } })
  const figures = () => screen.getAllByText(/^₹/).map(text => Number(text.props.children.slice(1)))
  const [total, pending, paid] = figures()
  await press('Bounce')
  expect(screen.getByText(/^Cheque 104510, Ananya Mehta, ₹17550.50\s/)).toBeOnTheScreen()
  await press('No')
  expect(service.sent('studentFeeChangeChequeStatusAdmin')).toEqual([])
  await press('Bounce', 'Yes')
  expect(service.sent('studentFeeChangeChequeStatusAdmin')).toMatchObject([{ status: '3', year: '' }])
  expect(screen.queryByText('Clear')).toBeNull()
  expect(figures()).toEqual([total, pending + paid / 2, paid / 2])
})

test('totals that can’t be loaded anew after a bounced cheque give way to a retry', async () => {
  await open('ViewFees', { params: { data: { ...ananya(), total_fee: '1', pending_fee: '0' } } })
  const figures = () => screen.queryAllByText(/^₹/).map(text => text.props.children)
  const before = figures()
  service.refuse('addStudentFeeListAdmin', 'Try later')
  await press('Bounce', 'Yes')
  expect(screen.getByText(/^The totals could not be loaded.\sTry later$/)).toBeOnTheScreen()
  expect(figures()).toEqual([])
  service.mend()
  await press('Retry')
  expect(figures()).toHaveLength(3)
  expect(figures()).not.toEqual(before)
})

test('the totals from before a collection give way to a loader while the new ones are on their way', async () => {
  await open('ViewFees', { params: { data: { ...ananya(), total_fee: '1', pending_fee: '1' } } })
  await press('Add')
  const answer = service.hang('addStudentFeeListAdmin')
  await goBack()
  expect(route().name).toBe('ViewFees')
  expect(screen.queryByText(/^₹/)).toBeNull()
  await answer()
  expect(screen.getAllByText(/^₹/)).toHaveLength(3)
})

test.each(['ViewFees', 'StudentReportFee'] as const)(
  'a cheque whose "Bounce" was taken, though the answer is lost, offers no second choice in %s',
  async name => {
    service.answer('studentFeeChangeChequeStatusAdmin', ({ school }) => {
      const payments = school.fees.instalments.flatMap(due => due.payments)
      for (const payment of payments) if (payment.cheque === 'Pending') payment.cheque = 'Bounced'
      throw new TypeError('Network request failed')
    })
    await open(name, { params: { data: ananya() } })
    await press('Bounce', 'Yes')
    expect(screen.getByText('Cheque 104510, Ananya Mehta, ₹17550.50')).toBeOnTheScreen()
    expect(screen.queryByText(/^(Bounce|Clear)$/)).toBeNull()
  },
)

test('a cheque that is cleared late is named to whoever has gone on', async () => {
  await open('ViewFees', { params: { data: ananya() } })
  const answer = service.hang('studentFeeChangeChequeStatusAdmin')
  await press('Clear')
  await pass(15_000)
  await press('Go on')
  await answer()
  expect(screen.getByText(/^Cheque 104510, Ananya Mehta, ₹17550.50\s./)).toBeOnTheScreen()
})

test.each([
  ['0.00', false],
  ['0.50', true],
  [undefined, true],
])('with %s pending, collecting is offered: %s', async (pending_fee, isOffered) => {
  const item = { student_id: ananya().student_id, student_code: 'null', pending_fee }
  await open('ViewFees', { params: { item } })
  expect(screen.queryByText(/Admission No/)).toBeNull()
  expect(Boolean(screen.queryByLabelText('Add'))).toBe(isOffered)
})

test('a receipt is mailed, or the office is told why not; a consolidated one leads back', async () => {
  await open('ViewFees', { params: { data: ananya() } })
  await press('Email receipt')
  expect(screen.getByText('Email sent successfully')).toBeOnTheScreen()
  service.refuse('emailStudentFeeReceiptAdmin', 'No address')
  await press('OK', 'Email receipt')
  expect(screen.getByText(/Falied to send!\sNo address/)).toBeOnTheScreen()
  service.answer('studentFeeGenerateConsolidatedReceipt', [])
  await press('OK', 'Generate Consolidated Receipt', 'Ok')
  expect(route().name).toBe('main')
})

test.each([
  [
    'its own entry',
    [
      { student_fee_id: 1, receipt_file: 'one' },
      { student_fee_id: '2', receipt_file: 'two' },
    ],
    ['two'],
  ],
  ['the only entry', [{ receipt_file: 'only' }], ['only']],
  [
    'none of others',
    [
      { student_fee_id: 1, receipt_file: 'one' },
      { student_fee_id: 3, receipt_file: 'three' },
    ],
    [],
  ],
])('a marked receipt downloads %s', async (_case, entries, fetched) => {
  const download = jest.spyOn(files, 'DownloadTollFiles').mockResolvedValue(undefined as never)
  service.answer(
    'getStudentFeeCollectionReportAdmin',
    [1, 2].map(id => ({ student_fee_id: id, receipt_no: `R${id}` })),
  )
  service.answer('studentFeeReceiptDataAdmin', entries)
  await open('StudentReportFee')
  await longPress('R2')
  await press('More options', 'Download')
  expect(download.mock.calls.flat()).toEqual(fetched)
})
