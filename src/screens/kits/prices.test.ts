/*
 * Checks kitTotal and cardPrice by tables of cases; kit totals are in whole paise, card prices are
 * finished texts.
 */
import { cardPrice, kitTotal } from './prices'

const item = (selling_price: string, quantity: string, tax?: string) => ({
  product_id: 1,
  selling_price,
  quantity,
  tax,
})

// At 5 % tax, 99.50 comes to 10,447.5 paise and rounds to 10,448. Two of them make 20,895, where
// rounding them singly would give 20,896. An option priced 0 counts as one rupee, so two pieces
// make 200.
test.each([
  ['taxed and untaxed products', [item('100', '2', '18'), item('50', '1', '0')], {}, 28_600],
  ['half a paisa of tax', [item('99.50', '1', '5')], {}, 10_448],
  ['two halves, rounded once', [item('99.50', '1', '5'), item('99.50', '1', '5')], {}, 20_895],
  ['a missing tax', [item('33.30', '3')], {}, 9990],
  ['a chosen option', [item('100', '2', '0')], { 0: { id: 1, selling_price: '120' } }, 24_000],
  ['an option priced 0', [item('100', '2', '0')], { 0: { id: 1, selling_price: '0' } }, 200],
])('a kit’s total with %s', (_case, items, chosen, paise) => {
  expect(kitTotal(items, chosen)).toBe(paise)
})

// A lowest price of 0 makes no range, so the product's own price is shown instead.
test.each([
  [{ max_min_price: { min_price: 100, max_price: '250' }, selling_price: 1 }, '₹100 - 250'],
  [{ max_min_price: { min_price: '0', max_price: '250' }, selling_price: '180' }, '₹180'],
  [{ max_min_price: null, selling_price: [{ price: 1 }] }, '₹--'],
])('the card of %j reads %s', (prices, text) => {
  expect(cardPrice({ product_id: 1, ...prices })).toBe(text)
})
