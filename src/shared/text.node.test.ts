/*
 * Checks the text helpers against tables of inputs and expected results, mostly at their limits
 * and with input that has no proper answer.
 */
import {
  calculateDistance,
  getTransaltedModuleName,
  intoShortForm,
  inWords,
  isValidEmail,
  nameFormater,
} from './text'

// "Insta Alert " has an entry of its own, trailing space included. "constructor" is inherited by
// ordinary objects, so a lookup without the own-key check would find a function instead of a
// title.
test.each([
  ['Get Pass', 'Gate Pass'],
  ['Addmission form', 'Parent Confirmations'],
  ['Attendance', 'Attendance'],
  ['Insta Alert ', 'Insta Alert'],
  ['Billing Module', 'Billing Module'],
  ['constructor', 'constructor'],
])('the module "%s" is titled "%s"', (name, title) => {
  expect(getTransaltedModuleName(name)).toBe(title)
})

/**
 * Exactly the default length, space included, so one more letter is the first to be cut.
 */
const seventeen = 'Ananya Krishnamur'
test.each<[string, Parameters<typeof nameFormater>, string | undefined]>([
  ['17 letters stay', [seventeen], seventeen],
  ['18 are cut', [`${seventeen}t`], `${seventeen}...`],
  ['a small limit cuts nothing', [`${seventeen}thy`, 10], `${seventeen}thy`],
  ['a short text stays short', ['Nidhi', 25], 'Nidhi'],
  ['a large limit cuts there', ['x'.repeat(30), 25], `${'x'.repeat(25)}...`],
  ['the short limit comes before the limit', ['x'.repeat(120), 120, 80], `${'x'.repeat(80)}...`],
  ['a whole text gets no dots', ['x'.repeat(60), 60, 80], 'x'.repeat(60)],
  ['a maximum comes first', ['x'.repeat(20), undefined, undefined, 15], `${'x'.repeat(15)}...`],
  ['nothing stays nothing', [undefined], undefined],
])('names: %s', (_case, given, shown) => {
  expect(nameFormater(...given)).toBe(shown)
})

// 1234567 is padded to 001234567 and split into 00, 12, 34, 5 and 67. Ten digits overflow, and a
// minus sign fits none of the groups.
test.each([
  [0, ''],
  [100, 'One Hundred '],
  [20, 'Twenty only '],
  [1234567, 'Twelve Lakh Thirty Four Thousand Five Hundred and Sixty Seven only '],
  [1234567890, 'overflow'],
  [-5, undefined],
])('%d in words', (amount, words) => {
  expect(inWords(amount)?.replace(/ +/g, ' ')).toBe(words)
})

test.each([
  ['parent@school.example', true],
  ['a.b+c@mail.school.co.in', true],
  ['parent@school', false],
  ['parent school@x.in', false],
  ['parent@.in', false],
  ['', false],
])('"%s" as an e-mail address: %s', (text, valid) => {
  expect(isValidEmail(text)).toBe(valid)
})

test('amounts in crore and kilometres between two places', () => {
  expect(intoShortForm(12500000)).toBe('1.25 Cr')
  expect(calculateDistance(12.97, 77.59, 12.97, 77.59)).toBe(0)
  // With 0 decimals, toBeCloseTo accepts a difference below 0.5 km.
  expect(calculateDistance(12.97, 77.59, 13.08, 80.27)).toBeCloseTo(290.5, 0)
})
