import { typedNumber } from './dial'

const own = '9822011223'

test.each([
  ['+91 98220 11223', own],
  ['0091-98220-11223', own],
  ['91 98220 11223', own],
  ['098220 11223', own],
  ['982 201 1223', own],
  ['98220 11223 / 98220 11224', own],
  // Without its country it would be somebody else's.
  ['+65 6123 4567', '+65 6123 4'],
])('a field for ten digits makes %s, pasted or typed, "%s"', (text, left) => {
  let typed = ''
  for (const key of text) typed = typedNumber(typed + key, typed)
  expect([typedNumber(text, ''), typed]).toEqual([left, left])
})

test.each([own, '9151736154', '9822011223 / 9822011224', '2567 1234 ext 56', '+44 7911 123456'])(
  'no key, wherever it falls, changes the full field "%s"',
  full => {
    for (let at = 0; at <= full.length; at++)
      for (const keys of ['1', '+', ',', '40'])
        expect(typedNumber(full.slice(0, at) + keys + full.slice(at), full)).toBe(full)
  },
)

test('a number pasted over another one takes its place, and a stored one that is longer can be corrected', () => {
  expect(typedNumber('+91 98220 11223', '9151736154')).toBe(own)
  expect(typedNumber('+91 98220 1122', '+91 98220 11223')).toBe('+91 98220 1122')
  expect(typedNumber('+91 98220 11223', '+91 98220 1122')).toBe(own)
})
