/*
 * Checks how the service's codes become access flags, how rights are found by module, sub-module
 * and an optional third level, and how date restrictions are read from three forms. The setters
 * leave their value behind for later reads, so tests that look up rights or restrictions set their
 * own first.
 */
import {
  type AccessFlags,
  defaultPermissions,
  manageDateRestriction,
  manageDateRestrictionModules,
  retriveCrudRightOfSingleModules,
  returnAccecibleModuleList,
  setCRUDS,
} from './rights'

/**
 * Undefined stays undefined, which keeps a right that isn't there apart from one that grants
 * nothing.
 */
const granted = (flags?: AccessFlags) =>
  flags && Object.keys(flags).filter(name => flags[name as keyof AccessFlags])

test.each([
  [
    ['0', '5'],
    ['hasListAccess', 'hasDeleteAccess'],
  ],
  [
    ['12', '0', '0'],
    ['hasListAccess', 'hasSendAccess'],
  ],
  [['11'], []],
  [[0, 1], []],
  ['0', []],
  [undefined, []],
])('the codes %j', (codes, flags) => {
  expect(granted(returnAccecibleModuleList(codes))).toEqual(flags)
})

/**
 * '017' has to be found as '17', and null codes grant nothing.
 */
const rights = {
  '017': { 56: ['1'], 64: [], 65: null },
  6: { 121: { 147: ['0', '2'], 148: ['1'] } },
}

// An unknown module yields flags that are all off, but an unknown sub-module of a known module
// yields undefined.
test.each<[string, string, string | undefined, string[] | undefined]>([
  ['17', '56', undefined, ['hasViewAccess']],
  ['17', '64', undefined, []],
  ['17', '65', undefined, []],
  ['17', '62', undefined, undefined],
  ['9', '89', undefined, []],
  ['6', '121', undefined, []],
  ['6', '121', '147', ['hasListAccess', 'hasAddAccess']],
  ['6', '121', '150', undefined],
  ['17', '56', '147', undefined],
])('module %s, sub-module %s, third level %s', (module, subModule, third, flags) => {
  setCRUDS(rights)
  expect(granted(retriveCrudRightOfSingleModules(module, subModule, third))).toEqual(flags)
})

test('an account without rights leaves none of the last one', () => {
  setCRUDS(rights)
  setCRUDS(undefined)
  expect(retriveCrudRightOfSingleModules('17', '56')).toEqual(defaultPermissions)
})

const closed = { future_date_status: 'yes', past_date_status: 'no' }
test.each([
  ['keyed by sub-module', { 62: closed }],
  ['as a list', [{ sub_module_id: 62, ...closed }]],
  ['as text', JSON.stringify({ 62: closed })],
])('date restrictions %s', (_form, value) => {
  manageDateRestriction(value)
  expect(manageDateRestrictionModules('62')).toMatchObject(closed)
  expect(manageDateRestrictionModules('63').future_date_status).not.toBe('yes')
})
