import { act, render, screen } from '@testing-library/react-native'
import { StyleSheet } from 'react-native'
import type { ReactTestInstance } from 'react-test-renderer'
import { Press } from './Press'
import { Sheet } from './Sheet'

const touch = (y: number, time: number) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        currentPageX: 0,
        currentPageY: y,
        currentTimeStamp: time,
        previousPageX: 0,
        previousPageY: 0,
        previousTimeStamp: 0,
      },
    ],
  },
})

/** The views that a touch passes, from the inside out. */
const around = (view: ReactTestInstance | null): ReactTestInstance[] =>
  view ? [...(typeof view.type === 'string' ? [view] : []), ...around(view.parent)] : []

/**
 * As React Native deals out touches: the innermost view that wants one gets it, and on a move only a view around that
 * one can take it over. What nobody wants at its start is the modal window's, and stays so.
 */
function drag(from: ReactTestInstance, by: number) {
  const views = around(from)
  const [start, move] = [touch(0, 1), touch(by, 1000)]
  for (const view of [...views].reverse()) view.props.onStartShouldSetResponderCapture?.(start)
  const first = views.findIndex(view => view.props.onStartShouldSetResponder?.(start))
  if (first < 0) return
  views[first].props.onResponderGrant?.(start)
  const later = views.slice(first + 1).find(view => view.props.onMoveShouldSetResponder?.(move))
  later?.props.onResponderGrant?.(move)
  const { onResponderMove, onResponderRelease } = (later ?? views[first]).props
  onResponderMove?.(move)
  onResponderRelease?.(move)
}

const isHandle = ({ type, props }: ReactTestInstance) =>
  typeof type === 'string' && StyleSheet.flatten(props.style)?.height === 4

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
  act(() => drag(grip(), by))
  expect(close).toHaveBeenCalledTimes(closings)
})
