/*
 * Checks what small display components make of blank values, missing pictures and mixed writing
 * directions, by rendering them and comparing the texts that result.
 */
import { render, screen } from '@testing-library/react-native'
import { Text } from '@/components/Text'
import { Facts } from './Facts'
import { joinFilled } from './isFilled'
import { PersonRow } from './PersonRow'

/**
 * Joins the children, so a text built from several parts reads as one; elements hidden from
 * accessibility count too.
 */
const texts = () =>
  screen.queryAllByText(/./, { includeHiddenElements: true }).map(text => text.children.join(''))

test.each([
  [0, undefined, ['Fine', '0']],
  [null, undefined, []],
  [' ', undefined, []],
  ['null', undefined, []],
  [Number.NaN, undefined, []],
  [null, '-', ['Fine', '-']],
])('a fine of %p, with %p for a blank, reads %p', (value, blank, expected) => {
  render(<Facts lines={[false, ['Fine', value]]} blank={blank} />)
  expect(texts()).toEqual(expected)
})

// Without a usable picture the first letter stands in, trimmed and in upper case.
test.each([
  [' diya', null, ['D', ' diya', 'Nursery']],
  ['Diya', 'null', ['D', 'Diya', 'Nursery']],
  ['Diya', 'https://school.test/diya.png', ['Diya', 'Nursery']],
  [null, null, ['Nursery']],
])('%p with the picture %p reads %p', (name, picture, expected) => {
  render(<PersonRow name={name} picture={picture} lines={[joinFilled(['Nursery', null]), '', false]} />)
  expect(texts()).toEqual(expected)
})

test('a date beside Urdu is marked as one piece that runs from the left', () => {
  render(
    <Text kind="detail">
      آخری تاریخ : {'28 Dec, 2026'} | {'7:05 AM'}
    </Text>,
  )
  expect(texts()).toEqual(['آخری تاریخ : \u200e28 Dec, 2026 | \u200e7:05 AM'])
})
