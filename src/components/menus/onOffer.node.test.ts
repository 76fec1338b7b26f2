/*
 * Checks which chosen ids count, with ids that are numbers on one side and strings on the other.
 */
import { onOffer } from './onOffer'

const classes = [{ id: 1 }, { id: '2' }]

test.each([
  ['a stored choice counts before its options come', ['1', 9], [], ['1', 9]],
  ['ids that are no longer offered are dropped', [9, 1], classes, [1]],
  ['each id is written as its option writes it', ['1', 2], classes, [1, '2']],
])('%s', (_case, chosen, options, counted) => {
  expect(onOffer(chosen, options)).toEqual(counted)
})
