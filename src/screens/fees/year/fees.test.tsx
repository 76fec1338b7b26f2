import { goBack, open, pass, press, screen, service, type } from '@test/app'
import { mayOrder } from '@/payments/unsettled'
import * as files from '@/shared/files'
import { send, store } from '@/store'
import { balanceOf } from '../../../../sample/school/fees'
import { checkoutEnds, payBy } from '../checkout.fixture'

const as = 'parent'
const common = () => store.getState().CommonCMPTReducer
const instalment = (installment_no: number, more?: object) => ({
  student_fee_schedule_id: installment_no,
  installment_no: `${installment_no}`,
  installment_amount: '100',
  total_installment_amount: `${installment_no}00.00`,
  due_date: 'null',
  ...more,
})

afterEach(() => jest.restoreAllMocks())

test('a part of an instalment is paid, and the loader comes down although the screen was left', async () => {
  checkoutEnds()
  await open('Fees', { as })
  await press('04')
  expect(screen.getByText('Please pay Installment 3 first.')).toBeOnTheScreen()
  await press('OK', '03')
  await type('Enter amount', '1500')
  await press('Pay Now')
  await payBy('Wallet')
  expect(service.sent('paymentOrderStore')).toEqual([
    expect.objectContaining({
      module_id: '6',
      amount: '1500.00',
      payment_mode: expect.stringContaining('upi'),
    }),
  ])
  expect(service.sent('processFeePayment')).toEqual([
    { razorpay_payment_id: '{"txnid":"T1"}', order_id: '9001', part_due_date: expect.any(String) },
  ])
  await press('Ok')
  expect(common().loader).toBeTruthy()
  await goBack()
  await pass(5000)
  expect(common().loader).toBe(false)
})

test('once a payment is booked, the record from before it offers none, though the fees can’t be loaded anew', async () => {
  checkoutEnds()
  await open('Fees', { as })
  await press('03', 'Pay Now')
  await payBy('Wallet')
  service.fail('parentFeeListView')
  await press('Ok')
  await pass(5000)
  expect(screen.getByText('Retry')).toBeOnTheScreen()
  expect(screen.queryByText('Pay now')).toBeNull()
  await press('03')
  expect(screen.queryByText('Pay Now')).toBeNull()
  await press('Close')
  service.mend()
  await press('Retry')
  expect(screen.getAllByText('Pay now')).toHaveLength(1)
})

test.each([
  ['the same instalment', '03'],
  ['a later one', '04'],
])('an amount that was set before a booking is not ordered, for %s', async (_case, row) => {
  checkoutEnds()
  service.refuse('processFeePayment', 'Busy')
  await open('Fees', { as })
  await press('03', 'Pay Now')
  await payBy('Wallet')
  await press('Ok')
  service.mend()
  service.fail('feePaymentCheckPastInstallment')
  await press(row)
  // The refused report goes again behind the open window.
  mayOrder({ moduleId: '6', recordId: `${service.sent('paymentOrderStore')[0].record_id}` })
  await pass(1000)
  await press('Ok', 'Pay Now')
  await payBy('Wallet')
  expect(screen.getByText(/^What is due has changed/)).toBeOnTheScreen()
  expect(service.sent('paymentOrderStore')).toHaveLength(1)
})

/** The counter takes this share of what is left of an instalment. */
function payElsewhere(share: number, number = 3) {
  const { fees, currentYear, accounts } = service.school
  const studentId = accounts.find(({ username }) => username === as)?.child?.id ?? 0
  const due = fees.instalmentsOf(studentId, currentYear)[number - 1]
  fees.payInstalment(due, balanceOf(due) * share, { mode: 'Cash' })
}

test.each([
  ['was paid elsewhere', () => payElsewhere(1)],
  ['was partly paid elsewhere', () => payElsewhere(0.5)],
  ['has lost its details', () => service.answer('feeInstallmentDetailsParent', [])],
])('an instalment that %s is not offered by the old figures', async (_case, change) => {
  await open('Fees', { as })
  change()
  await press('03')
  expect(screen.getByText(/^What is due has changed/)).toBeOnTheScreen()
  expect(screen.queryByText('Pay Now')).toBeNull()
})

test('a silent school holds the window of an instalment back once, not for each question', async () => {
  await open('Fees', { as })
  service.hang('feePaymentCheckPastInstallment')
  service.hang('feeInstallmentDetailsParent')
  await press('03')
  await pass(16_000)
  expect(screen.getByText('Payable Amount: ')).toBeOnTheScreen()
})

test.each([
  ['an instalment', '5000', 3],
  ['an advance towards one', '10000', 4],
])(
  '%s that is paid elsewhere while its amount is being set is not ordered',
  async (_case, amount, number) => {
    await open('Fees', { as })
    await press('03')
    await type('Enter amount', amount)
    payElsewhere(1, number)
    await press('Pay Now')
    await payBy('UPI')
    expect(screen.getByText(/^What is due has changed/)).toBeOnTheScreen()
    expect(service.sent('paymentOrderStore')).toEqual([])
  },
)

test('an instalment that is paid elsewhere while the question about an open payment stands is not ordered', async () => {
  checkoutEnds('payment_pending')
  await open('Fees', { as })
  await press('03', 'Pay Now')
  await payBy('UPI')
  await press('Ok', '03', 'Pay Now')
  await payBy('UPI')
  payElsewhere(1)
  await press('Pay again')
  expect(screen.getByText(/^What is due has changed/)).toBeOnTheScreen()
  expect(service.sent('paymentOrderStore')).toHaveLength(1)
})

test('an instalment of which the school never gave details is ordered by the figures of its year', async () => {
  checkoutEnds()
  service.answer('feeInstallmentDetailsParent', [])
  await open('Fees', { as })
  await press('03', 'Pay Now')
  await payBy('UPI')
  expect(service.sent('paymentOrderStore')).toHaveLength(1)
})

test('instalments stand in their order and can be paid in full, though their details fail and amounts are missing', async () => {
  const schedule = [
    instalment(10, { paid_amount: 5, net_due: '995' }),
    instalment(1, { installment_amount: '0' }),
    instalment(2),
  ]
  service.answer('parentFeeListView', { schedule, fee_receipt: null })
  service.fail('feeInstallmentDetailsParent')
  await open('Fees', { as })
  expect(screen.getAllByText(/^(0\d|₹\d+00)$/).map(text => text.props.children)).toEqual([
    '02',
    '₹200',
    '03',
    '₹1000',
  ])
  expect(screen.queryByText(/NaN|Infinity|undefined|% Paid/)).toBeNull()
  await press('₹1000')
  expect(screen.getByPlaceholderText('Enter amount').props).toMatchObject({ value: '995', editable: false })
  await press('Pay Now', 'Back, Payment Method')
})

test('a paid instalment whose details fail is not offered again', async () => {
  service.answer('parentFeeListView', { schedule: [instalment(1, { status: 'paid', net_due: '100' })] })
  service.fail('feeInstallmentDetailsParent')
  await open('Fees', { as })
  await press('01')
  expect(screen.getByText('Summary :-')).toBeOnTheScreen()
  expect(screen.queryByText('Pay Now')).toBeNull()
  await press('Close')
})

test('a year that fails to load never shows the instalments of another', async () => {
  await open('Fees', { as })
  expect(service.sent('parentFeeListView')).toHaveLength(1)
  const [last, current] = service.school.years
  service.refuse('parentFeeListView', 'The year is locked')
  await press('Fees')
  expect(screen.getByText('View structure')).toBeOnTheScreen()
  await press(current.name, last.name, 'Yes')
  expect(screen.getByText('The year is locked')).toBeOnTheScreen()
  expect(screen.queryByText('View structure')).toBeNull()
  service.mend()
  await press('Retry')
  expect(screen.getAllByText('100% Paid')).toHaveLength(4)
})

test('methods that fail to load are told, and a retry offers to pay', async () => {
  service.fail('paymentGatewayList')
  await open('Fees', { as })
  expect(screen.getByText('View structure')).toBeOnTheScreen()
  expect(screen.queryByText('Pay now')).toBeNull()
  service.mend()
  await press('Retry')
  expect(screen.getAllByText('Pay now')).toHaveLength(2)
})

test.each([
  ['a refusal', () => {}, /^Pay your dues first\sSome of this year’s fees/],
  [
    'a lost connection',
    () => service.fail('studentFeeGenerateConsolidatedReceipt'),
    /^Something Went Wrong!$/,
  ],
])('a consolidated receipt that meets %s says so', async (_case, arrange, words) => {
  arrange()
  await open('Fees', { as, params: { goToPaid: true } })
  await press('Generate Consolidated Receipt')
  expect(screen.getByText(words)).toBeOnTheScreen()
})

test('the structure shows the year, then one instalment', async () => {
  await open('FeesStructure')
  expect(screen.getByText('INR 26900')).toBeOnTheScreen()
  await press('All', 'Installment-2')
  for (const amount of ['INR 12500', 'INR 250', 'INR 13450'])
    expect(screen.getByText(amount)).toBeOnTheScreen()
})

describe('additional fees', () => {
  test('one is overdue from the day after its last', async () => {
    const today = new Date()
    const startOf = (day: number) => new Date(today.getFullYear(), today.getMonth(), today.getDate() + day)
    const fees = [-1, 0].map(day => ({
      id: day + 1,
      amount: 5,
      due_date: `${startOf(day).getTime() / 1000}`,
    }))
    service.answer('additionalFeeTableDataParent', fees)
    await open('AdditionalFeesParent')
    expect(screen.getAllByText(/^Due date/).map(({ props }) => /overdue/.test(props.children))).toEqual([
      true,
      false,
    ])
  })

  test.each([
    ['additional', 1],
    ['fee', 0],
  ] as const)('opened for the tab "%s" fetch %i receipt of the item', async (tab, count) => {
    const download = jest.spyOn(files, 'DownloadTollFiles').mockResolvedValue(undefined as never)
    service.answer('studentAdditionalPaidFeeTableDataParent', [
      { id: '7', amount: 5, download_link: 'https://x.example/7.pdf' },
    ])
    await open('Fees', { as, params: { tab, item: { id: 7 }, goToPaid: true } })
    await press('Additional Fees')
    expect(download).toHaveBeenCalledTimes(count)
  })

  test.each([
    ['payment_successfull', 'Success', 1, 2],
    ['user_cancelled', 'Failed', 0, 3],
  ])('a bill whose checkout ends with %s', async (result, title, booked, feeCounter) => {
    checkoutEnds(result)
    const [bill] = service.school.fees.bills
    service.school.fees.additional.length = 0
    await open('AdditionalFeesParent')
    send({ type: 'ADD_COUNTERS', payload: { type: 'fees', counter: 3 } })
    await press('Pay now')
    await payBy('UPI')
    expect(service.sent('paymentGatewayList')).toEqual([{ module_id: '121' }])
    expect(service.sent('paymentOrderStore')).toMatchObject([
      { module_id: '245', record_id: `${bill.id}`, amount: '1840.00' },
    ])
    expect(service.sent('processBillFeePayment')).toHaveLength(booked)
    expect(screen.getByText(title)).toBeOnTheScreen()
    await press('Ok')
    expect(service.sent('additionalFeeTableDataParent')).toHaveLength(1)
    await pass(6000)
    expect(screen.queryAllByText('Name : Billing')).toHaveLength(1 - booked)
    expect(common().feeCounter).toBe(feeCounter)
  })
})
