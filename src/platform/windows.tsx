import { Fragment, type ReactNode, useEffect, useId, useSyncExternalStore } from 'react'

let windows = 0

/** Whether a modal window lies over the app: the system shows nothing of the root view above one. */
export const isWindowOpen = () => windows > 0

let notices: Record<string, ReactNode> = {}
const listeners = new Set<() => void>()
const current = () => notices

function change(next: typeof notices) {
  notices = next
  for (const tell of listeners) tell()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Has every modal window draw a notice of the root view once more, at the same place. */
export function useInEveryWindow(notice: ReactNode) {
  const id = useId()
  useEffect(() => change({ ...notices, [id]: notice }), [id, notice])
  useEffect(
    () => () => {
      const { [id]: _gone, ...others } = notices
      change(others)
    },
    [id],
  )
}

/** The last view in a modal window. */
export function WindowTop() {
  useEffect(() => {
    windows += 1
    return () => {
      windows -= 1
    }
  }, [])
  const shown = useSyncExternalStore(subscribe, current, current)
  return Object.entries(shown).map(([id, notice]) => <Fragment key={id}>{notice}</Fragment>)
}
