/*
 * Feeds small hand-made manifests, in the form the XML reader gives, to the two functions that
 * compare and merge them.
 */
import { conflicts, permissions } from './manifests'

const colour = (attributes: Record<string, string>) => ({
  application: [{ 'meta-data': [{ $: { 'android:name': 'colour', ...attributes } }] }],
})

// The last column counts conflicts. Both sides name the same entry, so red against white is one,
// unless tools:replace lists android:resource itself or tools:node replaces the whole entry.
test.each<[string, Record<string, string>, number]>([
  ['another value', { 'android:resource': 'red' }, 1],
  ['the same value', { 'android:resource': 'white' }, 0],
  [
    'a value that replaces',
    { 'android:resource': 'red', 'tools:replace': 'android:value, android:resource' },
    0,
  ],
  ['another attribute replaced', { 'android:resource': 'red', 'tools:replace': 'android:value' }, 1],
  ['the whole entry replaced', { 'android:resource': 'red', 'tools:node': 'replace' }, 0],
])('an app with %s than a package', (_case, own, count) =>
  expect(conflicts(colour(own), colour({ 'android:resource': 'white' }))).toHaveLength(count),
)

test('a permission that one plugin takes away is gone, whoever else asks for it', () => {
  const asking = (name: string, more = {}) => ({
    'uses-permission': [{ $: { 'android:name': name, ...more } }],
  })
  // The app's removal filters by name, so it drops its own CAMERA entry and the package's, and
  // INTERNET stays.
  const app = asking('CAMERA', { 'tools:node': 'remove' })
  expect(permissions(app, [asking('CAMERA'), asking('INTERNET')])).toEqual(['INTERNET'])
})
