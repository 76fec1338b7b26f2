import { NavigationContext } from '@react-navigation/native'
import { Fragment, type ReactNode, useContext, useEffect, useId, useSyncExternalStore } from 'react'

/** Of each window, whether its screen is in front: iPhones show none that a screen opens from under another one. */
const windows = new Set<() => boolean>()

/** Whether a modal window lies over the app: the system shows nothing of the root view above one. */
export const isWindowOpen = () => [...windows].some(isInFront => isInFront())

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
  const screen = useContext(NavigationContext)
  useEffect(() => {
    const isInFront = () => screen?.isFocused() ?? true
    windows.add(isInFront)
    return () => void windows.delete(isInFront)
  }, [screen])
  const shown = useSyncExternalStore(subscribe, current, current)
  return Object.entries(shown).map(([id, notice]) => <Fragment key={id}>{notice}</Fragment>)
}
