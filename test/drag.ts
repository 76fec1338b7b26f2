import type { ReactTestInstance } from 'react-test-renderer'

interface Way {
  right?: number
  down?: number
}

const touch = (time: number, { right = 0, down = 0 }: Way, since: Way = {}) => ({
  nativeEvent: { touches: [{}] },
  touchHistory: {
    numberActiveTouches: 1,
    indexOfSingleActiveTouch: 0,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        currentPageX: right,
        currentPageY: down,
        currentTimeStamp: time,
        previousPageX: since.right ?? 0,
        previousPageY: since.down ?? 0,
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
export function drag(from: ReactTestInstance, { right = 0, down = 0 }: Way) {
  const views = around(from)
  const half = { right: right / 2, down: down / 2 }
  const [start, move, end] = [touch(1, {}), touch(500, half), touch(1000, { right, down }, half)]
  for (const view of [...views].reverse()) view.props.onStartShouldSetResponderCapture?.(start)
  const first = views.findIndex(view => view.props.onStartShouldSetResponder?.(start))
  if (first < 0) return
  views[first].props.onResponderGrant?.(start)
  const outer = views.slice(first + 1)
  for (const view of [...outer].reverse()) view.props.onMoveShouldSetResponderCapture?.(move)
  const later = outer.find(view => view.props.onMoveShouldSetResponder?.(move))
  later?.props.onResponderGrant?.(move)
  const { onResponderMove, onResponderRelease } = (later ?? views[first]).props
  if (!later) onResponderMove?.(move)
  onResponderMove?.(end)
  onResponderRelease?.(end)
}
