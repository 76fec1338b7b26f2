/*
 * Checks the sums, refusals and requests of a fee collection as pure functions, with neither
 * screen nor service. One complete cash entry and one set of answers are the base, and the table
 * rows spread their few changes over them. The base pays exactly what is due, so a row shows what
 * its own change does. The spread is shallow: a row that changes `late` has to bring the whole of
 * it.
 */
import {
  type Answers,
  advanceRequestOf,
  type Entry,
  figuresOf,
  refusalOf,
  requestOf,
  schedulesOf,
} from './collection'

const [cash, cheque, online] = ['Cash', 'Cheque', 'Online'].map((name, place) => ({ id: place + 1, name }))
const entry: Entry = {
  receipt_no: 'R-1',
  receipt_date: 1000,
  schedule: { id: '31', name: 'Term 1' },
  mode: cash,
  cheque_no: '',
  bank: '',
  referenceNo: '',
  amount: '1000.3',
}
/**
 * Due is 1000.10 of balance plus 50.20 of fine less 50 of discount: 100010 + 5020 - 5000 = 100030
 * paise, just what `entry` pays. Amounts and ids come both as text and as numbers, and both have
 * to be read.
 */
const answers: Answers = {
  plan: {
    student_id: 7,
    pending_fee: '3000',
    arr_class_fee_type: [{ fee_type_id: 1 }, { fee_type_id: '4' }],
  },
  schedule: { scheduledFee: [{ amount: '900' }, { amount: 100.1 }], fee_discount_amount: '50' },
  late: { balance_amount: '1000.10', fineAmount: 50.2 },
}
/**
 * An `advance_amount` of 0 keeps the first one out of the advance, so only 499.70 counts: 49970
 * paise.
 */
const instalments = [
  { advance_amount: '0', total_amount: 1000.3 },
  { advance_amount: '1', total_amount: '499.70' },
]
const advance = { instalments, pending_fee: '3050.20', isCapped: false }
const chequeFields = { cheque_no: '104', cheque_date: 900, bank: 'State Bank' }

// A typed late fee loses its fraction: 20.9 counts as 2000 paise, and due becomes 100010 + 2000 -
// 5000 = 97010. What was paid earlier is 150050 - 100010 = 50040.
test.each<[string, Partial<Entry>, Answers, object]>([
  ['the amount due', {}, {}, { due: 100030, collected: 100030, balance: 0, isPart: false, isAdvance: false }],
  ['a paisa less', { amount: '1000.29' }, {}, { balance: 1, isPart: true }],
  [
    'an instalment that is paid in part',
    {},
    { late: { ...answers.late, installment_amount: '1500.50' } },
    { paid: 50040, due: 100030 },
  ],
  ['a typed late fee', { late_fee: '20.9' }, {}, { lateFee: 2000, due: 97010 }],
  ['an emptied late fee', { late_fee: '' }, {}, { lateFee: 0, due: 95010 }],
  ['a negative late fee', { late_fee: '-5' }, {}, { lateFee: 0 }],
  ['a discount above all', {}, { schedule: { scheduledFee: [], fee_discount_amount: 5000 } }, { due: 0 }],
  ['an advance that waits', { amount: '1500' }, {}, { collected: undefined }],
  ['an advance', { amount: '1500' }, { advance }, { collected: 150000, advance: 49970 }],
  [
    'more than is pending',
    { amount: '9000' },
    { advance: { ...advance, isCapped: true } },
    { collected: 305020 },
  ],
])('the sums of %s', (_case, typed, told, figures) => {
  expect(figuresOf({ ...entry, ...typed }, { ...answers, ...told })).toMatchObject(figures)
})

const incomplete = 'Please fill all the details'

// The order of the checks shows here: a missing reference is told before the empty receipt number,
// and a due date is asked for only once the rest is filled in. 1500 is above the due 1000.30, so
// it counts as incomplete until an advance has come.
test.each<[Partial<Entry>, Answers, string | undefined]>([
  [{}, {}, undefined],
  [{ amount: '-5' }, {}, incomplete],
  [{ amount: '12,5' }, {}, incomplete],
  [{ amount: '.' }, {}, incomplete],
  [{}, { late: undefined }, incomplete],
  [{}, { schedule: undefined }, incomplete],
  [{}, { plan: { student_id: 7, arr_class_fee_type: [] } }, incomplete],
  [{ amount: '1500' }, {}, incomplete],
  [{ amount: '500' }, {}, 'Please select due date!'],
  [{ amount: '500', due_date: 2000 }, {}, undefined],
  [{ mode: online, receipt_no: '' }, {}, 'Please enter reference number for online/debit card payment'],
  [{ mode: cheque }, {}, incomplete],
  [{ mode: cheque, ...chequeFields }, {}, undefined],
  [
    { mode: cheque, ...chequeFields, amount: '1500' },
    { advance },
    `${incomplete}\nA cheque may be ₹1000.30 at most.`,
  ],
])('a collection with %j and %j is told: %s', (typed, told, refusal) => {
  expect(refusalOf({ ...entry, ...typed }, { ...answers, ...told })).toBe(refusal)
})

test('a cash receipt carries no cheque, and the service’s late fee whatever was typed', () => {
  expect(requestOf({ ...entry, ...chequeFields, late_fee: '99' }, answers, '')).toMatchObject({
    cheque_no: '',
    cheque_date: undefined,
    bank_name: '',
    fine_amount: 50.2,
    total_collect_amount: 1000.3,
    part_due_date: '',
    fee_type_id: '[1,"4"]',
    collect_amount: '["900",100.1]',
  })
})

test('the look-up of an advance asks for no more than is pending', () => {
  // 9000 is above the pending 3000, which therefore goes out in its place, still as text.
  expect(advanceRequestOf({ ...entry, amount: '9000' }, answers, '3000', 2)).toMatchObject({
    isCapped: true,
    request: { installment_id: 31, collect_amount: '3000', receipt_date: '1000' },
  })
})

test('only schedules with a text for an id are offered', () => {
  const scheduledata = ['', 4, '5'].map(id => ({ id, name: 'Term' }))
  expect(schedulesOf({ scheduledata })).toEqual([{ id: '5', name: 'Term' }])
})
