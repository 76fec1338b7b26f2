import { open, pass, press, route, screen, service, type } from '@test/app'
import { fireEvent } from '@testing-library/react-native'
import * as app from '@/platform/app'
import { send, store } from '@/store'
import { checkoutEnds, payBy } from '../checkout.fixture'

const as = 'applicant'
const atSchool = () => service.school.accounts.find(({ username }) => username === as)?.user ?? {}

async function choose(fee: string) {
  await open('FeeSelection', { as })
  await pass(1000)
  await press(fee)
}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['a standing offer', {}, 'FeeSelection', 0],
  ['a lapsed offer', { pre_admission_status: 'expired' }, 'AdmissionRejected', 0],
  ['an admitted child', { status: 'Active' }, 'AdmissionConfirmed', 1],
  ['a guest', { userType: 'lv_guest' }, 'AdmissionConfirmed', 0],
])('"Next" with %s', async (_case, change, name, restarts) => {
  const restart = jest.spyOn(app, 'restart').mockResolvedValue()
  jest.spyOn(app, 'showSplash').mockImplementation()
  await open('AdmissionConfirmed', { as })
  Object.assign(atSchool(), change)
  await press('Next')
  expect(route().name).toBe(name)
  expect(restart).toHaveBeenCalledTimes(restarts)
  expect(screen.queryByText('Loading...')).toBeNull()
  expect(store.getState().UserReducer.userData).toMatchObject({
    authentication_key: expect.any(String),
    userType: 'lv_parent',
  })
})

test('an applicant signs out without a question', async () => {
  await open('AdmissionRejected', { as: 'applicant.late' })
  await press('Logout')
  expect(store.getState().UserReducer.userGroups).toEqual([])
})

test('the press that leaves a wrong amount orders nothing; the next amount is paid once', async () => {
  checkoutEnds()
  await choose('Installment 1')
  await type('Amount', '999')
  fireEvent(screen.getByTestId('pay'), 'touchStart')
  fireEvent(screen.getByPlaceholderText('Amount'), 'blur')
  await press('Pay Now')
  expect([route().name, screen.getByPlaceholderText('Amount').props.value]).toEqual(['FeeSelection', '12000'])

  await type('Amount', '')
  for (const key of '6000.50')
    await type('Amount', `${screen.getByPlaceholderText('Amount').props.value}${key}`)
  await press('Pay Now')
  await payBy('Wallet')
  expect(service.sent('paymentOrderStore')).toMatchObject([{ module_id: '6', amount: '6000.00' }])
  expect(service.sent('processFeePayment')).toMatchObject([{ order_id: '9001', record_id: '9001' }])
  expect(screen.getByText('6000')).toBeOnTheScreen()
  expect(screen.queryByText('Fee Selection', { includeHiddenElements: true })).toBeNull()
})

test('a seat that was paid from another phone while this one shows the methods is not paid again', async () => {
  const restart = jest.spyOn(app, 'restart').mockResolvedValue()
  jest.spyOn(app, 'showSplash').mockImplementation()
  await choose('Installment 1')
  await press('Pay Now')
  Object.assign(atSchool(), { status: 'Active' })
  await payBy('UPI')
  expect(service.sent('paymentOrderStore')).toEqual([])
  expect(restart).toHaveBeenCalledTimes(1)
})

test('a cancelled checkout is reported by its order', async () => {
  checkoutEnds('user_cancelled')
  await choose('Admission Fee')
  await press('Pay Now')
  await payBy('UPI')
  expect(service.sent('processPaymentFail')).toEqual([{ razorpay_payment_id: '9001', order_id: '9001' }])
  expect(route().name).toBe('PaymentFailed')
})

test('a fee that nothing can book is never ordered', async () => {
  const feeDetails = { record_id: 1, module_id: '8', editingAmount: '100' }
  await open('PaymentMethod', {
    as,
    params: { feeDetails, gateWayList: [{ name: 'UPI', payment_gateway_id: '2' }] },
  })
  await payBy('UPI')
  expect([route().name, service.sent('paymentOrderStore')]).toEqual(['PaymentFailed', []])
})

describe('confirmations', () => {
  const offer = (id: number, admission_status: string, more?: object) => ({
    id,
    name: `Offer ${id}`,
    admission_status,
    ...more,
  })
  const payable = { allow_payment: 'yes', amount: 100 }

  test.each([
    ['without a fee', offer(1, '1'), ['Confirm', 'Reject']],
    ['to be paid', offer(1, '1', { ...payable, pay_btn: '1' }), ['Pay', 'Reject']],
    ['not to be paid yet', offer(1, '1', { ...payable, pay_btn: '0' }), ['Reject']],
    [
      'with its receipt',
      offer(1, '1', { ...payable, pay_btn: true, receipt_file: 'a.pdf' }),
      ['Confirm', 'Reject'],
    ],
    ['that was answered', offer(1, '2', { ...payable, pay_btn: true }), []],
  ])('an offer %s', async (_case, record, buttons) => {
    service.answer('studentGetParentAdmissionDetail', [record])
    await open('Administration')
    expect(screen.queryAllByText(/^(Confirm|Pay|Reject)$/).map(text => text.props.children)).toEqual(buttons)
  })

  test('are answered and paid, the pending ones first', async () => {
    checkoutEnds()
    await open('Administration')
    send({ type: 'ADD_COUNTERS', payload: { type: 'parentConfirmation', counter: 3 } })
    await press('Reject', 'Yes', 'Ok', 'Confirm', 'Ok', 'Pay')
    await payBy('Wallet')
    expect(store.getState().CommonCMPTReducer.parentConfirmationCounter).toBe(0)
    await press('Ok')
    expect(
      screen.getAllByText(/^(Pending|Accepted|Rejected|Confirmed)$/).map(text => text.props.children),
    ).toEqual(['Confirmed', 'Accepted', 'Confirmed', 'Accepted', 'Rejected', 'Rejected'])
  })
})

test('a payment whose report is lost is not called failed, no other fee is offered, and its booking confirms the seat', async () => {
  checkoutEnds()
  service.fail('feeProcessAdditionalFeePayment')
  await choose('Uniform and Books')
  await press('Pay Now')
  await payBy('UPI')
  await pass(4000)
  await press('Ok', 'Admission Fee')
  expect(route().name).toBe('FeeSelection')
  expect(screen.queryByText('Pay Now')).toBeNull()

  service.mend()
  await press('Payment sent')
  await pass(4000)
  await press('Ok')
  expect(route()).toMatchObject({ name: 'PaymentSuccess', params: { paymentDetails: { amount: '4250.50' } } })
})

test.each(['Admission Fee', 'Uniform and Books'])(
  'after a refused report %s is ordered only by a yes, and a report that is taken confirms the seat',
  async fee => {
    checkoutEnds()
    service.refuse('feeProcessAdditionalFeePayment', 'Server is busy')
    await choose('Uniform and Books')
    await press('Pay Now')
    await payBy('UPI')
    await press('Ok', fee, 'Pay Now')
    if (route().name === 'PaymentMethod') await payBy('UPI')
    await press('Cancel')
    expect(route().name).toBe('FeeSelection')

    service.mend()
    await press('Pay Now')
    if (route().name === 'PaymentMethod') await payBy('UPI')
    await press('Ok')
    expect(route()).toMatchObject({
      name: 'PaymentSuccess',
      params: { paymentDetails: { amount: '4250.50' } },
    })
    expect(service.sent('paymentOrderStore')).toHaveLength(1)
  },
)

test('after a checkout without a result no other fee is ordered without a yes', async () => {
  checkoutEnds('payment_pending')
  await choose('Uniform and Books')
  await press('Pay Now')
  await payBy('UPI')
  await press('Ok', 'Admission Fee', 'Pay Now')
  expect(screen.getByText('Payment without a result')).toBeOnTheScreen()
  await press('Cancel')
  expect(route().name).toBe('FeeSelection')
  await press('Pay Now', 'Pay again')
  expect(route().name).toBe('PaymentMethod')
})
