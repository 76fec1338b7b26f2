/*
 * Pins down the plain functions behind the menus without rendering: reading stored ids, comparing
 * ids, choosing an option's text, filtering style entries and placing a menu.
 */
import { sameId } from '../../store/records'
import { optionText, ownStyle, parseIds } from './options'
import { placeMenu } from './place'

// Ids keep the type they were stored with. A text encoded twice needs both parsing rounds, and `7`
// parses to a number, not a list, so it counts as no choice.
test.each([
  ['ids', '[1,"2"]', [1, '2']],
  ['a text encoded twice', JSON.stringify('[5]'), [5]],
  ['records', '[{"id":3,"name":"A"},{"name":"no id"}]', [3]],
  ['a list that is one already', [4], [4]],
  ['a single id', '7', []],
  ['no JSON', 'Nursery', []],
  ['nothing', undefined, []],
])('a stored choice may be %s', (_case, stored, ids) => expect(parseIds(stored)).toEqual(ids))

test('an id is the same as number and as text, and nothing is the same as no id', () => {
  expect(sameId(7, '7')).toBe(true)
  expect(sameId(0, '')).toBe(false)
  expect(sameId(undefined, null)).toBe(false)
})

test('an option shows the first of its texts that holds something', () => {
  expect(optionText({ label: '', title: 'Term 1', name: 'T1' })).toBe('Term 1')
  expect(optionText({ name: 'T1' })).toBe('T1')
  expect(optionText({ id: 1 })).toBe('')
})

// `right` is a style name but holds a flag here, so it is dropped by its value; `style`, `title`,
// `onPr` and `color` are dropped by their names.
test('only style entries of a view reach its style', () => {
  const properties = {
    marginTop: 5,
    backgroundColor: 'red',
    flex: 1,
    right: true,
    style: true,
    title: 'Save',
    onPr: () => {},
    width: '50%',
    color: 'blue',
  }
  expect(ownStyle(properties)).toEqual({ marginTop: 5, backgroundColor: 'red', flex: 1, width: '50%' })
})

const frame = { width: 390, height: 800 }
const menu = { width: 200, height: 300 }
// The gap to the anchor is 4: 100 + 40 + 4 = 144 below, and 700 - 4 - 300 = 396 above. At the
// right the edges line up: 340 + 30 - 200 = 170. Beside the tall anchor neither side has room, so
// the menu ends 8 above the window's bottom: 800 - 300 - 8 = 492.
test.each([
  ['under its anchor', { x: 20, y: 100, width: 50, height: 40 }, { left: 20, top: 144 }],
  [
    'at the right edge of an anchor there',
    { x: 340, y: 100, width: 30, height: 40 },
    { left: 170, top: 144 },
  ],
  ['above an anchor near the bottom', { x: 300, y: 700, width: 60, height: 60 }, { left: 160, top: 396 }],
  [
    'inside the window beside a tall anchor',
    { x: 0, y: 250, width: 390, height: 300 },
    { left: 8, top: 492 },
  ],
])('a menu opens %s', (_case, anchor, place) => expect(placeMenu(anchor, menu, frame)).toEqual(place))
