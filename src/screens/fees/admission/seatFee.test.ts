import { fullAmount, settledAmount, typedAmount, validateAmount } from './seatFee'

const fee = { record_id: 1, module_id: 6, type: 'fee', amount: '1000', max_amount: '5000.00' }
const unbounded = { ...fee, max_amount: '' }

test.each([
  ['12a3', '123'],
  ['5000.0', '5000.'],
  ['.5', '0.'],
])('typing %s leaves "%s"', (text, left) => expect(typedAmount(text)).toBe(left))

test.each([
  ['', fee, 'Please enter an amount', '5000'],
  ['999', fee, 'Amount cannot be less than ₹1000', '5000'],
  ['6000', fee, 'Amount cannot exceed ₹5000', '5000'],
  ['02500', fee, undefined, '2500'],
  ['999', unbounded, 'Amount cannot be less than ₹1000', '1000'],
  ['90000', unbounded, undefined, '90000'],
])('the amount "%s" is judged, and settled once the field is left', (text, item, message, settled) => {
  expect([validateAmount(text, item), settledAmount(text, item)]).toEqual([message, settled])
})

test('a fixed fee is paid in full whatever bounds come with it', () => {
  const fixed = { ...fee, type: 'admission', amount: '7500.50' }
  expect([fullAmount(fixed), validateAmount('7500.5', fixed)]).toEqual(['7500.5', undefined])
})
