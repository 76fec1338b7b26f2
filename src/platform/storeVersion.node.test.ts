/*
 * Checks how versions compare and how one is found in the text of a store page, with no network.
 */
import { isNewer, versionOnPage } from './storeVersion'

// A part that isn't a number counts as 0, so an empty text or `Varies with device` is never newer
// than 1.0.
test.each([
  ['1.10.0', '1.9.9', true],
  ['1.2', '1.2.0', false],
  ['2.0', '10.0', false],
  ['1.2.1', '1.2', true],
  ['', '1.0', false],
  ['Varies with device', '1.0', false],
])('version %j of the store is newer than %j: %s', (store, installed, newer) =>
  expect(isNewer(store, installed)).toBe(newer),
)

test.each([
  ['<script>x([[["4.12.3"]],[[[33]],', '4.12.3'],
  ['<html>Not found</html>', undefined],
])('the version on a page', (page, version) => expect(versionOnPage(page)).toBe(version))
