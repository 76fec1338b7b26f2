/*
 * Checks that a field which is in the table but not in the listed check order is still missed,
 * after the listed ones.
 */
import { missingIn, type Rules } from './settings'
import { noStudent } from './studentValues'

jest.mock('./fields', () => {
  const actual = jest.requireActual('./fields')
  return { ...actual, fields: [...actual.fields, { key: 'house', label: 'House', group: 'school' }] }
})

test('a new field that the school demands is missed like the others', () => {
  const demanded = ['house', 'first_name', 'student_type']
  // `missingIn` takes only `isDemanded` from the rules, so the cast is enough.
  const rules = { isDemanded: name => demanded.includes(name) } as Rules
  expect(missingIn(noStudent, rules)).toEqual(['First Name', 'Student Type', 'House'])
  expect(missingIn({ ...noStudent, ...{ house: 'Raman' } }, rules)).toEqual(['First Name', 'Student Type'])
})
