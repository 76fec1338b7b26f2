/*
 * Checks which drags make an open sheet call `onClose`, by the place they start at and the
 * distance they go down.
 */
import { drag } from '@test/drag'
import { act, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { Press } from './Press'
import { Sheet } from './Sheet'

/**
 * The handle has no label, so its height of 4 finds it. Only host views count, as `find` fails on
 * more than one match.
 */
const isHandle = ({ type, props }: ReactTestInstance) =>
  typeof type === 'string' && StyleSheet.flatten(props.style)?.height === 4

// The grips are functions because nothing is rendered yet when the table is built.
test.each([
  ['closes, dragged far by its handle', () => screen.UNSAFE_root.find(isHandle), 100, 1],
  ['stays, dragged a little', () => screen.UNSAFE_root.find(isHandle), 20, 0],
  ['leaves a button its touch', () => screen.getByLabelText('a button'), 100, 0],
])('a sheet %s', (_case, grip, by, closings) => {
  const close = jest.fn()
  render(
    <Sheet open onClose={close}>
      <Press name="a button">{null}</Press>
    </Sheet>,
  )
  act(() => drag(grip(), { down: by }))
  expect(close).toHaveBeenCalledTimes(closings)
})
