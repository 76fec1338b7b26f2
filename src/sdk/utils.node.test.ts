/*
 * Checks the helpers of Utils mostly through tables of a result and what is expected of it. The
 * two validators of records are tried with small records of their own, as their rules depend on
 * each other.
 */
import { Utils } from './utils'

// The dates are built and read in the local time zone, so the texts hold wherever the tests run.
test.each([
  [new Date(2024, 0, 1, 0, 5), '12:05 AM 1st Jan, 2024'],
  [new Date(2024, 1, 12, 12, 0), '12:00 PM 12th Feb, 2024'],
  [new Date(2024, 4, 23, 17, 30), '5:30 PM 23rd May, 2024'],
])('%s reads %s', (date, text) => {
  expect(Utils.convertToHumanReadableDate(Utils.getUnixTime(date))).toBe(text)
})

// The results are worked out while the table is built, so a helper that throws stops the whole
// file and not just its case.
test.each([
  ['a moment loses its fraction', Utils.getUnixTime(1900), 1],
  ['text that is no JSON', Utils.stringToJSON('<p>'), null],
  ['halves go up', [Utils.round(2.5), Utils.round(-2.5), Utils.round(1.256, 2)], [3, -2, 1.26]],
  ['a long text', Utils.truncateString('school', 3), 'sch...'],
  ['a text that fits', Utils.truncateString('bus', 3), 'bus'],
  ['a phone number', Utils.convertPhoneNumber('9876543210'), '98xxxxxx10'],
  ['a short phone number', Utils.convertPhoneNumber('987654321'), ''],
  ['a null overrides nothing', Utils.overrideObject({ a: 1 }, { a: null, b: null }), { a: 1, b: null }],
  ['words', Utils.stringToArray(',', ' Bus, ,FEE '), ['bus', 'fee']],
  ['no words', Utils.stringToArray(',', ' , '), false],
  ['truth in texts', ['1', '0', 'true', ''].map(Utils.sanitizeBoolean), [true, false, false, false]],
  ['numbers in texts', ['12.7', '', 'x'].map(Utils.sanitizeInteger), [12, 0, null]],
  ['an optional text', Utils.validateString('', 0, 5), true],
  ['a text too long', Utils.validateString('teacher', 0, 5), false],
  [
    'a table',
    Utils.convertCsvToData('a, b\n1,\r\n'),
    [
      { a: '1', b: null },
      { a: null, b: null },
    ],
  ],
])('%s', (_case, result, expected) => {
  expect(result).toEqual(expected)
})

// The kind "cheque" makes bank required as well. Amount is missing and bank is null where not_null
// forbids it, so both are reported, in that order.
test('a record is checked for what it must hold', () => {
  const errors = Utils.absenteeKeysCheckObject(
    { kind: 'cheque', bank: null },
    'form',
    {
      amount: { error: { code: 1, message: 'No amount' } },
      bank: { error: { code: 2, message: 'No bank' }, not_null: true },
    },
    ['amount'],
    { kind: [{ values: ['cheque'], keys: ['bank'] }] },
  )
  expect(errors).toMatchObject([
    { message: 'No amount', code: 1, context: 'form' },
    { message: 'No bank', code: 2 },
  ])

  const positive = { params: ['amount'], func: (amount: unknown) => Number(amount) > 0 }
  const check = (record: Record<string, unknown>) =>
    Utils.invalidKeysCheckObject(record, null, [{ ...positive, error: { code: 3, message: 'Not positive' } }])
  expect(check({ amount: -1 })).toMatchObject([{ code: 3 }])
  expect(check({ amount: 5 })).toBe(false)
  // A missing amount isn't invalid: its check is skipped, as absence is for
  // absenteeKeysCheckObject to report.
  expect(check({})).toBe(false)
})
