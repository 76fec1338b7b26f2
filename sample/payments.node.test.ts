/*
 * Exercises the payment routes over a running school: ordering a fee, confirming it and reading
 * the fees again. One server is started for the whole suite, so what one test pays stays paid for
 * the next. The first two tests share the account "parent" but pay different things, an instalment
 * and a bill, and the third uses "parent2".
 */
import { type SchoolServer, startSchool } from './server'
import { signIn } from './visitor'

interface Instalment {
  student_fee_schedule_id: number
  status: string
  balance_amount: string
}

let school: SchoolServer
beforeAll(async () => {
  school = await startSchool()
})
afterAll(() => school.close())

type Parent = Awaited<ReturnType<typeof signIn>>

const feesOf = async (parent: Parent) =>
  (await parent.get('student/fee')).data as { paid: string; schedule: Instalment[] }

/**
 * `module_id` "6" marks an instalment here; the test with two phones sends "245" for a bill.
 */
const order = (parent: Parent, { student_fee_schedule_id }: Instalment, amount: string) =>
  parent.post('payment-order-store', {
    record_id: String(student_fee_schedule_id),
    module_id: '6',
    payment_gateway_id: '2',
    amount,
  })

test('a payment is booked once, however often it is confirmed', async () => {
  const parent = await signIn(school.port, 'parent')
  const before = await feesOf(parent)
  // Relies on sample data with exactly two unpaid instalments, the earlier listed first: one is
  // paid below and one must remain.
  const [due, next] = before.schedule.filter(({ status }) => status !== 'paid')

  // The check answers "success" for the second open instalment and "error" for the first. An order
  // for the second is refused as long as the first is open.
  const check = (id: number) =>
    parent.get('fee-payment-cheeck-past-installment', { student_fee_schedule_id: String(id) })
  expect(await check(next.student_fee_schedule_id)).toMatchObject({ status: 'success' })
  expect(await check(due.student_fee_schedule_id)).toMatchObject({ status: 'error' })
  expect(await order(parent, next, next.balance_amount)).toMatchObject({ status: 'error' })

  const { data } = await order(parent, due, due.balance_amount)
  const confirmation = {
    order_id: String((data as { record_id: number }).record_id),
    razorpay_payment_id: '{"txnid":"1"}',
  }
  // The same confirmation is sent twice. Both replies must be "success", while the total may rise
  // by one balance only.
  for (const _time of [1, 2]) {
    expect(await parent.post('process-fee-payment', confirmation)).toMatchObject({ status: 'success' })
  }
  const after = await feesOf(parent)
  // Amounts arrive as decimal text, and their sum as floating-point numbers may be off in the last
  // digits, hence no exact comparison.
  expect(Number(after.paid)).toBeCloseTo(Number(before.paid) + Number(due.balance_amount))
  expect(after.schedule.filter(({ status }) => status !== 'paid')).toHaveLength(1)
})

test('of two phones at the checkout with one bill, the second is told that it is paid', async () => {
  const parent = await signIn(school.port, 'parent')
  const listed = async () => {
    const { data } = await parent.get('student/additional-fee-table-data')
    return data as { id: number; amount: string; fee_type: string }[]
  }
  const [bill] = (await listed()).filter(({ fee_type }) => fee_type === 'billing')
  const fields = { record_id: `${bill.id}`, module_id: '245', payment_gateway_id: '2', amount: bill.amount }
  // Both orders are sent before either is confirmed, so each is placed while the bill is still
  // unpaid.
  const orders = [1, 2].map(() => parent.post('payment-order-store', fields))
  const statuses: unknown[] = []
  for (const { data } of await Promise.all(orders)) {
    const order_id = `${(data as { record_id: number }).record_id}`
    // Awaited inside the loop so that the confirmations run one after the other, which gives the
    // expected statuses a fixed order.
    const reply = await parent.post('process-bill-fee-payment', { order_id, razorpay_payment_id: 'pay_1' })
    statuses.push(reply.status)
  }
  expect(statuses).toEqual(['success', 'error'])
  expect((await listed()).map(({ id }) => id)).not.toContain(bill.id)
})

test('an order is refused when its amount or its fee is not the family’s own', async () => {
  const parent = await signIn(school.port, 'parent2')
  const { schedule } = await feesOf(parent)
  const due = schedule.find(({ status }) => status !== 'paid') as Instalment
  // Zero, a negative amount, text that is not a number, and far more than is owed.
  for (const amount of ['0', '-5', 'NaN', '999999.00']) {
    expect(await order(parent, due, amount)).toMatchObject({ status: 'error' })
  }
  const stranger = await signIn(school.port, 'student')
  expect(await order(stranger, due, due.balance_amount)).toMatchObject({ status: 'error' })

  // The order itself is valid this time, so the refusal that follows must come from who confirms
  // it.
  const { data } = await order(parent, due, due.balance_amount)
  const confirmation = {
    order_id: String((data as { record_id: number }).record_id),
    razorpay_payment_id: 'pay_1',
  }
  expect(await stranger.post('process-fee-payment', confirmation)).toMatchObject({ status: 'error' })
})
